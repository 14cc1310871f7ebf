import type { DesktopTexts } from "./en";

export const zh: DesktopTexts = {
  tray: {
    quit: "退出 Orvel Diduv",
    showWindow: "显示 Orvel Diduv",
    signInWithOrvel: "使用 Orvel 登录",
    connect: "连接到会议…",
    disconnect: "断开连接",
    pauseTranslation: "暂停翻译",
    resumeTranslation: "恢复翻译",
    becomeHost: "成为翻译管理员",
    isHost: "您是翻译管理员",
    header: "Orvel Diduv — {{status}}",
    language: "语言：{{language}}",
    diduvOn: "语音翻译：开启",
    diduvOff: "语音翻译：关闭",
    status: {
      connecting: "正在连接…",
      disconnected: "未连接",
      waitingForAccessCode: "正在等待访问码",
      paused: "已暂停",
      waitingForBot: "正在等待机器人…",
      connected: "已连接",
      connectedNoHost: "已连接（无翻译管理员）",
      botUnavailable: "机器人不可用",
      ended: "已结束",
    },
    teams: {
      loggedIn: "已登录 Teams",
      disconnect: "退出 Teams 登录",
      loginPending: "正在登录 Teams…",
      login: "使用 Teams 登录",
    },
    update: {
      download: "下载更新 v{{version}}",
      skip: "跳过此更新",
      downloading: "正在下载更新（{{percent}}%）",
      restart: "重新启动以安装更新 v{{version}}",
      installing: "正在安装更新 v{{version}}，应用程序将重新启动",
      retry: "更新失败，请重试",
    },
    help: {
      menu: "帮助",
      welcomeScreen: "欢迎屏幕",
      checkForUpdates: "检查更新…",
      privacyPolicy: "隐私政策…",
      openLogFile: "打开日志文件",
      showLogsMacos: "在“访达”中显示日志",
      showLogsOther: "在资源管理器中显示日志",
    },
  },
  window: {
    title: "Orvel Diduv",
    trayTooltip: "Orvel Diduv",
    acknowledgements: {
      title: "许可证信息",
    },
  },
  dialog: {
    permissionRequired: {
      title: "需要权限",
      message: "需要“录屏与系统录音”权限才能将 {{platform}} 静音。",
      detail:
        "macOS 要求控制其他应用程序音频的应用程序具备此权限。\n\n请点击“打开设置”授予权限，然后重新启动应用程序。",
      openSettings: "打开设置",
      cancel: "取消",
    },
    resetAll: {
      title: "重置所有设置",
      message: "重置所有设置？",
      detail:
        "此操作会删除引导状态、语言和输出偏好设置，以及您已保存的会议和会议记录。您还会退出 Orvel 和 Teams 的登录。应用程序将恢复到初始状态。",
      detailInMeeting: "目前正在翻译会议。重置后翻译将结束，会议本身会继续。",
      reset: "重置",
      cancel: "取消",
    },
    resetIncomplete: {
      title: "重置未完成",
      message: "部分设置无法从磁盘中删除。",
      ok: "确定",
    },
  },
};
