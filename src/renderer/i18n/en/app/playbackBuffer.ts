/**
 * For developers: how much translated speech waits to be played. Written as engineers speak. A "plan" is a schedule: when
 * the backend, the servers, wants a piece played. A "voice switch" is the change from one translated voice of a person to
 * another. Numbers have a decimal point in every language.
 */
export const playbackBuffer = {
  // "V2E" is short for the spoken translation, in every language.
  toggleLabel: "V2E buffer",
  // "Speaker" is a person. {{count}} is the number of people.
  heading_one: "Your playback, per speaker ({{count}})",
  heading_other: "Your playback, per speaker ({{count}})",
  state: {
    // There is nothing to play.
    idle: "Idle",
    stale: "No update",
    normal: "Normal",
    catchingUp: "Catching up",
    // The buffer is.
    almostFull: "Almost full",
    // Speech is held back until the voice has changed.
    holding: "Holding for voice switch",
    gaps: "Gaps",
    // Audio is being lost, as there is no more room.
    dropping: "Dropping audio",
  },
  chart: {
    aria: "Seconds of audio queued over the last 60 seconds. Now: {{seconds}} s.",
    ariaStale: "Seconds of audio queued over the last 60 seconds. No current reading.",
    seconds: "{{seconds}} s",
    limit: "{{limit}} s limit",
    xTitle: "last 60 seconds",
    start: "−60 s",
    now: "now",
    // What has happened: lost, as there was no more room.
    drop: "Audio dropped: {{seconds}} s",
    // Left out when the voice changed.
    cut: "Cut at voice switch: {{seconds}} s",
    gap: "Audio ran out",
    legend: {
      drop: "Audio lost",
      gap: "Gap",
    },
    tooltip: "{{when}} · {{seconds}} s queued · plays at {{speed}}×",
    tooltipNoSpeed: "{{when}} · {{seconds}} s queued",
  },
  idle: "Nothing to play.",
  // These seconds are held back; they are not pauses.
  held: "{{seconds}} s held for voice switch (not in the player yet)",
  heldLabel: "Held for voice switch",
  // After a person's name: the voice before the change, which still plays what it has.
  retiring: "(old voice, playing out)",
  // From here to appNoTiming, parts of one line:
  // "2.0 s waiting · plays at 1.32× — backend 1.10× + app 1.20× (2.3 s behind plan)". This one also stands in a table.
  waiting: "{{seconds}} s waiting",
  playsAt: "plays at {{speed}}×",
  normalSpeed: "normal speed",
  backend: "backend {{tempo}}×",
  app: "app {{speed}}×",
  appBehind: "app {{speed}}× ({{seconds}} s behind plan)",
  appAhead: "app {{speed}}× ({{seconds}} s ahead of plan)",
  appOnly: "app speed {{speed}}×",
  appPending: "app speed {{speed}}× (waiting for plan)",
  appNoTiming: "app speed {{speed}}× (no backend timing)",
  dropped: "Buffer full: oldest audio removed. {{seconds}} s lost so far.",
  cut: "Cut at voice switch: {{seconds}} s lost so far.",
  stale: "No update for {{seconds}} s",
  gapped_one: "Audio ran out, then a continuation more than 1 s late arrived. {{count}} time so far.",
  gapped_other: "Audio ran out, then a continuation more than 1 s late arrived. {{count}} times so far.",
  details: "Details",
  // Names "queued" below as that text has it. "Time stretcher": what plays speech faster.
  detailsNote:
    "Updates once per second. While audio plays, Queued includes up to about 50 ms inside the time stretcher.",
  speedNote: "Playback speed is the backend tempo times the app speed.",
  queued: "Queued",
  // A label; its value is a time, or one of the next two.
  behindPlan: "Behind plan",
  behindPlanIdle: "idle",
  behindPlanNoTiming: "no backend timing",
  appSpeed: "App speed",
  // The highest speed that the application may choose.
  appLimit: "App speed limit",
  backendTempo: "Backend tempo",
  unknown: "unknown",
  // How often the buffer was empty. "Includes pauses": also when nobody spoke.
  underruns: "Underruns",
  underrunsValue_one: "{{count}} (includes pauses)",
  underrunsValue_other: "{{count}} (includes pauses)",
  gapsLabel: "Gaps",
  gapsValue_one: "{{count}} (ran out, then a continuation more than 1 s late arrived)",
  gapsValue_other: "{{count}} (ran out, then a continuation more than 1 s late arrived)",
  // How much was lost as there was no more room: "3.2 s at the 15 s limit".
  droppedLabel: "Dropped",
  droppedValue: "{{seconds}} s at the {{limit}} s limit",
  cutLabel: "Cut at voice switch",
  // The voices of the people themselves, untranslated.
  original: "Original audio: {{seconds}} s waiting · plays at {{speed}}×",
  originalNone: "Original audio: not playing",
} as const;
