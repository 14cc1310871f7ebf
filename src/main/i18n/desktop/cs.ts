import type { DesktopTexts } from "./en";

export const cs: DesktopTexts = {
  tray: {
    quit: "Ukončit Orvel Diduv",
    showWindow: "Zobrazit Orvel Diduv",
    signInWithOrvel: "Přihlásit se přes Orvel",
    connect: "Připojit se ke schůzce…",
    disconnect: "Odpojit",
    pauseTranslation: "Pozastavit překlad",
    resumeTranslation: "Obnovit překlad",
    becomeHost: "Stát se správcem překladu",
    isHost: "Jste správce překladu",
    header: "Orvel Diduv – {{status}}",
    language: "Jazyk: {{language}}",
    diduvOn: "Překlad hlasu: zapnutý",
    diduvOff: "Překlad hlasu: vypnutý",
    status: {
      connecting: "Připojování…",
      disconnected: "Odpojeno",
      waitingForAccessCode: "Čekání na přístupový kód",
      paused: "Pozastaveno",
      waitingForBot: "Čekání na bota…",
      connected: "Připojeno",
      connectedNoHost: "Připojeno (bez správce překladu)",
      botUnavailable: "Bot není k dispozici",
      ended: "Ukončeno",
    },
    teams: {
      loggedIn: "Přihlášen(a) do Teams",
      disconnect: "Odhlásit se z Teams",
      loginPending: "Přihlašování do Teams…",
      login: "Přihlásit se přes Teams",
    },
    update: {
      download: "Stáhnout aktualizaci v{{version}}",
      skip: "Přeskočit tuto aktualizaci",
      downloading: "Stahování aktualizace ({{percent}} %)",
      restart: "Restartovat a nainstalovat aktualizaci v{{version}}",
      installing: "Instalace aktualizace v{{version}}… aplikace se restartuje",
      retry: "Aktualizace se nezdařila – zkusit znovu",
    },
    help: {
      menu: "Nápověda",
      welcomeScreen: "Uvítací obrazovka",
      checkForUpdates: "Zkontrolovat aktualizace…",
      privacyPolicy: "Zásady ochrany osobních údajů…",
      openLogFile: "Otevřít soubor protokolu",
      showLogsMacos: "Zobrazit protokoly ve Finderu",
      showLogsOther: "Zobrazit protokoly v Průzkumníku",
    },
  },
  window: {
    title: "Orvel Diduv",
    trayTooltip: "Orvel Diduv",
    acknowledgements: {
      title: "Informace o\u00a0licenci",
    },
  },
  dialog: {
    permissionRequired: {
      title: "Je vyžadováno oprávnění",
      message:
        "Ke ztlumení zvuku aplikace {{platform}} je potřeba oprávnění „Nahrávání obrazovky a systémového zvuku“.",
      detail:
        "Systém macOS vyžaduje toto oprávnění u aplikací, které ovládají zvuk jiných aplikací.\n\nKlikněte na „Otevřít nastavení“, udělte je a poté aplikaci restartujte.",
      openSettings: "Otevřít nastavení",
      cancel: "Zrušit",
    },
    resetAll: {
      title: "Resetovat všechna nastavení",
      message: "Resetovat všechna nastavení?",
      detail:
        "Smaže se informace o dokončení úvodu, předvolby jazyka a výstupu a uložené schůzky a přepisy. Zároveň budete odhlášeni z Orvel a Teams. Aplikace se vrátí do výchozího stavu.",
      detailInMeeting: "Právě se překládá schůzka. Resetováním překlad skončí, samotná schůzka pokračuje.",
      reset: "Resetovat",
      cancel: "Zrušit",
    },
    resetIncomplete: {
      title: "Resetování není úplné",
      message: "Některá nastavení se nepodařilo odstranit z disku.",
      ok: "OK",
    },
  },
};
