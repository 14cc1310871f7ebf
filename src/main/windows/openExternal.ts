import { shell } from "electron";

/**
 * Opens an address in the system's browser. Only web pages: the system would start programs for other schemes. The
 * parser's own writing of the address goes out, so that nothing in it can mean something else to the system.
 */
export async function openExternal(address: string): Promise<void> {
  const url = new URL(address);
  if (url.protocol !== "https:") throw new Error(`Not a web page: ${url.protocol}`);
  await shell.openExternal(url.href);
}
