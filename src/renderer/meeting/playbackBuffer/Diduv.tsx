import { useTranslation } from "react-i18next";
import { playbackState, type VoiceBufferReading } from "../../audio/playbackState";
import { Text } from "../../design-system";
import { Chart } from "./Chart";
import { Details } from "./Details";
import type { VoiceHistory } from "./history";
import { Sentence } from "./Sentence";
import { StateLabel } from "./StateLabel";

const NO_HISTORY: VoiceHistory = [];

interface DiduvProps {
  voice: VoiceBufferReading;
  history: VoiceHistory | undefined;
  nowMs: number;
}

/** One translated voice. */
export function Diduv({ voice, history = NO_HISTORY, nowMs }: DiduvProps) {
  const { t } = useTranslation();
  const state = playbackState(voice, nowMs);
  const name = voice.retiring ? `${voice.name} ${t("playbackBuffer.retiring")}` : voice.name;
  return (
    <li>
      <div className="__voice">
        <Text as="h3" variant="small" truncate dir="auto">
          {name}
        </Text>
        <StateLabel state={state} />
      </div>
      <Chart history={history} nowMs={nowMs} />
      <Sentence voice={voice} state={state} nowMs={nowMs} />
      <Details voice={voice} />
    </li>
  );
}
