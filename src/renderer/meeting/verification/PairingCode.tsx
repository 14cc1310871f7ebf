import { type ClipboardEvent, type MouseEvent, useState } from "react";
import { useTranslation } from "react-i18next";
import { DropdownMenu, DropdownMenuContent, DropdownMenuItem, DropdownMenuTrigger } from "../../design-system";

interface PairingCodeProps {
  text: string;
  /** What a copy of the code puts into the clipboard: in the chat, the code alone would say nothing. */
  pasteText: string;
  onCopy: () => void;
}

/** The code to post, which selects and copies as a whole. */
export function PairingCode({ text, pasteText, onCopy }: PairingCodeProps) {
  const { t } = useTranslation();
  const [menuAt, setMenuAt] = useState<{ left: number; top: number } | null>(null);

  function copySelection(event: ClipboardEvent): void {
    event.preventDefault();
    event.clipboardData.setData("text/plain", pasteText);
  }

  function openMenu(event: MouseEvent<HTMLElement>): void {
    event.preventDefault();
    const { left, top } = event.currentTarget.getBoundingClientRect();
    setMenuAt({ left: event.clientX - left, top: event.clientY - top });
  }

  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: the dialog's button does the same for the keyboard.
    <div className="pairing-code" onCopy={copySelection} onContextMenu={openMenu}>
      <code>{text}</code>
      <DropdownMenu modal={false} open={menuAt !== null} onOpenChange={() => setMenuAt(null)}>
        <DropdownMenuTrigger asChild>
          <button type="button" className="__pointer" style={menuAt ?? undefined} tabIndex={-1} aria-hidden />
        </DropdownMenuTrigger>
        <DropdownMenuContent align="start" onCloseAutoFocus={(event) => event.preventDefault()}>
          <DropdownMenuItem onSelect={onCopy}>{t("connectingView.teamsPairing.copyCode")}</DropdownMenuItem>
        </DropdownMenuContent>
      </DropdownMenu>
    </div>
  );
}
