/** The panel beside a running meeting. It can be as narrow as 280 pixels: keep labels short. */
export const sidePanel = {
  // Not shown at present: this, startDiduvTranslation, groupCustomizations, glossary, pauseTranslation, groupLanguages,
  // groupSpeechToSpeech, spokenLanguage, spokenLanguageTooltip, autoDetectLanguage, translateInto and
  // autoDetectHelpTitle.
  meetingLabel: "Meeting",
  aria: "Meeting controls",
  backAria: "Back",
  loading: "Loading...",
  // The choice of no glossary, or of no list of spoken terms.
  noneSet: "None set",
  // In the place of a name that the user may not see.
  privateGlossary: "Private glossary",
  privateList: "Private list",
  // {{name}} is that of a style profile, not of a person: this profile decides, so nothing can be changed here.
  managedByProfile: "Managed by {{name}}",
  // A style profile is a set of glossaries and rules that an organization has prepared for its translations.
  styleProfiles: {
    label: "Style profiles",
    loading: "Loading style profiles...",
    loadError: "Couldn't load style profiles.",
    // Another profile could not be chosen.
    actionError: "Couldn't switch the profile. Please try again.",
    unavailableError: "This style profile is no longer available to you.",
    resolutionError: "Couldn't load your style profile settings.",
    retry: "Try again",
    // Below the chosen profile, which the user can't change; with the next text, which they can.
    enforcedByOrg: "Enforced by your organization",
    defaultByOrg: "Set as default by your organization",
  },
  // The user's account has no such lists. Nobody has searched what was said.
  noGlossaries: "No glossaries found",
  noSpokenTerms: "No spoken terms found",
  // The translation as speech, while the written one goes on.
  startDiduvTranslation: "Start voice translation",
  // The spoken translation: a label over "Playing for you".
  diduvTranslationOn: "Diduv translation",
  stopDiduvTranslation: "Stop voice translation",
  // A button; stopDiduvTranslation is read aloud in its place.
  stop: "Stop",
  groupCustomizations: "Customizations",
  glossary: "Glossary",
  glossaries: "Glossaries",
  // Below a list of glossaries that can be ticked.
  glossarySelectFirst: "Select a glossary below to turn this on.",
  // Names and special words that are said in meetings, so that speech recognition knows them.
  spokenTerms: "Spoken terms",
  // A link to the web pages of Orvel, the maker.
  manageInOrvel: "Manage in Orvel",
  pauseTranslation: "Pause translation",
  // The person in the meeting who decides about everybody's translation. Not a program.
  translationManager: "Translation manager",
  translationManagerTooltip: "You have access to the translation controls to manage everyone's live translation.",
  groupLanguages: "Languages",
  // The name of a feature: translation from speech to speech.
  groupSpeechToSpeech: "Diduv to voice",
  // What the translation manager decides. errorCard.notHost.hint names it.
  groupTranslationControls: "Translation controls",
  spokenLanguage: "Spoken language",
  spokenLanguageTooltip: "The language you speak in this meeting.",
  autoDetectLanguage: "Auto-detect language",
  translateInto: "Translate into",
  // A switch: shows what was said beside its translation.
  showTranscription: "Show transcription",
  // How the translation addresses people: "Sie" or "du", "vous" or "tu".
  formality: "Formality",
  formalityFormal: "Formal / Polite",
  formalityInformal: "Informal / Plain",
  // {{language}} is a name such as "German", in the form that the list of languages has.
  diduvUnavailableForLanguage: "Diduv translation is not available for {{language}} in your organization.",
  // Marks a language without a translated voice.
  textOnly: "Text only",
  beta: "Beta",
  // Beside "Translation manager": it is you.
  roleActive: "You",
  // Beside "Translation manager": a button that makes the user it, at once and without asking anybody.
  // errorCard.notHost.hint names it.
  requestRole: "Claim role",
  requestRoleTooltip:
    "Claim this role to stop and resume translation and manage glossaries, spoken terms, style profiles, and formality for everyone.",
  requestRoleUnavailableTooltip:
    "You can claim the translation manager role once translation is running in this meeting.",
  downloadUnavailableTooltip: "Transcript download isn’t available for this meeting.",
  downloadRestrictedToManagerTooltip: "Only the translation manager can download the meeting transcript.",
  // "Customizations": glossaries, spoken terms, style profiles.
  customizationsSignInTooltip: "Sign in using your Orvel account to use customizations.",
  translationControlsTooltip: "Only the translation manager can change how everyone’s live translation runs.",
  autoDetectHelpTitle: "Auto-detection",
  // The words in <a> open a list of these languages; none follows the sentence.
  autoDetectHelpBody: "We support these <a>languages for auto-detection</a>.",
  startDiduvTranslationForMe: "Start voice translation for me",
  // So that nobody speaks while others still listen to the translation.
  diduvPlayingTooltip: "Diduv translation is playing for other participants. Wait for it to finish before you speak.",
  diduvNotPlayingTooltip: "Diduv translation isn't playing for anyone right now. You're free to speak.",
  // A state of the spoken translation: it can be heard, as a sound is played.
  diduvPlaying: "Playing for you",
  diduvPlayingForOthers: "Playing for others but not you",
  diduvNotPlayingForAnyone: "Not playing for anyone",
  groupCustomizationsForEveryone: "Customizations for everyone",
  managedByStyleProfile: "The selected style profile defines the glossary and spoken terms.",
  // Buttons: for everybody in the meeting.
  stopTranslation: "Stop translation for all",
  resumeTranslation: "Resume translation for all",
  // A heading over "Language": the one that the user speaks.
  groupYouSpeak: "You speak",
  // A heading over "Translate others into" and the spoken translation.
  groupWhatYouHear: "You hear and read",
  spokenLanguageShort: "Language",
  // In the list of languages: the application finds out by itself.
  autoDetect: "Auto-detect",
  // A label before the name of a language: what the others say is translated into it.
  translateOthersInto: "Translate others into",
  // While the translation is stopped for everybody.
  diduvUnavailableWhileStopped: "Diduv translation is unavailable while translation is stopped.",
  translationControlsStopResumeTooltip:
    "Only the translation manager can change how everyone’s live translation runs: stop and resume, glossaries, spoken terms, style profiles, and formality.",
} as const;
