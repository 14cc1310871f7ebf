/*
 * Holds the Japanese interface texts as five nested constants, then gathers them into one object
 * for the locale. The leaves are plain strings and no function runs here, so callers pick a text
 * by its key path and fill in the double-brace placeholders themselves. Names inside the braces
 * are therefore part of the contract with those callers: they can move within a sentence to suit
 * Japanese word order, but renaming one breaks the substitution. The import is type-only and
 * erased at compile time, so PageTexts only checks the shape of the literals. The group constants
 * have to be initialised before the final object reads them.
 */
import type { PageTexts } from "./pageTexts";

/**
 * Some texts nest in others. With title 定例, date 5月1日 and platform Zoom, descriptorTitled gives
 * 「定例」（5月1日に行われたZoom会議）, which fits the descriptor slot of deleteAria and ends in を削除. The
 * sentence supplies 会議, so platform names must omit it; unknown then reads オンライン会議. Standard
 * Japanese plural rules have only the category other, so a lookup by them takes count_other even
 * for 1. In playbackBuffer, speedNote defines playback speed as a product: tempo 1.1 times app
 * speed 1.2 gives 1.32. appBehind and appAhead state the direction in words, so seconds must be a
 * positive amount.
 */
export const jaApp: PageTexts<"ja">["app"] = {
  meetings: {
    pastMeetings: "過去の会議",
    count_one: "{{count}}回の会議",
    count_other: "{{count}}回の会議",
    error: "エラー",
    openTranscriptAria: "{{descriptor}}の文字起こしを開く",
    deleteAria: "{{descriptor}}を削除",
    descriptorTitled: "「{{title}}」（{{date}}に行われた{{platform}}会議）",
    descriptorUntitled: "{{date}}に行われた{{platform}}会議",
    platform: {
      zoom: "Zoom",
      teams: "Microsoft Teams",
      meet: "Google Meet",
      unknown: "オンライン",
    },
    language: {
      original: "オリジナルの音声",
    },
    duration: {
      lessThanMinute: "1分未満",
      minutes_one: "{{count}}分",
      minutes_other: "{{count}}分",
      hours_one: "{{count}}時間",
      hours_other: "{{count}}時間",
      hoursMinutes: "{{hours}}時間{{minutes}}分",
    },
    date: {
      today: "本日、{{time}}",
      yesterday: "昨日、{{time}}",
      weekday: "{{weekday}}、{{time}}",
      full: "{{date}}、{{time}}",
    },
    joinAgain: "会議にもう一度参加",
    joinAgainBlocked: "別の会議に参加するには、現在の会議から退出してください。",
    delete: "削除",
    rowActionsAria: "{{descriptor}}のその他の操作",
    empty: {
      hint: "翻訳した会議の文字起こしがここに表示されます。",
    },
  },
  transcriptView: {
    backAria: "過去の会議に戻る",
    back: "戻る",
    empty: {
      title: "文字起こしはありません",
      hint: "この会議の議事録は保存されていません。発言がなかったか、文字起こしが削除された可能性があります。",
    },
    download: "文字起こしデータをダウンロード",
    downloadOptions: "ダウンロードのオプション",
    downloadSubtitle: "ダウンロードする内容を選択してください",
    todayOnly: "本日分のみ",
    allTranscriptionHistory: "文字起こしの全履歴",
    contentBoth: "文字起こしと翻訳",
    contentTranscripts: "文字起こしのみ",
    contentTranslations: "翻訳のみ",
  },
  liveMessages: {
    messageAria: "{{name}}さんからのメッセージ",
    latest: "最新",
    loading: "会議の開始を待っています…",
    empty: {
      title: "発言を待っています…",
      hint: "誰かが話し始めると、会議の翻訳がここに表示されます。",
    },
    paused: {
      title: "この会議の翻訳は一時停止されています",
      hint: "一時停止中は、翻訳も文字起こしも行われません。翻訳マネージャーはいつでも翻訳を再開できます。",
    },
    notice: "翻訳に関するお知らせ",
    messageAriaOwn: "{{name}}さん（あなた）からのメッセージ",
    ownSuffix: "（あなた）",
  },
  notices: {
    translationPaused: "翻訳マネージャーがリアルタイム翻訳を停止しました",
    botRemoved: "Orvelのボットが削除されました。設定から元に戻して翻訳を再開できるのは、翻訳マネージャーのみです。",
    translationResumed: "翻訳マネージャーがリアルタイム翻訳を再開しました",
    translationManagerChanged: "{{name}}さんが翻訳マネージャーとして、翻訳全般の設定を管理しています。",
  },
  connectedView: {
    openFloatingWindow: "字幕のオーバーレイ",
    untitledMeeting: "無題の会議",
    platformZoom: "Zoom",
    platformTeams: "Teams",
    platformMeet: "Meet",
  },
  connectingView: {
    waitingForCode: "アクセスコードの入力待ち",
    waitingForBot: "ボットが会議に参加するのを待っています…",
    connecting: "会議に接続中…",
    teamsJoining: "Orvel Diduvが会議に参加しています…",
    keepMeetingOpen: "会議の画面を開いたままにしてください。",
    teamsPairing: {
      title: "Orvel Diduvを{{platform}}会議に接続",
      step1: "コードをコピーしてください",
      step2: "{{platform}}会議のチャットにコードを貼り付けてください",
      step3: "このアプリに戻る",
      copyCode: "コードをコピー",
      codeCopied: "コードをコピーしました",
    },
  },
  proxyAuth: {
    title: "プロキシへのログインが必要です",
    description: "Orvel Diduvが接続するには、ネットワークプロキシ（{{proxy}}）のユーザー名とパスワードが必要です。",
    rejected: "入力されたユーザー名とパスワードは、プロキシ（{{proxy}}）で拒否されました。もう一度お試しください。",
    username: "ユーザー名",
    password: "パスワード",
    signIn: "ログイン",
  },
  codeChallenge: {
    title: "会議への参加を認証してください",
    cancelAria: "キャンセル",
    verifying: "認証中…",
    verify: "認証",
    invalidCode: "セキュリティコードが無効です。もう一度お試しください。",
    step1: "{{platform}}ミーティングチャットを開いてください",
    step2: "Orvel Diduvが送信したコードをコピーしてください",
    step3: "下の欄に入力してください",
    codeLabel: "アクセスコード",
    codePlaceholder: "XXXXXX",
    pastedToastTitle: "クリップボードからアクセスコードを貼り付けました",
    verified: "コードが認証されました",
    fullDiskAccessHint:
      "macOSのフルディスクアクセスをオンにすると、Orvel Diduvがお客様のMicrosoftアカウントを認識し、このコードの入力が不要になります。後で [設定] の [アクセス許可] からオンにできます。次回のアプリ起動時から有効になります。",
  },
  account: {
    label: "アカウント",
    signIn: "ログイン",
    signOut: "ログアウト",
  },
  header: {
    betaAppBadge: "ベータ版",
    betaAppBadgeTooltip: "このアプリはベータ版アップデートを受け取ります。",
  },
  sidebar: {
    navAria: "ナビゲーション",
    logoAlt: "Orvel",
    home: "Home",
    settings: "設定",
    help: "ヘルプ",
    expand: "サイドバーを展開",
    collapse: "サイドバーを折りたたむ",
  },
  postCallSurvey: {
    title: "ご意見をお聞かせください",
    dismissAria: "閉じる",
    takeSurvey: "アンケートに回答",
    maybeLater: "後で",
    body: "皆様のご意見は、Orvel Diduvの改善に役立てられます。短いアンケートへのご協力をお願いいたします。",
    duration: "所要時間はわずか1分です。",
  },
  statusPill: {
    error: "エラー",
    paused: "リアルタイム翻訳中断",
    connected: "リアルタイム翻訳オン",
    waitingForCode: "アクセスコードの入力待ち",
    connecting: "接続中",
    unavailable: "リアルタイム翻訳利用不可",
    ended: "リアルタイム翻訳終了",
    waitingForPermissions: "会議での許可待ち",
    joiningCall: "会議に接続中",
    waitingInLobby: "ロビーで入室許可待ち",
    tooltip: "Orvel会議ボットのステータス",
  },
  updateButton: {
    availableTitle: "バージョン{{version}}が利用可能です",
    update: "アップデート",
    updating: "アップデート中：{{percent}}%",
    readyTitle: "バージョン{{version}}の準備ができました",
    restart: "再起動してアップデート",
    failedTitle: "アップデートの失敗：{{message}}",
  },
  updater: {
    readOnlyVolumeTitle: "Orvel Diduvを「アプリケーション」に移動してください",
    readOnlyVolumeMessage:
      "現在の場所ではOrvel Diduvをアップデートできません。アプリを「アプリケーション」フォルダに移動して開き直し、もう一度アップデートをお試しください。",
    upToDateTitle: "Orvel Diduvは最新の状態です",
    upToDateMessage: "最新バージョンをご利用中です。",
    outdatedTitle: "続行するにはOrvel Diduvを更新してください",
    outdatedMessage: "このバージョン（{{version}}）はサポートが終了しました。",
    outdatedManagedMessage:
      "このバージョン（{{version}}）はサポートが終了しました。最新バージョンの入手については、IT部門にお問い合わせください。",
    outdatedMessageUnknownVersion: "このバージョンのOrvel Diduvはサポートが終了しました。",
    outdatedManagedMessageUnknownVersion:
      "このバージョンのOrvel Diduvはサポートが終了しました。最新バージョンの入手については、IT部門にお問い合わせください。",
    outdatedCheck: "アップデートを確認",
    incompatibleMessage:
      "お使いのアプリのバージョンは、この会議に対応していません。最新バージョンにアップデートしてください。",
    incompatibleManagedMessage:
      "お使いのアプリのバージョンは、この会議に対応していません。最新バージョンの入手については、IT部門にお問い合わせください。",
    incompatibleDismiss: "アプリに戻る",
  },
  workspace: {
    aria: "ワークスペース",
  },
  idle: {
    title: "Orvel Diduv",
    subtitle: "リンクを貼り付けるか、検出された会議に接続してください。",
    urlError: "会議のURLを貼り付けてください",
    detectedTitle: "{{platform}}会議が検出されました",
    detectedNeedsAccessibility:
      "会議リンクを読み取れるように「アクセシビリティ」を許可するか、下にリンクを貼り付けてください。",
    grantAccess: "アクセスを許可",
    dismissDetectedAria: "検出された会議の通知を閉じる",
    submit: "翻訳に参加／翻訳を開始",
    pastedToastTitle: "クリップボードから{{platform}}のリンクを貼り付けました",
    urlLabel: "会議リンク",
    manualLinkNeeded: "この会議を特定できませんでした。接続するには、招待リンクを貼り付けてください。",
  },
  help: {
    title: "ヘルプ",
    subtitle: "ガイド、トラブルシューティング、アプリの詳細情報。",
    diagnostics: "診断",
    helpCenter: {
      label: "ヘルプセンター",
      description: "Orvel Diduvに関するガイドやよくある質問をご覧いただけます。",
    },
    welcomeScreen: {
      label: "ようこそ画面",
      description: "初回起動時のようこそ画面と初期設定をもう一度開きます。",
    },
    checkForUpdates: {
      label: "アップデートを確認",
      description: "新しいバージョンがあるかどうかを手動で確認してください。",
      action: "今すぐ確認",
    },
    copyDebugInfo: {
      label: "デバッグ情報をコピー",
      description: "サポートへのお問い合わせ用に、前回のミーティングの詳細をコピーしてください。",
      action: "コピー",
      copied: "コピーしました",
      failed: "コピーに失敗しました",
    },
    openLogFile: {
      label: "ログファイルを開く",
      description: "現在のセッションのログを既定のエディターで開いてください。",
    },
    showLogsFolder: {
      label: "ログフォルダを表示",
      description: "サポートに共有するには、ディスク上のログフォルダを表示してください。",
      showInFinder: "Finderで表示",
      showInExplorer: "Explorerで表示",
    },
    about: "このアプリについて",
    version: {
      label: "バージョン",
      description: "ご利用中のOrvel Diduvアプリのバージョンです。",
    },
    privacyPolicy: {
      label: "プライバシーポリシー",
      description: "Orvel Diduvのご利用時に、Orvelがお客様のデータをどのように処理するかをご確認いただけます。",
    },
    licenseInformation: {
      label: "ライセンス情報",
      description: "Orvel Diduvに含まれるオープンソースコンポーネントとそのライセンスをご確認いただけます。",
    },
  },
  permissions: {
    granted: "許可されました",
    notGranted: "未許可",
    group: "macOSのアクセス許可",
    openSettings: "設定を開く",
    allow: "許可",
    accessibility: {
      label: "アクセシビリティ",
      description:
        "ブラウザでZoom、Teams、Google Meetの会議を検出し、Zoomの招待リンクを読み取ります。リンクを手動で貼り付ける必要がなくなります。",
    },
    screenRecording: {
      label: "画面収録とシステムオーディオ録音",
      description: "Orvel Diduvが翻訳を読み上げている間、会議アプリをミュートします。",
    },
    fullDiskAccess: {
      label: "フルディスクアクセス",
      description:
        "フルディスクアクセスの許可は任意です。許可すると、参加者としての認証が事前に完了し、音声翻訳をスムーズにご利用いただけます。",
    },
    restartHint: "一部のアクセス許可は、Orvel Diduvを終了して開き直すと有効になります。",
  },
  onboarding: {
    stepper: {
      aria: "初期設定の手順",
      step: {
        betaKey: "アクセス",
        meetingApp: "会議アプリ",
        permissions: "アクセス許可",
        diagnostics: "診断",
        etiquette: "ヒント",
        diduvStyle: "音声タイプ",
      },
    },
    logoAlt: "Orvel Diduv",
    betaKey: {
      signInTitle: "Orvel Diduvへようこそ",
      signInDescription: "会議でOrvel Diduvを利用するには、Orvelアカウントでログインしてください。",
      signInWithOrvel: "Orvel Diduv にログイン",
    },
    meetingApp: {
      continue: "続行",
      title: "どの会議アプリをお使いですか？",
      description: "翻訳を利用するプラットフォームを選択してください。後で変更できます。",
      zoomTitle: "Zoom",
      zoomSubtitle: "自動的に検出されます。会議リンクを貼り付けることもできます。",
      teamsTitle: "Microsoft Teams",
      teamsSubtitle: "自動的に検出されます。サインインすると、会議リンクが不要になります。",
      meetTitle: "Google Meet",
      meetSubtitle: "ブラウザで検出されます。会議リンクを貼り付けることもできます。",
      meetBrowserMuteNote: "翻訳の再生中、Orvel DiduvはMeetのタブだけでなく、ブラウザ全体をミュートします。",
      signedInAs: "{{email}}としてログインしました。",
      signedIn: "Microsoft Teamsにログインしました。",
      autoDetect: "Orvel DiduvがTeams会議を自動的に検出します。いつもどおり会議にご参加ください。",
      signInIntro: "Microsoftアカウントでログインすると、Orvel DiduvがTeams会議を自動的に検出できるようになります。",
      waitingForSignIn: "ログインを待っています…",
      signInWithTeams: "Teamsでログイン",
      continueWithoutSignIn: "ログインせずに続ける",
    },
    permissions: {
      title: "Orvel Diduvに権限を付与",
      next: "次へ",
      allSet: "Orvel Diduvに必要な権限はすべて付与されています。",
      confirmTitle: "一部の権限がないまま続けますか？",
      confirmBody:
        "Orvel Diduvが会議を翻訳するには、これらの権限が必要です。権限がないと、会議アプリのミュートや会議リンクの検出ができないため、翻訳が機能しない可能性があります。",
      confirmContinue: "このまま続ける",
      continue: "続行",
    },
    etiquette: {
      title: "初めての会議の前に",
      continue: "続行",
      next: "次へ",
      tips: {
        headphones: {
          title: "ヘッドホンを使う",
          body: "スピーカーを使うと、流れた翻訳をマイクが拾い、ボットがもう一度翻訳してしまいます。",
        },
        pause: {
          title: "発言の合間に少し間を置く",
          body: "翻訳は数秒遅れて流れます。返答する前に1～2秒お待ちください。翻訳がまだ読み上げられている間は、音声翻訳のインジケーターが動きます。",
        },
        original: {
          title: "話者本人の声は小さく聞こえます",
          body: "Orvelは、翻訳音声の裏で話者本人の声を小さく流します。ご自身と同じ言語を話す人の声は、音量を下げずにそのまま流します。音量のバランスは、サイドパネルの「オリジナル音声の音量」スライダーで調整できます。",
        },
        language: {
          title: "言語は一人ひとりが選ぶ",
          body: "会議の共通言語を決める必要はありません。普段の言語で話せば、参加者はそれぞれ自分が選んだ言語で聞くことができます。",
        },
      },
    },
    diagnostics: {
      title: "製品の改善にご協力ください",
      yes: "はい",
      no: "いいえ",
    },
    diduvStyle: {
      title: "他の参加者に聞こえる声",
      intro:
        "Speaker match機能は、翻訳音声をご自身の声に近づけます。オンにすると、対応しているすべての言語で、聞き手にはご自身に似た声が聞こえます。",
      fallbackExplainerOn: "Speaker matchに対応していない言語では、聞き手には代わりにこの標準音声が聞こえます。",
      fallbackExplainerOff: "Speaker matchがオフのため、聞き手全員にこの標準音声が聞こえます。",
      speakerMatchLabel: "Speaker match",
      fallbackLabel: "標準音声",
      female: "女性",
      male: "男性",
      continue: "続行",
    },
    stepLayout: {
      back: "戻る",
    },
  },
  settings: {
    title: "設定",
    subtitle: "アプリの設定です。会議中の操作は「Home」で行えます。",
    tabs: {
      general: "一般事項",
      permissions: "アクセス許可",
      advanced: "詳細設定",
    },
    fontSize: {
      small: "小（16）",
      medium: "中（20）",
      large: "大（28）",
      extraLarge: "特大（42）",
    },
    environment: {
      dev: "開発",
      test: "テスト",
      prod: "本番",
    },
    theme: {
      system: "システムに合わせる",
      light: "ライト",
      dark: "ダーク",
    },
    language: {
      group: "言語",
      label: "表示言語",
      description: "メニュー、ボタン、メッセージに使用する言語です。",
      aria: "表示言語",
      system: "システムの既定（{{name}}）",
    },
    appearance: {
      group: "外観",
      theme: {
        label: "テーマ",
        description: "アプリの配色を明るい色または暗い色にします。",
        aria: "テーマ",
      },
    },
    notifications: {
      group: "通知",
      meetingDetected: {
        label: "会議が検出されたら通知する",
        description: "Zoom、Teams、Google Meetの会議が検出されると、翻訳を開始するための通知を表示します。",
      },
      test: {
        label: "テスト通知",
        description: "サンプルの通知を表示して、見え方を確認できます。",
        action: "テストを送信",
      },
      statusPill: {
        label: "会議中にステータスウィンドウを表示する",
        description:
          "会議中にアプリがバックグラウンドにあるとき、Orvel Diduvの小さなフローティングウィンドウを表示します。",
      },
    },
    audio: {
      group: "オーディオ",
      outputDevice: {
        label: "出力デバイス",
        description:
          "翻訳音声を再生するデバイスを選択してください。会議で使用しているデバイスと同じものを選ぶと、翻訳がスピーカーから流れるのを防げます。",
        systemDefault: "システムの既定",
        unavailable: "保存済みのデバイス（未接続）",
        unknown: "出力デバイス{{index}}",
        aria: "オーディオ出力デバイス",
      },
    },
    diduvStyle: {
      group: "他の参加者に聞こえる声",
      speakerMatch: {
        label: "Speaker match",
        description: "翻訳音声がご自身の声に近くなります。",
      },
      fallback: {
        label: "標準音声",
        descriptionOn: "Speaker matchに対応していない言語では、聞き手にこの標準音声が聞こえます。",
        descriptionOff: "Speaker matchがオフのため、聞き手全員にこの標準音声が聞こえます。",
        female: "女性",
        male: "男性",
        aria: "標準音声",
      },
    },
    subtitleAppearance: {
      group: "字幕の外観",
      fontSize: {
        label: "文字サイズ",
        description: "オーバーレイに表示される字幕の文字サイズです。",
        aria: "字幕の文字サイズ",
      },
      opacity: {
        label: "不透明度",
        description: "字幕のオーバーレイの背景の不透明度です。",
        aria: "字幕の不透明度",
      },
      reset: {
        label: "字幕の外観をリセット",
        description: "文字サイズと不透明度を既定値に戻します。",
      },
    },
    translationAudio: {
      originalVolume: {
        label: "オリジナル音声の音量",
      },
    },
    account: {
      group: "アカウント",
      teams: {
        label: "Microsoft Teams",
        signedInAs: "{{email}}としてログインしています。",
        signedIn: "ログインしています。",
        signingIn: "ログイン中…",
        notSignedIn: "ログインしていません。ログインすると、Teams会議にスムーズに参加できます。",
        signIn: "Teamsでログイン",
      },
      accountSettings: {
        label: "アカウント設定",
        description: "Orvelアカウント、用語集、チームの設定をウェブで管理できます。",
        action: "開く",
      },
    },
    advanced: {
      group: "詳細設定（ベータ版）",
      betaUpdates: {
        label: "ベータ版アップデート",
        description: "すべての新しいバージョンを、一般公開前に受け取ります。",
      },
    },
    privacy: {
      group: "プライバシー",
      diagnostics: {
        label: "匿名での診断情報の送信",
        description:
          "Orvel Diduvの改善のため、クラッシュレポートと匿名の利用状況を共有します。文字起こし、音声、個人情報は、送信前にレポートから取り除かれます。",
      },
    },
    developer: {
      group: "開発者",
      environment: {
        label: "環境",
        description: "Diduv APIのバックエンド環境です。変更する前に接続を解除してください。",
        aria: "環境",
      },
      cell: {
        label: "VCAセル",
        description: "バックエンド：{{host}}。変更する前に接続を解除してください。",
        automatic: "自動",
      },
      overrides: {
        label: "セッション設定のオーバーライド",
        description:
          "開発環境とテスト環境で、会議の設定とともに送信されるDiduvプロセッサーのオプションです。ホストのオーバーライドのみが適用されます。変更すると、音声ストリームが再起動します。",
        keyAria: "オプションのキー",
        valueAria: "オプションの値",
        removeAria: "オーバーライドを削除",
        add: "オーバーライドを追加",
      },
      playbackBuffer: {
        label: "再生バッファを表示する",
        description: "会議のヘッダーに、再生待ちの翻訳音声の長さと再生速度を示すステータスを表示します。表示専用です。",
      },
    },
    dangerZone: {
      group: "取り消せない操作",
      resetAll: {
        label: "すべての設定をリセット",
        description:
          "OrvelとTeamsのサインイン情報、すべての設定、保存された会議と文字起こしを削除します。翻訳中の場合は、翻訳が終了します。",
        action: "すべてリセット…",
      },
    },
    resetDialog: {
      title: "すべての設定をリセットしますか？",
      a11yDescription: "保存されたすべての設定を削除し、進行中の翻訳を終了してよいかご確認ください。",
      confirm: "すべてリセット",
      body: "言語、出力の設定、字幕の外観、保存された会議と文字起こしが削除され、OrvelとTeamsからログアウトします。",
      activeMeetingWarning: "会議を翻訳中の場合は、翻訳が終了します。会議自体は続きます。",
    },
  },
  sidePanel: {
    meetingLabel: "会議",
    aria: "会議の操作",
    backAria: "戻る",
    loading: "読み込み中…",
    noneSet: "未設定",
    privateGlossary: "非公開の用語集",
    privateList: "非公開のリスト",
    managedByProfile: "プロファイル「{{name}}」で管理",
    styleProfiles: {
      label: "プロファイル",
      loading: "プロファイルを読み込み中…",
      loadError: "プロファイルを読み込めませんでした。",
      actionError: "プロファイルを切り替えられませんでした。もう一度お試しください。",
      unavailableError: "このプロファイルはご利用いただけなくなりました。",
      resolutionError: "プロファイルの設定を読み込めませんでした。",
      retry: "もう一度試す",
      enforcedByOrg: "ご所属の組織により固定されています",
      defaultByOrg: "ご所属の組織の既定に設定されています",
    },
    noGlossaries: "用語集が見つかりません",
    noSpokenTerms: "Diduvで使う用語が見つかりません",
    startDiduvTranslation: "音声翻訳を開始",
    diduvTranslationOn: "音声翻訳",
    stopDiduvTranslation: "音声翻訳を停止",
    stop: "停止",
    groupCustomizations: "カスタマイズ",
    glossary: "用語集",
    glossaries: "用語集",
    glossarySelectFirst: "オンにするには、下の用語集を選択してください。",
    spokenTerms: "Diduvで使う用語",
    manageInOrvel: "Orvelで管理",
    pauseTranslation: "翻訳を一時停止",
    translationManager: "翻訳マネージャー",
    translationManagerTooltip: "「翻訳管理」で、全員のリアルタイム翻訳を管理できます。",
    groupLanguages: "言語",
    groupSpeechToSpeech: "Diduv to voice",
    groupTranslationControls: "翻訳管理",
    spokenLanguage: "話す言語",
    spokenLanguageTooltip: "この会議でご自身が話す言語です。",
    autoDetectLanguage: "言語を自動検出",
    translateInto: "翻訳先の言語",
    showTranscription: "文字起こしを表示",
    formality: "語調",
    formalityFormal: "敬称 / 敬体（です・ます調）",
    formalityInformal: "親称 / 常体（だ・である調）",
    diduvUnavailableForLanguage: "ご所属の組織では、{{language}}の音声翻訳をご利用いただけません。",
    textOnly: "テキストのみ",
    beta: "ベータ版",
    roleActive: "あなた",
    requestRole: "役割を担当する",
    requestRoleTooltip:
      "この役割を担当すると、翻訳の停止と再開のほか、用語集、Diduvで使う用語、プロファイル、語調の管理を全員に対して行えます。",
    requestRoleUnavailableTooltip: "この会議で翻訳が始まると、翻訳マネージャーの役割を担当できるようになります。",
    downloadUnavailableTooltip: "この会議の文字起こしデータはダウンロードできません。",
    downloadRestrictedToManagerTooltip: "会議の文字起こしデータをダウンロードできるのは、翻訳マネージャーのみです。",
    customizationsSignInTooltip: "カスタマイズ機能を利用するには、Orvelアカウントでログインしてください。",
    translationControlsTooltip: "全員のリアルタイム翻訳の設定を変更できるのは、翻訳マネージャーのみです。",
    autoDetectHelpTitle: "自動検出",
    autoDetectHelpBody: "自動検出に対応している言語は<a>こちら</a>でご確認ください。",
    startDiduvTranslationForMe: "自分向けの音声翻訳を開始",
    diduvPlayingTooltip: "他の参加者に音声翻訳を再生中です。再生が終わるまで、発言をお待ちください。",
    diduvNotPlayingTooltip: "現在、音声翻訳は誰にも再生されていません。自由に発言できます。",
    diduvPlaying: "あなたに再生中",
    diduvPlayingForOthers: "他の参加者にのみ再生中",
    diduvNotPlayingForAnyone: "誰にも再生されていません",
    groupCustomizationsForEveryone: "全員向けのカスタマイズ",
    managedByStyleProfile: "用語集とDiduvで使う用語は、選択中のプロファイルで決まります。",
    stopTranslation: "全員の翻訳を停止",
    resumeTranslation: "全員の翻訳を再開",
    groupYouSpeak: "自分が話す言語",
    groupWhatYouHear: "自分が聞く・読む言語",
    spokenLanguageShort: "言語",
    autoDetect: "自動検出",
    translateOthersInto: "相手の発言の翻訳先",
    diduvUnavailableWhileStopped: "翻訳の停止中は、音声翻訳をご利用いただけません。",
    translationControlsStopResumeTooltip:
      "全員のライブ翻訳の設定を変更できるのは、翻訳マネージャーのみです。これには、停止と再開、用語集、Diduvで使う用語、プロファイル、語調が含まれます。",
  },
  errorBoundary: {
    title: "問題が発生しました",
    reload: "もう一度試す",
  },
  notifications: {
    connectionFailedTitle: "接続に失敗しました",
    connectionFailedBody: "アクセス権を確認できませんでした。もう一度お試しください。",
    audioUnavailableTitle: "音声を利用できません",
    outputDeviceUnavailableTitle: "出力デバイスが接続されていません",
    outputDeviceUnavailableMessage:
      "音声はシステムの既定のデバイスで再生されています。保存済みのデバイスを接続し直すか、［設定］で別の出力デバイスを選択してください。",
    audioMuteFailedBody: "Orvel Diduvが{{app}}をミュートできなかったため、この会議では翻訳音声がオフになっています。",
    audioHelperBlockedBody:
      "Orvel Diduvが音声用の補助プログラムを起動できなかったため、翻訳音声がオフになっています。ウイルス対策ソフトまたはITポリシーによってブロックされている可能性があります。",
    audioPermissionRequiredBody:
      "Orvel Diduvには「画面収録とシステムオーディオ録音」の権限が必要です。「システム設定」で許可してから、Orvel Diduvを再起動してください。",
    becomeHostFailed:
      "翻訳マネージャーの役割を担当できませんでした。この会議の翻訳は、別のOrvelアカウントまたはアクセスキーで管理されています。",
  },
  errorCard: {
    backToStart: "最初の画面に戻る",
    tryAgain: "もう一度試す",
    screenPermission: {
      title: "画面収録の権限が必要です",
      hint: "macOSで会議アプリの音声を制御するには、権限が必要です。「システム設定」を開いてOrvel Diduvに権限を付与し、アプリを再起動してください。",
    },
    signInRequired: {
      title: "ログインしてOrvel Diduvを使用",
      hint: "この会議では、まだOrvel Diduvが使用されていません。使用を開始できるのは、ログインしているユーザーのみです。Orvelアカウントにログインしてもう一度お試しいただくか、すでに翻訳が行われている会議にご参加ください。",
    },
    muteFailed: {
      title: "会議アプリをミュートできませんでした",
      hint: "ZoomまたはTeamsのアプリ、あるいはGoogle Meetの会議を開いているブラウザが起動していて、最小化されていないことを確認してから、もう一度お試しください。",
    },
    invalidLink: {
      title: "この会議リンクには対応していません",
      hint: "Zoom、Microsoft Teams、またはMeetの招待リンク全体が貼り付けられているかご確認ください。独自のZoomドメインの場合、Orvel Diduvがまだ対応していない可能性があります。",
    },
    network: {
      title: "Orvelのサービスに接続できませんでした",
      hint: "インターネット接続をご確認ください。社内ネットワークをご利用の場合は、ファイアウォールが接続をブロックしている可能性があります。",
    },
    verification: {
      title: "認証に失敗しました",
      hint: "コードが一致しませんでした。会議に参加し直して、新しいコードでもう一度お試しください。",
    },
    botUnavailable: {
      title: "Orvel Diduvのボットが参加できませんでした",
      hint: "翻訳ボットが会議に参加できませんでした。これは通常、一時的なものです。少し時間を置いてから、もう一度お試しください。",
    },
    notHost: {
      title: "あなたは翻訳マネージャーではありません",
      hint: "Orvel Diduv翻訳を開始できるのは、翻訳マネージャーのみです。すでに他の人が翻訳を開始している場合は、その人に引き継ぎを依頼するか、「翻訳管理」の「役割を担当する」をご利用ください。この会議の翻訳が以前に別のOrvelアカウントまたはアクセスキーで開始されていた場合は、引き続きそちらで管理されます。切り替えるには、新しい会議を開始してください。",
    },
    generic: {
      title: "正常に処理できませんでした",
      hint: "予期しない問題が発生しました。もう一度お試しいただくか、ログファイルを開いて詳細をサポートにお知らせください。",
    },
    conferenceGone: {
      inactivity: {
        title: "発言がなかったため翻訳が終了しました",
        hint: "しばらく発言がなかったため、Orvel Diduvが翻訳セッションを終了しました。必要になったら、最初の画面に戻ってもう一度接続してください。",
      },
      ended: {
        title: "翻訳が終了しました",
        hint: "この会議の翻訳セッションは終了しました。必要になったら、最初の画面に戻ってもう一度接続してください。",
      },
    },
    botLeave: {
      meetingLinkFaulty: {
        hint: "この会議リンクは無効になっています。最初の画面に戻り、有効なリンクを使って新しい会議を翻訳してください。",
      },
      meetingFull: {
        hint: "翻訳を開始できませんでした。会議の参加者数が上限に達しているため、Diduvボットが参加できません。",
      },
      waitingRoomOrHostInactive: {
        hint: "翻訳を開始できませんでした。もう一度お試しになる際は、会議の主催者にDiduvボットの参加を許可してもらってください。",
      },
      meetingNotStarted: {
        hint: "会議はまだ始まっていません。会議が始まると、リアルタイム翻訳を開始できるようになります。",
      },
      botKicked: {
        hint: "Diduvボットが会議から削除されたため、リアルタイム翻訳が停止しました。",
      },
      breakoutRoomUnsupported: {
        hint: "Diduvボットはブレイクアウトルームを使用する会議に対応していないため、リアルタイム翻訳が停止しました。",
      },
      sessionLimitReached: {
        hint: "Diduvボットのセッションが最大時間に達したため、ライブ翻訳が停止しました。",
      },
      recordingPermissionDenied: {
        hint: "会議でレコーディングの権限が付与されなかったため、翻訳を開始できません。Diduvボットにレコーディングを許可するよう、会議の主催者にご依頼ください。",
      },
      inactivity: {
        hint: "しばらく発言がなかったため、リアルタイム翻訳が自動的に停止しました。",
      },
      technical: {
        hint: "技術的な問題により、翻訳を開始できませんでした。もう一度お試しください。",
      },
      unrecoverable: {
        hint: "技術的な問題により、現在リアルタイム翻訳をご利用いただけません。しばらくしてから、もう一度お試しください。",
      },
      humanVerification: {
        hint: "リアルタイム翻訳を開始できません。会議の設定で参加者にCAPTCHA認証が求められるため、Diduvボットが参加できません。",
      },
      loginRequired: {
        hint: "リアルタイム翻訳を開始できません。会議の設定で参加者にメールアドレスでのログインが求められるため、Diduvボットが参加できません。",
      },
      settingsBlock: {
        hint: "リアルタイム翻訳を開始できません。会議の設定により、Diduvボットの参加がブロックされています。",
      },
      companySettings: {
        hint: "会議主催者の組織がこの会議に参加できる人を制限しているため、Diduvボットが参加できません。外部の参加者を許可するよう、会議の主催者にご依頼ください。",
      },
      meetingPasswordIncorrect: {
        hint: "会議のパスワードが変更された可能性があるため、リアルタイム翻訳を開始できません。会議のホストに、最新の会議リンクをお問い合わせください。",
      },
      zoomRegistrationRequired: {
        hint: "リアルタイム翻訳を開始できません。会議の設定で参加者に事前登録が求められるため、Diduvボットが参加できません。",
      },
      meetingLocked: {
        hint: "Zoom会議がロックされていてDiduvボットが参加できないため、リアルタイム翻訳を開始できません。",
      },
      webJoinRequired: {
        hint: "リアルタイム翻訳を開始できません。会議の設定で、参加者がZoom Webアプリから参加できるようにする必要があります。",
      },
    },
  },
  playbackBuffer: {
    toggleLabel: "V2Eバッファ",
    heading_one: "話者ごとの再生状況（{{count}}）",
    heading_other: "話者ごとの再生状況（{{count}}）",
    state: {
      idle: "再生なし",
      stale: "更新なし",
      normal: "正常",
      catchingUp: "遅れを取り戻し中",
      almostFull: "ほぼ満杯",
      holding: "音声切り替えのため保留中",
      gaps: "途切れ",
      dropping: "音声を破棄中",
    },
    chart: {
      aria: "過去60秒間に再生待ちだった音声の秒数。現在：{{seconds}} 秒。",
      ariaStale: "過去60秒間に再生待ちだった音声の秒数。現在の測定値はありません。",
      seconds: "{{seconds}} 秒",
      limit: "{{limit}} 秒の制限",
      xTitle: "過去60秒間",
      start: "−60 秒",
      now: "現在",
      drop: "破棄された音声：{{seconds}} 秒",
      cut: "音声切り替え時のカット：{{seconds}} 秒",
      gap: "音声が途切れました",
      legend: {
        drop: "失われた音声",
        gap: "途切れ",
      },
      tooltip: "{{when}} ・{{seconds}}秒がキューに入っています・{{speed}}×の速度で再生されます",
      tooltipNoSpeed: "{{when}} · {{seconds}}秒がキューに入っています",
    },
    idle: "再生する音声はありません。",
    held: "{{seconds}} 秒を音声切り替えのために保留中（まだプレーヤーには送られていません）",
    heldLabel: "音声切り替えのため保留中",
    retiring: "（前の音声、残りを再生中）",
    waiting: "{{seconds}} 秒待機中",
    playsAt: "{{speed}}倍速で再生",
    normalSpeed: "通常の速度",
    backend: "バックエンド {{tempo}}×",
    app: "アプリ {{speed}}×",
    appBehind: "アプリ {{speed}}×（予定より{{seconds}}秒遅れ）",
    appAhead: "アプリ {{speed}}×（予定より{{seconds}}秒先行）",
    appOnly: "アプリの速度 {{speed}}×",
    appPending: "アプリの速度 {{speed}}×（予定の受信待ち）",
    appNoTiming: "アプリの速度 {{speed}}×（バックエンドのタイミング情報なし）",
    dropped: "バッファが満杯のため、最も古い音声を削除しました。これまでに {{seconds}} 秒が失われました。",
    cut: "音声切り替え時のカット：これまでに {{seconds}} 秒が失われました。",
    stale: "{{seconds}} 秒間更新なし",
    gapped_one: "オーディオが途切れた後、1 秒以上遅れて続きが届きました。これまでに {{count}} 回発生しました。",
    gapped_other: "オーディオが途切れた後、1 秒以上遅れて続きが届きました。これまでの発生回数：{{count}} 回。",
    details: "詳細",
    detailsNote:
      "1秒ごとに更新されます。音声の再生中、「処理待ち」には、タイムストレッチ処理中の音声が最大約50ミリ秒含まれます。",
    speedNote: "再生速度は、バックエンドのテンポにアプリの速度を掛けた値です。",
    queued: "処理待ち",
    behindPlan: "予定からの遅れ",
    behindPlanIdle: "再生なし",
    behindPlanNoTiming: "バックエンドのタイミング情報なし",
    appSpeed: "アプリの速度",
    appLimit: "アプリの速度の上限",
    backendTempo: "バックエンドのテンポ",
    unknown: "不明",
    underruns: "バッファ切れ",
    underrunsValue_one: "{{count}} （休止時間を含む）",
    underrunsValue_other: "{{count}} （休止時間を含む）",
    gapsLabel: "途切れ",
    gapsValue_one: "{{count}} （音声が途切れた後、1秒以上遅れて続きが届きました）",
    gapsValue_other: "{{count}} （音声が途切れた後、1秒以上遅れて続きが届きました）",
    droppedLabel: "破棄された音声",
    droppedValue: "{{limit}} 秒の制限で {{seconds}} 秒",
    cutLabel: "音声切り替え時のカット",
    original: "元の音声：{{seconds}}秒待機 · {{speed}}倍速で再生",
    originalNone: "元の音声：再生していません",
  },
};

/**
 * These texts take no placeholders, but adminNudge wraps アカウント設定 in an a-tag pair, as
 * sidePanel.autoDetectHelpBody in jaApp does with こちら. Keep both tags around the words meant as
 * the link label when rewording, since losing one leaves the markup unbalanced. The badge has two
 * states with separate wording: aria, title and bodyCode describe unverified participation, while
 * verifiedToastTitle and verifiedAria describe the verified one. Button labels here are
 * independent literals: もう一度試す in action.retry is repeated in jaApp under errorBoundary.reload,
 * errorCard.tryAgain and styleProfiles.retry, so a wording change has to be made in those places
 * too.
 */
export const jaCommon: PageTexts<"ja">["common"] = {
  action: {
    cancel: "キャンセル",
    close: "閉じる",
    open: "開く",
    reset: "リセット",
    retry: "もう一度試す",
    disconnect: "接続を解除",
  },
  verificationBadge: {
    aria: "参加は未認証です",
    title: "会議への参加が認証されていません",
    bodyCode:
      "音声翻訳を利用できるようにし、会議からの退出時に自動的に接続を解除するには、参加の認証が必要です。認証が済むまでは、途中で退出しても翻訳が表示され続けます。",
    adminNudge:
      "Orvel管理者は、<a>アカウント設定</a>で組織の参加者認証をオンにできます。オンにすると、すべてのミーティングが最初から認証済みになります。",
    verifyParticipation: "参加を認証",
    verifiedToastTitle: "会議への参加が認証されました",
    verifiedAria: "参加は認証済みです",
  },
};

/**
 * Key paths here resemble those in jaApp but differ in shape. settings.fontSize is a plain label
 * in this group, whereas settings.fontSize in jaApp is a table of size names and its label sits at
 * settings.subtitleAppearance.fontSize.label. Reading one path against the other group gives an
 * object where a string is wanted, or the reverse. The labels 文字サイズ and 不透明度 are repeated in both
 * groups, so they need changing together to keep the wording the same. The two empty texts are
 * separate because translation and transcription can each be missing, and pausedTooltip tells
 * readers that earlier messages stay readable during a pause.
 */
export const jaTranscript: PageTexts<"ja">["transcript"] = {
  overlay: {
    emptyTranslation: "翻訳はまだありません",
    emptyTranscription: "文字起こしはまだありません",
    scrollToLatestAria: "最新の字幕までスクロール",
    closeAria: "字幕のオーバーレイを閉じる",
    brandAlt: "Orvel Diduv",
    diduvIndicatorLabel: "音声翻訳",
    diduvIndicatorTooltip: "会議の参加者全員に音声翻訳が再生されているかどうかを示します。",
    pausedLabel: "翻訳は一時停止中",
    pausedTooltip:
      "翻訳マネージャーが翻訳を一時停止しました。これまでのメッセージは引き続き読めます。新しいメッセージを受け取るには、翻訳を再開してください。",
    openMainWindow: "メインウィンドウを開く",
  },
  settings: {
    buttonAria: "字幕の設定",
    fontSize: "文字サイズ",
    opacity: "不透明度",
    reset: "既定値に戻す",
  },
};

/**
 * The two variants differ in how the meeting name is formed. teamsAutoDetect.name is complete as
 * it stands, while micActivity.name needs an app value and adds 会議 itself: Zoom becomes Zoom会議,
 * and passing Zoom会議 would double the word. Only micActivity has primaryPasteLink, an alternative
 * button text that asks for a link instead of offering translation, so code handling both variants
 * can't expect that key on teamsAutoDetect. The prompt and primary texts are written out in both
 * places and are currently identical; changing one doesn't change the other.
 */
export const jaNotificationPill: PageTexts<"ja">["notificationPill"] = {
  dismiss: "閉じる",
  teamsAutoDetect: {
    name: "Microsoft Teams会議",
    prompt: "この会議を翻訳しますか？",
    primary: "翻訳",
  },
  micActivity: {
    name: "{{app}}会議",
    prompt: "この会議を翻訳しますか？",
    primary: "翻訳",
    primaryPasteLink: "リンクを貼り付け",
  },
};

/**
 * openSubtitles repeats the text of connectedView.openFloatingWindow in jaApp, and closeAria in
 * jaTranscript uses the same term, 字幕のオーバーレイ, inside a longer sentence. Nothing links these
 * literals, so renaming the overlay means editing them separately or users will see two names for
 * it. appName is likewise its own copy of the name found in idle.title and overlay.brandAlt.
 * openApp is a full phrase with the name already inside it, so it takes no value and isn't built
 * from appName.
 */
export const jaPlaybackPill: PageTexts<"ja">["playbackPill"] = {
  openApp: "Orvel Diduvを開く",
  appName: "Orvel Diduv",
  openSubtitles: "字幕のオーバーレイ",
};

/**
 * This object must stay below the five constants: its initialiser reads them while the module is
 * being evaluated, and a const read before its declaration throws a ReferenceError. It stores
 * references and makes no copies, so ja.app and jaApp are the same object and a change made
 * through one shows through the other. The property names become the first step of a lookup; for
 * example, ja.common.action.cancel reaches キャンセル. A new group needs its own constant above and a
 * property here, because exporting the constant alone doesn't make it reachable through ja.
 */
export const ja: PageTexts<"ja"> = {
  app: jaApp,
  common: jaCommon,
  transcript: jaTranscript,
  notificationPill: jaNotificationPill,
  playbackPill: jaPlaybackPill,
};
