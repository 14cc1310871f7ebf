import type { TranscriptMessage } from "../../common/history";
import { eventBus } from "../page/eventBus";
import { pageStore } from "../stores/pageStore";
import type { SubtitleFrame } from "../transcriptModel/frames";
import { addNotice, emptyModels, foldFrame, restoreProgress, shownBlocks, trimBlocks } from "../transcriptModel/models";
import { flattenBlocks, type TranscriptStoreState } from "./transcriptMessages";

const emptyTranscript = (): TranscriptStoreState => ({
  transcriptionBlocks: [],
  translationBlocks: [],
  priorMessages: [],
  archivedTranscriptionMessages: [],
  archivedTranslationMessages: [],
});

const [store, patch] = pageStore(emptyTranscript());

export const useTranscriptStore = store;

/**
 * Keeps the transcript store up to date with the meeting, and with every one after it. Start it before anything else
 * listens for backend frames, so that the others find the frame's text in the store.
 */
export function initLiveTranscript(bus = eventBus): () => void {
  patch(emptyTranscript());
  let models = emptyModels();
  /** Frames that wait for the meeting's earlier transcript. */
  let held: SubtitleFrame[] | null = null;

  function archive(): void {
    const { archivedTranscriptionMessages, archivedTranslationMessages } = store.getState();
    const transcription = trimBlocks(models.transcription);
    const translation = trimBlocks(models.translation);
    // In place: a copy of everything said so far for each turn would slow a long meeting down.
    if (transcription.length > 0) archivedTranscriptionMessages.push(...flattenBlocks(transcription));
    if (translation.length > 0) archivedTranslationMessages.push(...flattenBlocks(translation));
  }

  function fold(frame: SubtitleFrame): void {
    if (!foldFrame(models, frame)) return;
    archive();
    patch(shownBlocks(models));
  }

  const listeners = {
    "vca.message": (frame) => {
      if (held) held.push(frame as SubtitleFrame);
      else fold(frame as SubtitleFrame);
    },
    "session.notice": (text) => {
      addNotice(models, (text as string | undefined) ?? "");
      patch(shownBlocks(models));
    },
    "session.reset": () => {
      held = null;
      models = emptyModels();
      patch(emptyTranscript());
    },
    "session.transcriptRestoring": () => {
      held ??= [];
    },
    "session.priorTranscript": (messages) => {
      const frames = held ?? [];
      held = null;
      patch({ priorMessages: messages as TranscriptMessage[] });
      restoreProgress(models, messages as TranscriptMessage[]);
      frames.forEach(fold);
    },
  } satisfies Record<string, (payload?: unknown) => void>;

  for (const [event, listener] of Object.entries(listeners)) bus.on(event, listener);
  return () => {
    for (const [event, listener] of Object.entries(listeners)) bus.off(event, listener);
  };
}
