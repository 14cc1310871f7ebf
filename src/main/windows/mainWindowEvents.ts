import { EventEmitter } from "node:events";

/**
 * What others hear of the main window, whichever window that is by then. `page-gone` comes when its page has crashed or
 * gives way to a new one: what lived in it, a meeting above all, can't say any more that it ended.
 */
export const mainWindowEvents = new EventEmitter<{ focus: []; blur: []; "page-gone": [] }>();
