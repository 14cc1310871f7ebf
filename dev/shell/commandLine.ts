/** Chromium's switches: those given before the application's own name, and those it adds itself. */
class CommandLine {
  readonly #switches = new Map<string, string>();

  appendSwitch(name: string, value = ""): void {
    this.#switches.set(name.toLowerCase(), value);
  }
  removeSwitch(name: string): void {
    this.#switches.delete(name);
  }
  hasSwitch = (name: string): boolean => this.#switches.has(name);
  getSwitchValue = (name: string): string => this.#switches.get(name) ?? "";

  take(argv: string[]): void {
    for (const argument of argv) {
      const [, name, value] = argument.match(/^--([^=]+)=?(.*)$/s) ?? [];
      if (name) this.appendSwitch(name, value);
    }
  }

  list(): [string, string][] {
    return [...this.#switches];
  }
}

export const commandLine = new CommandLine();
