export { chmodBestEffort, removeFile, writeFileAtomicSync } from "./atomicFile";
export { fsImpl } from "./fsImpl";
export { jsonFile, store } from "./store";
