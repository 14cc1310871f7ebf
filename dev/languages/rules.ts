import type { UiLocale } from "../../src/common/i18n/locales";

interface LanguageRules {
  /** Words that the language shares with English. */
  english: string;
  /** What its texts never hold: other forms of address, a neighbour's words ("dein*" stands for all that begin so), signs. */
  never: string;
}

/** What the check of all texts has to know about single languages; words and signs with a space between. */
export const LANGUAGE_RULES: Record<Exclude<UiLocale, "en">, LanguageRules> = {
  cs: {
    english: "Beta Extra Test backend dev test open source limit online a to v do",
    never: `tvůj tvoje tvého tvé tobě tebe " ' ...`,
  },
  de: {
    english: "App Audio Beta Details Dev Meeting Navigation Normal Online Original Test Version Web online",
    never: `du dich dir dein* " ' ’ ... —`,
  },
  "es-ES": {
    english: "Audio Beta Error General No Normal Test audio backend control internet online original panel",
    never: `usted ustedes vosotros vuestr* « » ' ’`,
  },
  fr: {
    english:
      "Audio Dev Guides Navigation Normal Notifications Production Test Version application backend Diagnostics diagnostics open source",
    never: `tu toi tes “ ” "`,
  },
  id: {
    english:
      "Audio Beta Dev Formal Informal Normal Reset Tips Underrun backend browser default buffer debug dev file log email header headphone label output speaker status tab tempo time stretcher volume proxy open source bot web URL v",
    never: `kau engkau ' ’`,
  },
  it: {
    english:
      "Account Audio Beta Extra large No Password Privacy Test app backend background online open source stretcher time",
    never: `lei vostro vostra vostri voi « » —`,
  },
  ja: {
    english: "",
    never: "... ( ) ? ! ！ – *君*",
  },
  ko: {
    english: "URL IT Web API v ms",
    never: "… 너 너의 네가",
  },
  nl: {
    english:
      "Account Audio Details Dev Developer Help Log Medium Open Privacy Test Tips Underruns app backend browser bot buffer chat code date in is link met online of over platform status support to transcript up update updates was we",
    never: "je jij jou jouw jullie",
  },
  pl: {
    english: "Beta Developer Dev Test backend limit online open source link do to bot IT API",
    never: `pan pani pana państwo państwa " ' ’`,
  },
  "pt-BR": {
    english:
      "Beta Buffer Dev Normal backend buffer feedback online a URL do internet firewall bot chat link proxy CAPTCHA e-mail",
    never: `ecrã utilizador* ficheiro* palavra-passe registo partilh* equipa separador secção controlo* " ' ’ ... « »`,
  },
  "pt-PT": {
    english:
      "Beta Normal Dev backend buffer feedback online a do bot chat link proxy CAPTCHA e-mail browser Internet firewall VCA V2E",
    never:
      "você tu tela usuário* arquivo* senha registro* compartilh* equipe navegador aba seção controle* aplicativo*",
  },
  ru: {
    english: "Dev Production URL v",
    never: `ты тебя тебе твой твоя твои " ' ’ “ ” „`,
  },
  sv: {
    english:
      "Backend Beta Dev Extra Medium Normal Status Test Tips Underrun Version app backend cell tempo feedback online open source du till IT inte var in en URL för i",
    never: "ni ert era ' ’ “",
  },
  tr: {
    english: "Beta Dev Normal Test o bir an plan ama on limit tempo",
    never: "sen seni sana senin",
  },
  uk: {
    english: "URL v",
    never: `ти тебе тобі твій твоя твої " ' “ ” „ ...`,
  },
  zh: {
    english: "URL IT Web v",
    never: `*你* " ' ... 「 」`,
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
