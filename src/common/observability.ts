/** How long after its capture and its receipt a speech chunk was heard. */
export interface AudioLatencySample {
  kind: "original" | "translated";
  captureToPlayMs?: number;
  receiveToPlayMs?: number;
}

/** The main window's health over the last ten seconds. */
export interface RuntimeHealthSample {
  lagMs: number;
  fps: number;
  /** The deepest audio queue, or -1 when none can be read. */
  queueMs: number;
  audioCtx: string;
}

export type ProductEvent =
  | { kind: "fieldInteraction"; fieldId: string; interactionType: "EDITED" | "AUTO_FILLED" }
  | { kind: "formSubmitted"; formId: string; errorCode?: string }
  | { kind: "errorDisplayed"; errorCode: string; contextId?: string }
  | { kind: "elementClick"; elementId: string }
  | { kind: "reconnectAttempted"; initiator: "manual" | "auto"; attemptNumber?: number }
  | { kind: "toggleChanged"; controlId: string; enabled: boolean }
  | { kind: "selectionChanged"; controlId: string; toValue: string };
