/*
 * Supplies the Polish wording of the pages as plain nested objects of strings, with no logic that
 * runs. The texts are split into five constants, each annotated with its own slice of the Polish
 * page type, and the last statement joins them under the keys that the English texts use. That
 * type is derived from the English object, so a key added or removed there stops this module from
 * compiling until the Polish side follows. Double braces mark places for values that are put in at
 * display time, and the suffixes _one, _few, _many and _other hold the plural forms of a counted
 * text. The import is type-only and leaves nothing at run time.
 */
import type { PageTexts } from "./pageTexts";

/**
 * The type turns an English _one/_other pair into four required Polish keys, even where the
 * wording is identical, as in minutes_few and minutes_many. By the standard Polish plural rules, 1
 * takes _one, 3 and 22 take _few, 0, 5 and 12 take _many, and a fraction such as 1.5 takes _other:
 * "3 spotkania" but "5 spotkań". Values are checked only as strings, so a misspelt placeholder
 * still compiles. Some hints quote other labels by hand: errorCard.notHost.hint repeats
 * sidePanel.requestRole and sidePanel.groupTranslationControls, and settings.subtitle repeats
 * sidebar.home. Reword such pairs together, since no code links them.
 */
const plApp: PageTexts<"pl">["app"] = {
  meetings: {
    pastMeetings: "Wcześniejsze spotkania",
    count_one: "{{count}} spotkanie",
    count_few: "{{count}} spotkania",
    count_many: "{{count}} spotkań",
    count_other: "{{count}} spotkania",
    error: "Błąd",
    openTranscriptAria: "Otwórz transkrypcję: {{descriptor}}",
    deleteAria: "Usuń: {{descriptor}}",
    descriptorTitled: "„{{title}}”, spotkanie {{platform}} ({{date}})",
    descriptorUntitled: "spotkanie {{platform}} ({{date}})",
    platform: {
      zoom: "Zoom",
      teams: "Microsoft Teams",
      meet: "Google Meet",
      unknown: "online",
    },
    language: {
      original: "Oryginalny dźwięk",
    },
    duration: {
      lessThanMinute: "Mniej niż minuta",
      minutes_one: "{{count}} min",
      minutes_few: "{{count}} min",
      minutes_many: "{{count}} min",
      minutes_other: "{{count}} min",
      hours_one: "{{count}} godz.",
      hours_few: "{{count}} godz.",
      hours_many: "{{count}} godz.",
      hours_other: "{{count}} godz.",
      hoursMinutes: "{{hours}} godz. {{minutes}} min",
    },
    date: {
      today: "Dzisiaj, {{time}}",
      yesterday: "Wczoraj, {{time}}",
      weekday: "{{weekday}}, {{time}}",
      full: "{{date}}, {{time}}",
    },
    joinAgain: "Dołącz ponownie do spotkania",
    joinAgainBlocked: "Opuść bieżące spotkanie, zanim dołączysz do innego.",
    delete: "Usuń",
    rowActionsAria: "Więcej działań: {{descriptor}}",
    empty: {
      hint: "Tutaj pojawią się transkrypcje Twoich przetłumaczonych spotkań.",
    },
  },
  transcriptView: {
    backAria: "Wróć do wcześniejszych spotkań",
    back: "Wróć",
    empty: {
      title: "Brak dostępnej transkrypcji",
      hint: "Z\u00a0tego spotkania nic nie zachowano\u00a0– nikt się nie odezwał albo transkrypcja została usunięta.",
    },
    download: "Pobierz transkrypcję",
    downloadOptions: "Opcje pobierania",
    downloadSubtitle: "Wybierz, co ma zawierać plik",
    todayOnly: "Tylko dzisiaj",
    allTranscriptionHistory: "Cała historia transkrypcji",
    contentBoth: "Transkrypcja i\u00a0tłumaczenie",
    contentTranscripts: "Tylko transkrypcja",
    contentTranslations: "Tylko tłumaczenie",
  },
  liveMessages: {
    messageAria: "Wiadomość od: {{name}}",
    latest: "Najnowsze",
    loading: "Oczekiwanie na rozpoczęcie spotkania…",
    empty: {
      title: "Nasłuchiwanie…",
      hint: "Przetłumaczony tekst ze spotkania pojawi się tutaj, gdy tylko ktoś się odezwie.",
    },
    paused: {
      title: "Tłumaczenia tego spotkania zostały wstrzymane",
      hint: "W\u00a0tym czasie nic nie jest tłumaczone ani transkrybowane. Menedżer tłumaczeń może wznowić tłumaczenia w\u00a0dowolnym momencie.",
    },
    notice: "Powiadomienie o\u00a0tłumaczeniu",
    messageAriaOwn: "Wiadomość od: {{name}} (Ty)",
    ownSuffix: "(Ty)",
  },
  notices: {
    translationPaused: "Tłumaczenie na żywo wstrzymane przez menedżera tłumaczeń",
    botRemoved:
      "Bot Orvel został usunięty. Tylko menedżer tłumaczeń może to cofnąć i\u00a0wznowić tłumaczenia w\u00a0ustawieniach.",
    translationResumed: "Tłumaczenie na żywo wznowione przez menedżera tłumaczeń",
    translationManagerChanged:
      "{{name}} pełni rolę menedżera tłumaczeń i\u00a0kontroluje ogólne ustawienia tłumaczenia.",
  },
  connectedView: {
    openFloatingWindow: "Nakładanie napisów",
    untitledMeeting: "Spotkanie bez tytułu",
    platformZoom: "Zoom",
    platformTeams: "Teams",
    platformMeet: "Meet",
  },
  connectingView: {
    waitingForCode: "Oczekiwanie na kod dostępu",
    waitingForBot: "Czekamy, aż bot dołączy do spotkania…",
    connecting: "Łączenie ze spotkaniem…",
    teamsJoining: "Orvel Diduv dołącza do Twojego spotkania…",
    keepMeetingOpen: "Nie zamykaj spotkania.",
    teamsPairing: {
      title: "Połącz Orvel Diduv ze swoim spotkaniem {{platform}}",
      step1: "Skopiuj kod",
      step2: "Wklej kod na czacie swojego spotkania {{platform}}",
      step3: "Wróć do tej aplikacji",
      copyCode: "Skopiuj kod",
      codeCopied: "Skopiowano kod",
    },
  },
  proxyAuth: {
    title: "Wymagane logowanie do serwera proxy",
    description:
      "Aby Orvel Diduv mógł się połączyć, serwer proxy Twojej sieci ({{proxy}}) wymaga nazwy użytkownika i\u00a0hasła.",
    rejected: "Serwer proxy ({{proxy}}) odrzucił te dane logowania. Spróbuj ponownie.",
    username: "Nazwa użytkownika",
    password: "Hasło",
    signIn: "Zaloguj się",
  },
  codeChallenge: {
    title: "Potwierdź swój udział w\u00a0spotkaniu",
    cancelAria: "Anuluj",
    verifying: "Trwa weryfikacja…",
    verify: "Zweryfikuj",
    invalidCode: "Nieprawidłowy kod bezpieczeństwa. Spróbuj ponownie.",
    step1: "Przejdź do czatu swojego spotkania {{platform}}",
    step2: "Skopiuj kod wysłany przez Orvel Diduv",
    step3: "Wpisz go poniżej",
    codeLabel: "Kod dostępu",
    codePlaceholder: "XXXXXX",
    pastedToastTitle: "Wklejono kod dostępu ze schowka",
    verified: "Kod zweryfikowany",
    fullDiskAccessHint:
      "Dzięki uprawnieniu macOS „Pełny dostęp do dysku” Orvel Diduv rozpoznaje Twoje konto Microsoft i\u00a0pomija ten kod. Możesz je włączyć później w Ustawieniach w sekcji Uprawnienia; zacznie działać przy następnym uruchomieniu aplikacji.",
  },
  account: {
    label: "Konto",
    signIn: "Zaloguj się",
    signOut: "Wyloguj się",
  },
  header: {
    betaAppBadge: "Beta",
    betaAppBadgeTooltip: "Ta aplikacja otrzymuje aktualizacje w\u00a0wersji beta.",
  },
  sidebar: {
    navAria: "Nawigacja",
    logoAlt: "Orvel Diduv",
    home: "Spotkanie online",
    settings: "Ustawienia",
    help: "Pomoc",
    expand: "Rozwiń pasek boczny",
    collapse: "Zwiń pasek boczny",
  },
  postCallSurvey: {
    title: "Podziel się swoją opinią",
    dismissAria: "Zamknij",
    takeSurvey: "Wypełnij ankietę",
    maybeLater: "Może później",
    body: "Chętnie poznamy Twoją opinię. Wypełnij tę krótką ankietę.",
    duration: "Zajmie to tylko minutę.",
  },
  statusPill: {
    error: "Błąd",
    paused: "Tłumaczenie na żywo wstrzymane",
    connected: "Tłumaczenie na żywo włączone",
    waitingForCode: "Oczekiwanie na kod dostępu",
    connecting: "Łączenie",
    unavailable: "Tłumaczenie na żywo niedostępne",
    ended: "Tłumaczenie na żywo zakończone",
    waitingForPermissions: "Oczekiwanie na uprawnienia",
    joiningCall: "Dołączanie do rozmowy",
    waitingInLobby: "Oczekiwanie w\u00a0poczekalni na wpuszczenie",
    tooltip: "Stan bota Orvel na spotkaniu",
  },
  updateButton: {
    availableTitle: "Dostępna wersja {{version}}",
    update: "Aktualizuj",
    updating: "Aktualizacja: {{percent}}%",
    readyTitle: "Wersja {{version}} gotowa",
    restart: "Uruchom ponownie, aby zaktualizować",
    failedTitle: "Aktualizacja nie powiodła się: {{message}}",
  },
  updater: {
    readOnlyVolumeTitle: "Przenieś Orvel Diduv do folderu „Aplikacje”",
    readOnlyVolumeMessage:
      "Orvel Diduv nie może się zaktualizować w\u00a0obecnej lokalizacji. Przenieś aplikację do folderu „Aplikacje”, otwórz ją ponownie i\u00a0jeszcze raz spróbuj ją zaktualizować.",
    upToDateTitle: "Aplikacja Orvel Diduv jest aktualna",
    upToDateMessage: "Korzystasz z\u00a0najnowszej wersji.",
    outdatedTitle: "Zaktualizuj Orvel Diduv, aby kontynuować",
    outdatedMessage: "Ta wersja ({{version}}) nie jest już obsługiwana.",
    outdatedManagedMessage:
      "Ta wersja ({{version}}) nie jest już obsługiwana. Skontaktuj się z\u00a0działem IT, aby otrzymać najnowszą wersję.",
    outdatedMessageUnknownVersion: "Ta wersja aplikacji Orvel Diduv nie jest już obsługiwana.",
    outdatedManagedMessageUnknownVersion:
      "Ta wersja aplikacji Orvel Diduv nie jest już obsługiwana. Skontaktuj się z\u00a0działem IT, aby otrzymać najnowszą wersję.",
    outdatedCheck: "Sprawdź aktualizacje",
    incompatibleMessage:
      "Twoja wersja aplikacji nie jest zgodna z\u00a0tym spotkaniem. Zaktualizuj ją do najnowszej wersji.",
    incompatibleManagedMessage:
      "Twoja wersja aplikacji nie jest zgodna z\u00a0tym spotkaniem. Skontaktuj się z\u00a0działem IT, aby otrzymać najnowszą wersję.",
    incompatibleDismiss: "Wróć do aplikacji",
  },
  workspace: {
    aria: "Obszar roboczy",
  },
  idle: {
    title: "Przetłumacz swoje spotkanie",
    subtitle: "Wklej link lub połącz się z\u00a0wykrytym spotkaniem.",
    urlError: "Wklej adres URL spotkania",
    detectedTitle: "Wykryto spotkanie {{platform}}",
    detectedNeedsAccessibility:
      "Włącz uprawnienie „Dostępność”, abyśmy mogli odczytać link do spotkania, lub wklej go poniżej.",
    grantAccess: "Przyznaj dostęp",
    dismissDetectedAria: "Ignoruj spotkanie",
    submit: "Przetłumacz spotkanie",
    pastedToastTitle: "Wklejono link {{platform}} ze schowka",
    urlLabel: "Link do spotkania",
    manualLinkNeeded: "Nie udało nam się rozpoznać tego spotkania. Wklej link z zaproszeniem, aby bot mógł dołączyć.",
  },
  help: {
    title: "Pomoc",
    subtitle: "Przewodniki, diagnostyka i\u00a0informacje o\u00a0aplikacji.",
    diagnostics: "Diagnostyka",
    helpCenter: {
      label: "Centrum pomocy",
      description: "Przeglądaj przewodniki i\u00a0odpowiedzi dotyczące Orvel Diduv.",
    },
    welcomeScreen: {
      label: "Ekran powitalny",
      description: "Otwórz ponownie powitanie i\u00a0wprowadzenie z\u00a0pierwszego uruchomienia.",
    },
    checkForUpdates: {
      label: "Sprawdź aktualizacje",
      description: "Sprawdź ręcznie, czy jest dostępna nowa wersja.",
      action: "Sprawdź teraz",
    },
    copyDebugInfo: {
      label: "Kopiuj informacje diagnostyczne",
      description: "Skopiuj szczegóły ostatniego spotkania do zgłoszenia pomocy technicznej.",
      action: "Kopiuj",
      copied: "Skopiowano",
      failed: "Kopiowanie nie powiodło się",
    },
    openLogFile: {
      label: "Otwórz plik dziennika",
      description: "Otwórz dziennik bieżącej sesji w\u00a0domyślnym edytorze.",
    },
    showLogsFolder: {
      label: "Pokaż folder dzienników",
      description: "Pokaż folder dzienników na dysku, aby przekazać je pomocy technicznej.",
      showInFinder: "Pokaż w\u00a0Finderze",
      showInExplorer: "Pokaż w\u00a0Eksploratorze",
    },
    about: "Informacje",
    version: {
      label: "Wersja",
      description: "Używana wersja aplikacji Orvel Diduv.",
    },
    privacyPolicy: {
      label: "Polityka prywatności",
      description: "Przeczytaj, jak Orvel przetwarza Twoje dane, gdy korzystasz z\u00a0Orvel Diduv.",
    },
    licenseInformation: {
      label: "Informacje o\u00a0licencjach",
      description: "Zobacz komponenty open source zawarte w\u00a0Orvel Diduv i\u00a0ich licencje.",
    },
  },
  permissions: {
    granted: "Przyznane",
    notGranted: "Nieprzyznane",
    group: "Uprawnienia macOS",
    openSettings: "Otwórz Ustawienia",
    allow: "Zezwól",
    accessibility: {
      label: "Dostępność",
      description:
        "Znajduje rozmowy Zoom, Teams lub Google Meet w twojej przeglądarce i\u00a0odczytuje link z zaproszeniem Zoom, dzięki czemu nie musisz wklejać go ręcznie.",
    },
    screenRecording: {
      label: "Nagrywanie ekranu i\u00a0dźwięku systemowego",
      description: "Wycisza aplikację do spotkań, gdy Orvel Diduv odczytuje tłumaczenie.",
    },
    fullDiskAccess: {
      label: "Pełny dostęp do dysku",
      description:
        "Prosimy o\u00a0„Pełny dostęp do dysku” jako uprawnienie opcjonalne: pozwala nam ono z\u00a0wyprzedzeniem uwierzytelnić cię jako uczestnika, dzięki czemu otrzymasz tłumaczenie głosowe bez dodatkowych kroków.",
    },
    restartHint:
      "Niektóre uprawnienia zaczynają działać dopiero po zakończeniu działania Orvel Diduv i\u00a0ponownym otwarciu aplikacji.",
  },
  onboarding: {
    stepper: {
      aria: "Kroki konfiguracji",
      step: {
        betaKey: "Dostęp",
        meetingApp: "Aplikacja do spotkań",
        permissions: "Uprawnienia",
        diagnostics: "Diagnostyka",
        etiquette: "Wskazówki",
        diduvStyle: "Twój głos",
      },
    },
    logoAlt: "Orvel\u00a0Diduv",
    betaKey: {
      signInTitle: "Witamy w Orvel Diduv",
      signInDescription: "Użyj swojego konta Orvel, aby korzystać z\u00a0Orvel Diduv na spotkaniach.",
      signInWithOrvel: "Zaloguj się do Orvel Diduv",
    },
    meetingApp: {
      continue: "Kontynuuj",
      title: "Z\u00a0której aplikacji do spotkań korzystasz?",
      description: "Wybierz platformę, na której będziesz korzystać z\u00a0tłumaczenia. Możesz to później zmienić.",
      zoomTitle: "Zoom",
      zoomSubtitle: "Wykrywane automatycznie; możesz też wkleić link do spotkania.",
      teamsTitle: "Microsoft Teams",
      teamsSubtitle: "Wykrywane automatycznie. Zaloguj się, a\u00a0link do spotkania nie będzie potrzebny.",
      meetTitle: "Google Meet",
      meetSubtitle: "Wykrywane w\u00a0przeglądarce; możesz też wkleić link do spotkania.",
      meetBrowserMuteNote:
        "Podczas odtwarzania tłumaczenia Orvel Diduv wycisza całą przeglądarkę, a\u00a0nie tylko kartę „Meet”.",
      signedInAs: "Zalogowano jako {{email}}.",
      signedIn: "Zalogowano do Microsoft Teams.",
      autoDetect:
        "Orvel Diduv będzie automatycznie wykrywać Twoje spotkania w Teams. Po prostu dołącz do spotkania jak zwykle.",
      signInIntro:
        "Zaloguj się na swoje konto Microsoft, aby Orvel Diduv mógł automatycznie wykrywać Twoje spotkania w Teams.",
      waitingForSignIn: "Oczekiwanie na zalogowanie…",
      signInWithTeams: "Zaloguj się za pomocą\u00a0Teams",
      continueWithoutSignIn: "Kontynuuj bez logowania",
    },
    permissions: {
      title: "Przyznaj dostęp aplikacji Orvel Diduv",
      next: "Dalej",
      allSet: "Orvel Diduv ma wszystkie potrzebne uprawnienia.",
      confirmTitle: "Kontynuować mimo brakujących uprawnień?",
      confirmBody:
        "Orvel Diduv potrzebuje tych uprawnień, aby tłumaczyć spotkanie. Bez nich nie może wyciszyć aplikacji do spotkań ani znaleźć linków do Twoich spotkań, więc tłumaczenie może nie działać.",
      confirmContinue: "Kontynuuj mimo to",
      continue: "Kontynuuj",
    },
    etiquette: {
      title: "Przed pierwszym spotkaniem",
      continue: "Kontynuuj",
      next: "Dalej",
      tips: {
        headphones: {
          title: "Używaj słuchawek",
          body: "Przy włączonych głośnikach mikrofon wychwytuje tłumaczenie, a\u00a0bot tłumaczy je jeszcze raz.",
        },
        pause: {
          title: "Rób krótkie przerwy między wypowiedziami",
          body: "Tłumaczenie jest opóźnione o\u00a0kilka sekund, więc odczekaj 1–2 sekundy, zanim odpowiesz. Wskaźnik tłumaczenia głosowego porusza się, dopóki tłumaczenie jest odtwarzane.",
        },
        original: {
          title: "Będziesz słyszeć oryginalnych mówców, ale cicho",
          body: "Orvel ścisza oryginalne głosy, aby brzmiały w\u00a0tle tłumaczenia. Osobę, która mówi w\u00a0Twoim języku, słychać z\u00a0pełną głośnością. Suwak „Głośność oryginalnego dźwięku” w\u00a0panelu bocznym zmienia proporcje.",
        },
        language: {
          title: "Każdy wybiera swój język",
          body: "Spotkanie nie ma wspólnego języka. Mów w\u00a0swoim języku, a\u00a0każdy uczestnik usłyszy ten, który wybrał.",
        },
      },
    },
    diagnostics: {
      title: "Pomóż nam ulepszać aplikację",
      yes: "Tak",
      no: "Nie",
    },
    diduvStyle: {
      title: "Jak słyszą cię inni",
      intro:
        "Speaker match sprawia, że Twój przetłumaczony głos brzmi jak Twój własny. Gdy ta funkcja jest włączona, słuchacze słyszą ten głos w\u00a0każdym języku, w\u00a0którym jest ona dostępna.",
      fallbackExplainerOn:
        "W\u00a0językach, w\u00a0których funkcja Speaker match nie jest dostępna, słuchacze słyszą zamiast tego ten głos standardowy.",
      fallbackExplainerOff: "Funkcja Speaker match jest wyłączona, więc wszyscy słuchacze słyszą ten głos standardowy.",
      speakerMatchLabel: "Speaker match",
      fallbackLabel: "Głos standardowy",
      female: "Żeński",
      male: "Męski",
      continue: "Kontynuuj",
    },
    stepLayout: {
      back: "Wróć",
    },
  },
  settings: {
    title: "Ustawienia",
    subtitle:
      "Preferencje aplikacji. Podczas rozmowy elementy sterujące spotkaniem znajdziesz w\u00a0sekcji „Spotkanie online”.",
    tabs: {
      general: "Ogólne",
      permissions: "Uprawnienia",
      advanced: "Zaawansowane",
    },
    fontSize: {
      small: "Mały (16)",
      medium: "Średni (20)",
      large: "Duży (28)",
      extraLarge: "Bardzo duży (42)",
    },
    environment: {
      dev: "Dev",
      test: "Test",
      prod: "Produkcja",
    },
    theme: {
      system: "Jak w\u00a0systemie",
      light: "Jasny",
      dark: "Ciemny",
    },
    language: {
      group: "Język",
      label: "Język interfejsu",
      description: "Język menu, przycisków i\u00a0komunikatów.",
      aria: "Język interfejsu",
      system: "Domyślny dla systemu ({{name}})",
    },
    appearance: {
      group: "Wygląd",
      theme: {
        label: "Motyw",
        description: "Jasne lub ciemne kolory aplikacji.",
        aria: "Motyw",
      },
    },
    notifications: {
      group: "Powiadomienia",
      meetingDetected: {
        label: "Powiadamiaj mnie o\u00a0wykryciu spotkania",
        description:
          "Pokazuj powiadomienie umożliwiające rozpoczęcie tłumaczenia, gdy zostanie wykryte spotkanie Zoom, Teams lub Google Meet.",
      },
      test: {
        label: "Powiadomienie testowe",
        description: "Pokaż przykładowe powiadomienie, aby zobaczyć jego podgląd.",
        action: "Wyślij test",
      },
      statusPill: {
        label: "Pokazuj okienko stanu podczas spotkań",
        description:
          "Pokazuj małe pływające okienko Orvel Diduv, gdy trwa spotkanie, a\u00a0aplikacja działa w\u00a0tle.",
      },
    },
    audio: {
      group: "Dźwięk",
      outputDevice: {
        label: "Urządzenie wyjściowe",
        description:
          "Wybierz, gdzie ma być odtwarzana przetłumaczona mowa. Użyj tego samego urządzenia co na spotkaniu, aby tłumaczenia nie było słychać z\u00a0głośników.",
        systemDefault: "Domyślne dla systemu",
        unavailable: "Zapisane urządzenie (niepodłączone)",
        unknown: "Urządzenie wyjściowe {{index}}",
        aria: "Urządzenie wyjściowe dźwięku",
      },
    },
    diduvStyle: {
      group: "Co słyszą inni",
      speakerMatch: {
        label: "Speaker match",
        description: "Twój przetłumaczony głos brzmi jak Twój własny.",
      },
      fallback: {
        label: "Głos standardowy",
        descriptionOn:
          "W\u00a0językach, w\u00a0których funkcja Speaker match nie jest dostępna, słuchacze słyszą ten głos standardowy.",
        descriptionOff: "Funkcja Speaker match jest wyłączona, więc wszyscy słuchacze słyszą ten głos standardowy.",
        female: "Żeński",
        male: "Męski",
        aria: "Głos standardowy",
      },
    },
    subtitleAppearance: {
      group: "Wygląd napisów",
      fontSize: {
        label: "Rozmiar czcionki",
        description: "Rozmiar tekstu napisów na nakładce z\u00a0transkrypcją.",
        aria: "Rozmiar czcionki napisów",
      },
      opacity: {
        label: "Krycie",
        description: "Krycie tła nakładki z\u00a0transkrypcją.",
        aria: "Krycie napisów",
      },
      reset: {
        label: "Zresetuj wygląd napisów",
        description: "Przywróć domyślny rozmiar czcionki i\u00a0domyślne krycie.",
      },
    },
    translationAudio: {
      originalVolume: {
        label: "Głośność oryginalnego dźwięku",
      },
    },
    account: {
      group: "Konto",
      teams: {
        label: "Microsoft Teams",
        signedInAs: "Zalogowano jako {{email}}.",
        signedIn: "Zalogowano.",
        signingIn: "Logowanie…",
        notSignedIn: "Nie zalogowano. Zaloguj się, aby dołączać do spotkań w Teams bez dodatkowych kroków.",
        signIn: "Zaloguj się za pomocą\u00a0Teams",
      },
      accountSettings: {
        label: "Ustawienia konta",
        description: "Zarządzaj swoim kontem Orvel, glosariuszami i\u00a0preferencjami zespołu w\u00a0internecie.",
        action: "Otwórz",
      },
    },
    advanced: {
      group: "Zaawansowane (beta)",
      betaUpdates: {
        label: "Aktualizacje w\u00a0wersji beta",
        description: "Otrzymuj każdą nową wersję, zanim zostanie udostępniona wszystkim.",
      },
    },
    privacy: {
      group: "Prywatność",
      diagnostics: {
        label: "Wysyłaj anonimowe dane diagnostyczne",
        description:
          "Udostępniaj raporty o\u00a0awariach i\u00a0anonimowe dane o\u00a0użytkowaniu, aby pomóc ulepszać Orvel Diduv. Przed wysłaniem z\u00a0raportów usuwane są transkrypcje, dźwięk i\u00a0dane osobowe.",
      },
    },
    developer: {
      group: "Developer",
      environment: {
        label: "Środowisko",
        description: "Środowisko backendu interfejsów API Diduv. Przed zmianą odłącz Orvel Diduv od spotkania.",
        aria: "Środowisko",
      },
      cell: {
        label: "Komórka VCA",
        description: "Backend: {{host}}. Przed zmianą odłącz Orvel Diduv od spotkania.",
        automatic: "Automatycznie",
      },
      overrides: {
        label: "Nadpisania konfiguracji sesji",
        description:
          "Opcje procesora Diduv wysyłane z\u00a0konfiguracją spotkania w\u00a0środowiskach dev i\u00a0test. Obowiązują tylko nadpisania menedżera tłumaczeń. Zmiany powodują ponowne uruchomienie strumieni audio.",
        keyAria: "Nazwa opcji",
        valueAria: "Wartość opcji",
        removeAria: "Usuń nadpisanie",
        add: "Dodaj nadpisanie",
      },
      playbackBuffer: {
        label: "Pokaż bufor odtwarzania",
        description:
          "Pokazuj w\u00a0nagłówku spotkania etykietę stanu z\u00a0przetłumaczonym dźwiękiem w\u00a0kolejce i\u00a0prędkością odtwarzania. Tylko do odczytu.",
      },
    },
    dangerZone: {
      group: "Strefa zagrożenia",
      resetAll: {
        label: "Zresetuj wszystkie ustawienia",
        description:
          "Wylogowuje z\u00a0Orvel i\u00a0Teams oraz usuwa wszystkie preferencje, zapisane spotkania i\u00a0transkrypcje. Trwające tłumaczenie się zakończy.",
        action: "Zresetuj wszystko…",
      },
    },
    resetDialog: {
      title: "Zresetować wszystkie ustawienia?",
      a11yDescription:
        "Potwierdź, że chcesz usunąć wszystkie zapisane preferencje i\u00a0zakończyć trwające tłumaczenie.",
      confirm: "Zresetuj wszystko",
      body: "Spowoduje to usunięcie wybranego języka, ustawień dźwięku, stylu napisów oraz zapisanych spotkań i\u00a0transkrypcji. Nastąpi też wylogowanie z\u00a0Orvel i\u00a0Teams.",
      activeMeetingWarning:
        "Jeśli spotkanie jest właśnie tłumaczone, tłumaczenie się zakończy. Samo spotkanie będzie trwać dalej.",
    },
  },
  sidePanel: {
    meetingLabel: "Spotkanie",
    aria: "Sterowanie spotkaniem",
    backAria: "Wróć",
    loading: "Ładowanie...",
    noneSet: "Nie ustawiono",
    privateGlossary: "Prywatny glosariusz",
    privateList: "Prywatna lista",
    managedByProfile: "Zarządzane przez profil {{name}}",
    styleProfiles: {
      label: "Profile stylów",
      loading: "Ładowanie profili stylów...",
      loadError: "Nie udało się załadować profili stylów.",
      actionError: "Nie udało się zmienić profilu. Spróbuj ponownie.",
      unavailableError: "Ten profil stylu nie jest już dla ciebie dostępny.",
      resolutionError: "Nie udało się załadować ustawień Twojego profilu stylu.",
      retry: "Spróbuj ponownie",
      enforcedByOrg: "Wymuszone przez Twoją organizację",
      defaultByOrg: "Ustawione jako domyślne przez Twoją organizację",
    },
    noGlossaries: "Nie znaleziono glosariuszy",
    noSpokenTerms: "Brak list terminów",
    startDiduvTranslation: "Rozpocznij tłumaczenie głosowe",
    diduvTranslationOn: "Tłumaczenie głosowe",
    stopDiduvTranslation: "Zatrzymaj tłumaczenie głosowe",
    stop: "Zatrzymaj",
    groupCustomizations: "Dostosowania",
    glossary: "Glosariusz",
    glossaries: "Glosariusze",
    glossarySelectFirst: "Wybierz poniżej glosariusz, aby to włączyć.",
    spokenTerms: "Terminy używane w mowie",
    manageInOrvel: "Zarządzaj w\u00a0Orvel",
    pauseTranslation: "Wstrzymaj tłumaczenie",
    translationManager: "Menedżer tłumaczeń",
    translationManagerTooltip:
      "Masz dostęp do ustawień tłumaczenia, które pozwalają zarządzać tłumaczeniem na żywo dla wszystkich.",
    groupLanguages: "Języki",
    groupSpeechToSpeech: "Diduv to voice",
    groupTranslationControls: "Ustawienia tłumaczenia",
    spokenLanguage: "Język mówiony",
    spokenLanguageTooltip: "Język, w\u00a0którym mówisz na tym spotkaniu.",
    autoDetectLanguage: "Automatycznie wykrywaj język",
    translateInto: "Tłumacz na",
    showTranscription: "Pokaż transkrypcję",
    formality: "Stopień formalności",
    formalityFormal: "Formalny / uprzejmy",
    formalityInformal: "Nieformalny / prosty",
    diduvUnavailableForLanguage:
      "W\u00a0Twojej organizacji tłumaczenie głosowe nie jest dostępne dla tego języka: {{language}}.",
    textOnly: "Tylko tekst",
    beta: "Beta",
    roleActive: "Ty",
    requestRole: "Przejmij rolę",
    requestRoleTooltip:
      "Zajmij tę rolę, aby zatrzymywać i\u00a0wznawiać tłumaczenie oraz zarządzać glosariuszami, terminami używanymi w mowie, profilami stylów i\u00a0wyborem stopnia formalności dla wszystkich.",
    requestRoleUnavailableTooltip:
      "Możesz przejąć rolę menedżera tłumaczeń, gdy na tym spotkaniu będzie już trwało tłumaczenie.",
    downloadUnavailableTooltip: "Transkrypcji tego spotkania nie można pobrać.",
    downloadRestrictedToManagerTooltip: "Tylko menedżer tłumaczeń może pobrać transkrypcję spotkania.",
    customizationsSignInTooltip: "Zaloguj się na swoje konto Orvel, aby korzystać z\u00a0dostosowań.",
    translationControlsTooltip:
      "Tylko menedżer tłumaczeń może zmieniać sposób działania tłumaczenia na żywo dla wszystkich.",
    autoDetectHelpTitle: "Automatyczne wykrywanie",
    autoDetectHelpBody: "Obsługujemy <a>automatyczne wykrywanie następujących języków</a>.",
    startDiduvTranslationForMe: "Rozpocznij tłumaczenie głosowe dla mnie",
    diduvPlayingTooltip:
      "Tłumaczenie głosowe jest odtwarzane innym uczestnikom. Poczekaj, aż się zakończy, zanim zaczniesz mówić.",
    diduvNotPlayingTooltip: "Tłumaczenie głosowe nie jest teraz nikomu odtwarzane. Możesz mówić.",
    diduvPlaying: "Odtwarzane dla ciebie",
    diduvPlayingForOthers: "Odtwarzane dla innych, ale nie dla ciebie",
    diduvNotPlayingForAnyone: "Nikomu nie jest odtwarzane",
    groupCustomizationsForEveryone: "Dostosowania dla wszystkich",
    managedByStyleProfile: "Wybrany profil stylu określa glosariusz i\u00a0terminy używane w mowie.",
    stopTranslation: "Zatrzymaj tłumaczenie dla wszystkich",
    resumeTranslation: "Wznów tłumaczenie dla wszystkich",
    groupYouSpeak: "Mówisz",
    groupWhatYouHear: "Słyszysz i\u00a0czytasz",
    spokenLanguageShort: "Język",
    autoDetect: "Wykryj automatycznie",
    translateOthersInto: "Język tłumaczenia",
    diduvUnavailableWhileStopped: "Tłumaczenie głosowe jest niedostępne, gdy tłumaczenie jest zatrzymane.",
    translationControlsStopResumeTooltip:
      "Tylko menedżer tłumaczeń może zmieniać sposób działania tłumaczenia na żywo dla wszystkich: zatrzymywanie i\u00a0wznawianie, glosariusze, terminy używane w mowie, profile stylów i\u00a0wybór stopnia formalności.",
  },
  errorBoundary: {
    title: "Coś poszło nie tak",
    reload: "Spróbuj ponownie",
  },
  notifications: {
    connectionFailedTitle: "Połączenie nie powiodło się",
    connectionFailedBody: "Nie udało nam się potwierdzić Twojego dostępu. Spróbuj ponownie.",
    audioUnavailableTitle: "Dźwięk niedostępny",
    outputDeviceUnavailableTitle: "Urządzenie wyjściowe nie jest podłączone",
    outputDeviceUnavailableMessage:
      "Dźwięk jest odtwarzany na domyślnym urządzeniu systemu. Podłącz ponownie zapisane urządzenie lub wybierz inne urządzenie wyjściowe w\u00a0Ustawieniach.",
    audioMuteFailedBody:
      "Orvel Diduv nie mógł wyciszyć aplikacji {{app}}, więc dźwięk tłumaczenia jest wyłączony na tym spotkaniu.",
    audioHelperBlockedBody:
      "Orvel Diduv nie mógł uruchomić swojego pomocniczego programu audio, więc dźwięk tłumaczenia jest wyłączony. Może to blokować program antywirusowy lub zasady działu IT.",
    audioPermissionRequiredBody:
      "Orvel Diduv potrzebuje uprawnienia „Nagrywanie ekranu i\u00a0dźwięku systemowego”. Przyznaj je w\u00a0Ustawieniach systemowych, a\u00a0następnie uruchom ponownie Orvel Diduv.",
    becomeHostFailed:
      "Nie udało się przejąć roli menedżera tłumaczeń. Tłumaczeniem tego spotkania zarządza inne konto Orvel lub inny klucz dostępu.",
  },
  errorCard: {
    backToStart: "Wróć na początek",
    tryAgain: "Spróbuj ponownie",
    screenPermission: {
      title: "Wymagane uprawnienie do nagrywania ekranu",
      hint: "macOS wymaga uprawnienia do sterowania dźwiękiem aplikacji do spotkań. Otwórz Ustawienia systemowe, przyznaj je aplikacji Orvel Diduv i\u00a0uruchom ją ponownie.",
    },
    signInRequired: {
      title: "Zaloguj się, aby zaprosić Orvel Diduv",
      hint: "Orvel Diduv nie bierze jeszcze udziału w\u00a0tym spotkaniu, a\u00a0zaprosić go mogą tylko zalogowani użytkownicy. Zaloguj się na swoje konto Orvel i\u00a0spróbuj ponownie albo dołącz do spotkania, na którym tłumaczenie już trwa.",
    },
    muteFailed: {
      title: "Nie udało nam się wyciszyć aplikacji do spotkań",
      hint: "Upewnij się, że Zoom, Teams lub przeglądarka z\u00a0Twoją rozmową Google Meet są otwarte i\u00a0niezminimalizowane, a\u00a0następnie spróbuj ponownie.",
    },
    invalidLink: {
      title: "Ten link do spotkania nie jest obsługiwany",
      hint: "Sprawdź, czy wklejono pełny link z zaproszeniem Zoom, Microsoft Teams lub Meet. Jeśli to niestandardowa domena Zoom, Orvel Diduv może jej jeszcze nie obsługiwać.",
    },
    network: {
      title: "Nie udało nam się połączyć z\u00a0usługą Orvel",
      hint: "Sprawdź połączenie z\u00a0internetem. W\u00a0sieci firmowej połączenie może blokować zapora.",
    },
    verification: {
      title: "Weryfikacja nie powiodła się",
      hint: "Kod się nie zgadzał. Dołącz ponownie do spotkania i\u00a0spróbuj jeszcze raz z\u00a0nowym kodem.",
    },
    botUnavailable: {
      title: "Bot Orvel Diduv nie mógł dołączyć",
      hint: "Bot tłumaczący nie mógł wejść na spotkanie. Zwykle to chwilowy problem\u00a0– odczekaj moment i\u00a0spróbuj ponownie.",
    },
    notHost: {
      title: "Nie jesteś menedżerem tłumaczeń",
      hint: "Tylko menedżer tłumaczeń może rozpocząć tłumaczenie Orvel Diduv. Jeśli rozpoczęła je już inna osoba, poproś ją o\u00a0przekazanie roli lub użyj przycisku „Przejmij rolę” w\u00a0sekcji „Ustawienia tłumaczenia”. Jeśli tłumaczenie tego spotkania rozpoczęto wcześniej z\u00a0innego konta Orvel lub przy użyciu innego klucza dostępu, kontrola pozostaje przy tym koncie lub kluczu; aby to zmienić, rozpocznij nowe spotkanie.",
    },
    generic: {
      title: "Coś poszło niezgodnie z\u00a0planem",
      hint: "Wystąpił nieoczekiwany problem. Spróbuj ponownie lub otwórz plik dziennika, aby przekazać szczegóły pomocy technicznej.",
    },
    conferenceGone: {
      inactivity: {
        title: "Tłumaczenie zakończone z\u00a0powodu braku aktywności",
        hint: "Sesja tłumaczenia była przez pewien czas nieaktywna, więc Orvel Diduv ją zamknął. Wróć na początek i\u00a0połącz się ponownie, gdy zajdzie taka potrzeba.",
      },
      ended: {
        title: "Tłumaczenie zakończone",
        hint: "Sesja tłumaczenia tego spotkania została zakończona. Wróć na początek i\u00a0połącz się ponownie, gdy zajdzie taka potrzeba.",
      },
    },
    botLeave: {
      meetingLinkFaulty: {
        hint: "Link do spotkania jest już nieważny. Wróć i\u00a0przetłumacz nowe spotkanie, używając ważnego linku.",
      },
      meetingFull: {
        hint: "Nie udało się rozpocząć tłumaczenia na żywo. Spotkanie osiągnęło limit uczestników, więc bot Orvel Diduv nie może dołączyć.",
      },
      waitingRoomOrHostInactive: {
        hint: "Nie udało się rozpocząć tłumaczenia na żywo. Przy następnej próbie upewnij się, że organizator spotkania wpuści bota Orvel Diduv.",
      },
      meetingNotStarted: {
        hint: "Spotkanie jeszcze się nie rozpoczęło. Gdy się zacznie, będzie można rozpocząć tłumaczenie na żywo.",
      },
      botKicked: {
        hint: "Bot Orvel Diduv został usunięty ze spotkania i\u00a0tłumaczenie na żywo zostało zatrzymane.",
      },
      breakoutRoomUnsupported: {
        hint: "Tłumaczenie na żywo zostało zatrzymane, ponieważ bot Orvel Diduv nie jest obsługiwany na spotkaniach z\u00a0pokojami podgrup.",
      },
      sessionLimitReached: {
        hint: "Tłumaczenie na żywo zostało zatrzymane, ponieważ bot Orvel Diduv osiągnął maksymalny czas trwania sesji.",
      },
      recordingPermissionDenied: {
        hint: "Nie można rozpocząć tłumaczenia, ponieważ na tym spotkaniu nie udzielono zgody na nagrywanie. Poproś organizatora spotkania, aby zezwolił botowi Orvel Diduv na nagrywanie.",
      },
      inactivity: {
        hint: "Tłumaczenie na żywo zostało automatycznie zatrzymane z\u00a0powodu braku aktywności.",
      },
      technical: {
        hint: "Nie udało się rozpocząć tłumaczenia z\u00a0powodu problemu technicznego. Spróbuj ponownie.",
      },
      unrecoverable: {
        hint: "Tłumaczenie na żywo jest obecnie niedostępne z\u00a0powodu problemu technicznego. Spróbuj ponownie później.",
      },
      humanVerification: {
        hint: "Nie można rozpocząć tłumaczenia na żywo. Ustawienia spotkania wymagają od uczestników weryfikacji CAPTCHA, więc bot Orvel Diduv nie może dołączyć.",
      },
      loginRequired: {
        hint: "Nie można rozpocząć tłumaczenia na żywo. Ustawienia spotkania wymagają od uczestników zalogowania się za pomocą adresu e-mail, więc bot Orvel Diduv nie może dołączyć.",
      },
      settingsBlock: {
        hint: "Nie można rozpocząć tłumaczenia na żywo. Ustawienia spotkania uniemożliwiają botowi Orvel Diduv dołączenie.",
      },
      companySettings: {
        hint: "Organizacja gospodarza ogranicza krąg uczestników tego spotkania, więc bot Orvel Diduv nie może dołączyć. Poproś organizatora spotkania, aby zezwolił na udział uczestników zewnętrznych.",
      },
      meetingPasswordIncorrect: {
        hint: "Nie można rozpocząć tłumaczenia na żywo, ponieważ hasło do spotkania mogło się zmienić. Poproś organizatora spotkania o\u00a0zaktualizowany link.",
      },
      zoomRegistrationRequired: {
        hint: "Nie można rozpocząć tłumaczenia na żywo. Ustawienia spotkania wymagają od uczestników rejestracji, więc bot Orvel Diduv nie może dołączyć.",
      },
      meetingLocked: {
        hint: "Nie można rozpocząć tłumaczenia na żywo, ponieważ spotkanie Zoom jest zablokowane i\u00a0bot Orvel Diduv nie może dołączyć.",
      },
      webJoinRequired: {
        hint: "Nie można rozpocząć tłumaczenia na żywo. Ustawienia spotkania muszą zezwalać uczestnikom na dołączanie z\u00a0aplikacji internetowej Zoom.",
      },
    },
  },
  playbackBuffer: {
    toggleLabel: "Bufor V2E",
    heading_one: "Twoje odtwarzanie, według mówcy ({{count}})",
    heading_few: "Odtwarzanie według mówców ({{count}})",
    heading_many: "Odtwarzanie według mówców ({{count}})",
    heading_other: "Twoje odtwarzanie, według mówcy ({{count}})",
    state: {
      idle: "Bezczynny",
      stale: "Brak aktualizacji",
      normal: "Normalny",
      catchingUp: "Nadrabianie opóźnienia",
      almostFull: "Prawie pełny",
      holding: "Oczekiwanie na zmianę głosu",
      gaps: "Przerwy",
      dropping: "Utrata dźwięku",
    },
    chart: {
      aria: "Sekundy dźwięku w\u00a0kolejce w\u00a0ciągu ostatnich 60 sekund. Teraz: {{seconds}} s.",
      ariaStale: "Sekundy dźwięku w\u00a0kolejce w\u00a0ciągu ostatnich 60 sekund. Brak bieżącego odczytu.",
      seconds: "{{seconds}} s",
      limit: "limit {{limit}} s",
      xTitle: "ostatnich 60 sekund",
      start: "−60 s",
      now: "teraz",
      drop: "Odrzucony dźwięk: {{seconds}} s",
      cut: "Ucięte przy zmianie głosu: {{seconds}} s",
      gap: "Skończył się dźwięk",
      legend: {
        drop: "Utracony dźwięk",
        gap: "Przerwa",
      },
      tooltip: "{{when}} · {{seconds}} s w\u00a0kolejce · odtwarzane z prędkością {{speed}}×",
      tooltipNoSpeed: "{{when}} · {{seconds}} s w\u00a0kolejce",
    },
    idle: "Nie ma nic do odtworzenia.",
    held: "{{seconds}} s wstrzymane do zmiany głosu (jeszcze nie w\u00a0odtwarzaczu)",
    heldLabel: "Wstrzymane do zmiany głosu",
    retiring: "(poprzedni głos, dogrywa)",
    waiting: "oczekuje {{seconds}} s",
    playsAt: "odtwarzane z prędkością {{speed}}×",
    normalSpeed: "normalna prędkość",
    backend: "backend: {{tempo}}×",
    app: "aplikacja: {{speed}}×",
    appBehind: "aplikacja: {{speed}}× ({{seconds}} s za harmonogramem)",
    appAhead: "aplikacja: {{speed}}× ({{seconds}} s przed harmonogramem)",
    appOnly: "prędkość aplikacji: {{speed}}×",
    appPending: "prędkość aplikacji: {{speed}}× (oczekiwanie na harmonogram)",
    appNoTiming: "prędkość aplikacji: {{speed}}× (brak czasów z\u00a0backendu)",
    dropped: "Bufor pełny: usunięto najstarszy dźwięk. Dotychczas utracono {{seconds}} s.",
    cut: "Ucięte przy zmianie głosu: dotychczas utracono {{seconds}} s.",
    stale: "Brak aktualizacji od {{seconds}} s",
    gapped_one: "Skończył się dźwięk, a potem dotarła kontynuacja z opóźnieniem ponad 1 s. Jak dotąd {{count}} raz.",
    gapped_few:
      "Skończył się dźwięk, a następnie pojawiła się kontynuacja z opóźnieniem ponad 1 s. Jak dotąd zdarzyło się to {{count}} razy.",
    gapped_many:
      "Skończył się dźwięk, a następnie pojawiła się kontynuacja z opóźnieniem ponad 1 s. Do tej pory zdarzyło się to {{count}} razy.",
    gapped_other: "Skończył się dźwięk, a potem dotarła kontynuacja z opóźnieniem ponad 1 s. Jak dotąd {{count}} razy.",
    details: "Szczegóły",
    detailsNote:
      "Aktualizuje się raz na sekundę. Podczas odtwarzania wartość „W\u00a0kolejce” obejmuje do około 50 ms dźwięku, który jest jeszcze w\u00a0module zmiany tempa.",
    speedNote: "Prędkość odtwarzania to tempo backendu pomnożone przez prędkość aplikacji.",
    queued: "W\u00a0kolejce",
    behindPlan: "Opóźnienie względem harmonogramu",
    behindPlanIdle: "bezczynny",
    behindPlanNoTiming: "brak czasów z\u00a0backendu",
    appSpeed: "Prędkość aplikacji",
    appLimit: "Limit prędkości aplikacji",
    backendTempo: "Tempo backendu",
    unknown: "nieznane",
    underruns: "Opróżnienia bufora",
    underrunsValue_one: "{{count}} (w tym przerwy)",
    underrunsValue_few: "{{count}} (w tym przerwy)",
    underrunsValue_many: "{{count}} (w tym przerwy)",
    underrunsValue_other: "{{count}} (w tym przerwy)",
    gapsLabel: "Przerwy",
    gapsValue_one: "{{count}} (dźwięk się skończył, a potem kontynuacja dotarła z opóźnieniem ponad 1 s)",
    gapsValue_few: "{{count}} (dźwięk się skończył, a potem kontynuacja dotarła z opóźnieniem ponad 1 s)",
    gapsValue_many: "{{count}} (dźwięk się skończył, a potem kontynuacja dotarła z opóźnieniem ponad 1 s)",
    gapsValue_other: "{{count}} (dźwięk się skończył, a potem kontynuacja dotarła z opóźnieniem ponad 1 s)",
    droppedLabel: "Odrzucone",
    droppedValue: "{{seconds}} s przy limicie {{limit}} s",
    cutLabel: "Ucięte przy zmianie głosu",
    original: "Oryginalny dźwięk: oczekuje {{seconds}} s · odtwarzane z prędkością {{speed}}×",
    originalNone: "Oryginalny dźwięk: nieodtwarzany",
  },
};

const plCommon: PageTexts<"pl">["common"] = {
  action: {
    cancel: "Anuluj",
    close: "Zamknij",
    open: "Otwórz",
    reset: "Resetuj",
    retry: "Spróbuj ponownie",
    disconnect: "Odłącz",
  },
  verificationBadge: {
    aria: "Udział niezweryfikowany",
    title: "Twój udział w\u00a0spotkaniu nie został zweryfikowany",
    bodyCode:
      "Musimy zweryfikować Twój udział, aby odblokować tłumaczenie głosowe i\u00a0automatycznie cię rozłączyć, gdy opuścisz spotkanie. Do czasu weryfikacji będą się nadal pojawiać tłumaczenia, nawet jeśli wyjdziesz wcześniej.",
    adminNudge:
      "Jako administrator Orvel możesz włączyć weryfikację uczestników dla swojej organizacji <a>w ustawieniach konta</a>, aby każde spotkanie było zweryfikowane od samego początku.",
    verifyParticipation: "Zweryfikuj udział",
    verifiedToastTitle: "Udział w\u00a0spotkaniu został zweryfikowany",
    verifiedAria: "Udział zweryfikowany",
  },
};

/**
 * Several texts repeat wording that plApp also holds, as separate strings: diduvIndicatorLabel
 * equals sidePanel.diduvTranslationOn, and the fontSize and opacity labels equal those under
 * settings.subtitleAppearance. Changing one leaves the other as it was, so the same control could
 * end up with two names. The settings group here is nested under the transcript texts and is
 * distinct from plApp.settings, despite the shared name. In brandAlt the no-break space keeps the
 * two words of the name together when the text wraps.
 */
const plTranscript: PageTexts<"pl">["transcript"] = {
  overlay: {
    emptyTranslation: "Nie ma jeszcze tłumaczenia",
    emptyTranscription: "Nie ma jeszcze transkrypcji",
    scrollToLatestAria: "Przewiń do najnowszych",
    closeAria: "Zamknij nakładkę z\u00a0transkrypcją",
    brandAlt: "Orvel\u00a0Diduv",
    diduvIndicatorLabel: "Tłumaczenie głosowe",
    diduvIndicatorTooltip: "Pokazuje, kiedy tłumaczenie głosowe jest odtwarzane wszystkim uczestnikom rozmowy.",
    pausedLabel: "Tłumaczenie wstrzymane",
    pausedTooltip:
      "Menedżer tłumaczeń wstrzymał tłumaczenie. Wcześniejsze wiadomości nadal można czytać; wznów tłumaczenie, aby otrzymywać nowe.",
    openMainWindow: "Otwórz główne okno",
  },
  settings: {
    buttonAria: "Ustawienia napisów",
    fontSize: "Rozmiar czcionki",
    opacity: "Krycie",
    reset: "Przywróć domyślne",
  },
};

/**
 * The app name in micActivity.name follows the noun "aplikacji", which carries the Polish case
 * ending, so the inserted name can stay in its base form: with "Zoom" the text reads "Spotkanie w
 * aplikacji Zoom". Without that noun the sentence would call for an inflected name, which plain
 * substitution cannot produce. Colons do the same job in plApp, as in "Wiadomość od: {{name}}".
 * The teamsAutoDetect.name text has its app name written out and takes no value. The micActivity
 * group has a second button text, primaryPasteLink, beside primary, so both must make sense after
 * the same prompt.
 */
const plNotificationPill: PageTexts<"pl">["notificationPill"] = {
  dismiss: "Zamknij",
  teamsAutoDetect: {
    name: "Spotkanie w Microsoft Teams",
    prompt: "Tłumaczyć to spotkanie?",
    primary: "Tłumacz",
  },
  micActivity: {
    name: "Spotkanie w\u00a0aplikacji {{app}}",
    prompt: "Tłumaczyć to spotkanie?",
    primary: "Tłumacz",
    primaryPasteLink: "Wklej link",
  },
};

/**
 * The openSubtitles text is the same as plApp.connectedView.openFloatingWindow, held as a second
 * string, so a new wording has to be entered in both places. The appName text contains a no-break
 * space, like transcript.overlay.brandAlt and onboarding.logoAlt in plApp, whereas sidebar.logoAlt
 * has an ordinary space. They look alike on screen but are unequal as strings, so a search or a
 * test for the name with a normal space does not find this one.
 */
const plPlaybackPill: PageTexts<"pl">["playbackPill"] = {
  openApp: "Otwórz Orvel Diduv",
  appName: "Orvel\u00a0Diduv",
  openSubtitles: "Nakładanie napisów",
};

/**
 * The annotation makes the compiler reject this object if one of the five groups is left out or
 * put under a key whose shape it does not fit. It does not find surplus keys inside the groups:
 * TypeScript reports those only in an object literal checked directly against a type, and here the
 * groups arrive as variables. That check happens at each constant above, so dropping the
 * annotation from plApp, for example, would let a stale key pass unnoticed. The groups are held by
 * reference, so pl.app and plApp are the same object, and changing one at run time changes the
 * other.
 */
export const pl: PageTexts<"pl"> = {
  app: plApp,
  common: plCommon,
  transcript: plTranscript,
  notificationPill: plNotificationPill,
  playbackPill: plPlaybackPill,
};
