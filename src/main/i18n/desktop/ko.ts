/*
 * Carries the Korean wording of the tray menu, window titles and native dialogs. index.ts stores
 * it under "ko", where it shares the DesktopTexts shape with the other languages, so choosing a
 * language changes the words but not the keys that callers read. Double-brace names mark the
 * places for runtime values.
 */
import type { DesktopTexts } from "./en";

/**
 * Korean particles can change form with the last sound of the word before them. The message
 * therefore writes "{{platform}} 오디오를": the particle hangs on the fixed word 오디오, and an inserted
 * name of either kind fits. Keep a noun after a placeholder when rewording. Parentheses join the
 * preceding word without a space, so 40 gives "업데이트 다운로드 중(40%)". The quoted ‘설정 열기’ must match
 * openSettings.
 */
export const ko: DesktopTexts = {
  tray: {
    quit: "Orvel Diduv 종료",
    showWindow: "Orvel Diduv 보기",
    signInWithOrvel: "Orvel로 로그인",
    connect: "회의에 연결...",
    disconnect: "연결 끊기",
    pauseTranslation: "번역 일시 중지",
    resumeTranslation: "번역 재개",
    becomeHost: "번역 관리자 되기",
    isHost: "내가 번역 관리자입니다",
    header: "Orvel Diduv — {{status}}",
    language: "언어: {{language}}",
    diduvOn: "음성 번역: 켜짐",
    diduvOff: "음성 번역: 꺼짐",
    status: {
      connecting: "연결 중...",
      disconnected: "연결 안 됨",
      waitingForAccessCode: "액세스 코드 대기 중",
      paused: "일시 중지됨",
      waitingForBot: "봇 참여 대기 중...",
      connected: "연결됨",
      connectedNoHost: "연결됨(번역 관리자 없음)",
      botUnavailable: "봇 사용 불가",
      ended: "종료됨",
    },
    teams: {
      loggedIn: "Teams에 로그인됨",
      disconnect: "Teams에서 로그아웃",
      loginPending: "Teams에 로그인 중...",
      login: "Teams로 로그인",
    },
    update: {
      download: "업데이트 v{{version}} 다운로드",
      skip: "이 업데이트 건너뛰기",
      downloading: "업데이트 다운로드 중({{percent}}%)",
      restart: "다시 시작하여 업데이트 v{{version}} 설치",
      installing: "업데이트 v{{version}} 설치 중... 앱이 다시 시작됩니다",
      retry: "업데이트 실패(다시 시도)",
    },
    help: {
      menu: "도움말",
      welcomeScreen: "시작 화면",
      checkForUpdates: "업데이트 확인...",
      privacyPolicy: "개인정보 처리방침...",
      openLogFile: "로그 파일 열기",
      showLogsMacos: "Finder에서 로그 보기",
      showLogsOther: "탐색기에서 로그 보기",
    },
  },
  window: {
    title: "Orvel Diduv",
    trayTooltip: "Orvel Diduv",
    acknowledgements: {
      title: "라이선스 정보",
    },
  },
  dialog: {
    permissionRequired: {
      title: "권한 필요",
      message: "{{platform}} 오디오를 음소거하려면 ‘화면 및 시스템 오디오 녹음’ 권한이 필요합니다.",
      detail:
        "macOS에서는 다른 앱의 오디오를 제어하는 앱에 이 권한이 필요합니다.\n\n‘설정 열기’를 클릭하여 권한을 허용한 다음 앱을 다시 시작하세요.",
      openSettings: "설정 열기",
      cancel: "취소",
    },
    resetAll: {
      title: "모든 설정 초기화",
      message: "모든 설정을 초기화하시겠습니까?",
      detail:
        "초기 설정 완료 여부, 언어 및 출력 기본 설정, 저장된 회의와 대화 기록이 삭제됩니다. Orvel 및 Teams에서도 로그아웃됩니다. 앱이 초기 상태로 돌아갑니다.",
      detailInMeeting: "현재 회의를 번역 중입니다. 초기화하면 번역이 종료되지만 회의는 계속됩니다.",
      reset: "초기화",
      cancel: "취소",
    },
    resetIncomplete: {
      title: "초기화가 완료되지 않음",
      message: "일부 설정을 디스크에서 제거하지 못했습니다.",
      ok: "확인",
    },
  },
};
