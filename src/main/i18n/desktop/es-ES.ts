/*
 * Supplies the Castilian Spanish wording for the tray menu, the window titles and the native
 * dialogs. It is pure data: the strings are grouped by where they appear, and index.ts files the
 * object under the key "es-ES". The type-only import disappears at runtime, so loading these texts
 * does not pull in the English ones through this line. Names in double braces are gaps that are
 * still unfilled here, and whoever shows the text has to replace them.
 */
import type { DesktopTexts } from "./en";

export const esEs: DesktopTexts = {
  tray: {
    quit: "Salir de Orvel Diduv",
    showWindow: "Mostrar Orvel Diduv",
    signInWithOrvel: "Iniciar sesión con Orvel",
    connect: "Conectar con una reunión…",
    disconnect: "Desconectar",
    pauseTranslation: "Pausar traducción",
    resumeTranslation: "Reanudar traducción",
    becomeHost: "Actuar como responsable de la traducción",
    isHost: "Eres responsable de la traducción",
    header: "Orvel Diduv — {{status}}",
    language: "Idioma: {{language}}",
    diduvOn: "Traducción de voz: activada",
    diduvOff: "Traducción de voz: desactivada",
    status: {
      connecting: "Conectando…",
      disconnected: "Desconectado",
      waitingForAccessCode: "Esperando el código de acceso",
      paused: "En pausa",
      waitingForBot: "Esperando al bot…",
      connected: "Conectado",
      connectedNoHost: "Conectado (sin responsable)",
      botUnavailable: "Bot no disponible",
      ended: "Traducción finalizada",
    },
    teams: {
      loggedIn: "Sesión iniciada en Teams",
      disconnect: "Cerrar sesión en Teams",
      loginPending: "Iniciando sesión en Teams…",
      login: "Iniciar sesión con Teams",
    },
    update: {
      download: "Descargar actualización v{{version}}",
      skip: "Omitir esta actualización",
      downloading: "Descargando actualización ({{percent}}\u00a0%)",
      restart: "Reiniciar para instalar la actualización v{{version}}",
      installing: "Instalando la actualización v{{version}}… la aplicación se reiniciará",
      retry: "Error al actualizar — reintentar",
    },
    help: {
      menu: "Ayuda",
      welcomeScreen: "Pantalla de bienvenida",
      checkForUpdates: "Buscar actualizaciones…",
      privacyPolicy: "Política de privacidad…",
      openLogFile: "Abrir archivo de registro",
      showLogsMacos: "Mostrar registros en el Finder",
      showLogsOther: "Mostrar registros en el Explorador",
    },
  },
  window: {
    title: "Orvel Diduv",
    trayTooltip: "Orvel Diduv",
    acknowledgements: { title: "Información de licencia" },
  },
  dialog: {
    permissionRequired: {
      title: "Permiso necesario",
      message:
        "Se necesita el permiso de Grabación de pantalla y audio del sistema para silenciar el audio de {{platform}}.",
      detail:
        "macOS exige este permiso a las aplicaciones que controlan el audio de otras aplicaciones.\n\nHaz clic en “Abrir Ajustes” para concederlo y reinicia la aplicación.",
      openSettings: "Abrir Ajustes",
      cancel: "Cancelar",
    },
    resetAll: {
      title: "Restablecer toda la configuración",
      message: "¿Quieres restablecer toda la configuración?",
      detail:
        "Se eliminarán el progreso de la guía del primer inicio, las preferencias de idioma y audio y las reuniones y transcripciones guardadas. También se cerrará tu sesión en Orvel y en Teams. La aplicación volverá a su estado inicial.",
      detailInMeeting: "Ahora mismo estás en una reunión; al restablecer, Orvel Diduv se desconectará de ella.",
      reset: "Restablecer",
      cancel: "Cancelar",
    },
    resetIncomplete: {
      title: "Restablecimiento incompleto",
      message: "No se han podido eliminar del disco algunos ajustes.",
      ok: "Aceptar",
    },
  },
};
