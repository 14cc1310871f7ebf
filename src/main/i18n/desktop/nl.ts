/*
 * Defines what the tray, the windows and the native dialogs say in Dutch. It is a plain object
 * without behaviour that index.ts enters under "nl", and the shared type has the compiler compare
 * its keys with what DesktopTexts expects. Labels and full sentences sit side by side, and those
 * that depend on a runtime value carry its name in double braces until it is filled in.
 */
import type { DesktopTexts } from "./en";

export const nl: DesktopTexts = {
  tray: {
    quit: "Orvel Diduv afsluiten",
    showWindow: "Orvel Diduv weergeven",
    signInWithOrvel: "Aanmelden met Orvel",
    connect: "Verbinding maken met vergadering…",
    disconnect: "Verbinding verbreken",
    pauseTranslation: "Vertaling pauzeren",
    resumeTranslation: "Vertaling hervatten",
    becomeHost: "Vertaalmanager worden",
    isHost: "U bent de vertaalmanager",
    header: "Orvel Diduv — {{status}}",
    language: "Taal: {{language}}",
    diduvOn: "Stemvertaling: aan",
    diduvOff: "Stemvertaling: uit",
    status: {
      connecting: "Bezig met verbinden…",
      disconnected: "Niet verbonden",
      waitingForAccessCode: "Wachten op toegangscode",
      paused: "Gepauzeerd",
      waitingForBot: "Wachten op bot…",
      connected: "Verbonden",
      connectedNoHost: "Verbonden (geen vertaalmanager)",
      botUnavailable: "Bot niet beschikbaar",
      ended: "Beëindigd",
    },
    teams: {
      loggedIn: "Aangemeld bij Teams",
      disconnect: "Uitloggen bij Teams",
      loginPending: "Aanmelden bij Teams…",
      login: "Log in met Teams",
    },
    update: {
      download: "Update v{{version}} downloaden",
      skip: "Deze update overslaan",
      downloading: "Update wordt gedownload ({{percent}}%)",
      restart: "Opnieuw starten om update v{{version}} te installeren",
      installing: "Update v{{version}} wordt geïnstalleerd… de app start opnieuw",
      retry: "Update mislukt — opnieuw proberen",
    },
    help: {
      menu: "Help",
      welcomeScreen: "Welkomstscherm",
      checkForUpdates: "Controleer op updates…",
      privacyPolicy: "Privacyverklaring…",
      openLogFile: "Logbestand openen",
      showLogsMacos: "Logbestanden in Finder weergeven",
      showLogsOther: "Logbestanden in Verkenner weergeven",
    },
  },
  window: {
    title: "Orvel\u00a0Diduv",
    trayTooltip: "Orvel\u00a0Diduv",
    acknowledgements: {
      title: "Licentie-informatie",
    },
  },
  dialog: {
    permissionRequired: {
      title: "Machtiging vereist",
      message: "De machtiging ‘Scherm- en systeemaudio-opname’ is nodig om de audio van {{platform}} te dempen.",
      detail:
        "macOS vereist deze machtiging voor apps die de audio van andere apps regelen.\n\nKlik op ‘Instellingen openen’ om de machtiging te verlenen en start de app daarna opnieuw.",
      openSettings: "Instellingen openen",
      cancel: "Annuleren",
    },
    resetAll: {
      title: "Alle instellingen resetten",
      message: "Alle instellingen resetten?",
      detail:
        "Hiermee worden de status van de introductie, de taal- en uitvoervoorkeuren en uw opgeslagen vergaderingen en transcripties verwijderd. U wordt ook uitgelogd bij Orvel en Teams. De app keert terug naar de begintoestand.",
      detailInMeeting:
        "Er wordt nu een vergadering vertaald. Bij het resetten stopt de vertaling; de vergadering zelf gaat door.",
      reset: "Resetten",
      cancel: "Annuleren",
    },
    resetIncomplete: {
      title: "Reset niet voltooid",
      message: "Sommige instellingen konden niet van de schijf worden verwijderd.",
      ok: "OK",
    },
  },
};
