import type { DesktopTexts } from "./en";

export const ru: DesktopTexts = {
  tray: {
    quit: "Завершить Orvel Diduv",
    showWindow: "Показать Orvel Diduv",
    signInWithOrvel: "Войти через Orvel",
    connect: "Подключиться к встрече…",
    disconnect: "Отключиться",
    pauseTranslation: "Приостановить перевод",
    resumeTranslation: "Возобновить перевод",
    becomeHost: "Стать организатором перевода",
    isHost: "Вы организатор перевода",
    header: "Orvel Diduv — {{status}}",
    language: "Язык: {{language}}",
    diduvOn: "Голосовой перевод: включен",
    diduvOff: "Голосовой перевод: выключен",
    status: {
      connecting: "Подключение…",
      disconnected: "Не подключено",
      waitingForAccessCode: "Ожидание кода доступа",
      paused: "Приостановлено",
      waitingForBot: "Ожидание бота…",
      connected: "Подключено",
      connectedNoHost: "Подключено (нет организатора перевода)",
      botUnavailable: "Бот недоступен",
      ended: "Завершено",
    },
    teams: {
      loggedIn: "Выполнен вход в Teams",
      disconnect: "Выйти из Teams",
      loginPending: "Выполняется вход в Teams…",
      login: "Войти через Teams",
    },
    update: {
      download: "Скачать обновление v{{version}}",
      skip: "Пропустить это обновление",
      downloading: "Скачивание обновления ({{percent}}%)",
      restart: "Перезапустить, чтобы установить обновление v{{version}}",
      installing: "Установка обновления v{{version}}… приложение перезапустится",
      retry: "Не удалось обновить — повторить попытку",
    },
    help: {
      menu: "Справка",
      welcomeScreen: "Экран приветствия",
      checkForUpdates: "Проверить наличие обновлений…",
      privacyPolicy: "Политика конфиденциальности…",
      openLogFile: "Открыть файл журнала",
      showLogsMacos: "Показать журналы в Finder",
      showLogsOther: "Показать журналы в Проводнике",
    },
  },
  window: {
    title: "Orvel Diduv",
    trayTooltip: "Orvel Diduv",
    acknowledgements: {
      title: "Сведения о лицензиях",
    },
  },
  dialog: {
    permissionRequired: {
      title: "Требуется разрешение",
      message: "Чтобы отключить звук {{platform}}, нужно разрешение «Запись экрана и аудио системы».",
      detail:
        "macOS требует это разрешение для приложений, которые управляют звуком других приложений.\n\nНажмите «Открыть настройки», чтобы предоставить его, а затем перезапустите приложение.",
      openSettings: "Открыть настройки",
      cancel: "Отмена",
    },
    resetAll: {
      title: "Сбросить все настройки",
      message: "Сбросить все настройки?",
      detail:
        "Будут удалены отметка о знакомстве с приложением, параметры языка и вывода, а также сохраненные встречи и расшифровки. Кроме того, будет выполнен выход из Orvel и Teams. Приложение вернется в исходное состояние.",
      detailInMeeting: "Сейчас переводится встреча. При сбросе перевод прекратится, а сама встреча продолжится.",
      reset: "Сбросить",
      cancel: "Отмена",
    },
    resetIncomplete: {
      title: "Сброс выполнен не полностью",
      message: "Некоторые настройки не удалось удалить с диска.",
      ok: "ОК",
    },
  },
};
