import type { DesktopTexts } from "./en";

export const sv: DesktopTexts = {
  tray: {
    quit: "Avsluta Orvel Diduv",
    showWindow: "Visa Orvel Diduv",
    signInWithOrvel: "Logga in med Orvel",
    connect: "Anslut till ett möte…",
    disconnect: "Koppla från",
    pauseTranslation: "Pausa översättning",
    resumeTranslation: "Återuppta översättning",
    becomeHost: "Bli översättningsansvarig",
    isHost: "Du är översättningsansvarig",
    header: "Orvel Diduv – {{status}}",
    language: "Språk: {{language}}",
    diduvOn: "Röstöversättning: på",
    diduvOff: "Röstöversättning: av",
    status: {
      connecting: "Ansluter…",
      disconnected: "Inte ansluten",
      waitingForAccessCode: "Väntar på åtkomstkod",
      paused: "Pausad",
      waitingForBot: "Väntar på boten…",
      connected: "Ansluten",
      connectedNoHost: "Ansluten (ingen översättningsansvarig)",
      botUnavailable: "Boten är inte tillgänglig",
      ended: "Avslutad",
    },
    teams: {
      loggedIn: "Inloggad på Teams",
      disconnect: "Logga ut från Teams",
      loginPending: "Loggar in på Teams…",
      login: "Logga in med Teams",
    },
    update: {
      download: "Ladda ner uppdatering v{{version}}",
      skip: "Hoppa över den här uppdateringen",
      downloading: "Laddar ner uppdatering ({{percent}} %)",
      restart: "Starta om för att installera uppdatering v{{version}}",
      installing: "Installerar uppdatering v{{version}}… appen startas om",
      retry: "Uppdateringen misslyckades – försök igen",
    },
    help: {
      menu: "Hjälp",
      welcomeScreen: "Välkomstskärm",
      checkForUpdates: "Sök efter uppdateringar…",
      privacyPolicy: "Integritetspolicy…",
      openLogFile: "Öppna loggfil",
      showLogsMacos: "Visa loggar i Finder",
      showLogsOther: "Visa loggar i Utforskaren",
    },
  },
  window: {
    title: "Orvel Diduv",
    trayTooltip: "Orvel Diduv",
    acknowledgements: {
      title: "Licensinformation",
    },
  },
  dialog: {
    permissionRequired: {
      title: "Behörighet krävs",
      message: "Behörigheten Inspelning av skärm och systemljud behövs för att stänga av ljudet i {{platform}}.",
      detail:
        "macOS kräver den här behörigheten för appar som styr ljudet i andra appar.\n\nKlicka på ”Öppna inställningar” för att bevilja den och starta sedan om appen.",
      openSettings: "Öppna inställningar",
      cancel: "Avbryt",
    },
    resetAll: {
      title: "Återställ alla inställningar",
      message: "Vill du återställa alla inställningar?",
      detail:
        "Detta raderar introduktionens status, inställningarna för språk och ljudutgång samt dina sparade möten och transkriberingar. Du loggas också ut från Orvel och Teams. Appen återgår till sitt ursprungliga skick.",
      detailInMeeting:
        "Ett möte översätts just nu. Vid återställningen avslutas översättningen. Själva mötet fortsätter.",
      reset: "Återställ",
      cancel: "Avbryt",
    },
    resetIncomplete: {
      title: "Återställningen är ofullständig",
      message: "Vissa inställningar kunde inte tas bort från disken.",
      ok: "OK",
    },
  },
};
