import type { BubbleSentence } from "../../transcriptModel/turns";

/** As much of a sentence as one bubble shows. Provisional text is set back, and comes forward once it has stood for a while. */
export function Sentence({ piece }: { piece: BubbleSentence }) {
  const tentative = piece.tentativeChunks.join("");
  return (
    <>
      {piece.concludedChunks.join("")}
      {tentative && (
        // Another text is another element, so that its wait begins anew.
        <span key={tentative} className="message-tentative">
          {tentative}
        </span>
      )}
    </>
  );
}
