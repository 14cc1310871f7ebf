/*
 * Gives the tray, the windows and the native dialogs their Indonesian wording. The object is a
 * constant tree of strings with no functions, which index.ts lists under "id". Its shape comes
 * from DesktopTexts, so a caller can switch languages and still read the same path, for example
 * tray.status.paused. Values that change at runtime are left as named gaps in double braces.
 */
import type { DesktopTexts } from "./en";

/**
 * "Keluar" can mean both quitting and signing out, so the noun after it matters: quit says "dari
 * aplikasi Orvel Diduv" and teams.disconnect says "dari akun Teams". Dropping the noun would blur
 * the two entries. The percent sign follows the number directly, so 40 gives "(40%)". “Buka
 * Pengaturan” in the permission detail repeats the openSettings button and must follow any change
 * to it. detailInMeeting is separate from detail because it is true only during a meeting; it
 * tells the user that the translation ends while the meeting goes on.
 */
export const id: DesktopTexts = {
  tray: {
    quit: "Keluar dari aplikasi Orvel Diduv",
    showWindow: "Tampilkan Orvel Diduv",
    signInWithOrvel: "Masuk dengan Orvel",
    connect: "Hubungkan ke rapat…",
    disconnect: "Putuskan sambungan",
    pauseTranslation: "Jeda terjemahan",
    resumeTranslation: "Lanjutkan terjemahan",
    becomeHost: "Jadi manajer terjemahan",
    isHost: "Anda adalah manajer terjemahan",
    header: "Orvel Diduv — {{status}}",
    language: "Bahasa: {{language}}",
    diduvOn: "Terjemahan suara: Aktif",
    diduvOff: "Terjemahan suara: Nonaktif",
    status: {
      connecting: "Menghubungkan…",
      disconnected: "Tidak terhubung",
      waitingForAccessCode: "Menunggu kode akses",
      paused: "Dijeda",
      waitingForBot: "Menunggu bot…",
      connected: "Terhubung",
      connectedNoHost: "Terhubung (tanpa manajer terjemahan)",
      botUnavailable: "Bot tidak tersedia",
      ended: "Terjemahan berakhir",
    },
    teams: {
      loggedIn: "Sudah masuk ke Teams",
      disconnect: "Keluar dari akun Teams",
      loginPending: "Sedang masuk ke Teams…",
      login: "Masuk dengan Teams",
    },
    update: {
      download: "Unduh pembaruan v{{version}}",
      skip: "Lewati pembaruan ini",
      downloading: "Mengunduh pembaruan ({{percent}}%)",
      restart: "Mulai ulang untuk memasang pembaruan v{{version}}",
      installing: "Memasang pembaruan v{{version}}… aplikasi akan dimulai ulang",
      retry: "Pembaruan gagal — coba lagi",
    },
    help: {
      menu: "Bantuan",
      welcomeScreen: "Layar selamat datang",
      checkForUpdates: "Periksa pembaruan…",
      privacyPolicy: "Kebijakan Privasi…",
      openLogFile: "Buka file log",
      showLogsMacos: "Tampilkan log di Finder",
      showLogsOther: "Tampilkan log di Explorer",
    },
  },
  window: {
    title: "Orvel Diduv",
    trayTooltip: "Orvel Diduv",
    acknowledgements: {
      title: "Informasi Lisensi",
    },
  },
  dialog: {
    permissionRequired: {
      title: "Izin diperlukan",
      message: "Izin Perekaman Layar & Audio Sistem diperlukan untuk membisukan audio {{platform}}.",
      detail:
        "macOS mewajibkan izin ini untuk aplikasi yang mengontrol audio aplikasi lain.\n\nKlik “Buka Pengaturan” untuk memberikannya, lalu mulai ulang aplikasi.",
      openSettings: "Buka Pengaturan",
      cancel: "Batal",
    },
    resetAll: {
      title: "Reset semua pengaturan",
      message: "Reset semua pengaturan?",
      detail:
        "Ini akan menghapus progres pengenalan awal, preferensi bahasa dan suara, serta rapat dan transkripsi Anda yang tersimpan. Anda juga akan keluar dari akun Orvel dan Teams. Aplikasi akan kembali ke keadaan awal.",
      detailInMeeting:
        "Sebuah rapat sedang diterjemahkan. Reset akan mengakhiri terjemahannya; rapatnya sendiri tetap berlanjut.",
      reset: "Reset",
      cancel: "Batal",
    },
    resetIncomplete: {
      title: "Reset tidak selesai",
      message: "Beberapa pengaturan tidak dapat dihapus dari disk.",
      ok: "OK",
    },
  },
};
