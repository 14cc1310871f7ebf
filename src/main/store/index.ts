export { chmodBestEffort, removeFile, writeFileAtomicSync } from "./atomicFile";
export { fsImpl } from "./fsImpl";
export { jsonFile, type StoreRecord, store } from "./store";
