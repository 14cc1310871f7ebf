import type { BotStatus } from "../../../common/meeting";

/** What the stop and resume control shows from a press until the bot has moved. */
export interface Freeze {
  isPaused: boolean;
  botStatus: BotStatus | undefined;
  hasBeenPending: boolean;
}

/** The display after a new word from the backend: the pause may be announced before the bot has carried it out. */
export function followBot(freeze: Freeze | null, botStatus: BotStatus | undefined): Freeze | null {
  if (!freeze) return null;
  if (botStatus === "pending") return freeze.hasBeenPending ? freeze : { ...freeze, hasBeenPending: true };
  return freeze.hasBeenPending || botStatus !== freeze.botStatus ? null : freeze;
}
