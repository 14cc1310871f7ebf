import { TRANSLATED_PLAYBACK_MAX_BUFFER_MS } from "../../audio/speakerStream";

/** The longest queue of a translated voice, in seconds. */
export const LIMIT_S = TRANSLATED_PLAYBACK_MAX_BUFFER_MS / 1000;

// Developers compare these with the backend's: a decimal point in every language.
export const seconds = (ms: number) => (ms / 1000).toFixed(1);
export const speedText = (speed: number) => speed.toFixed(2);
/** Players that have not reported yet have no speed. */
export const speedCell = (speed: number) => (speed > 0 ? `${speedText(speed)}×` : "–");
