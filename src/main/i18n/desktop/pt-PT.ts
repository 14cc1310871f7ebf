/*
 * Offers the European Portuguese counterpart of the desktop texts, which index.ts lists under
 * "pt-PT". Tray entries, window titles and dialogs follow the same nesting as in the Brazilian
 * object, so only the wording depends on the chosen locale. The object is constant data, and its
 * double-brace names still have to be replaced by the code that displays a string.
 */
import type { DesktopTexts } from "./en";

/**
 * Running actions use "A" with the infinitive, as in "A ligar…", where the Brazilian texts have a
 * gerund. The platform name follows "da aplicação", so the article agrees with that fixed noun and
 * the gender of the inserted name does not matter. The disconnected status names the meeting,
 * which makes the filled header "Orvel Diduv — Não ligado a uma reunião". Quotes are « » without
 * inner spaces, unlike in French. «Abrir definições» in the permission detail points at the
 * openSettings button and must keep the same words.
 */
export const ptPt: DesktopTexts = {
  tray: {
    quit: "Sair do Orvel Diduv",
    showWindow: "Mostrar o Orvel Diduv",
    signInWithOrvel: "Iniciar sessão com o Orvel",
    connect: "Ligar-se a uma reunião…",
    disconnect: "Terminar ligação",
    pauseTranslation: "Interromper tradução",
    resumeTranslation: "Retomar tradução",
    becomeHost: "Assumir a função de responsável pela tradução",
    isHost: "É responsável pela tradução",
    header: "Orvel Diduv — {{status}}",
    language: "Idioma: {{language}}",
    diduvOn: "Tradução de voz: ativada",
    diduvOff: "Tradução de voz: desativada",
    status: {
      connecting: "A ligar…",
      disconnected: "Não ligado a uma reunião",
      waitingForAccessCode: "A aguardar código de acesso",
      paused: "Em pausa",
      waitingForBot: "A aguardar o bot…",
      connected: "Ligado",
      connectedNoHost: "Ligado (sem responsável)",
      botUnavailable: "Bot indisponível",
      ended: "Tradução terminada",
    },
    teams: {
      loggedIn: "Com sessão iniciada no Teams",
      disconnect: "Terminar sessão no Teams",
      loginPending: "A iniciar sessão no Teams…",
      login: "Iniciar sessão com o Teams",
    },
    update: {
      download: "Transferir atualização v{{version}}",
      skip: "Ignorar esta atualização",
      downloading: "A transferir atualização ({{percent}}%)",
      restart: "Reiniciar para instalar a atualização v{{version}}",
      installing: "A instalar a atualização v{{version}}… a aplicação será reiniciada",
      retry: "Falha na atualização — tentar novamente",
    },
    help: {
      menu: "Ajuda",
      welcomeScreen: "Ecrã de boas-vindas",
      checkForUpdates: "Verificar se existem atualizações…",
      privacyPolicy: "Política de privacidade…",
      openLogFile: "Abrir ficheiro de registo",
      showLogsMacos: "Mostrar registos no Finder",
      showLogsOther: "Mostrar registos no Explorador",
    },
  },
  window: {
    title: "Orvel Diduv",
    trayTooltip: "Orvel Diduv",
    acknowledgements: {
      title: "Informações da licença",
    },
  },
  dialog: {
    permissionRequired: {
      title: "Autorização necessária",
      message:
        "É necessária a autorização «Gravação de ecrã e áudio do sistema» para silenciar o áudio da aplicação {{platform}}.",
      detail:
        "O macOS exige esta autorização para aplicações que controlam o áudio de outras aplicações.\n\nClique em «Abrir definições» para a conceder e, em seguida, reinicie a aplicação.",
      openSettings: "Abrir definições",
      cancel: "Cancelar",
    },
    resetAll: {
      title: "Repor todas as definições",
      message: "Repor todas as definições?",
      detail:
        "Esta ação elimina o progresso da introdução, as preferências de idioma e de som e as reuniões e transcrições guardadas. Termina também a sessão no Orvel e no Teams. A aplicação voltará ao estado inicial.",
      detailInMeeting:
        "Uma reunião está a ser traduzida neste momento. Ao repor, a tradução termina; a própria reunião continua.",
      reset: "Repor",
      cancel: "Cancelar",
    },
    resetIncomplete: {
      title: "Reposição incompleta",
      message: "Não foi possível remover algumas definições do disco.",
      ok: "OK",
    },
  },
};
