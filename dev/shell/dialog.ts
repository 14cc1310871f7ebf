import type { MessageBoxOptions, MessageBoxReturnValue } from "electron";

export interface OpenMessageBox extends MessageBoxOptions {
  answer(button: number): void;
}

/** Message boxes that wait for an answer, oldest first. */
export const messageBoxes: OpenMessageBox[] = [];

export const dialog = {
  /** Electron's own blocks until it is dismissed. This one must not: nobody may be there to do it. */
  showErrorBox(title: string, content: string): void {
    process.stderr.write(`[error box] ${title}: ${content}\n`);
  },

  showMessageBox(...args: unknown[]): Promise<MessageBoxReturnValue> {
    // The parent window may stand before the options.
    const options = args.at(-1) as MessageBoxOptions;
    return new Promise((resolve) => {
      const box: OpenMessageBox = {
        ...options,
        answer(response) {
          messageBoxes.splice(messageBoxes.indexOf(box), 1);
          resolve({ response, checkboxChecked: options.checkboxChecked ?? false });
        },
      };
      messageBoxes.push(box);
    });
  },
};
