/*
 * Collects the Brazilian Portuguese strings for the tray, the windows and the native dialogs.
 * index.ts keeps it under "pt-BR", apart from the European variant under "pt-PT", because
 * vocabulary and grammar differ too much for one shared object. Both follow DesktopTexts, so the
 * same key path works for either. Gaps for runtime values are written as names in double braces.
 */
import type { DesktopTexts } from "./en";

/**
 * Do not copy wording across from the European variant: here a download is "Baixar", the program
 * "aplicativo" and a file "arquivo", and running actions use the gerund, as in "Conectando…". The
 * permission message says "do {{platform}}", which presumes a name treated as masculine, as Teams
 * is in "no Teams"; a feminine name would call for "da". “Abrir Ajustes” in the detail is the
 * openSettings label, so edit them as a pair. An update of 40 percent reads "Baixando atualização
 * (40%)".
 */
export const ptBr: DesktopTexts = {
  tray: {
    quit: "Encerrar o Orvel Diduv",
    showWindow: "Mostrar o Orvel Diduv",
    signInWithOrvel: "Fazer login com o Orvel",
    connect: "Conectar a uma reunião…",
    disconnect: "Desconectar",
    pauseTranslation: "Pausar tradução",
    resumeTranslation: "Retomar tradução",
    becomeHost: "Assumir a função de responsável pela tradução",
    isHost: "Você é responsável pela tradução",
    header: "Orvel Diduv – {{status}}",
    language: "Idioma: {{language}}",
    diduvOn: "Tradução de voz: ativada",
    diduvOff: "Tradução de voz: desativada",
    status: {
      connecting: "Conectando…",
      disconnected: "Desconectado",
      waitingForAccessCode: "Aguardando código de acesso",
      paused: "Em pausa",
      waitingForBot: "Aguardando o bot…",
      connected: "Conectado",
      connectedNoHost: "Conectado (sem responsável)",
      botUnavailable: "Bot indisponível",
      ended: "Tradução concluída",
    },
    teams: {
      loggedIn: "Sessão iniciada no Teams",
      disconnect: "Desconectar do Teams",
      loginPending: "Fazendo login no Teams…",
      login: "Fazer login com o Teams",
    },
    update: {
      download: "Baixar atualização v{{version}}",
      skip: "Pular essa atualização",
      downloading: "Baixando atualização ({{percent}}%)",
      restart: "Reiniciar para instalar a atualização v{{version}}",
      installing: "Instalando a atualização v{{version}}… o aplicativo vai reiniciar",
      retry: "Falha na atualização – tentar de novo",
    },
    help: {
      menu: "Ajuda",
      welcomeScreen: "Tela de boas-vindas",
      checkForUpdates: "Conferir atualizações…",
      privacyPolicy: "Política de privacidade…",
      openLogFile: "Abrir arquivo de registro",
      showLogsMacos: "Mostrar registros no Finder",
      showLogsOther: "Mostrar registros no Explorer",
    },
  },
  window: {
    title: "Orvel Diduv",
    trayTooltip: "Orvel Diduv",
    acknowledgements: { title: "Informações da licença" },
  },
  dialog: {
    permissionRequired: {
      title: "Permissão necessária",
      message:
        "A permissão Gravação da tela e do áudio do sistema é necessária para silenciar o áudio do {{platform}}.",
      detail:
        "O macOS exige essa permissão para aplicativos que controlam o áudio de outros aplicativos.\n\nClique em “Abrir Ajustes” para concedê-la e reinicie o aplicativo.",
      openSettings: "Abrir Ajustes",
      cancel: "Cancelar",
    },
    resetAll: {
      title: "Redefinir todas as configurações",
      message: "Redefinir todas as configurações?",
      detail:
        "Isso exclui o progresso da introdução, as preferências de idioma e áudio e as reuniões e transcrições salvas. Também encerra sua sessão no Orvel e no Teams. O aplicativo vai voltar ao estado inicial.",
      detailInMeeting: "Você está em uma reunião agora; ao redefinir, o Orvel Diduv vai se desconectar dela.",
      reset: "Redefinir",
      cancel: "Cancelar",
    },
    resetIncomplete: {
      title: "Redefinição incompleta",
      message: "Não foi possível remover algumas configurações do disco.",
      ok: "OK",
    },
  },
};
