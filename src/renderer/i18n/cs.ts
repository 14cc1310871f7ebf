import type { PageTexts } from "./pageTexts";

const csApp: PageTexts<"cs">["app"] = {
  meetings: {
    pastMeetings: "Minulé schůzky",
    count_one: "Počet schůzek: {{count}}",
    count_few: "Počet schůzek: {{count}}",
    count_other: "Počet schůzek: {{count}}",
    error: "Chyba",
    openTranscriptAria: "Otevřít přepis: {{descriptor}}",
    deleteAria: "Smazat: {{descriptor}}",
    descriptorTitled: "„{{title}}“, schůzka {{platform}} ({{date}})",
    descriptorUntitled: "schůzka {{platform}} ({{date}})",
    platform: {
      zoom: "Zoom",
      teams: "Microsoft Teams",
      meet: "Google Meet",
      unknown: "online",
    },
    language: {
      original: "Původní zvuk",
    },
    duration: {
      lessThanMinute: "Méně než minuta",
      minutes_one: "{{count}} min.",
      minutes_few: "{{count}} min.",
      minutes_other: "{{count}} min.",
      hours_one: "{{count}} hod.",
      hours_few: "{{count}} hod.",
      hours_other: "{{count}} hod.",
      hoursMinutes: "{{hours}} hod. a {{minutes}} min.",
    },
    date: {
      today: "Dnes, {{time}}",
      yesterday: "Včera, {{time}}",
      weekday: "{{weekday}}, {{time}}",
      full: "{{date}}, {{time}}",
    },
    joinAgain: "Znovu se připojit ke schůzce",
    joinAgainBlocked: "Než se připojíte k jiné schůzce, opusťte tu aktuální.",
    delete: "Smazat",
    rowActionsAria: "Další akce: {{descriptor}}",
    empty: {
      hint: "Zde se zobrazí přepisy vašich přeložených schůzek.",
    },
  },
  transcriptView: {
    backAria: "Zpět na minulé schůzky",
    back: "Zpět",
    empty: {
      title: "Přepis není k dispozici",
      hint: "Z této schůzky se nic neuložilo. Buď nikdo nemluvil, nebo byl přepis odstraněn.",
    },
    download: "Stáhnout přepis",
    downloadOptions: "Možnosti stažení",
    downloadSubtitle: "Zvolte, co má soubor obsahovat",
    todayOnly: "Pouze dnešek",
    allTranscriptionHistory: "Celá historie přepisů",
    contentBoth: "Přepis a překlad",
    contentTranscripts: "Pouze přepis",
    contentTranslations: "Pouze překlad",
  },
  liveMessages: {
    messageAria: "Zpráva od uživatele {{name}}",
    latest: "Nejnovější",
    loading: "Čekání na začátek schůzky…",
    empty: {
      title: "Poslouchání…",
      hint: "Přeložený text schůzky se zde objeví, jakmile někdo promluví.",
    },
    paused: {
      title: "Překlady této schůzky byly pozastaveny",
      hint: "Během pozastavení se nic nepřekládá ani nepřepisuje. Správce překladu může překlady kdykoli obnovit.",
    },
    notice: "Oznámení o překladu",
    messageAriaOwn: "Zpráva od uživatele {{name}} (vy)",
    ownSuffix: "(vy)",
  },
  notices: {
    translationPaused: "Správce překladu pozastavil překlad v reálném čase.",
    botRemoved: "Bot Orvel byl odstraněn. Vrátit to zpět a obnovit překlady v nastavení může pouze správce překladu.",
    translationResumed: "Správce překladu obnovil překlad v reálném čase.",
    translationManagerChanged: "{{name}} je správce překladu a řídí obecná nastavení překladu.",
  },
  connectedView: {
    openFloatingWindow: "Zobrazit titulky",
    untitledMeeting: "Schůzka bez názvu",
    platformZoom: "Zoom",
    platformTeams: "Teams",
    platformMeet: "Meet",
  },
  connectingView: {
    waitingForCode: "Čekání na přístupový kód",
    waitingForBot: "Čekání, až se bot připojí ke schůzce…",
    connecting: "Připojování ke schůzce…",
    teamsJoining: "Orvel Diduv se připojuje k vaší schůzce…",
    keepMeetingOpen: "Nezavírejte schůzku.",
    teamsPairing: {
      title: "Připojte Orvel Diduv ke své schůzce {{platform}}",
      step1: "Zkopírujte kód",
      step2: "Vložte kód do chatu schůzky {{platform}}",
      step3: "Vraťte se do této aplikace",
      copyCode: "Zkopírovat kód",
      codeCopied: "Kód zkopírován",
    },
  },
  proxyAuth: {
    title: "Je nutné přihlášení k proxy",
    description: "Proxy vaší sítě ({{proxy}}) vyžaduje uživatelské jméno a heslo, aby se Orvel Diduv mohl připojit.",
    rejected: "Proxy ({{proxy}}) tyto přihlašovací údaje odmítla. Zkuste to znovu.",
    username: "Uživatelské jméno",
    password: "Heslo",
    signIn: "Přihlásit se",
  },
  codeChallenge: {
    title: "Potvrďte, že se účastníte schůzky",
    cancelAria: "Zrušit",
    verifying: "Ověřování…",
    verify: "Ověřit",
    invalidCode: "Bezpečnostní kód je neplatný. Zkuste to znovu.",
    step1: "Přejděte do chatu schůzky {{platform}}",
    step2: "Zkopírujte kód, který poslal Orvel Diduv",
    step3: "Zadejte jej níže",
    codeLabel: "Přístupový kód",
    codePlaceholder: "XXXXXX",
    pastedToastTitle: "Přístupový kód byl vložen ze schránky",
    verified: "Kód ověřen",
    fullDiskAccessHint:
      "S oprávněním „Plný přístup k disku“ v systému macOS rozpozná Orvel Diduv váš účet Microsoft a tento kód přeskočí. Zapnout je můžete později v Nastavení v části Oprávnění; začne platit při příštím spuštění aplikace.",
  },
  account: {
    label: "Účet",
    signIn: "Přihlásit se",
    signOut: "Odhlásit se",
  },
  header: {
    betaAppBadge: "Beta verze",
    betaAppBadgeTooltip: "Tato aplikace dostává beta aktualizace.",
  },
  sidebar: {
    navAria: "Navigace",
    logoAlt: "Orvel",
    home: "Domovská stránka",
    settings: "Nastavení",
    help: "Nápověda",
    expand: "Rozbalit postranní panel",
    collapse: "Sbalit postranní panel",
  },
  postCallSurvey: {
    title: "Podělte se o\u00a0svůj názor",
    dismissAria: "Zavřít",
    takeSurvey: "Vyplnit průzkum",
    maybeLater: "Možná později",
    body: "Vaše zpětná vazba utváří Orvel Diduv. Vyplňte prosím tento krátký průzkum.",
    duration: "Zabere to jen minutu.",
  },
  statusPill: {
    error: "Chyba",
    paused: "Živý překlad je pozastaven",
    connected: "Živý překlad je zapnut",
    waitingForCode: "Čekání na přístupový kód",
    connecting: "Připojování",
    unavailable: "Živý překlad není k dispozici",
    ended: "Živý překlad byl ukončen",
    waitingForPermissions: "Čekání na oprávnění",
    joiningCall: "Připojování k hovoru",
    waitingInLobby: "Čekání v lobby na vpuštění",
    tooltip: "Stav bota Orvel na schůzce",
  },
  updateButton: {
    availableTitle: "Je k dispozici verze {{version}}",
    update: "Aktualizovat",
    updating: "Aktualizace {{percent}} %",
    readyTitle: "Verze {{version}} je připravena",
    restart: "Restartovat a aktualizovat",
    failedTitle: "Aktualizace se nezdařila: {{message}}",
  },
  updater: {
    readOnlyVolumeTitle: "Přesuňte Orvel Diduv do složky Aplikace",
    readOnlyVolumeMessage:
      "Orvel Diduv se ze svého současného umístění nemůže aktualizovat. Přesuňte aplikaci do složky Aplikace, znovu ji otevřete a zkuste aktualizaci ještě jednou.",
    upToDateTitle: "Aplikace Orvel Diduv je aktuální",
    upToDateMessage: "Používáte nejnovější verzi.",
    outdatedTitle: "Chcete-li pokračovat, aktualizujte Orvel Diduv",
    outdatedMessage: "Tato verze ({{version}}) už není podporována.",
    outdatedManagedMessage:
      "Tato verze ({{version}}) už není podporována. Nejnovější verzi získáte od svého IT oddělení.",
    outdatedMessageUnknownVersion: "Tato verze aplikace Orvel Diduv už není podporována.",
    outdatedManagedMessageUnknownVersion:
      "Tato verze aplikace Orvel Diduv už není podporována. Nejnovější verzi získáte od svého IT oddělení.",
    outdatedCheck: "Zkontrolovat aktualizace",
    incompatibleMessage: "Vaše verze aplikace není s touto schůzkou kompatibilní. Aktualizujte na nejnovější verzi.",
    incompatibleManagedMessage:
      "Vaše verze aplikace není s touto schůzkou kompatibilní. Nejnovější verzi získáte od svého IT oddělení.",
    incompatibleDismiss: "Zpět do aplikace",
  },
  workspace: {
    aria: "Pracovní prostor",
  },
  idle: {
    title: "Orvel Diduv",
    subtitle: "Vložte odkaz nebo se připojte ke schůzce, kterou jsme našli.",
    urlError: "Vložte URL schůzky",
    detectedTitle: "Zjištěno setkání {{platform}}",
    detectedNeedsAccessibility:
      "Povolte oprávnění „Zpřístupnění“, abychom mohli přečíst odkaz na schůzku, nebo jej vložte níže.",
    grantAccess: "Udělit přístup",
    dismissDetectedAria: "Skrýt zjištěnou schůzku",
    submit: "Připojit se / spustit překlad",
    pastedToastTitle: "Odkaz na {{platform}} byl vložen ze schránky",
    urlLabel: "Odkaz na schůzku",
    manualLinkNeeded: "Tuto schůzku se nám nepodařilo rozpoznat. Vložte odkaz z pozvánky, aby se bot mohl připojit.",
  },
  help: {
    title: "Nápověda",
    subtitle: "Příručky, diagnostika a podrobnosti o aplikaci.",
    diagnostics: "Diagnostika",
    helpCenter: {
      label: "Nápověda",
      description: "Projděte si příručky a odpovědi k Orvel Diduv.",
    },
    welcomeScreen: {
      label: "Uvítací obrazovka",
      description: "Znovu otevřete uvítání a úvod z prvního spuštění.",
    },
    checkForUpdates: {
      label: "Zkontrolovat aktualizace",
      description: "Ručně zkontrolujte, zda je k dispozici nová verze.",
      action: "Zkontrolovat nyní",
    },
    copyDebugInfo: {
      label: "Zkopírovat informace pro ladění",
      description: "Zkopírujte podrobnosti o poslední schůzce pro požadavek na podporu.",
      action: "Zkopírovat",
      copied: "Zkopírováno",
      failed: "Kopírování se nezdařilo",
    },
    openLogFile: {
      label: "Otevřít soubor protokolu",
      description: "Otevřete protokol aktuální relace ve výchozím editoru.",
    },
    showLogsFolder: {
      label: "Zobrazit složku s protokoly",
      description: "Zobrazte na disku složku s protokoly, abyste je mohli předat podpoře.",
      showInFinder: "Zobrazit ve Finderu",
      showInExplorer: "Zobrazit v\u00a0Průzkumníku",
    },
    about: "O\u00a0aplikaci",
    version: {
      label: "Verze",
      description: "Verze aplikace Orvel Diduv, kterou používáte.",
    },
    privacyPolicy: {
      label: "Zásady ochrany osobních údajů",
      description: "Přečtěte si, jak Orvel zpracovává vaše data, když používáte Orvel Diduv.",
    },
    licenseInformation: {
      label: "Informace o\u00a0licenci",
      description: "Podívejte se, jaké open-source komponenty Orvel Diduv obsahuje a jaké mají licence.",
    },
  },
  permissions: {
    granted: "Uděleno",
    notGranted: "Neuděleno",
    group: "Oprávnění macOS",
    openSettings: "Otevřít nastavení",
    allow: "Povolit",
    accessibility: {
      label: "Zpřístupnění",
      description:
        "Najde ve vašem prohlížeči hovory v aplikacích Zoom, Teams nebo Google Meet a přečte odkaz z pozvánky do Zoomu, takže jej nemusíte vkládat ručně.",
    },
    screenRecording: {
      label: "Nahrávání obrazovky a systémového zvuku",
      description: "Ztlumí aplikaci pro schůzku, zatímco Orvel Diduv předčítá překlad.",
    },
    fullDiskAccess: {
      label: "Plný přístup k disku",
      description:
        "O plný přístup k disku žádáme jako o volitelné oprávnění: umožňuje nám předem ověřit vaši účast, takže můžete hlasového překladu využívat bez dalších kroků.",
    },
    restartHint: "Některá oprávnění začnou platit až poté, co Orvel Diduv ukončíte a znovu otevřete.",
  },
  onboarding: {
    stepper: {
      aria: "Kroky nastavení",
      step: {
        betaKey: "Přístup",
        meetingApp: "Aplikace pro schůzky",
        permissions: "Oprávnění",
        diagnostics: "Diagnostika",
        etiquette: "Tipy",
        diduvStyle: "Váš hlas",
      },
    },
    logoAlt: "Orvel Diduv",
    betaKey: {
      signInTitle: "Vítejte v\u00a0Orvel Diduv",
      signInDescription: "Pro přístup k Orvel Diduv na schůzkách použijte svůj účet Orvel.",
      signInWithOrvel: "Přihlásit se do Orvel Diduv",
    },
    meetingApp: {
      continue: "Pokračovat",
      title: "Kterou aplikaci pro schůzky používáte?",
      description: "Zvolte platformu, na které budete překlad používat. Později to můžete změnit.",
      zoomTitle: "Zoom",
      zoomSubtitle: "Rozpozná se automaticky; můžete také vložit odkaz na schůzku.",
      teamsTitle: "Microsoft Teams",
      teamsSubtitle: "Rozpozná se automaticky. Přihlaste se a odkaz na schůzku nebudete potřebovat.",
      meetTitle: "Google Meet",
      meetSubtitle: "Rozpozná se ve vašem prohlížeči; můžete také vložit odkaz na schůzku.",
      meetBrowserMuteNote: "Zatímco se překlad přehrává, Orvel Diduv ztlumí celý prohlížeč, nejen kartu Meet.",
      signedInAs: "Přihlášen(a) jako {{email}}.",
      signedIn: "Přihlášen(a) do Microsoft Teams.",
      autoDetect: "Orvel Diduv bude vaše schůzky v Teams rozpoznávat automaticky. Stačí se připojit jako obvykle.",
      signInIntro: "Přihlaste se účtem Microsoft, aby Orvel Diduv mohl automaticky rozpoznávat vaše schůzky v Teams.",
      waitingForSignIn: "Čekání na přihlášení…",
      signInWithTeams: "Přihlásit se přes Teams",
      continueWithoutSignIn: "Pokračovat bez přihlášení",
    },
    permissions: {
      title: "Udělte přístup aplikaci Orvel Diduv",
      next: "Další",
      allSet: "Orvel Diduv má všechna oprávnění, která potřebuje.",
      confirmTitle: "Pokračovat, i když některá oprávnění chybí?",
      confirmBody:
        "Orvel Diduv potřebuje tato oprávnění k překladu schůzky. Bez nich nemůže ztlumit vaši aplikaci pro schůzky ani najít odkazy na vaše schůzky, takže překlad nemusí fungovat.",
      confirmContinue: "Přesto pokračovat",
      continue: "Pokračovat",
    },
    etiquette: {
      title: "Před vaší první schůzkou",
      continue: "Pokračovat",
      next: "Další",
      tips: {
        headphones: {
          title: "Používejte sluchátka",
          body: "Při použití reproduktorů zachytí váš mikrofon překlad a bot ho přeloží ještě jednou.",
        },
        pause: {
          title: "Mezi replikami dělejte krátké pauzy",
          body: "Překlad je o několik sekund opožděný, proto před odpovědí počkejte 1–2 sekundy. Ukazatel překladu hlasu se pohybuje, dokud překlad ještě zní.",
        },
        original: {
          title: "Původní mluvčí uslyšíte potichu",
          body: "Orvel nechává původní hlasy tiše znít pod překladem. Toho, kdo mluví vaším jazykem, uslyšíte v plné hlasitosti. Poměr změníte posuvníkem „Hlasitost původního zvuku“ v postranním panelu.",
        },
        language: {
          title: "Každý si volí svůj jazyk",
          body: "Schůzka nemá společný jazyk. Mluvte svým obvyklým jazykem a každý účastník uslyší jazyk, který si zvolil.",
        },
      },
    },
    diagnostics: {
      title: "Pomozte nám aplikaci zlepšovat",
      yes: "Ano",
      no: "Ne",
    },
    diduvStyle: {
      title: "Jak vás slyší ostatní",
      intro:
        "Funkce Speaker match zajistí, že váš přeložený hlas zní jako váš vlastní. Je-li zapnutá, slyší posluchači tento hlas ve všech jazycích, které ji podporují.",
      fallbackExplainerOn:
        "V jazycích, které nepodporují „Speaker match“, slyší posluchači místo toho tento standardní hlas.",
      fallbackExplainerOff: "Funkce Speaker match je vypnutá, takže všichni posluchači slyší tento standardní hlas.",
      speakerMatchLabel: "Speaker match",
      fallbackLabel: "Standardní hlas",
      female: "Ženský",
      male: "Mužský",
      continue: "Pokračovat",
    },
    stepLayout: {
      back: "Zpět",
    },
  },
  settings: {
    title: "Nastavení",
    subtitle: "Předvolby aplikace. Ovládací prvky probíhající schůzky najdete během hovoru v části „Domovská stránka“.",
    tabs: {
      general: "Obecné",
      permissions: "Oprávnění",
      advanced: "Pokročilé",
    },
    fontSize: {
      small: "Malá (16)",
      medium: "Střední (20)",
      large: "Velká (28)",
      extraLarge: "Extra velká (42)",
    },
    environment: {
      dev: "Výv.",
      test: "Test",
      prod: "Produkce",
    },
    theme: {
      system: "Podle systému",
      light: "Světlý",
      dark: "Tmavý",
    },
    language: {
      group: "Jazyk",
      label: "Jazyk zobrazení",
      description: "Jazyk nabídek, tlačítek a zpráv.",
      aria: "Jazyk zobrazení",
      system: "Výchozí nastavení systému ({{name}})",
    },
    appearance: {
      group: "Vzhled",
      theme: {
        label: "Motiv",
        description: "Světlé nebo tmavé barvy aplikace.",
        aria: "Motiv",
      },
    },
    notifications: {
      group: "Upozornění",
      meetingDetected: {
        label: "Upozornit mě na zjištěnou schůzku",
        description:
          "Zobrazit upozornění s možností spustit překlad, když je zjištěna schůzka v aplikaci Zoom, Teams nebo Google Meet.",
      },
      test: {
        label: "Zkušební upozornění",
        description: "Zobrazit ukázkové upozornění jako náhled.",
        action: "Odeslat test",
      },
      statusPill: {
        label: "Zobrazit stavovou ikonu během schůzek",
        description: "Zobrazit malou plovoucí ikonu Orvel Diduv, když probíhá schůzka a aplikace je na pozadí.",
      },
    },
    audio: {
      group: "Zvuk",
      outputDevice: {
        label: "Výstupní zařízení",
        description:
          "Zvolte, kde se přehraje přeložená řeč. Použijte stejné zařízení jako pro schůzku, aby překlady nezněly z reproduktorů.",
        systemDefault: "Výchozí nastavení systému",
        unavailable: "Uložené zařízení (nepřipojeno)",
        unknown: "Výstupní zařízení {{index}}",
        aria: "Výstupní zvukové zařízení",
      },
    },
    diduvStyle: {
      group: "Co slyší ostatní",
      speakerMatch: {
        label: "Speaker match",
        description: "Váš přeložený hlas zní jako váš vlastní.",
      },
      fallback: {
        label: "Standardní hlas",
        descriptionOn: "V jazycích, které nepodporují „Speaker match“, slyší posluchači tento standardní hlas.",
        descriptionOff: "Funkce Speaker match je vypnutá, takže všichni posluchači slyší tento standardní hlas.",
        female: "Ženský",
        male: "Mužský",
        aria: "Standardní hlas",
      },
    },
    subtitleAppearance: {
      group: "Vzhled titulků",
      fontSize: {
        label: "Velikost písma",
        description: "Velikost textu v okně s titulky",
        aria: "Velikost písma titulků",
      },
      opacity: {
        label: "Krytí",
        description: "Krytí pozadí okna s titulky",
        aria: "Krytí titulků",
      },
      reset: {
        label: "Resetovat vzhled titulků",
        description: "Obnoví velikost písma a krytí na výchozí hodnoty.",
      },
    },
    translationAudio: {
      originalVolume: {
        label: "Hlasitost původního zvuku",
      },
    },
    account: {
      group: "Účet",
      teams: {
        label: "Microsoft Teams",
        signedInAs: "Přihlášen(a) jako {{email}}",
        signedIn: "Přihlášen(a)",
        signingIn: "Přihlašování…",
        notSignedIn: "Nepřihlášen(a). Přihlaste se a ke schůzkám v Teams se připojíte bez dalších kroků.",
        signIn: "Přihlásit se přes Teams",
      },
      accountSettings: {
        label: "Nastavení účtu",
        description: "Spravujte svůj účet Orvel, glosáře a předvolby týmu na webu.",
        action: "Otevřít",
      },
    },
    advanced: {
      group: "Pokročilé (beta)",
      betaUpdates: {
        label: "Beta aktualizace",
        description: "Získejte každou novou verzi dříve, než vyjde pro všechny.",
      },
    },
    privacy: {
      group: "Soukromí",
      diagnostics: {
        label: "Odesílat anonymní diagnostiku",
        description:
          "Sdílejte hlášení o pádech a anonymní údaje o používání a pomozte zlepšovat Orvel Diduv. Před odesláním se z hlášení odstraní přepisy, zvuk a osobní údaje.",
      },
    },
    developer: {
      group: "Vývojář",
      environment: {
        label: "Prostředí",
        description: "Backendové prostředí pro API Diduv. Před změnou odpojte Orvel Diduv od schůzky.",
        aria: "Prostředí",
      },
      cell: {
        label: "Buňka VCA",
        description: "Backend: {{host}}. Před změnou odpojte Orvel Diduv od schůzky.",
        automatic: "Automaticky",
      },
      overrides: {
        label: "Přepsání konfigurace relace",
        description:
          "Možnosti procesoru Diduv odesílané s konfigurací schůzky v prostředích dev a test. Platí pouze přepsání nastavená správcem překladu. Změny restartují zvukové streamy.",
        keyAria: "Název možnosti",
        valueAria: "Hodnota možnosti",
        removeAria: "Odebrat přepsání",
        add: "Přidat přepsání",
      },
      playbackBuffer: {
        label: "Zobrazit vyrovnávací paměť přehrávání",
        description:
          "Zobrazit v záhlaví schůzky stavový štítek s přeloženým zvukem ve frontě a rychlostí přehrávání. Pouze ke čtení.",
      },
    },
    dangerZone: {
      group: "Nebezpečná zóna",
      resetAll: {
        label: "Resetovat všechna nastavení",
        description:
          "Odhlásí vás z Orvel a Teams a smaže všechny předvolby, uložené schůzky a přepisy. Probíhající překlad skončí.",
        action: "Resetovat vše…",
      },
    },
    resetDialog: {
      title: "Resetovat všechna nastavení?",
      a11yDescription: "Potvrďte, že chcete vymazat všechny uložené předvolby a ukončit probíhající překlad.",
      confirm: "Resetovat vše",
      body: "Vymaže se zvolený jazyk, předvolby výstupu, styl titulků a uložené schůzky a přepisy. Zároveň budete odhlášeni z Orvel a Teams.",
      activeMeetingWarning: "Pokud se právě překládá schůzka, překlad skončí. Samotná schůzka pokračuje.",
    },
  },
  sidePanel: {
    meetingLabel: "Schůzka",
    aria: "Ovládací prvky schůzky",
    backAria: "Zpět",
    loading: "Načítání…",
    noneSet: "Nenastaveno",
    privateGlossary: "Soukromý glosář",
    privateList: "Soukromý seznam",
    managedByProfile: "Určuje profil „{{name}}“",
    styleProfiles: {
      label: "Profily stylu",
      loading: "Načítání profilů stylu…",
      loadError: "Profily stylu se nepodařilo načíst.",
      actionError: "Profil se nepodařilo přepnout. Zkuste to znovu.",
      unavailableError: "Tento profil stylu už pro vás není k dispozici.",
      resolutionError: "Nastavení vašeho profilu stylu se nepodařilo načíst.",
      retry: "Zkusit znovu",
      enforcedByOrg: "Vyžaduje vaše organizace",
      defaultByOrg: "Jako výchozí nastavila vaše organizace",
    },
    noGlossaries: "Nebyly nalezeny žádné glosáře",
    noSpokenTerms: "Žádné seznamy pojmů",
    startDiduvTranslation: "Spustit překlad hlasu",
    diduvTranslationOn: "Překlad hlasu",
    stopDiduvTranslation: "Zastavit překlad hlasu",
    stop: "Zastavit",
    groupCustomizations: "Přizpůsobení",
    glossary: "Glosář",
    glossaries: "Glosáře",
    glossarySelectFirst: "Chcete-li tuto funkci zapnout, vyberte níže glosář.",
    spokenTerms: "Používané pojmy",
    manageInOrvel: "Spravovat v Orvel",
    pauseTranslation: "Pozastavit překlad",
    translationManager: "Správce překladu",
    translationManagerTooltip: "Máte přístup k ovládacím prvkům překladu a můžete řídit živý překlad všech účastníků.",
    groupLanguages: "Jazyky",
    groupSpeechToSpeech: "Diduv to voice",
    groupTranslationControls: "Ovládací prvky překladu",
    spokenLanguage: "Mluvený jazyk",
    spokenLanguageTooltip: "Jazyk, kterým na této schůzce mluvíte.",
    autoDetectLanguage: "Automaticky rozpoznat jazyk",
    translateInto: "Přeložit do jazyka",
    showTranscription: "Zobrazit přepis",
    formality: "Formálnost",
    formalityFormal: "Formální/zdvořilý",
    formalityInformal: "Neformální/jednoduchý",
    diduvUnavailableForLanguage: "Překlad hlasu není ve vaší organizaci k dispozici pro jazyk {{language}}.",
    textOnly: "Pouze text",
    beta: "Beta verze",
    roleActive: "Vy",
    requestRole: "Převzít roli",
    requestRoleTooltip:
      "Převezměte tuto roli a budete moci zastavit a obnovit překlad a spravovat glosáře, používané pojmy, styly a formálnost pro všechny.",
    requestRoleUnavailableTooltip: "Roli správce překladu můžete převzít, jakmile na této schůzce poběží překlad.",
    downloadUnavailableTooltip: "Přepis této schůzky nelze stáhnout.",
    downloadRestrictedToManagerTooltip: "Přepis schůzky může stáhnout pouze správce překladu.",
    customizationsSignInTooltip: "Chcete-li používat přizpůsobení, přihlaste se účtem Orvel.",
    translationControlsTooltip: "Pouze správce překladu může měnit, jak živý překlad pro všechny probíhá.",
    autoDetectHelpTitle: "Automatická detekce",
    autoDetectHelpBody: "Podporujeme tyto jazyky <a>pro automatickou detekci</a>.",
    startDiduvTranslationForMe: "Spustit překlad hlasu pro mě",
    diduvPlayingTooltip: "Překlad hlasu se přehrává ostatním účastníkům. Než začnete mluvit, počkejte, až skončí.",
    diduvNotPlayingTooltip: "Překlad hlasu se právě nikomu nepřehrává. Můžete mluvit.",
    diduvPlaying: "Přehrává se vám",
    diduvPlayingForOthers: "Přehrává se ostatním, ale ne vám",
    diduvNotPlayingForAnyone: "Nepřehrává se nikomu",
    groupCustomizationsForEveryone: "Přizpůsobení pro všechny",
    managedByStyleProfile: "Glosář a používané pojmy určuje vybraný profil stylu.",
    stopTranslation: "Zastavit překlad pro všechny",
    resumeTranslation: "Obnovit překlad pro všechny",
    groupYouSpeak: "Mluvíte",
    groupWhatYouHear: "Slyšíte a čtete",
    spokenLanguageShort: "Jazyk",
    autoDetect: "Rozpoznat automaticky",
    translateOthersInto: "Překládat do jazyka",
    diduvUnavailableWhileStopped: "Překlad hlasu není k dispozici, dokud je překlad zastaven.",
    translationControlsStopResumeTooltip:
      "Pouze správce překladu může měnit, jak živý překlad pro všechny probíhá: zastavení a obnovení, glosáře, používané pojmy, profily stylu a formálnost.",
  },
  errorBoundary: {
    title: "Něco se pokazilo",
    reload: "Zkusit znovu",
  },
  notifications: {
    connectionFailedTitle: "Připojení se nezdařilo",
    connectionFailedBody: "Nemohli jsme ověřit váš přístup. Zkuste to znovu.",
    audioUnavailableTitle: "Zvuk není k dispozici",
    outputDeviceUnavailableTitle: "Výstupní zařízení není připojeno",
    outputDeviceUnavailableMessage:
      "Zvuk se přehrává přes výchozí zařízení systému. Připojte znovu uložené zařízení, nebo v nastavení zvolte jiné výstupní zařízení.",
    audioMuteFailedBody: "Služba Orvel Diduv nemohla ztlumit {{app}}, takže zvuk překladu je pro tuto schůzku vypnutý.",
    audioHelperBlockedBody:
      "Služba Orvel Diduv nemohla spustit svého zvukového pomocníka, takže zvukový překlad je vypnutý. Pomocníka možná blokuje antivirový program nebo zásady IT.",
    audioPermissionRequiredBody:
      "Orvel Diduv potřebuje oprávnění „Nahrávání obrazovky a systémového zvuku“. Udělte je v Nastavení systému a poté Orvel Diduv restartujte.",
    becomeHostFailed:
      "Nepodařilo se převzít roli správce překladu. Překlad této schůzky spravuje jiný účet Orvel nebo jiný přístupový klíč.",
  },
  errorCard: {
    backToStart: "Zpět na začátek",
    tryAgain: "Zkusit znovu",
    screenPermission: {
      title: "Je vyžadováno oprávnění k nahrávání obrazovky",
      hint: "Systém macOS vyžaduje oprávnění k ovládání zvuku aplikace pro schůzky. Otevřete Nastavení systému, udělte je aplikaci Orvel Diduv a restartujte ji.",
    },
    signInRequired: {
      title: "Přihlaste se a pozvěte Orvel Diduv na schůzku",
      hint: "Orvel Diduv na této schůzce ještě není a pozvat ho mohou pouze přihlášení uživatelé. Přihlaste se ke svému účtu Orvel a zkuste to znovu. Můžete se také připojit ke schůzce, kde překlad už běží.",
    },
    muteFailed: {
      title: "Aplikaci pro schůzky se nám nepodařilo ztlumit",
      hint: "Zkontrolujte, zda je aplikace Zoom nebo Teams (nebo prohlížeč s vaším hovorem Google Meet) otevřená a není minimalizovaná, a zkuste to znovu.",
    },
    invalidLink: {
      title: "Tento odkaz na schůzku není podporován",
      hint: "Zkontrolujte, zda jste vložili celý odkaz z pozvánky Zoom, Microsoft Teams nebo Meet. Pokud jde o vlastní doménu Zoom, Orvel Diduv ji možná ještě nepodporuje.",
    },
    network: {
      title: "Nepodařilo se nám spojit se službou Orvel",
      hint: "Zkontrolujte připojení k\u00a0internetu. Pokud jste ve firemní síti, může připojení blokovat firewall.",
    },
    verification: {
      title: "Ověření se nezdařilo",
      hint: "Kód nesouhlasil. Připojte se ke schůzce znovu a zkuste to s novým kódem.",
    },
    botUnavailable: {
      title: "Bot Orvel Diduv se nemohl připojit",
      hint: "Překladový bot nemohl vstoupit do schůzky. Obvykle jde o dočasný problém. Chvíli počkejte a zkuste to znovu.",
    },
    notHost: {
      title: "Nejste správce překladu",
      hint: "Překlad Orvel Diduv může spustit pouze správce překladu. Pokud ho už spustil někdo jiný, požádejte ho o předání role, nebo použijte tlačítko „Převzít roli“ v části „Ovládací prvky překladu“. Pokud byl překlad této schůzky dříve spuštěn z jiného účtu Orvel nebo s jiným přístupovým klíčem, zůstává řízení tomuto účtu nebo klíči; chcete-li to změnit, zahajte novou schůzku.",
    },
    generic: {
      title: "Něco neproběhlo podle očekávání",
      hint: "Narazili jsme na neočekávaný problém. Zkuste to znovu, nebo otevřete soubor protokolu a předejte podrobnosti podpoře.",
    },
    conferenceGone: {
      inactivity: {
        title: "Překlad byl ukončen kvůli nečinnosti",
        hint: "Překladová relace byla nějakou dobu nečinná, a tak ji Orvel Diduv ukončil. Vraťte se na začátek a připojte se znovu, až budete překlad potřebovat.",
      },
      ended: {
        title: "Překlad byl ukončen",
        hint: "Překladová relace tohoto zasedání skončila. Vraťte se na začátek a připojte se znovu, až budete překlad potřebovat.",
      },
    },
    botLeave: {
      meetingLinkFaulty: {
        hint: "Odkaz na schůzku už není platný. Vraťte se a přeložte novou schůzku s platným odkazem.",
      },
      meetingFull: {
        hint: "Překlad v\u00a0reálném čase nelze zahájit. Schůzka dosáhla maximálního počtu účastníků, a bot Diduv se proto nemůže připojit.",
      },
      waitingRoomOrHostInactive: {
        hint: "Překlad v\u00a0reálném čase nelze zahájit. Až to zkusíte znovu, ujistěte se, že organizátor schůzky vpustí bota Diduv.",
      },
      meetingNotStarted: {
        hint: "Schůzka ještě nezačala. Jakmile začne, budete moci zahájit překlad v\u00a0reálném čase.",
      },
      botKicked: {
        hint: "Hlasový bot Diduv byl ze schůzky odebrán a překlad v\u00a0reálném čase se zastavil.",
      },
      breakoutRoomUnsupported: {
        hint: "Překlad v reálném čase se zastavil, protože bot Diduv není podporován na schůzkách s oddělenými místnostmi.",
      },
      sessionLimitReached: {
        hint: "Živý překlad se zastavil, protože bot Diduv dosáhl maximální délky relace.",
      },
      recordingPermissionDenied: {
        hint: "Překlad nelze zahájit, protože na schůzce nebylo uděleno oprávnění k nahrávání. Požádejte organizátora schůzky, aby botovi Diduv povolil nahrávání.",
      },
      inactivity: {
        hint: "Překlad v\u00a0reálném čase se automaticky zastavil kvůli nečinnosti.",
      },
      technical: {
        hint: "Překlad nebylo možné zahájit kvůli technickému problému. Zkuste to znovu.",
      },
      unrecoverable: {
        hint: "Překlad v\u00a0reálném čase není momentálně k dispozici kvůli technickému problému. Zkuste to znovu později.",
      },
      humanVerification: {
        hint: "Překlad v\u00a0reálném čase nelze zahájit. Nastavení schůzky vyžaduje, aby účastníci prošli ověřením CAPTCHA, a bot Diduv se proto nemůže připojit.",
      },
      loginRequired: {
        hint: "Překlad v\u00a0reálném čase nelze zahájit. Nastavení schůzky vyžaduje, aby se účastníci přihlásili pomocí e-mailové adresy, a bot Diduv se proto nemůže připojit.",
      },
      settingsBlock: {
        hint: "Překlad v\u00a0reálném čase nelze zahájit. Nastavení schůzky brání hlasovému botovi Diduv v připojení.",
      },
      companySettings: {
        hint: "Organizace, do které patří organizátor schůzky, omezuje okruh účastníků, a bot Diduv se proto nemůže připojit. Požádejte organizátora schůzky, aby povolil externí účastníky.",
      },
      meetingPasswordIncorrect: {
        hint: "Překlad v reálném čase nelze zahájit, protože se možná změnilo heslo schůzky. Požádejte organizátora schůzky o aktualizovaný odkaz.",
      },
      zoomRegistrationRequired: {
        hint: "Překlad v\u00a0reálném čase nelze zahájit. Nastavení schůzky vyžaduje, aby se účastníci zaregistrovali, a bot Diduv se proto nemůže připojit.",
      },
      meetingLocked: {
        hint: "Překlad v reálném čase nelze zahájit, protože schůzka Zoom je uzamčená a bot Diduv se nemůže připojit.",
      },
      webJoinRequired: {
        hint: "Překlad v\u00a0reálném čase nelze zahájit. Nastavení schůzky musí účastníkům umožňovat připojení z webové aplikace Zoom.",
      },
    },
  },
  playbackBuffer: {
    toggleLabel: "V2E vyrovnávací paměť",
    heading_one: "Vaše přehrávání podle mluvčího ({{count}})",
    heading_few: "Vaše přehrávání podle mluvčích ({{count}})",
    heading_other: "Vaše přehrávání podle mluvčích ({{count}})",
    state: {
      idle: "Nečinná",
      stale: "Bez aktualizace",
      normal: "Normální",
      catchingUp: "Doháníme zpoždění",
      almostFull: "Téměř plná",
      holding: "Čekání na přepnutí hlasu",
      gaps: "Výpadky",
      dropping: "Ztráta zvuku",
    },
    chart: {
      aria: "Sekundy zvuku ve frontě za posledních 60 sekund. Nyní: {{seconds}} s.",
      ariaStale: "Sekundy zvuku ve frontě za posledních 60 sekund. Žádný aktuální údaj.",
      seconds: "{{seconds}} s",
      limit: "limit {{limit}} s",
      xTitle: "posledních 60 sekund",
      start: "−60 s",
      now: "nyní",
      drop: "Zahozený zvuk: {{seconds}} s",
      cut: "Vynecháno při přepnutí hlasu: {{seconds}} s",
      gap: "Zvuk skončil",
      legend: {
        drop: "Ztracený zvuk",
        gap: "Výpadek",
      },
      tooltip: "{{when}} · {{seconds}} s ve frontě · přehrává se rychlostí {{speed}}×",
      tooltipNoSpeed: "{{when}} · {{seconds}} s ve frontě",
    },
    idle: "Není co přehrát.",
    held: "{{seconds}} s zadrženo pro přepnutí hlasu (ještě není v přehrávači)",
    heldLabel: "Zadrženo pro přepnutí hlasu",
    retiring: "(starý hlas, dohrává)",
    waiting: "{{seconds}} s čeká",
    playsAt: "přehrává se rychlostí {{speed}}×",
    normalSpeed: "normální rychlost",
    backend: "backend {{tempo}}×",
    app: "aplikace {{speed}}×",
    appBehind: "aplikace {{speed}}× ({{seconds}} s za plánem)",
    appAhead: "aplikace {{speed}}× ({{seconds}} s před plánem)",
    appOnly: "rychlost aplikace {{speed}}×",
    appPending: "rychlost aplikace {{speed}}× (čekání na plán)",
    appNoTiming: "rychlost aplikace {{speed}}× (bez časování na serveru)",
    dropped: "Buffer je plný: nejstarší zvuk byl odstraněn. Dosud ztraceno {{seconds}} s.",
    cut: "Vynecháno při přepnutí hlasu: dosud ztraceno {{seconds}} s.",
    stale: "Už {{seconds}} s bez aktualizace",
    gapped_one: "Zvuk skončil a pokračování dorazilo s více než 1s zpožděním. Dosud {{count}}krát.",
    gapped_few: "Zvuk skončil a pokračování dorazilo s více než 1s zpožděním. Dosud {{count}}krát.",
    gapped_other: "Zvuk skončil a pokračování dorazilo s více než 1s zpožděním. Dosud {{count}}krát.",
    details: "Podrobnosti",
    detailsNote:
      "Aktualizuje se jednou za sekundu. Během přehrávání zahrnuje „Ve frontě“ až přibližně 50 ms, které jsou v modulu pro úpravu tempa.",
    speedNote: "Rychlost přehrávání je tempo backendu vynásobené rychlostí aplikace.",
    queued: "Ve frontě",
    behindPlan: "Zpoždění za plánem",
    behindPlanIdle: "nečinná",
    behindPlanNoTiming: "bez časování z backendu",
    appSpeed: "Rychlost aplikace",
    appLimit: "Limit rychlosti aplikace",
    backendTempo: "Tempo backendu",
    unknown: "neznámé",
    underruns: "Vyprázdnění paměti",
    underrunsValue_one: "{{count}} (včetně pauz)",
    underrunsValue_few: "{{count}} (včetně pauz)",
    underrunsValue_other: "{{count}} (včetně pauz)",
    gapsLabel: "Výpadky",
    gapsValue_one: "{{count}} (zvuk skončil a pokračování dorazilo s více než 1s zpožděním)",
    gapsValue_few: "{{count}} (zvuk skončil a pokračování dorazilo s více než 1s zpožděním)",
    gapsValue_other: "{{count}} (zvuk skončil a pokračování dorazilo s více než 1s zpožděním)",
    droppedLabel: "Zahozeno",
    droppedValue: "{{seconds}} s při limitu {{limit}} s",
    cutLabel: "Vynecháno při přepnutí hlasu",
    original: "Původní zvuk: {{seconds}} s čeká · přehrává se rychlostí {{speed}}×",
    originalNone: "Původní zvuk: nepřehrává se",
  },
};

const csCommon: PageTexts<"cs">["common"] = {
  action: {
    cancel: "Zrušit",
    close: "Zavřít",
    open: "Otevřít",
    reset: "Resetovat",
    retry: "Zkusit znovu",
    disconnect: "Odpojit",
  },
  verificationBadge: {
    aria: "Účast není ověřena",
    title: "Vaše účast na schůzce není ověřena",
    bodyCode:
      "Potřebujeme ověřit vaši účast, abychom mohli odemknout překlad hlasu a automaticky vás odpojit, až schůzku opustíte. Do ověření se překlady budou zobrazovat dál, i když odejdete dříve.",
    adminNudge:
      "Jako správce Orvel můžete <a>v nastavení účtu</a> zapnout ověřování účastníků pro svou organizaci, aby byla každá schůzka ověřená od samého začátku.",
    verifyParticipation: "Ověřit účast",
    verifiedToastTitle: "Účast na schůzce byla ověřena",
    verifiedAria: "Účast ověřena",
  },
};

const csTranscript: PageTexts<"cs">["transcript"] = {
  overlay: {
    emptyTranslation: "Zatím žádný překlad",
    emptyTranscription: "Zatím žádný přepis",
    scrollToLatestAria: "Přejít na nejnovější",
    closeAria: "Zavřít okno s titulky",
    brandAlt: "Orvel Diduv",
    diduvIndicatorLabel: "Překlad hlasu",
    diduvIndicatorTooltip: "Ukazuje, kdy se překlad hlasu přehrává všem účastníkům hovoru.",
    pausedLabel: "Překlad je pozastaven",
    pausedTooltip:
      "Správce překladu pozastavil překlad. Dřívější zprávy lze číst dál; chcete-li dostávat nové, obnovte překlad.",
    openMainWindow: "Otevřít hlavní okno",
  },
  settings: {
    buttonAria: "Nastavení titulků",
    fontSize: "Velikost písma",
    opacity: "Krytí",
    reset: "Resetovat na výchozí hodnoty",
  },
};

const csNotificationPill: PageTexts<"cs">["notificationPill"] = {
  dismiss: "Zavřít",
  teamsAutoDetect: {
    name: "Schůzka v aplikaci Microsoft Teams",
    prompt: "Přeložit tuto schůzku?",
    primary: "Přeložit",
  },
  micActivity: {
    name: "Schůzka v aplikaci {{app}}",
    prompt: "Přeložit tuto schůzku?",
    primary: "Přeložit",
    primaryPasteLink: "Vložit odkaz",
  },
};

const csPlaybackPill: PageTexts<"cs">["playbackPill"] = {
  openApp: "Otevřít Orvel Diduv",
  appName: "Orvel Diduv",
  openSubtitles: "Zobrazit titulky",
};

export const cs: PageTexts<"cs"> = {
  app: csApp,
  common: csCommon,
  transcript: csTranscript,
  notificationPill: csNotificationPill,
  playbackPill: csPlaybackPill,
};
