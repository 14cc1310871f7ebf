import { Fragment } from "react";
import type { TranscriptBubble } from "../../transcriptModel/turns";

/** A bubble's text. What is provisional is set back, and comes forward once it has stood for a while. */
export function Sentences({ bubble }: { bubble: TranscriptBubble }) {
  return bubble.bubbleSentences.map(({ sentence, concludedChunks, tentativeChunks }) => {
    const tentative = tentativeChunks.join("");
    return (
      <Fragment key={sentence}>
        {concludedChunks.join("")}
        {tentative && (
          // Another text is another element, so that its wait begins anew.
          <span key={tentative} className="message-tentative">
            {tentative}
          </span>
        )}
      </Fragment>
    );
  });
}
