import { useState } from "react";
import type { BubbleSentence } from "../../transcriptModel/turns";

/** As much of a sentence as one bubble shows. Provisional text is set back, and comes forward once it is final or has stood for a while. */
export function Sentence({ piece }: { piece: BubbleSentence }) {
  const { concludedChunks, tentativeChunks } = piece;
  const [finalAtFirst] = useState(concludedChunks.length);
  const tentative = tentativeChunks.join("");
  return (
    <>
      {concludedChunks.slice(0, finalAtFirst).join("")}
      {concludedChunks.slice(finalAtFirst).map((text, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: final text is only ever added to.
        <span key={index} className="message-settled">
          {text}
        </span>
      ))}
      {tentative && (
        // Another text is another element, so that its wait begins anew.
        <span key={tentative} className="message-tentative">
          {tentative}
        </span>
      )}
    </>
  );
}
