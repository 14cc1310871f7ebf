import { z } from "zod";

/** Every message that the application may send, exactly: unknown, missing and null members are faults. */

const filled = z.string().min(1);
const empty = z.strictObject({});
const distinct = (list: string[]) => new Set(list).size === list.length;
const language = filled.refine((code) => !/-HAN[ST]$/.test(code), "script subtags are written Hans and Hant");
const atMostOneLanguage = z.array(language).max(1);

const caller = {
  conferenceId: filled,
  participantId: filled,
  participantSecret: z.literal(""),
  isAnonymous: z.boolean(),
  orvelToken: filled.optional(),
};
const possibleParticipantIds = z.array(filled).min(1).max(8).refine(distinct, "ids repeat").optional();
const heldToken = z.strictObject({ participant: z.strictObject({ participantToken: filled }) });
interface JoinInfo {
  participantJoinInfo?: z.output<typeof heldToken> | z.output<typeof zoomGuest>;
}
const zoomGuest = z.strictObject({ zoom: z.strictObject({ token: z.literal("") }) });
const link = {
  joinUrl: z.url(),
  enableFrictionlessJoin: z.literal(true),
  enableCleanGuestExperience: z.literal(false),
};
const linkForBot = z.strictObject({ ...link, useRecallBots: z.literal(true) });

const connectRequest = z
  .discriminatedUnion("type", [
    z.strictObject({
      type: z.literal("Zoom"),
      ...caller,
      possibleParticipantIds,
      participantJoinInfo: z.union([heldToken, zoomGuest]),
      joinInfo: z.strictObject({ zoom: linkForBot }).optional(),
    }),
    z.strictObject({
      type: z.literal("GoogleMeet"),
      ...caller,
      participantJoinInfo: heldToken.optional(),
      joinInfo: z.strictObject({ googleMeet: z.strictObject(link) }).optional(),
    }),
    z.strictObject({
      type: z.literal("Teams"),
      ...caller,
      possibleParticipantIds,
      participantJoinInfo: heldToken.optional(),
      joinInfo: z.strictObject({ msTeams: linkForBot }),
    }),
  ])
  .refine((request) => request.isAnonymous === !request.orvelToken, "isAnonymous contradicts orvelToken")
  .refine((request) => {
    const known = Boolean(request.orvelToken || heldParticipantToken(request));
    return request.type === "Teams" || known === (request.joinInfo !== undefined);
  }, "joinInfo goes with a token, and only with one");

/** Several ids are joined by "," without blanks; "[default]" stands for none. */
const ids = /^[^\s,]+(,[^\s,]+)*$/;
const id = /^[^\s,]+$/;
/** What the options that everyone knows may hold; developers try out others. */
const optionValues: Record<string, RegExp> = {
  "session.stream.protocol": /^2$/,
  "transcription.stream.spokenterms.id": id,
  "translation.glossary.id": ids,
  "translation.glossary.id.apply.priority": /^(true|false)$/,
  "translation.languageformality":
    /^ja=(formal|informal);de=\1;es=\1;fr=\1;it=\1;nl=\1;pl=\1;pt=\1;ru=\1;pt-PT=\1;pt-BR=\1$/,
  "translation.styleprofile.id": id,
};

const options = z
  .record(filled, filled)
  .refine((given) => Object.keys(given).join() === Object.keys(given).sort().join(), "keys aren't sorted")
  .refine((given) => Object.entries(given).every(([key, value]) => optionValues[key]?.test(value) ?? true), {
    error: ({ input }) => `an option has no such value: ${JSON.stringify(input)}`,
  })
  .refine(
    (given) =>
      "translation.glossary.id.apply.priority" in given === Boolean(given["translation.glossary.id"]?.includes(",")),
    "a priority goes with several glossaries, and only with them",
  );

const diduvType = z.enum(["defaultMale", "defaultFemale"]);

const shapes = {
  connectRequest,
  chooseSubtitlesRequest: z
    .strictObject({
      transcription: z.literal(true),
      translations: atMostOneLanguage,
      originalSpeech: z.boolean(),
      translatedSpeeches: atMostOneLanguage,
    })
    .refine(
      ({ originalSpeech, translatedSpeeches }) => !originalSpeech || translatedSpeeches.length > 0,
      "original speech only goes with translated speech",
    )
    .refine(
      ({ translations, translatedSpeeches }) => translatedSpeeches.length === 0 || translations.length > 0,
      "translated speech only goes with a translation",
    ),
  definePresumedLanguageRequest: z.strictObject({ presumedLanguage: z.string() }),
  chooseDiduvTypeRequest: z.union([
    z.strictObject({ diduvCloned: z.strictObject({ fallback: diduvType }) }),
    z.strictObject({ diduvType }),
  ]),
  participantUpdateConfigurationRequest: z.strictObject({
    configurationOverrides: z.strictObject({ options }),
  }),
  startProcessingAudioRequest: empty,
  stopProcessingAudioRequest: empty,
  becomeHostRequest: empty,
  requestAccessCodePromptRequest: empty,
  supplyBotToAppParticipantTokenRequest: z.strictObject({ token: filled }),
  notifyAudioPlaybackRequest: z.strictObject({ duration: z.strictObject({ seconds: z.literal(1) }) }),
};

type Shapes = typeof shapes;
export type Action = keyof Shapes;
export type VoiceRequest = { [A in Action]: { action: A; payload: z.output<Shapes[A]> } }[Action];
export type ConnectRequest = z.output<typeof connectRequest>;
export type Subscription = z.output<Shapes["chooseSubtitlesRequest"]>;

/** The request that a frame holds, or what is wrong with the frame. */
export function readRequest(frame: string): { request: VoiceRequest } | { problem: string; action?: string } {
  let parsed: unknown;
  try {
    parsed = JSON.parse(frame);
  } catch {
    return { problem: "a frame is not JSON" };
  }
  if (typeof parsed !== "object" || parsed === null) return { problem: "a frame holds no object" };
  const actions = Object.entries(parsed);
  const [action, payload] = actions[0] ?? ["nothing", undefined];
  if (actions.length !== 1) return { problem: `a frame holds ${actions.length} actions` };
  if (!Object.hasOwn(shapes, action)) return { problem: `unknown action ${action}` };
  const { error } = shapes[action as Action].safeParse(payload);
  if (error) return { action, problem: `${action}: ${z.prettifyError(error).replaceAll(/\s+/g, " ")}` };
  return { request: { action, payload } as VoiceRequest };
}

export function heldParticipantToken({ participantJoinInfo: info }: JoinInfo): string | undefined {
  return info && "participant" in info ? info.participant.participantToken : undefined;
}
