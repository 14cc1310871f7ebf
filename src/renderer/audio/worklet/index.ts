import { type AudioThreadScope, registerFeedablePcmProcessor } from "./feedablePcm";

/** Loaded into the audio thread as a file of its own. */
registerFeedablePcmProcessor(globalThis as unknown as AudioThreadScope);
