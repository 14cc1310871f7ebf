import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { AudioStreamManager } from "./AudioStreamManager";
import { closeSharedContext } from "./sharedContext";
import { forget, levels, listen, purity } from "./testing/ear";
import { opus, original, translated } from "./testing/speech";

const ORIGINAL = 400;
const ADA = 700;
const BO = 1100;

const playing = vi.fn<(playing: boolean) => void>();
let meeting: AudioStreamManager;

beforeEach(() => {
  listen();
  forget();
  playing.mockClear();
  meeting = new AudioStreamManager({ spokenLanguage: "de-DE", onPlaybackStatusChange: playing });
});

afterEach(() => {
  meeting.destroyAll();
  closeSharedContext();
});

/** Until nothing more is to be heard. */
const silence = () => vi.waitFor(() => expect(playing).toHaveBeenLastCalledWith(false), { timeout: 10_000 });

test("speakers are heard quietly under their translation", async () => {
  await meeting.feedOriginalAudio(original(ORIGINAL, 1000));
  await meeting.feedTranslatedAudio(translated(ADA, 1000));
  await vi.waitFor(() => expect(levels(ADA)[0]).toBeGreaterThan(0.4), { timeout: 3000 });
  const [speaker, translation] = levels(ORIGINAL, ADA);
  expect(translation).toBeCloseTo(0.5, 1);
  expect(speaker).toBeCloseTo(0.5 * 0.0289, 2);
});

test("two voices whose packets come by turns are both clear", async () => {
  const ada = await opus(ADA, 800);
  const bo = await opus(BO, 800);
  for (const [i, packet] of ada.entries()) {
    void meeting.feedTranslatedAudio(translated(0, 0, { streamId: "ada", opusRawPackets: [packet] }));
    void meeting.feedTranslatedAudio(translated(0, 0, { streamId: "bo", opusRawPackets: [bo[i]!] }));
  }
  await silence();
  expect(purity(ADA) + purity(BO)).toBeGreaterThan(0.97);
});
