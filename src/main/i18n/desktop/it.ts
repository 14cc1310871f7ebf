/*
 * Contains the Italian strings that the app shows outside its page content: tray menu, window
 * titles and system dialogs. index.ts exposes the object under the key "it", and the DesktopTexts
 * annotation ties its nesting to that of the other languages. The strings are finished sentences
 * or labels apart from the double-brace names, which stand for a status, language, version,
 * percentage or platform to be put in before display.
 */
import type { DesktopTexts } from "./en";

/**
 * The platform name is placed straight after "di", without an article, so Teams would give
 * "l’audio di Teams"; a wording with an article would have to fit the gender of each name. Elided
 * forms such as "dell’aggiornamento" use the curly ’, which needs no escaping inside the double
 * quotes. The detail of the permission dialog has two paragraphs, split by \n\n, and the second
 * quotes “Apri Impostazioni”, the text of the openSettings button, so rename both at once. The
 * user is addressed informally, as in "Connettiti" and "Fai clic".
 */
export const it: DesktopTexts = {
  tray: {
    quit: "Esci da Orvel Diduv",
    showWindow: "Mostra Orvel Diduv",
    signInWithOrvel: "Accedi con Orvel",
    connect: "Connettiti a una riunione...",
    disconnect: "Disconnetti",
    pauseTranslation: "Metti in pausa la traduzione",
    resumeTranslation: "Riprendi la traduzione",
    becomeHost: "Diventa responsabile della traduzione",
    isHost: "Sei il responsabile della traduzione",
    header: "Orvel Diduv – {{status}}",
    language: "Lingua: {{language}}",
    diduvOn: "Traduzione vocale: attivata",
    diduvOff: "Traduzione vocale: disattivata",
    status: {
      connecting: "Connessione in corso...",
      disconnected: "Disconnesso",
      waitingForAccessCode: "In attesa del codice di accesso",
      paused: "In pausa",
      waitingForBot: "In attesa del bot...",
      connected: "Connesso",
      connectedNoHost: "Connesso (nessun responsabile)",
      botUnavailable: "Bot non disponibile",
      ended: "Traduzione terminata",
    },
    teams: {
      loggedIn: "Accesso a Teams effettuato",
      disconnect: "Esci dall’account Teams",
      loginPending: "Accesso a Teams in corso...",
      login: "Accedi con Teams",
    },
    update: {
      download: "Scarica l’aggiornamento v{{version}}",
      skip: "Salta questo aggiornamento",
      downloading: "Download dell’aggiornamento in corso ({{percent}}%)",
      restart: "Riavvia per installare l’aggiornamento v{{version}}",
      installing: "Installazione dell’aggiornamento v{{version}}… l’app verrà riavviata",
      retry: "Aggiornamento non riuscito – riprova",
    },
    help: {
      menu: "Guida",
      welcomeScreen: "Schermata di benvenuto",
      checkForUpdates: "Verifica aggiornamenti…",
      privacyPolicy: "Informativa sulla privacy…",
      openLogFile: "Apri il file di log",
      showLogsMacos: "Mostra i log nel Finder",
      showLogsOther: "Mostra i log in Esplora file",
    },
  },
  window: {
    title: "Orvel Diduv",
    trayTooltip: "Orvel Diduv",
    acknowledgements: { title: "Informazioni sulle licenze" },
  },
  dialog: {
    permissionRequired: {
      title: "Autorizzazione richiesta",
      message:
        "Per disattivare l’audio di {{platform}} serve l’autorizzazione Registrazione dello schermo e dell’audio di sistema.",
      detail:
        "macOS richiede questa autorizzazione per le app che controllano l’audio di altre applicazioni.\n\nFai clic su “Apri Impostazioni” per concederla, poi riavvia l’app.",
      openSettings: "Apri Impostazioni",
      cancel: "Annulla",
    },
    resetAll: {
      title: "Ripristina tutte le impostazioni",
      message: "Vuoi ripristinare tutte le impostazioni?",
      detail:
        "Vengono eliminati i progressi dell’introduzione iniziale, le preferenze di lingua e audio e le riunioni e trascrizioni salvate. Verrai inoltre disconnesso dagli account Orvel e Teams. L’app tornerà allo stato iniziale.",
      detailInMeeting:
        "In questo momento si sta traducendo una riunione. Con il ripristino la traduzione termina, la riunione stessa continua.",
      reset: "Ripristina",
      cancel: "Annulla",
    },
    resetIncomplete: {
      title: "Ripristino incompleto",
      message: "Non è stato possibile rimuovere alcune impostazioni dal disco.",
      ok: "OK",
    },
  },
};
