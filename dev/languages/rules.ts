import type { UiLocale } from "../../src/common/i18n/locales";

interface LanguageRules {
  /** Words that the language shares with English, separated by spaces. */
  english: string;
  /** What its texts never hold: another form of address, a neighbour's words, foreign punctuation. */
  never: RegExp;
}

/** What the check of all texts has to know about single languages. */
export const LANGUAGE_RULES: Partial<Record<UiLocale, LanguageRules>> = {
  de: {
    english: "",
    never: /\b(du|dich|dir|dein\p{L}*)\b|["'’]|\.\.\.|—/iu,
  },
};

/** Words that no language translates. */
export const NAMES =
  /\b(Orvel|Diduv to voice|Diduv|Speaker match|Zoom|Microsoft|Teams|Google|Meet|macOS|Finder|Explorer|V2E|VCA|APIs?|CAPTCHA|XXXXXX|OK|min|h|m?s)\b/g;

/** Texts that name a control, with the control's own text. */
export const NAMED_CONTROLS: [text: string, control: string][] = [
  ["app.errorCard.notHost.hint", "app.sidePanel.requestRole"],
  ["app.errorCard.notHost.hint", "app.sidePanel.groupTranslationControls"],
  ["app.settings.subtitle", "app.sidebar.home"],
  ["app.idle.detectedNeedsAccessibility", "app.permissions.accessibility.label"],
  ["app.codeChallenge.fullDiskAccessHint", "app.permissions.fullDiskAccess.label"],
  ["app.codeChallenge.fullDiskAccessHint", "app.settings.tabs.permissions"],
  ["app.notifications.audioPermissionRequiredBody", "app.permissions.screenRecording.label"],
  ["app.onboarding.etiquette.tips.original.body", "app.settings.translationAudio.originalVolume.label"],
  ["app.playbackBuffer.detailsNote", "app.playbackBuffer.queued"],
  ["app.onboarding.diduvStyle.intro", "app.onboarding.diduvStyle.speakerMatchLabel"],
  ["app.onboarding.diduvStyle.fallbackExplainerOn", "app.onboarding.diduvStyle.speakerMatchLabel"],
  ["app.onboarding.diduvStyle.fallbackExplainerOff", "app.onboarding.diduvStyle.speakerMatchLabel"],
  ["app.settings.diduvStyle.fallback.descriptionOn", "app.settings.diduvStyle.speakerMatch.label"],
  ["app.settings.diduvStyle.fallback.descriptionOff", "app.settings.diduvStyle.speakerMatch.label"],
  ["desktop.dialog.permissionRequired.message", "app.permissions.screenRecording.label"],
  ["desktop.dialog.permissionRequired.detail", "desktop.dialog.permissionRequired.openSettings"],
];
