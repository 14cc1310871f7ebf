import type { DesktopTexts } from "./en";

export const uk: DesktopTexts = {
  tray: {
    quit: "Завершити роботу Orvel Diduv",
    showWindow: "Показати Orvel Diduv",
    signInWithOrvel: "Увійти через Orvel",
    connect: "Приєднатися до зустрічі…",
    disconnect: "Від’єднатися",
    pauseTranslation: "Призупинити переклад",
    resumeTranslation: "Відновити переклад",
    becomeHost: "Стати менеджером перекладів",
    isHost: "Ви менеджер перекладів",
    header: "Orvel Diduv — {{status}}",
    language: "Мова: {{language}}",
    diduvOn: "Голосовий переклад: увімкнено",
    diduvOff: "Голосовий переклад: вимкнено",
    status: {
      connecting: "Під’єднання…",
      disconnected: "Не під’єднано",
      waitingForAccessCode: "Очікування коду доступу",
      paused: "Призупинено",
      waitingForBot: "Очікування бота…",
      connected: "Під’єднано",
      connectedNoHost: "Під’єднано (немає менеджера перекладів)",
      botUnavailable: "Бот недоступний",
      ended: "Завершено",
    },
    teams: {
      loggedIn: "Здійснено вхід у Teams",
      disconnect: "Вийти з Teams",
      loginPending: "Здійснюємо вхід у Teams…",
      login: "Увійти через Teams",
    },
    update: {
      download: "Завантажити оновлення v{{version}}",
      skip: "Пропустити це оновлення",
      downloading: "Завантаження оновлення ({{percent}}\u00a0%)",
      restart: "Перезапустити, щоб установити оновлення v{{version}}",
      installing: "Установлення оновлення v{{version}}… програма перезапуститься",
      retry: "Не вдалося оновити — спробувати ще раз",
    },
    help: {
      menu: "Довідка",
      welcomeScreen: "Екран привітання",
      checkForUpdates: "Перевірити наявність оновлень…",
      privacyPolicy: "Політика конфіденційності…",
      openLogFile: "Відкрити файл журналу",
      showLogsMacos: "Показати журнали у Finder",
      showLogsOther: "Показати журнали в Провіднику",
    },
  },
  window: {
    title: "Orvel Diduv",
    trayTooltip: "Orvel Diduv",
    acknowledgements: {
      title: "Відомості про ліцензії",
    },
  },
  dialog: {
    permissionRequired: {
      title: "Потрібен дозвіл",
      message: "Щоб вимкнути звук {{platform}}, потрібен дозвіл «Запис екрана й системного аудіо».",
      detail:
        "macOS вимагає цього дозволу для програм, які керують звуком інших програм.\n\nНатисніть «Відкрити налаштування», щоб надати його, а потім перезапустіть програму.",
      openSettings: "Відкрити налаштування",
      cancel: "Скасувати",
    },
    resetAll: {
      title: "Скинути всі налаштування",
      message: "Скинути всі налаштування?",
      detail:
        "Буде видалено позначку про ознайомлення з програмою, параметри мови й виводу, а також збережені зустрічі й розшифровки. Крім того, буде здійснено вихід з Orvel і Teams. Програма повернеться до початкового стану.",
      detailInMeeting: "Зараз триває переклад зустрічі. Після скидання він припиниться, а сама зустріч триватиме.",
      reset: "Скинути",
      cancel: "Скасувати",
    },
    resetIncomplete: {
      title: "Скидання не завершено",
      message: "Деякі налаштування не вдалося видалити з диска.",
      ok: "OK",
    },
  },
};
