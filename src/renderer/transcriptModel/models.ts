import { readFrame, type SubtitleFrame, type SubtitlePayload } from "./frames";
import * as transcriptionModel from "./transcription";
import * as translationModel from "./translation";
import { DEFAULT_STRATEGY4_OPTIONS, type NoticeBlock, nextBlockTime, type TranscriptModelState } from "./turns";

/** A meeting's speech and its translation, folded from the same frames. */
export interface TranscriptModels {
  transcription: transcriptionModel.TranscriptionModelState;
  translation: translationModel.TranslationModelState;
}

export function emptyModels(): TranscriptModels {
  return {
    transcription: transcriptionModel.emptyAppState(),
    translation: translationModel.emptyTranslationAppState(),
  };
}

/** Folds the subtitle actions of a backend frame in their order, and answers whether blocks may have changed. */
export function foldFrame(
  { transcription, translation }: TranscriptModels,
  frame: SubtitleFrame,
  options = DEFAULT_STRATEGY4_OPTIONS,
): boolean {
  let changed = false;
  for (const [action, payload] of Object.entries(readFrame(frame)) as [string, SubtitlePayload][]) {
    switch (action) {
      case "createdSubtitleStreamResponse":
        transcriptionModel.processCreateStream(transcription, payload);
        translationModel.processCreateStream(translation, payload);
        break;
      case "obtainSubtitleStreamDataResponse":
        transcriptionModel.processObtainStream(transcription, payload, options);
        translationModel.processObtainStream(translation, payload, transcription, options);
        changed = true;
        break;
      case "finishedSubtitleStreamResponse":
        transcriptionModel.processFinishStream(transcription, payload);
        translationModel.processFinishStream(translation, payload);
        break;
    }
  }
  return changed;
}

/** The blocks as views take them: fresh lists, for the models change theirs in place. */
export function shownBlocks({ transcription, translation }: TranscriptModels) {
  return {
    transcriptionBlocks: [...transcription.blocks],
    translationBlocks: translationModel.displayTranslationBlocks(translation.blocks),
  };
}

/** Puts a word from the application after everything that was said so far, in both models. */
export function addNotice({ transcription, translation }: TranscriptModels, text: string): void {
  const createdAt = Math.max(nextBlockTime(transcription), nextBlockTime(translation));
  const notice: NoticeBlock = {
    kind: "notice",
    text,
    participantName: "",
    participantId: "",
    bubbles: [],
    createdAt,
    updatedAt: createdAt,
  };
  transcription.blocks.push(notice);
  translation.blocks.push(notice);
}

/** Cuts the oldest blocks beyond the limit off, and answers them. */
export function trimBlocks({ blocks }: TranscriptModelState, { maxBlocks } = DEFAULT_STRATEGY4_OPTIONS) {
  return blocks.splice(0, Math.max(0, blocks.length - maxBlocks));
}

/** Keeps speech that an earlier transcript holds already from being shown again. */
export function restoreProgress(
  { transcription, translation }: TranscriptModels,
  earlier: Iterable<{ streamId?: string; streamOffset?: number }>,
): void {
  for (const { streamId, streamOffset } of earlier) {
    if (streamId === undefined || streamOffset === undefined) continue;
    for (const progress of [transcription.restoredOffsets, translation.shownTranslationProgress])
      progress.set(streamId, Math.max(streamOffset, progress.get(streamId) ?? streamOffset));
  }
}
