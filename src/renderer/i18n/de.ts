import type { PageTexts } from "./pageTexts";

/**
 * Several texts quote labels defined elsewhere in this object, so a renamed label needs its
 * quotations changed too: errorCard.notHost quotes sidePanel.requestRole and
 * groupTranslationControls, the onboarding tip on original voices quotes
 * settings.translationAudio.originalVolume, settings.subtitle quotes sidebar.home, and
 * codeChallenge.fullDiskAccessHint quotes settings.tabs.permissions. Keys ending in _one and
 * _other are plural pairs and belong together even where both texts match: for meetings, 1 gives
 * "1 Meeting" and 3 gives "3 Meetings", while minutes read "Min." either way. Sizes such as "Klein
 * (16)" and the chart's 60 seconds are typed into the text, so they don't follow a changed value,
 * unlike {{limit}}.
 */
export const deApp: PageTexts<"de">["app"] = {
  meetings: {
    pastMeetings: "Vergangene Meetings",
    count_one: "{{count}}\u00a0Meeting",
    count_other: "{{count}}\u00a0Meetings",
    error: "Fehler",
    openTranscriptAria: "Transkript öffnen: {{descriptor}}",
    deleteAria: "Löschen: {{descriptor}}",
    descriptorTitled: "„{{title}}“, {{platform}}-Meeting ({{date}})",
    descriptorUntitled: "{{platform}}-Meeting ({{date}})",
    platform: {
      zoom: "Zoom",
      teams: "Microsoft Teams",
      meet: "Google\u00a0Meet",
      unknown: "Online",
    },
    language: {
      original: "Original-Audio",
    },
    duration: {
      lessThanMinute: "Weniger als eine Minute",
      minutes_one: "{{count}}\u00a0Min.",
      minutes_other: "{{count}}\u00a0Min.",
      hours_one: "{{count}}\u00a0Std.",
      hours_other: "{{count}}\u00a0Std.",
      hoursMinutes: "{{hours}}\u00a0Std. {{minutes}}\u00a0Min.",
    },
    date: {
      today: "Heute, {{time}}",
      yesterday: "Gestern, {{time}}",
      weekday: "{{weekday}}, {{time}}",
      full: "{{date}}, {{time}}",
    },
    joinAgain: "Erneut am Meeting teilnehmen",
    joinAgainBlocked: "Verlassen Sie das aktuelle Meeting, bevor Sie an einem anderen teilnehmen.",
    delete: "Löschen",
    rowActionsAria: "Weitere Aktionen: {{descriptor}}",
    empty: {
      hint: "Ihre übersetzten Meeting-Transkripte werden hier angezeigt.",
    },
  },
  transcriptView: {
    backAria: "Zurück zu den vergangenen Meetings",
    back: "Zurück",
    empty: {
      title: "Kein Transkript verfügbar",
      hint: "Von diesem Meeting wurde nichts gespeichert. Entweder hat niemand gesprochen oder das Transkript wurde entfernt.",
    },
    download: "Transkript herunterladen",
    downloadOptions: "Download-Optionen",
    downloadSubtitle: "Wählen Sie aus, was enthalten sein soll",
    todayOnly: "Nur heute",
    allTranscriptionHistory: "Gesamter Transkriptionsverlauf",
    contentBoth: "Transkription und Übersetzung",
    contentTranscripts: "Nur Transkription",
    contentTranslations: "Nur Übersetzung",
  },
  liveMessages: {
    messageAria: "Nachricht von {{name}}",
    latest: "Neueste",
    loading: "Warten auf den Beginn des Meetings\u00a0…",
    empty: {
      title: "Orvel Diduv hört zu\u00a0…",
      hint: "Die Übersetzung des Meetings erscheint hier, sobald jemand spricht.",
    },
    paused: {
      title: "Die Übersetzungen dieses Meetings wurden angehalten",
      hint: "Während der Pause wird nichts übersetzt oder transkribiert. Der Übersetzungsmanager kann die Übersetzungen jederzeit fortsetzen.",
    },
    notice: "Hinweis zur Übersetzung",
    messageAriaOwn: "Nachricht von {{name}} (Sie)",
    ownSuffix: "(Sie)",
  },
  notices: {
    translationPaused: "Die Live\u2011Übersetzung wurde vom Übersetzungsmanager angehalten.",
    botRemoved:
      "Der Orvel\u2011Bot wurde entfernt. Nur der Übersetzungsmanager kann dies rückgängig machen und die Übersetzungen in den Einstellungen fortsetzen.",
    translationResumed: "Die Live\u2011Übersetzung wurde vom Übersetzungsmanager fortgesetzt.",
    translationManagerChanged:
      "{{name}} ist der Übersetzungsmanager und steuert die allgemeinen Übersetzungseinstellungen.",
  },
  connectedView: {
    openFloatingWindow: "Einblendung von Untertiteln",
    untitledMeeting: "Meeting ohne Titel",
    platformZoom: "Zoom",
    platformTeams: "Teams",
    platformMeet: "Meet",
  },
  connectingView: {
    waitingForCode: "Zugriffscode ausstehend",
    waitingForBot: "Warten, bis der Bot dem Meeting beitritt\u00a0…",
    connecting: "Verbindung zum Meeting wird hergestellt\u00a0…",
    teamsJoining: "Orvel Diduv tritt Ihrem Meeting bei\u00a0…",
    keepMeetingOpen: "Halten Sie Ihr Meeting geöffnet.",
    teamsPairing: {
      title: "Orvel Diduv mit Ihrem {{platform}}-Meeting verbinden",
      step1: "Kopieren Sie den Code",
      step2: "Fügen Sie den Code in den Chat Ihrer {{platform}}-Besprechung ein",
      step3: "Kehren Sie zu dieser App zurück",
      copyCode: "Code kopieren",
      codeCopied: "Code kopiert",
    },
  },
  proxyAuth: {
    title: "Proxy-Anmeldung erforderlich",
    description:
      "Ihr Netzwerk-Proxy ({{proxy}}) verlangt einen Nutzernamen und ein Passwort, bevor Orvel Diduv eine Verbindung herstellen kann.",
    rejected: "Der Proxy ({{proxy}}) hat diese Anmeldedaten abgelehnt. Bitte versuchen Sie es erneut.",
    username: "Nutzername",
    password: "Passwort",
    signIn: "Anmelden",
  },
  codeChallenge: {
    title: "Bestätigen Sie, dass Sie am Meeting teilnehmen",
    cancelAria: "Abbrechen",
    verifying: "Wird verifiziert\u00a0…",
    verify: "Bestätigen",
    invalidCode: "Der Sicherheitscode ist ungültig. Bitte versuchen Sie es erneut.",
    step1: "Öffnen Sie den Chat Ihrer {{platform}}-Besprechung.",
    step2: "Kopieren Sie den Code, den Orvel Diduv gesendet hat.",
    step3: "Geben Sie ihn unten ein.",
    codeLabel: "Zugriffscode",
    codePlaceholder: "XXXXXX",
    pastedToastTitle: "Zugriffscode aus Zwischenablage eingefügt",
    verified: "Code verifiziert",
    fullDiskAccessHint:
      "Mit dem macOS-Festplattenvollzugriff erkennt Orvel\u00a0Diduv Ihr Microsoft-Konto und fragt nicht nach diesem Code. Den Zugriff können Sie später in den Einstellungen unter „Berechtigungen“ aktivieren. Er gilt ab dem nächsten Start der App.",
  },
  account: {
    label: "Konto",
    signIn: "Anmelden",
    signOut: "Abmelden",
  },
  header: {
    betaAppBadge: "Beta",
    betaAppBadgeTooltip: "Diese App erhält Beta-Updates.",
  },
  sidebar: {
    navAria: "Navigation",
    logoAlt: "Orvel Diduv",
    home: "Online-Meeting",
    settings: "Einstellungen",
    help: "Hilfe",
    expand: "Seitenleiste ausklappen",
    collapse: "Seitenleiste einklappen",
  },
  postCallSurvey: {
    title: "Ihre Meinung ist gefragt",
    dismissAria: "Verwerfen",
    takeSurvey: "An der Umfrage teilnehmen",
    maybeLater: "Vielleicht später",
    body: "Ihr Feedback ist ein wichtiger Beitrag zur Entwicklung von Orvel Diduv. Bitte füllen Sie diese kurze Umfrage aus.",
    duration: "Es dauert nur eine Minute.",
  },
  statusPill: {
    error: "Fehler",
    paused: "Live\u2011Übersetzung angehalten",
    connected: "Live\u2011Übersetzung aktiviert",
    waitingForCode: "Zugriffscode ausstehend",
    connecting: "Verbindung wird hergestellt",
    unavailable: "Live\u2011Übersetzung nicht verfügbar",
    ended: "Live\u2011Übersetzung beendet",
    waitingForPermissions: "Zustimmung im Meeting ausstehend",
    joiningCall: "Bot tritt dem Meeting bei",
    waitingInLobby: "Bot wartet in der Lobby auf Einlass",
    tooltip: "Status des Orvel-Meeting-Bots",
  },
  updateButton: {
    availableTitle: "Version\u00a0{{version}} verfügbar",
    update: "Aktualisieren",
    updating: "Aktualisierung {{percent}}\u00a0%",
    readyTitle: "Version\u00a0{{version}} bereit",
    restart: "Zum Aktualisieren neu starten",
    failedTitle: "Aktualisierung fehlgeschlagen: {{message}}",
  },
  updater: {
    readOnlyVolumeTitle: "Orvel Diduv in den Ordner „Programme“ verschieben",
    readOnlyVolumeMessage:
      "An seinem aktuellen Speicherort kann Orvel Diduv nicht aktualisiert werden. Verschieben Sie die App in den Ordner „Programme“, öffnen Sie sie erneut und wiederholen Sie die Aktualisierung.",
    upToDateTitle: "Orvel Diduv ist auf dem neuesten Stand",
    upToDateMessage: "Sie verwenden die neueste Version.",
    outdatedTitle: "Aktualisieren Sie Orvel\u00a0Diduv, um fortzufahren",
    outdatedMessage: "Diese Version ({{version}}) wird nicht mehr unterstützt.",
    outdatedManagedMessage:
      "Diese Version ({{version}}) wird nicht mehr unterstützt. Wenden Sie sich an Ihre IT-Abteilung, um die neueste Version zu erhalten.",
    outdatedMessageUnknownVersion: "Diese Version von Orvel\u00a0Diduv wird nicht mehr unterstützt.",
    outdatedManagedMessageUnknownVersion:
      "Diese Version von Orvel\u00a0Diduv wird nicht mehr unterstützt. Wenden Sie sich an Ihre IT-Abteilung, um die neueste Version zu erhalten.",
    outdatedCheck: "Nach Updates suchen",
    incompatibleMessage:
      "Ihre App-Version ist mit diesem Meeting nicht kompatibel. Bitte aktualisieren Sie auf die neueste Version.",
    incompatibleManagedMessage:
      "Ihre App-Version ist mit diesem Meeting nicht kompatibel. Wenden Sie sich an Ihre IT-Abteilung, um die neueste Version zu erhalten.",
    incompatibleDismiss: "Zurück zur App",
  },
  workspace: {
    aria: "Arbeitsbereich",
  },
  idle: {
    title: "Übersetzen Sie Ihr Meeting",
    subtitle: "Fügen Sie einen Link ein oder verbinden Sie sich mit einem Meeting, das wir erkannt haben.",
    urlError: "Fügen Sie eine Meeting-URL ein",
    detectedTitle: "{{platform}}-Meeting erkannt",
    detectedNeedsAccessibility:
      "Erlauben Sie die Bedienungshilfen, damit wir den Besprechungslink lesen können, oder fügen Sie ihn unten ein.",
    grantAccess: "Zugriff gewähren",
    dismissDetectedAria: "Erkanntes Meeting ignorieren",
    submit: "Meeting übersetzen",
    pastedToastTitle: "{{platform}}-Link aus Zwischenablage eingefügt",
    urlLabel: "Meeting\u2011Link",
    manualLinkNeeded:
      "Wir konnten dieses Meeting nicht identifizieren. Fügen Sie den Einladungslink ein, damit der Bot teilnehmen kann.",
  },
  help: {
    title: "Hilfe",
    subtitle: "Anleitungen, Diagnose und Angaben zur App.",
    diagnostics: "Diagnose",
    helpCenter: {
      label: "Hilfecenter",
      description: "Finden Sie Anleitungen und Antworten zu Orvel Diduv.",
    },
    welcomeScreen: {
      label: "Begrüßungsbildschirm",
      description: "Öffnen Sie die Begrüßung und das Onboarding vom ersten Start noch einmal.",
    },
    checkForUpdates: {
      label: "Nach Updates suchen",
      description: "Prüfen Sie manuell, ob eine neue Version verfügbar ist.",
      action: "Jetzt suchen",
    },
    copyDebugInfo: {
      label: "Debug\u2011Informationen kopieren",
      description: "Kopieren Sie Details zu Ihrem letzten Meeting für ein Support-Ticket.",
      action: "Kopieren",
      copied: "Kopiert",
      failed: "Kopieren fehlgeschlagen",
    },
    openLogFile: {
      label: "Protokolldatei öffnen",
      description: "Öffnen Sie das Protokoll der aktuellen Sitzung in Ihrem Standard-Editor.",
    },
    showLogsFolder: {
      label: "Protokollordner anzeigen",
      description: "Zeigen Sie den Ordner „logs“ auf der Festplatte an, um ihn an den Support weiterzugeben.",
      showInFinder: "Im Finder anzeigen",
      showInExplorer: "Im Explorer anzeigen",
    },
    about: "Über die App",
    version: {
      label: "Version",
      description: "Die Version der Orvel\u00a0Diduv-App, die Sie verwenden.",
    },
    privacyPolicy: {
      label: "Datenschutzerklärung",
      description: "Lesen Sie, wie Orvel Ihre Daten verarbeitet, wenn Sie Orvel\u00a0Diduv verwenden.",
    },
    licenseInformation: {
      label: "Lizenzinformationen",
      description:
        "Sehen Sie, welche Open\u2011Source-Komponenten Orvel\u00a0Diduv enthält und welche Lizenzen dafür gelten.",
    },
  },
  permissions: {
    granted: "Gewährt",
    notGranted: "Nicht gewährt",
    group: "macOS-Berechtigungen",
    openSettings: "Einstellungen öffnen",
    allow: "Erlauben",
    accessibility: {
      label: "Bedienungshilfen",
      description:
        "Findet Zoom-, Teams- oder Google Meet-Anrufe in Ihrem Browser und liest den Zoom-Einladungslink, damit Sie ihn nicht von Hand einfügen müssen.",
    },
    screenRecording: {
      label: "Bildschirm- und Systemaudio-Aufzeichnung",
      description: "Schaltet die Meeting-App stumm, während Orvel\u00a0Diduv die Übersetzung spricht.",
    },
    fullDiskAccess: {
      label: "Festplattenvollzugriff",
      description:
        "Diese Berechtigung ist optional. Mit ihr erkennen wir Sie schon vorab als Teilnehmer, sodass Sie die gesprochene Übersetzung hören, ohne einen Zugriffscode einzugeben.",
    },
    restartHint:
      "Einige Berechtigungen werden erst wirksam, nachdem Sie Orvel\u00a0Diduv beendet und erneut geöffnet haben.",
  },
  onboarding: {
    stepper: {
      aria: "Einrichtungsschritte",
      step: {
        betaKey: "Zugriff",
        meetingApp: "Meeting-App",
        permissions: "Berechtigungen",
        diagnostics: "Diagnose",
        etiquette: "Tipps",
        diduvStyle: "Ihre Stimme",
      },
    },
    logoAlt: "Orvel Diduv",
    betaKey: {
      signInTitle: "Willkommen bei Orvel\u00a0Diduv",
      signInDescription: "Mit Ihrem Orvel\u2011Konto erhalten Sie Zugriff auf Orvel\u00a0Diduv für Meetings.",
      signInWithOrvel: "Bei Orvel\u00a0Diduv anmelden",
    },
    meetingApp: {
      continue: "Weiter",
      title: "Welche Meeting-App verwenden Sie?",
      description: "Wählen Sie, wo übersetzt werden soll. Das lässt sich später ändern.",
      zoomTitle: "Zoom",
      zoomSubtitle: "Wird automatisch erkannt. Oder fügen Sie einen Meeting-Link ein.",
      teamsTitle: "Microsoft Teams",
      teamsSubtitle: "Wird automatisch erkannt. Melden Sie sich an, um den Meeting-Link zu überspringen.",
      meetTitle: "Google Meet",
      meetSubtitle: "Wird im Browser erkannt. Oder fügen Sie einen Meeting-Link ein.",
      meetBrowserMuteNote:
        "Während die Übersetzung abgespielt wird, schaltet Orvel\u00a0Diduv Ihren gesamten Browser stumm, nicht nur den Meet-Tab.",
      signedInAs: "Angemeldet als {{email}}.",
      signedIn: "Bei Microsoft Teams angemeldet.",
      autoDetect:
        "Orvel\u00a0Diduv erkennt Ihre Teams-Meetings automatisch. Nehmen Sie einfach wie gewohnt an einem Meeting teil.",
      signInIntro:
        "Melden Sie sich mit Ihrem Microsoft-Konto an, damit Orvel Diduv Ihre Teams-Meetings automatisch erkennen kann.",
      waitingForSignIn: "Warten auf Anmeldung\u00a0…",
      signInWithTeams: "Mit Teams anmelden",
      continueWithoutSignIn: "Ohne Anmeldung fortfahren",
    },
    permissions: {
      title: "Orvel\u00a0Diduv Zugriff gewähren",
      next: "Weiter",
      allSet: "Orvel\u00a0Diduv hat alle Berechtigungen, die es benötigt.",
      confirmTitle: "Trotz fehlender Berechtigungen fortfahren?",
      confirmBody:
        "Orvel\u00a0Diduv benötigt diese Berechtigungen, um ein Meeting zu übersetzen. Ohne sie kann es Ihre Meeting-App nicht stummschalten und Ihre Meeting-Links nicht finden. Die Übersetzung funktioniert dann möglicherweise nicht.",
      confirmContinue: "Trotzdem fortfahren",
      continue: "Weiter",
    },
    etiquette: {
      title: "Vor Ihrem ersten Meeting",
      continue: "Weiter",
      next: "Weiter",
      tips: {
        headphones: {
          title: "Kopfhörer verwenden",
          body: "Wenn Sie Lautsprecher verwenden, nimmt Ihr Mikrofon auch die Übersetzung auf und der Bot übersetzt sie noch einmal.",
        },
        pause: {
          title: "Zwischen den Beiträgen kurz pausieren",
          body: "Die Übersetzung folgt mit ein paar Sekunden Abstand. Warten Sie deshalb 1–2\u00a0Sekunden, bevor Sie antworten. Die Anzeige der gesprochenen Übersetzung bewegt sich, solange noch eine Übersetzung gesprochen wird.",
        },
        original: {
          title: "Sie hören die Originalstimmen leise.",
          body: "Orvel hält die Originalstimmen hinter der Übersetzung leise. Wer bereits Ihre Sprache spricht, bleibt in voller Lautstärke zu hören. Mit dem Schieberegler „Lautstärke des Originaltons“ im Seitenbereich ändern Sie die Mischung.",
        },
        language: {
          title: "Alle wählen ihre eigene Sprache",
          body: "Es gibt keine gemeinsame Meeting-Sprache. Sprechen Sie Ihre gewohnte Sprache, und jeder Teilnehmer hört die Sprache, die er gewählt hat.",
        },
      },
    },
    diagnostics: {
      title: "Helfen Sie uns beim Verbessern!",
      yes: "Ja",
      no: "Nein",
    },
    diduvStyle: {
      title: "Wie andere Sie hören",
      intro:
        "Speaker\u00a0match lässt Ihre übersetzte Stimme wie Ihre eigene klingen. Wenn die Funktion aktiviert ist, hören Zuhörer Ihre angepasste Stimme in jeder Sprache, die dies unterstützt.",
      fallbackExplainerOn:
        "In Sprachen, die Speaker match nicht unterstützen, hören Zuhörer stattdessen diese Standardstimme.",
      fallbackExplainerOff: "Speaker match ist deaktiviert. Daher hören alle Zuhörer diese Standardstimme.",
      speakerMatchLabel: "Speaker\u00a0match",
      fallbackLabel: "Standardstimme",
      female: "Weiblich",
      male: "Männlich",
      continue: "Weiter",
    },
    stepLayout: {
      back: "Zurück",
    },
  },
  settings: {
    title: "Einstellungen",
    subtitle:
      "Einstellungen der App. Die Steuerelemente eines laufenden Meetings finden Sie während des Anrufs unter „Online-Meeting“.",
    tabs: {
      general: "Allgemein",
      permissions: "Berechtigungen",
      advanced: "Erweitert",
    },
    fontSize: {
      small: "Klein (16)",
      medium: "Mittel (20)",
      large: "Groß (28)",
      extraLarge: "Extragroß (42)",
    },
    environment: {
      dev: "Dev",
      test: "Test",
      prod: "Produktion",
    },
    theme: {
      system: "Wie im System",
      light: "Hell",
      dark: "Dunkel",
    },
    language: {
      group: "Sprache",
      label: "Anzeigesprache",
      description: "Sprache für Menüs, Schaltflächen und Meldungen.",
      aria: "Anzeigesprache",
      system: "Systemstandard ({{name}})",
    },
    appearance: {
      group: "Darstellung",
      theme: {
        label: "Design",
        description: "Helle oder dunkle Farben für die App.",
        aria: "Design",
      },
    },
    notifications: {
      group: "Benachrichtigungen",
      meetingDetected: {
        label: "Benachrichtigen, wenn ein Meeting erkannt wird",
        description:
          "Zeigt eine Benachrichtigung zum Starten der Übersetzung an, wenn ein Meeting in Zoom, Teams oder Google Meet erkannt wird.",
      },
      test: {
        label: "Testbenachrichtigung",
        description: "Zeigt eine Beispielbenachrichtigung als Vorschau an.",
        action: "Test senden",
      },
      statusPill: {
        label: "Status-Anzeige während Meetings einblenden",
        description:
          "Zeigt die kleine schwebende Status-Anzeige von Orvel\u00a0Diduv, während ein Meeting läuft und die App im Hintergrund ist.",
      },
    },
    audio: {
      group: "Audio",
      outputDevice: {
        label: "Ausgabegerät",
        description:
          "Wählen Sie aus, wo die übersetzte Sprache abgespielt wird. Verwenden Sie dasselbe Gerät wie für das Meeting, damit die Übersetzungen nicht aus Ihren Lautsprechern kommen.",
        systemDefault: "Systemstandard",
        unavailable: "Gespeichertes Gerät (nicht verbunden)",
        unknown: "Ausgabegerät {{index}}",
        aria: "Audio-Ausgabegerät",
      },
    },
    diduvStyle: {
      group: "Was andere hören",
      speakerMatch: {
        label: "Speaker\u00a0match",
        description: "Ihre übersetzte Stimme klingt wie Ihre eigene Stimme.",
      },
      fallback: {
        label: "Standardstimme",
        descriptionOn: "In Sprachen, die Speaker match nicht unterstützen, hören Zuhörer diese Standardstimme.",
        descriptionOff: "Speaker match ist deaktiviert. Daher hören alle Zuhörer diese Standardstimme.",
        female: "Weiblich",
        male: "Männlich",
        aria: "Standardstimme",
      },
    },
    subtitleAppearance: {
      group: "Darstellung der Untertitel",
      fontSize: {
        label: "Schriftgröße",
        description: "Größe des Untertiteltextes in der Transkript-Einblendung.",
        aria: "Schriftgröße der Untertitel",
      },
      opacity: {
        label: "Deckkraft",
        description: "Deckkraft des Hintergrunds der Transkript-Einblendung.",
        aria: "Deckkraft der Untertitel",
      },
      reset: {
        label: "Darstellung der Untertitel zurücksetzen",
        description: "Setzen Sie Schriftgröße und Deckkraft auf die Standardwerte zurück.",
      },
    },
    translationAudio: {
      originalVolume: {
        label: "Lautstärke des Originaltons",
      },
    },
    account: {
      group: "Konto",
      teams: {
        label: "Microsoft Teams",
        signedInAs: "Angemeldet als {{email}}.",
        signedIn: "Angemeldet.",
        signingIn: "Anmeldung läuft\u00a0…",
        notSignedIn: "Nicht angemeldet. Melden Sie sich an, um Teams-Meetings ohne Umwege beizutreten.",
        signIn: "Mit Teams anmelden",
      },
      accountSettings: {
        label: "Kontoeinstellungen",
        description: "Verwalten Sie Ihr Orvel\u2011Konto, Ihre Glossare und die Einstellungen Ihres Teams im Web.",
        action: "Öffnen",
      },
    },
    advanced: {
      group: "Erweitert (Beta)",
      betaUpdates: {
        label: "Beta-Updates",
        description: "Erhalten Sie jede neue Version, bevor sie öffentlich erscheint.",
      },
    },
    privacy: {
      group: "Datenschutz",
      diagnostics: {
        label: "Anonyme Diagnosedaten senden",
        description:
          "Teilen Sie Absturzberichte und anonyme Nutzungsdaten, um Orvel Diduv zu verbessern. Transkripte, Audio und persönliche Angaben werden vor dem Senden aus den Berichten entfernt.",
      },
    },
    developer: {
      group: "Entwickler",
      environment: {
        label: "Umgebung",
        description: "Backend-Umgebung für Diduv-APIs. Trennen Sie vor dem Wechsel die Verbindung.",
        aria: "Umgebung",
      },
      cell: {
        label: "VCA-Zelle",
        description: "Backend: {{host}}. Trennen Sie vor dem Wechsel die Verbindung.",
        automatic: "Automatisch",
      },
      overrides: {
        label: "Überschreibungen der Sitzungskonfiguration",
        description:
          "Optionen des Diduv-Prozessors, die in Dev und Test mit der Besprechungskonfiguration gesendet werden. Nur die Überschreibungen des Übersetzungsmanagers gelten. Änderungen starten die Audiostreams neu.",
        keyAria: "Schlüssel der Option",
        valueAria: "Wert der Option",
        removeAria: "Überschreibung entfernen",
        add: "Überschreibung hinzufügen",
      },
      playbackBuffer: {
        label: "Wiedergabepuffer anzeigen",
        description:
          "Zeigt im Kopfbereich des Meetings an, wie viel übersetztes Audio in der Warteschlange steht und wie schnell es abgespielt wird. Nur zur Ansicht.",
      },
    },
    dangerZone: {
      group: "Gefahrenbereich",
      resetAll: {
        label: "Alle Einstellungen zurücksetzen",
        description:
          "Meldet Sie bei Orvel und Teams ab und löscht alle Einstellungen sowie Ihre gespeicherten Meetings und Transkripte. Eine laufende Übersetzung endet.",
        action: "Alles zurücksetzen\u00a0…",
      },
    },
    resetDialog: {
      title: "Alle Einstellungen zurücksetzen?",
      a11yDescription:
        "Bestätigen Sie, dass Sie alle gespeicherten Einstellungen löschen und eine laufende Übersetzung beenden möchten.",
      confirm: "Alles zurücksetzen",
      body: "Dadurch werden Ihre Sprach- und Ausgabeeinstellungen, die Darstellung der Untertitel sowie Ihre gespeicherten Meetings und Transkripte gelöscht. Außerdem werden Sie bei Orvel und Teams abgemeldet.",
      activeMeetingWarning:
        "Falls gerade ein Meeting übersetzt wird, endet die Übersetzung. Das Meeting selbst geht weiter.",
    },
  },
  sidePanel: {
    meetingLabel: "Meeting",
    aria: "Meeting-Steuerelemente",
    backAria: "Zurück",
    loading: "Wird geladen\u00a0…",
    noneSet: "Nicht festgelegt",
    privateGlossary: "Privates Glossar",
    privateList: "Private Liste",
    managedByProfile: "Vom Profil „{{name}}“ vorgegeben",
    styleProfiles: {
      label: "Stilprofile",
      loading: "Stilprofile werden geladen…",
      loadError: "Stilprofile konnten nicht geladen werden.",
      actionError: "Das Profil konnte nicht gewechselt werden. Bitte versuchen Sie es erneut.",
      unavailableError: "Dieses Stilprofil steht Ihnen nicht mehr zur Verfügung.",
      resolutionError: "Die Einstellungen Ihres Stilprofils konnten nicht geladen werden.",
      retry: "Erneut versuchen",
      enforcedByOrg: "Von Ihrem Unternehmen vorgeschrieben",
      defaultByOrg: "Von Ihrem Unternehmen als Standard festgelegt",
    },
    noGlossaries: "Keine Glossare gefunden",
    noSpokenTerms: "Keine Begriffslisten vorhanden",
    startDiduvTranslation: "Gesprochene Übersetzung starten",
    diduvTranslationOn: "Gesprochene Übersetzung",
    stopDiduvTranslation: "Gesprochene Übersetzung beenden",
    stop: "Stopp",
    groupCustomizations: "Anpassungen",
    glossary: "Glossar",
    glossaries: "Glossare",
    glossarySelectFirst: "Wählen Sie unten ein Glossar aus, um dies zu aktivieren.",
    spokenTerms: "Gesprochene Begriffe",
    manageInOrvel: "In Orvel verwalten",
    pauseTranslation: "Übersetzung anhalten",
    translationManager: "Übersetzungsmanager",
    translationManagerTooltip:
      "Sie haben Zugriff auf die Übersetzungseinstellungen und verwalten damit die Live-Übersetzungen für alle.",
    groupLanguages: "Sprachen",
    groupSpeechToSpeech: "Diduv\u00a0to\u00a0voice",
    groupTranslationControls: "Übersetzungseinstellungen",
    spokenLanguage: "Gesprochene Sprache",
    spokenLanguageTooltip: "Die Sprache, die Sie in diesem Meeting sprechen.",
    autoDetectLanguage: "Sprache automatisch erkennen",
    translateInto: "Übersetzen in",
    showTranscription: "Transkription anzeigen",
    formality: "Anredeform",
    formalityFormal: "Formell/höflich",
    formalityInformal: "Informell/einfach",
    diduvUnavailableForLanguage:
      "Die gesprochene Übersetzung ist in Ihrer Organisation für {{language}} nicht verfügbar.",
    textOnly: "Nur Text",
    beta: "Beta",
    roleActive: "Sie",
    requestRole: "Rolle übernehmen",
    requestRoleTooltip:
      "Übernehmen Sie diese Rolle, um die Übersetzung für alle anzuhalten und fortzusetzen und um Glossare, gesprochene Begriffe, Stilprofile und Anredeform für alle zu verwalten.",
    requestRoleUnavailableTooltip:
      "Sie können die Rolle des Übersetzungsmanagers übernehmen, sobald die Übersetzung in diesem Meeting läuft.",
    downloadUnavailableTooltip: "Für dieses Meeting kann kein Transkript heruntergeladen werden.",
    downloadRestrictedToManagerTooltip: "Nur der Übersetzungsmanager kann das Meeting-Transkript herunterladen.",
    customizationsSignInTooltip: "Melden Sie sich mit Ihrem Orvel\u2011Konto an, um Anpassungen zu verwenden.",
    translationControlsTooltip: "Nur der Übersetzungsmanager kann ändern, wie die Live-Übersetzung für alle läuft.",
    autoDetectHelpTitle: "Automatische Erkennung",
    autoDetectHelpBody: "<a>Diese Sprachen</a> werden automatisch erkannt.",
    startDiduvTranslationForMe: "Gesprochene Übersetzung für mich starten",
    diduvPlayingTooltip:
      "Die gesprochene Übersetzung wird gerade für andere Teilnehmer abgespielt. Warten Sie, bis sie zu Ende ist, bevor Sie sprechen.",
    diduvNotPlayingTooltip:
      "Die gesprochene Übersetzung wird gerade für niemanden abgespielt. Sie können jetzt sprechen.",
    diduvPlaying: "Wird für Sie abgespielt",
    diduvPlayingForOthers: "Wird für andere abgespielt, nicht für Sie",
    diduvNotPlayingForAnyone: "Wird für niemanden abgespielt",
    groupCustomizationsForEveryone: "Anpassungen für alle",
    managedByStyleProfile: "Das ausgewählte Stilprofil legt das Glossar und die gesprochenen Begriffe fest.",
    stopTranslation: "Übersetzung für alle anhalten",
    resumeTranslation: "Übersetzung für alle fortsetzen",
    groupYouSpeak: "Sie sprechen",
    groupWhatYouHear: "Sie hören und lesen",
    spokenLanguageShort: "Sprache",
    autoDetect: "Automatisch erkennen",
    translateOthersInto: "Beiträge anderer übersetzen in",
    diduvUnavailableWhileStopped:
      "Die gesprochene Übersetzung ist nicht verfügbar, solange die Übersetzung angehalten ist.",
    translationControlsStopResumeTooltip:
      "Nur der Übersetzungsmanager kann ändern, wie die Live-Übersetzung für alle läuft: anhalten und fortsetzen, Glossare, gesprochene Begriffe, Stilprofile und Anredeform.",
  },
  errorBoundary: {
    title: "Etwas ist schiefgelaufen",
    reload: "Erneut versuchen",
  },
  notifications: {
    connectionFailedTitle: "Verbindung fehlgeschlagen",
    connectionFailedBody: "Wir konnten Ihren Zugriff nicht bestätigen. Versuchen Sie es erneut.",
    audioUnavailableTitle: "Audio nicht verfügbar",
    outputDeviceUnavailableTitle: "Ausgabegerät nicht verbunden",
    outputDeviceUnavailableMessage:
      "Der Ton wird über das Standardgerät des Systems ausgegeben. Verbinden Sie Ihr gespeichertes Gerät wieder oder wählen Sie in den Einstellungen ein anderes Ausgabegerät aus.",
    audioMuteFailedBody:
      "Orvel\u00a0Diduv konnte {{app}} nicht stummschalten. Daher ist der Ton der Übersetzung für dieses Meeting aus.",
    audioHelperBlockedBody:
      "Orvel\u00a0Diduv konnte sein Audio-Hilfsprogramm nicht starten. Daher ist der Ton der Übersetzung aus. Möglicherweise blockiert Ihr Virenschutz oder eine IT-Richtlinie das Programm.",
    audioPermissionRequiredBody:
      "Orvel\u00a0Diduv benötigt die Berechtigung zur Bildschirm- und Systemaudio-Aufzeichnung. Erteilen Sie sie in den Systemeinstellungen und starten Sie Orvel\u00a0Diduv dann neu.",
    becomeHostFailed:
      "Die Rolle des Übersetzungsmanagers konnte nicht übernommen werden. Die Übersetzung dieses Meetings wird mit einem anderen Orvel\u2011Konto oder -Zugangsschlüssel verwaltet.",
  },
  errorCard: {
    backToStart: "Zurück zum Start",
    tryAgain: "Erneut versuchen",
    screenPermission: {
      title: "Berechtigung zur Bildschirmaufnahme erforderlich",
      hint: "macOS verlangt eine Berechtigung, um den Ton der Meeting-App zu steuern. Öffnen Sie die Systemeinstellungen, erteilen Sie Orvel Diduv diese Berechtigung und starten Sie die App neu.",
    },
    signInRequired: {
      title: "Melden Sie sich an, um Orvel Diduv einzuladen",
      hint: "Orvel Diduv nimmt noch nicht an diesem Meeting teil und kann nur von angemeldeten Nutzern eingeladen werden. Melden Sie sich bei Ihrem Orvel\u2011Konto an und versuchen Sie es erneut oder nehmen Sie an einem Meeting teil, in dem die Übersetzung bereits läuft.",
    },
    muteFailed: {
      title: "Die Meeting-App konnte nicht stummgeschaltet werden",
      hint: "Achten Sie darauf, dass Zoom, Teams oder der Browser mit Ihrem Google Meet-Anruf geöffnet und nicht minimiert ist, und versuchen Sie es erneut.",
    },
    invalidLink: {
      title: "Dieser Meeting-Link wird nicht unterstützt",
      hint: "Prüfen Sie, ob Sie den vollständigen Zoom-, Microsoft\u00a0Teams- oder Meet-Einladungslink eingefügt haben. Eine benutzerdefinierte Zoom-Domain wird von Orvel Diduv möglicherweise noch nicht unterstützt.",
    },
    network: {
      title: "Der Orvel-Dienst konnte nicht erreicht werden",
      hint: "Prüfen Sie Ihre Internetverbindung. In einem Unternehmensnetzwerk blockiert möglicherweise die Firewall die Verbindung.",
    },
    verification: {
      title: "Überprüfung fehlgeschlagen",
      hint: "Der Code stimmte nicht überein. Treten Sie dem Meeting erneut bei und versuchen Sie es mit einem neuen Code noch einmal.",
    },
    botUnavailable: {
      title: "Der Bot von Orvel Diduv konnte nicht beitreten",
      hint: "Der Übersetzungsbot konnte nicht in das Meeting gelangen. Das ist meist nur vorübergehend. Warten Sie einen Moment und versuchen Sie es erneut.",
    },
    notHost: {
      title: "Sie sind nicht der Übersetzungsmanager",
      hint: "Nur der Übersetzungsmanager kann die Übersetzung mit Orvel Diduv starten. Wenn jemand anderes sie bereits gestartet hat, bitten Sie diese Person um die Übergabe oder verwenden Sie „Rolle übernehmen“ unter „Übersetzungseinstellungen“. Wurde die Übersetzung dieses Meetings zuvor mit einem anderen Orvel-Login oder Zugangsschlüssel gestartet, behält dieser Login die Kontrolle. Starten Sie ein neues Meeting, um zu wechseln.",
    },
    generic: {
      title: "Etwas ist nicht wie erwartet verlaufen",
      hint: "Ein unerwartetes Problem ist aufgetreten. Versuchen Sie es erneut oder öffnen Sie die Protokolldatei, um dem Support Details mitzuteilen.",
    },
    conferenceGone: {
      inactivity: {
        title: "Übersetzung wegen Inaktivität beendet",
        hint: "Die Übersetzungssitzung war eine Zeit lang inaktiv. Daher hat Orvel Diduv sie geschlossen. Gehen Sie zurück zum Start und verbinden Sie sich erneut, wenn Sie die Übersetzung wieder brauchen.",
      },
      ended: {
        title: "Übersetzung beendet",
        hint: "Die Übersetzungssitzung für dieses Meeting ist beendet. Gehen Sie zurück zum Start und verbinden Sie sich erneut, wenn Sie die Übersetzung wieder brauchen.",
      },
    },
    botLeave: {
      meetingLinkFaulty: {
        hint: "Der Meeting-Link ist nicht mehr gültig. Gehen Sie zurück, um ein neues Meeting mit einem gültigen Link zu übersetzen.",
      },
      meetingFull: {
        hint: "Die Live\u2011Übersetzung konnte nicht gestartet werden. Das Meeting hat die maximale Teilnehmerzahl erreicht, sodass der Diduv\u2011Bot nicht beitreten kann.",
      },
      waitingRoomOrHostInactive: {
        hint: "Die Live\u2011Übersetzung konnte nicht gestartet werden. Achten Sie beim nächsten Versuch darauf, dass der Meeting\u2011Host den Diduv\u2011Bot zum Meeting zulässt.",
      },
      meetingNotStarted: {
        hint: "Das Meeting hat noch nicht begonnen. Sobald es beginnt, können Sie die Live\u2011Übersetzung starten.",
      },
      botKicked: {
        hint: "Der Diduv\u2011Bot wurde aus dem Meeting entfernt und die Live\u2011Übersetzung wurde beendet.",
      },
      breakoutRoomUnsupported: {
        hint: "Die Live\u2011Übersetzung wurde beendet, weil der Diduv\u2011Bot in Meetings mit Breakout-Räumen nicht unterstützt wird.",
      },
      sessionLimitReached: {
        hint: "Die Live-Übersetzung wurde beendet, weil der Diduv\u2011Bot die maximale Sitzungsdauer erreicht hat.",
      },
      recordingPermissionDenied: {
        hint: "Die Übersetzung kann nicht gestartet werden, weil im Meeting keine Berechtigung zum Aufzeichnen erteilt wurde. Bitten Sie den Meeting-Host, dem Diduv\u2011Bot das Aufzeichnen zu erlauben.",
      },
      inactivity: {
        hint: "Die Live\u2011Übersetzung wurde wegen Inaktivität automatisch beendet.",
      },
      technical: {
        hint: "Die Übersetzung konnte wegen eines technischen Problems nicht gestartet werden. Bitte versuchen Sie es erneut.",
      },
      unrecoverable: {
        hint: "Die Live\u2011Übersetzung ist wegen eines technischen Problems derzeit nicht verfügbar. Bitte versuchen Sie es später erneut.",
      },
      humanVerification: {
        hint: "Die Live\u2011Übersetzung kann nicht gestartet werden. Die Meeting-Einstellungen verlangen von den Teilnehmenden eine CAPTCHA-Überprüfung, sodass der Diduv\u2011Bot nicht beitreten kann.",
      },
      loginRequired: {
        hint: "Die Live\u2011Übersetzung kann nicht gestartet werden. Die Meeting-Einstellungen verlangen von den Teilnehmenden eine Anmeldung mit einer E\u2011Mail-Adresse, sodass der Diduv\u2011Bot nicht beitreten kann.",
      },
      settingsBlock: {
        hint: "Die Live\u2011Übersetzung kann nicht gestartet werden. Die Meeting-Einstellungen hindern den Diduv\u2011Bot am Beitreten.",
      },
      companySettings: {
        hint: "Das Unternehmen des Meeting\u2011Hosts schränkt ein, wer an diesem Meeting teilnehmen darf, sodass der Diduv\u2011Bot nicht beitreten kann. Bitten Sie den Meeting-Organisator, externe Teilnehmende zuzulassen.",
      },
      meetingPasswordIncorrect: {
        hint: "Die Live\u2011Übersetzung kann nicht gestartet werden, weil sich das Meeting-Passwort möglicherweise geändert hat. Bitten Sie den Meeting\u2011Host um einen aktuellen Meeting\u2011Link.",
      },
      zoomRegistrationRequired: {
        hint: "Die Live\u2011Übersetzung kann nicht gestartet werden. Die Meeting-Einstellungen verlangen von den Teilnehmenden eine Registrierung, sodass der Diduv\u2011Bot nicht beitreten kann.",
      },
      meetingLocked: {
        hint: "Die Live\u2011Übersetzung kann nicht gestartet werden, weil das Zoom-Meeting gesperrt ist und der Diduv\u2011Bot daher nicht beitreten kann.",
      },
      webJoinRequired: {
        hint: "Die Live\u2011Übersetzung kann nicht gestartet werden. Die Meeting-Einstellungen müssen den Teilnehmenden erlauben, über die Zoom-Web\u2011App beizutreten.",
      },
    },
  },
  playbackBuffer: {
    toggleLabel: "V2E-Puffer",
    heading_one: "Ihre Wiedergabe, pro Sprecher ({{count}})",
    heading_other: "Ihre Wiedergabe, pro Sprecher ({{count}})",
    state: {
      idle: "Leerlauf",
      stale: "Keine Aktualisierung",
      normal: "Normal",
      catchingUp: "Holt auf",
      almostFull: "Fast voll",
      holding: "Wartet auf Stimmenwechsel",
      gaps: "Lücken",
      dropping: "Audio wird verworfen",
    },
    chart: {
      aria: "Sekunden Audio in der Warteschlange in den letzten 60 Sekunden. Jetzt: {{seconds}} s.",
      ariaStale: "Sekunden Audio in der Warteschlange in den letzten 60 Sekunden. Kein aktueller Messwert.",
      seconds: "{{seconds}} s",
      limit: "{{limit}}-s-Grenze",
      xTitle: "letzte 60 Sekunden",
      start: "−60 s",
      now: "jetzt",
      drop: "Audio verworfen: {{seconds}} s",
      cut: "Beim Stimmenwechsel abgeschnitten: {{seconds}} s",
      gap: "Audio war zu Ende",
      legend: {
        drop: "Audio verloren",
        gap: "Lücke",
      },
      tooltip: "{{when}} · {{seconds}} s in der Warteschlange · wird mit {{speed}}× abgespielt",
      tooltipNoSpeed: "{{when}} · {{seconds}} s in der Warteschlange",
    },
    idle: "Nichts abzuspielen.",
    held: "{{seconds}} s für Stimmenwechsel zurückgehalten (noch nicht im Player)",
    heldLabel: "Für Stimmenwechsel zurückgehalten",
    retiring: "(alte Stimme, spielt noch zu Ende)",
    waiting: "{{seconds}} s ausstehend",
    playsAt: "Wird mit {{speed}}× abgespielt",
    normalSpeed: "Normale Geschwindigkeit",
    backend: "Backend {{tempo}}×",
    app: "App {{speed}}×",
    appBehind: "App {{speed}}× ({{seconds}} s hinter dem Plan)",
    appAhead: "App {{speed}}× ({{seconds}} s vor dem Plan)",
    appOnly: "App-Geschwindigkeit {{speed}}×",
    appPending: "App-Geschwindigkeit {{speed}}× (Warten auf Plan)",
    appNoTiming: "App-Geschwindigkeit {{speed}}× (keine Backend-Zeitmessung)",
    dropped: "Puffer voll: ältestes Audio entfernt. Bisher {{seconds}} s verloren.",
    cut: "Beim Stimmenwechsel abgeschnitten: bisher {{seconds}} s verloren.",
    stale: "Seit {{seconds}} s keine Aktualisierung",
    gapped_one: "Der Ton war zu Ende, dann kam eine Fortsetzung mit mehr als 1 s Verspätung an. Bisher {{count}} Mal.",
    gapped_other:
      "Das Audiomaterial ging zu Ende, dann kam eine Fortsetzung mit mehr als 1 s Verspätung an. Bisher {{count}} Mal.",
    details: "Details",
    detailsNote:
      "Wird einmal pro Sekunde aktualisiert. Während Audio abgespielt wird, enthält die Warteschlange bis zu etwa 50 ms, die im Time-Stretcher liegen.",
    speedNote: "Die Wiedergabegeschwindigkeit ist das Backend-Tempo mal die App-Geschwindigkeit.",
    queued: "Warteschlange",
    behindPlan: "Hinter dem Plan",
    behindPlanIdle: "Leerlauf",
    behindPlanNoTiming: "keine Backend-Zeitmessung",
    appSpeed: "App-Geschwindigkeit",
    appLimit: "Grenze der App-Geschwindigkeit",
    backendTempo: "Backend-Tempo",
    unknown: "unbekannt",
    underruns: "Unterläufe",
    underrunsValue_one: "{{count}} (einschließlich Pausen)",
    underrunsValue_other: "{{count}} (einschließlich Pausen)",
    gapsLabel: "Lücken",
    gapsValue_one: "{{count}} (Audio war zu Ende, dann kam eine Fortsetzung mit mehr als 1 s Verspätung an)",
    gapsValue_other: "{{count}} (Audio war zu Ende, dann kam eine Fortsetzung mit mehr als 1 s Verspätung an)",
    droppedLabel: "Verworfen",
    droppedValue: "{{seconds}} s bei der {{limit}}-s-Grenze",
    cutLabel: "Beim Stimmenwechsel abgeschnitten",
    original: "Original-Audio: {{seconds}} s ausstehend · wird mit {{speed}}× abgespielt",
    originalNone: "Original-Audio: wird nicht abgespielt",
  },
};

/**
 * Texts here take no double-brace values, but adminNudge carries an opening and closing a tag
 * around "in Ihren Kontoeinstellungen". Both tags must survive an edit as a pair, since they mark
 * which words form the link; sidePanel.autoDetectHelpBody in deApp uses the same form. The action
 * labels are separate strings, not references: "Erneut versuchen" also stands in deApp under
 * errorCard.tryAgain, errorBoundary.reload and sidePanel.styleProfiles.retry, so rewording
 * action.retry leaves those three unchanged and the buttons would then differ.
 */
export const deCommon: PageTexts<"de">["common"] = {
  action: {
    cancel: "Abbrechen",
    close: "Schließen",
    open: "Öffnen",
    reset: "Zurücksetzen",
    retry: "Erneut versuchen",
    disconnect: "Verbindung trennen",
  },
  verificationBadge: {
    aria: "Teilnahme nicht überprüft",
    title: "Ihre Teilnahme an der Besprechung ist nicht überprüft.",
    bodyCode:
      "Wir müssen Ihre Teilnahme überprüfen, um die gesprochene Übersetzung freizuschalten und die Verbindung automatisch zu trennen, wenn Sie das Meeting verlassen. Bis dahin erscheinen weiterhin Übersetzungen, auch wenn Sie das Meeting vorzeitig verlassen.",
    adminNudge:
      "Als Orvel-Administrator können Sie die Überprüfung der Teilnahme für Ihr Unternehmen <a>in Ihren Kontoeinstellungen</a> aktivieren. Dann ist jede Besprechung von Anfang an überprüft.",
    verifyParticipation: "Teilnahme überprüfen",
    verifiedToastTitle: "Teilnahme an der Besprechung erfolgreich überprüft",
    verifiedAria: "Teilnahme überprüft",
  },
};

/**
 * These strings contain no placeholders, so they can be shown as they stand. Some wording is
 * repeated from deApp and has to be kept in step by hand: settings.fontSize and settings.opacity
 * match the labels under deApp.settings.subtitleAppearance, and overlay.diduvIndicatorLabel
 * matches sidePanel.diduvTranslationOn. The key settings.fontSize is a plain label here, whereas
 * deApp.settings.fontSize is an object of size names, so the two paths are not interchangeable.
 * The term "Transkript-Einblendung" in closeAria is also the one the subtitle settings in deApp
 * use for this overlay.
 */
export const deTranscript: PageTexts<"de">["transcript"] = {
  overlay: {
    emptyTranslation: "Noch keine Übersetzung",
    emptyTranscription: "Noch kein Transkript",
    scrollToLatestAria: "Zu den neuesten Untertiteln scrollen",
    closeAria: "Transkript-Einblendung schließen",
    brandAlt: "Orvel Diduv",
    diduvIndicatorLabel: "Gesprochene Übersetzung",
    diduvIndicatorTooltip: "Zeigt an, wann die gesprochene Übersetzung für alle im Gespräch abgespielt wird.",
    pausedLabel: "Übersetzung angehalten",
    pausedTooltip:
      "Der Übersetzungsmanager hat die Übersetzung angehalten. Frühere Nachrichten bleiben lesbar. Setzen Sie die Übersetzung fort, um neue zu erhalten.",
    openMainWindow: "Hauptfenster öffnen",
  },
  settings: {
    buttonAria: "Einstellungen der Untertitel",
    fontSize: "Schriftgröße",
    opacity: "Deckkraft",
    reset: "Auf Standardwerte zurücksetzen",
  },
};

/**
 * The two prompt variants differ in how the title is built. teamsAutoDetect.name is fixed text,
 * while micActivity.name needs a value for {{app}}: "Zoom" gives "Zoom-Meeting", and "Microsoft
 * Teams" gives exactly the fixed title of the other variant. The hyphen belongs to the template,
 * so the value passed in must not bring its own. Only micActivity has primaryPasteLink, an
 * alternative button label, so code that handles both variants can't expect that key on
 * teamsAutoDetect. The dismiss label sits outside both and serves either one.
 */
export const deNotificationPill: PageTexts<"de">["notificationPill"] = {
  dismiss: "Verwerfen",
  teamsAutoDetect: {
    name: "Microsoft Teams-Meeting",
    prompt: "Dieses Meeting übersetzen?",
    primary: "Übersetzen",
  },
  micActivity: {
    name: "{{app}}-Meeting",
    prompt: "Dieses Meeting übersetzen?",
    primary: "Übersetzen",
    primaryPasteLink: "Link einfügen",
  },
};

/**
 * The app name is written with two different spaces: openApp uses a non-breaking one and appName
 * an ordinary one. They look alike on screen but are not equal as strings, so searching openApp
 * for the value of appName finds nothing, and a search and replace of the name has to cover both
 * forms. The text of openSubtitles is the same as deApp.connectedView.openFloatingWindow and has
 * to be changed in both places to stay consistent.
 */
export const dePlaybackPill: PageTexts<"de">["playbackPill"] = {
  openApp: "Orvel\u00a0Diduv öffnen",
  appName: "Orvel Diduv",
  openSubtitles: "Einblendung von Untertiteln",
};

/**
 * Joins the sections under the keys PageTexts expects. This constant has to stay below the five
 * others, because a const can't be read before its own declaration has run; moved to the top, it
 * would throw a ReferenceError when the module loads. The sections are held by reference, so
 * de.app and deApp are the same object and a change made through one shows in the other. Because
 * variables are passed in here rather than literals, TypeScript doesn't look for surplus keys
 * inside them at this point; that check depends on the annotation each section carries at its own
 * declaration.
 */
export const de: PageTexts<"de"> = {
  app: deApp,
  common: deCommon,
  transcript: deTranscript,
  notificationPill: deNotificationPill,
  playbackPill: dePlaybackPill,
};
