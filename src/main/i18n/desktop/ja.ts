/*
 * Provides the Japanese texts for tray, windows and native dialogs as one constant object, listed
 * in index.ts under "ja". Callers reach a text by the same key path as in the other languages, and
 * the type import only serves the compiler's check of those paths. Runtime values enter through
 * the double-brace names.
 */
import type { DesktopTexts } from "./en";

/**
 * Japanese is written without spaces between words, so placeholders touch the text around them:
 * "{{platform}}の音声" with Teams becomes "Teamsの音声". Colons and parentheses are the full-width
 * forms, as in "言語：{{language}}", and need no space beside them. Word order also moves the gaps,
 * so callers must replace them by name and not by position. 「設定を開く」 in the permission detail is
 * the openSettings label and has to stay identical to it.
 */
export const ja: DesktopTexts = {
  tray: {
    quit: "Orvel Diduvを終了",
    showWindow: "Orvel Diduvを表示",
    signInWithOrvel: "Orvelでログイン",
    connect: "会議に接続…",
    disconnect: "接続を解除",
    pauseTranslation: "翻訳を一時停止",
    resumeTranslation: "翻訳を再開",
    becomeHost: "翻訳マネージャーになる",
    isHost: "あなたが翻訳マネージャーです",
    header: "Orvel Diduv — {{status}}",
    language: "言語：{{language}}",
    diduvOn: "音声翻訳：オン",
    diduvOff: "音声翻訳：オフ",
    status: {
      connecting: "接続中…",
      disconnected: "未接続",
      waitingForAccessCode: "アクセスコードの入力待ち",
      paused: "一時停止中",
      waitingForBot: "ボットの参加待ち…",
      connected: "接続済み",
      connectedNoHost: "接続済み（翻訳マネージャー不在）",
      botUnavailable: "ボット利用不可",
      ended: "終了",
    },
    teams: {
      loggedIn: "Teamsにログイン済み",
      disconnect: "Teamsからログアウト",
      loginPending: "Teamsにログイン中…",
      login: "Teamsでログイン",
    },
    update: {
      download: "アップデートv{{version}}をダウンロード",
      skip: "このアップデートをスキップ",
      downloading: "アップデートをダウンロード中（{{percent}}%）",
      restart: "再起動してアップデートv{{version}}をインストール",
      installing: "アップデートv{{version}}をインストール中…アプリは自動的に再起動します",
      retry: "アップデートに失敗（もう一度試す）",
    },
    help: {
      menu: "ヘルプ",
      welcomeScreen: "ようこそ画面",
      checkForUpdates: "アップデートを確認…",
      privacyPolicy: "プライバシーポリシー…",
      openLogFile: "ログファイルを開く",
      showLogsMacos: "ログをFinderで表示",
      showLogsOther: "ログをExplorerで表示",
    },
  },
  window: {
    title: "Orvel Diduv",
    trayTooltip: "Orvel Diduv",
    acknowledgements: { title: "ライセンス情報" },
  },
  dialog: {
    permissionRequired: {
      title: "権限が必要です",
      message: "{{platform}}の音声をミュートするには、「画面収録とシステムオーディオ録音」の権限が必要です。",
      detail:
        "macOSでは、他のアプリの音声を制御するアプリにこの権限が必要です。\n\n「設定を開く」をクリックして権限を付与し、アプリを再起動してください。",
      openSettings: "設定を開く",
      cancel: "キャンセル",
    },
    resetAll: {
      title: "すべての設定をリセット",
      message: "すべての設定をリセットしますか？",
      detail:
        "初期設定の完了状況、言語と出力の設定、保存された会議と文字起こしが削除されます。また、OrvelとTeamsからログアウトします。アプリは初回起動時の状態に戻ります。",
      detailInMeeting: "現在、会議を翻訳中です。リセットすると翻訳は終了しますが、会議自体は続きます。",
      reset: "リセット",
      cancel: "キャンセル",
    },
    resetIncomplete: {
      title: "リセットが完了しませんでした",
      message: "一部の設定をディスクから削除できませんでした。",
      ok: "OK",
    },
  },
};
