/*
 * Holds the French texts of the desktop shell, from tray entries and update progress to the
 * permission and reset dialogs. No logic runs here: index.ts picks the object up under "fr", and
 * the shared DesktopTexts type lets the compiler check its keys. Some strings are complete, others
 * carry a double-brace gap for a value known only at runtime, such as a version or a language
 * name.
 */
import type { DesktopTexts } from "./en";

export const fr: DesktopTexts = {
  tray: {
    quit: "Quitter Orvel Diduv",
    showWindow: "Afficher Orvel Diduv",
    signInWithOrvel: "Se connecter avec Orvel",
    connect: "Se connecter à une réunion…",
    disconnect: "Déconnecter Orvel Diduv de la réunion",
    pauseTranslation: "Suspendre la traduction",
    resumeTranslation: "Reprendre la traduction",
    becomeHost: "Devenir responsable de la traduction",
    isHost: "Vous êtes responsable de la traduction",
    header: "Orvel Diduv — {{status}}",
    language: "Langue\u00a0: {{language}}",
    diduvOn: "Traduction vocale\u00a0: activée",
    diduvOff: "Traduction vocale\u00a0: désactivée",
    status: {
      connecting: "Connexion en cours…",
      disconnected: "Déconnecté",
      waitingForAccessCode: "En attente du code d’accès",
      paused: "En pause",
      waitingForBot: "En attente du bot…",
      connected: "Connecté",
      connectedNoHost: "Connecté (aucun responsable)",
      botUnavailable: "Bot indisponible",
      ended: "Traduction terminée",
    },
    teams: {
      loggedIn: "Connecté à Teams",
      disconnect: "Se déconnecter de Teams",
      loginPending: "Connexion à Teams…",
      login: "Se connecter avec Teams",
    },
    update: {
      download: "Télécharger la mise à jour v{{version}}",
      skip: "Ignorer cette mise à jour",
      downloading: "Téléchargement de la mise à jour ({{percent}}\u00a0%)",
      restart: "Redémarrer pour installer la mise à jour v{{version}}",
      installing: "Installation de la mise à jour v{{version}}… l’application va redémarrer",
      retry: "Échec de la mise à jour — réessayer",
    },
    help: {
      menu: "Aide",
      welcomeScreen: "Écran d’accueil",
      checkForUpdates: "Rechercher des mises à jour…",
      privacyPolicy: "Politique de confidentialité…",
      openLogFile: "Ouvrir le fichier journal",
      showLogsMacos: "Afficher les journaux dans le Finder",
      showLogsOther: "Afficher les journaux dans l’Explorateur",
    },
  },
  window: {
    title: "Orvel Diduv",
    trayTooltip: "Orvel Diduv",
    acknowledgements: { title: "Informations sur la licence" },
  },
  dialog: {
    permissionRequired: {
      title: "Autorisation requise",
      message:
        "L’autorisation Enregistrement de l’écran et des sons du système est nécessaire pour couper le son de {{platform}}.",
      detail:
        "macOS exige cette autorisation pour les applications qui contrôlent le son d’autres applications.\n\nCliquez sur «\u00a0Ouvrir les Réglages\u00a0» pour l’accorder, puis redémarrez l’application.",
      openSettings: "Ouvrir les Réglages",
      cancel: "Annuler",
    },
    resetAll: {
      title: "Réinitialiser tous les paramètres",
      message: "Réinitialiser tous les paramètres\u00a0?",
      detail:
        "Cette action efface la progression de la procédure d’accueil, les préférences de langue et de son ainsi que vos réunions et transcriptions enregistrées. Elle vous déconnecte aussi d’Orvel et de Teams. L’application reviendra à son état initial.",
      detailInMeeting: "Vous êtes actuellement en réunion\u00a0; la réinitialisation en déconnectera Orvel Diduv.",
      reset: "Réinitialiser",
      cancel: "Annuler",
    },
    resetIncomplete: {
      title: "Réinitialisation incomplète",
      message: "Certains paramètres n’ont pas pu être supprimés du disque.",
      ok: "OK",
    },
  },
};
