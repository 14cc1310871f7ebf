export { chmodBestEffort, removeIfPresent, writeFileAtomicSync } from "./atomicFile";
export { fsImpl } from "./fsImpl";
export { jsonFile, type StoreRecord, store } from "./store";
