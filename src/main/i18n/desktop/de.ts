import type { DesktopTexts } from "./en";

export const de: DesktopTexts = {
  tray: {
    quit: "Orvel Diduv beenden",
    showWindow: "Orvel Diduv anzeigen",
    signInWithOrvel: "Mit Orvel anmelden",
    connect: "Mit Meeting verbinden\u00a0…",
    disconnect: "Verbindung trennen",
    pauseTranslation: "Übersetzung anhalten",
    resumeTranslation: "Übersetzung fortsetzen",
    becomeHost: "Übersetzungsmanager werden",
    isHost: "Sie sind der Übersetzungsmanager",
    header: "Orvel Diduv\u00a0– {{status}}",
    language: "Sprache: {{language}}",
    diduvOn: "Gesprochene Übersetzung: Ein",
    diduvOff: "Gesprochene Übersetzung: Aus",
    status: {
      connecting: "Verbindung wird hergestellt\u00a0…",
      disconnected: "Nicht verbunden",
      waitingForAccessCode: "Zugriffscode ausstehend",
      paused: "Angehalten",
      waitingForBot: "Warten auf Bot\u00a0…",
      connected: "Verbunden",
      connectedNoHost: "Verbunden (kein Übersetzungsmanager)",
      botUnavailable: "Bot nicht verfügbar",
      ended: "Beendet",
    },
    teams: {
      loggedIn: "Bei Teams angemeldet",
      disconnect: "Von Teams abmelden",
      loginPending: "Anmeldung bei Teams läuft\u00a0…",
      login: "Mit Teams anmelden",
    },
    update: {
      download: "Aktualisierung v{{version}} herunterladen",
      skip: "Diese Aktualisierung überspringen",
      downloading: "Aktualisierung wird heruntergeladen ({{percent}}\u00a0%)",
      restart: "Neu starten, um Aktualisierung v{{version}} zu installieren",
      installing: "Aktualisierung v{{version}} wird installiert\u00a0… App wird neu gestartet",
      retry: "Aktualisierung fehlgeschlagen\u00a0– erneut versuchen",
    },
    help: {
      menu: "Hilfe",
      welcomeScreen: "Begrüßungsbildschirm",
      checkForUpdates: "Nach Updates suchen\u00a0…",
      privacyPolicy: "Datenschutzerklärung\u00a0…",
      openLogFile: "Protokolldatei öffnen",
      showLogsMacos: "Protokolle im Finder anzeigen",
      showLogsOther: "Protokolle im Explorer anzeigen",
    },
  },
  window: {
    title: "Orvel Diduv",
    trayTooltip: "Orvel Diduv",
    acknowledgements: { title: "Lizenzinformationen" },
  },
  dialog: {
    permissionRequired: {
      title: "Berechtigung erforderlich",
      message:
        "Um {{platform}} stummzuschalten, ist die Berechtigung zur Bildschirm- und Systemaudio-Aufzeichnung erforderlich.",
      detail:
        "macOS verlangt diese Berechtigung für Apps, die den Ton anderer Anwendungen steuern.\n\nKlicken Sie auf „Einstellungen öffnen“, um sie zu erteilen, und starten Sie die App dann neu.",
      openSettings: "Einstellungen öffnen",
      cancel: "Abbrechen",
    },
    resetAll: {
      title: "Alle Einstellungen zurücksetzen",
      message: "Alle Einstellungen zurücksetzen?",
      detail:
        "Dadurch werden der Onboarding-Status, die Sprach- und Ausgabeeinstellungen sowie Ihre gespeicherten Meetings und Transkripte gelöscht. Außerdem werden Sie bei Orvel und Teams abgemeldet. Danach ist die App wieder im Ausgangszustand.",
      detailInMeeting:
        "Gerade wird ein Meeting übersetzt. Beim Zurücksetzen endet die Übersetzung. Das Meeting selbst geht weiter.",
      reset: "Zurücksetzen",
      cancel: "Abbrechen",
    },
    resetIncomplete: {
      title: "Zurücksetzen unvollständig",
      message: "Einige Einstellungen konnten nicht vom Datenträger entfernt werden.",
      ok: "OK",
    },
  },
};
