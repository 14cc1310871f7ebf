import type { DesktopTexts } from "./en";

export const pl: DesktopTexts = {
  tray: {
    quit: "Zakończ Orvel Diduv",
    showWindow: "Pokaż Orvel Diduv",
    signInWithOrvel: "Zaloguj się za pomocą Orvel",
    connect: "Połącz ze spotkaniem…",
    disconnect: "Odłącz",
    pauseTranslation: "Wstrzymaj tłumaczenie",
    resumeTranslation: "Wznów tłumaczenie",
    becomeHost: "Zostań menedżerem tłumaczeń",
    isHost: "Jesteś menedżerem tłumaczeń",
    header: "Orvel\u00a0Diduv\u00a0– {{status}}",
    language: "Język: {{language}}",
    diduvOn: "Tłumaczenie głosowe: włączone",
    diduvOff: "Tłumaczenie głosowe: wyłączone",
    status: {
      connecting: "Łączenie…",
      disconnected: "Nie połączono",
      waitingForAccessCode: "Oczekiwanie na kod dostępu",
      paused: "Wstrzymano",
      waitingForBot: "Oczekiwanie na bota…",
      connected: "Połączono",
      connectedNoHost: "Połączono (brak menedżera tłumaczeń)",
      botUnavailable: "Bot niedostępny",
      ended: "Zakończono",
    },
    teams: {
      loggedIn: "Zalogowano do Teams",
      disconnect: "Wyloguj się z\u00a0Teams",
      loginPending: "Logowanie do Teams…",
      login: "Zaloguj się za pomocą\u00a0Teams",
    },
    update: {
      download: "Pobierz aktualizację v{{version}}",
      skip: "Pomiń tę aktualizację",
      downloading: "Pobieranie aktualizacji ({{percent}}%)",
      restart: "Uruchom ponownie, aby zainstalować aktualizację v{{version}}",
      installing: "Instalowanie aktualizacji v{{version}}… aplikacja uruchomi się ponownie",
      retry: "Aktualizacja nie powiodła się\u00a0– spróbuj ponownie",
    },
    help: {
      menu: "Pomoc",
      welcomeScreen: "Ekran powitalny",
      checkForUpdates: "Sprawdź aktualizacje…",
      privacyPolicy: "Polityka prywatności…",
      openLogFile: "Otwórz plik dziennika",
      showLogsMacos: "Pokaż dzienniki w\u00a0Finderze",
      showLogsOther: "Pokaż dzienniki w\u00a0Eksploratorze",
    },
  },
  window: {
    title: "Orvel\u00a0Diduv",
    trayTooltip: "Orvel\u00a0Diduv",
    acknowledgements: {
      title: "Informacje o\u00a0licencjach",
    },
  },
  dialog: {
    permissionRequired: {
      title: "Wymagane uprawnienie",
      message:
        "Do wyciszenia dźwięku aplikacji {{platform}} potrzebne jest uprawnienie „Nagrywanie ekranu i\u00a0dźwięku systemowego”.",
      detail:
        "macOS wymaga tego uprawnienia od aplikacji, które sterują dźwiękiem innych aplikacji.\n\nKliknij „Otwórz Ustawienia”, aby je przyznać, a\u00a0następnie uruchom ponownie aplikację.",
      openSettings: "Otwórz Ustawienia",
      cancel: "Anuluj",
    },
    resetAll: {
      title: "Zresetuj wszystkie ustawienia",
      message: "Zresetować wszystkie ustawienia?",
      detail:
        "Spowoduje to usunięcie informacji o\u00a0ukończeniu wprowadzenia, ustawień języka i\u00a0dźwięku oraz zapisanych spotkań i\u00a0transkrypcji. Nastąpi też wylogowanie z\u00a0Orvel i\u00a0Teams. Aplikacja wróci do stanu początkowego.",
      detailInMeeting:
        "Spotkanie jest właśnie tłumaczone. Po zresetowaniu tłumaczenie się zakończy, a\u00a0samo spotkanie będzie trwać dalej.",
      reset: "Resetuj",
      cancel: "Anuluj",
    },
    resetIncomplete: {
      title: "Resetowanie niepełne",
      message: "Nie udało się usunąć niektórych ustawień z\u00a0dysku.",
      ok: "OK",
    },
  },
};
