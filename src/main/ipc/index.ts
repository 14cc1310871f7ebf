export { ExpectedIpcError, isTransientNetError } from "./errors";
export { handleIpc, handleSyncIpc, onIpc, type Sender, sendTo } from "./ipc";
export { registerPage } from "./pages";
