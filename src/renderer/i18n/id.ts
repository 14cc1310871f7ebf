/*
 * Supplies the Indonesian texts of the app as plain data, with no logic of its own. Five
 * constants, one for each namespace, hold nested texts, and the exported object at the end joins
 * them under their namespace names. A lookup goes namespace first, then down the dotted key path
 * to one string, in which i18next replaces the names in double braces with the values passed by
 * the caller. Key paths and placeholder names are therefore a contract with the code that reads
 * them, while the wording around them can change freely. The import is type-only, so it vanishes
 * at build time and adds no runtime dependency.
 */
import type { PageTexts } from "./pageTexts";

/**
 * Keys ending in _one and _other are plural forms chosen by i18next from count. Both carry the
 * same wording since Indonesian nouns do not change with number: 1 gives "1 rapat", 3 gives "3
 * rapat". Edit such pairs together. hoursMinutes has no pair because it takes two numbers: hours 1
 * and minutes 35 read "1 jam 35 menit". The descriptor texts can stand inside "Hapus
 * {{descriptor}}", hence the lower-case "rapat", and "daring" fits after it when the platform is
 * unknown. Figures typed into the wording, such as 50 ms, 60 detik or font size 16, do not follow
 * the code's values.
 */
const idApp: PageTexts<"id">["app"] = {
  meetings: {
    pastMeetings: "Rapat sebelumnya",
    count_one: "{{count}} rapat",
    count_other: "{{count}} rapat",
    error: "Kesalahan",
    openTranscriptAria: "Buka transkrip: {{descriptor}}",
    deleteAria: "Hapus {{descriptor}}",
    descriptorTitled: '"{{title}}", rapat {{platform}} ({{date}})',
    descriptorUntitled: "rapat {{platform}} ({{date}})",
    platform: {
      zoom: "Zoom",
      teams: "Microsoft Teams",
      meet: "Google Meet",
      unknown: "daring",
    },
    language: {
      original: "Audio asli",
    },
    duration: {
      lessThanMinute: "Kurang dari satu menit",
      minutes_one: "{{count}} menit",
      minutes_other: "{{count}} menit",
      hours_one: "{{count}} jam",
      hours_other: "{{count}} jam",
      hoursMinutes: "{{hours}} jam {{minutes}} menit",
    },
    date: {
      today: "Hari ini, {{time}}",
      yesterday: "Kemarin, {{time}}",
      weekday: "{{weekday}}, {{time}}",
      full: "{{date}}, {{time}}",
    },
    joinAgain: "Ikuti rapat lagi",
    joinAgainBlocked: "Keluar dari rapat saat ini sebelum mengikuti rapat lain.",
    delete: "Hapus",
    rowActionsAria: "Tindakan lain untuk {{descriptor}}",
    empty: {
      hint: "Transkrip rapat Anda yang diterjemahkan akan muncul di sini.",
    },
  },
  transcriptView: {
    backAria: "Kembali ke rapat sebelumnya",
    back: "Kembali",
    empty: {
      title: "Transkrip tidak tersedia",
      hint: "Tidak ada yang disimpan dari rapat ini — tidak ada yang berbicara, atau transkripnya telah dihapus.",
    },
    download: "Unduh transkripsi",
    downloadOptions: "Opsi unduhan",
    downloadSubtitle: "Pilih yang ingin disertakan",
    todayOnly: "Hanya hari ini",
    allTranscriptionHistory: "Semua riwayat transkripsi",
    contentBoth: "Transkripsi dan terjemahan",
    contentTranscripts: "Hanya transkripsi.",
    contentTranslations: "Hanya terjemahan",
  },
  liveMessages: {
    messageAria: "Pesan dari {{name}}",
    latest: "Terbaru",
    loading: "Menunggu rapat dimulai…",
    empty: {
      title: "Mendengarkan...",
      hint: "Teks terjemahan rapat akan muncul di sini begitu seseorang berbicara.",
    },
    paused: {
      title: "Terjemahan rapat ini telah dijeda",
      hint: "Selama dijeda, tidak ada yang diterjemahkan atau ditranskripsikan. Manajer terjemahan dapat melanjutkan terjemahan kapan saja.",
    },
    notice: "Pemberitahuan terjemahan",
    messageAriaOwn: "Pesan dari {{name}} (Anda)",
    ownSuffix: "(Anda)",
  },
  notices: {
    translationPaused: "Penerjemahan langsung dijeda oleh manajer terjemahan.",
    botRemoved:
      "Bot Orvel telah dikeluarkan. Hanya manajer terjemahan yang dapat membatalkannya dan melanjutkan terjemahan di pengaturan.",
    translationResumed: "Terjemahan langsung dilanjutkan oleh manajer terjemahan",
    translationManagerChanged: "{{name}} adalah manajer terjemahan yang mengendalikan setelan terjemahan umum.",
  },
  connectedView: {
    openFloatingWindow: "Jendela teks terjemahan",
    untitledMeeting: "Rapat tanpa judul",
    platformZoom: "Zoom",
    platformTeams: "Teams",
    platformMeet: "Meet",
  },
  connectingView: {
    waitingForCode: "Menunggu kode akses",
    waitingForBot: "Menunggu bot bergabung dalam rapat…",
    connecting: "Menghubungkan ke rapat…",
    teamsJoining: "Orvel Diduv sedang bergabung dalam rapat Anda…",
    keepMeetingOpen: "Jangan tutup rapat Anda.",
    teamsPairing: {
      title: "Hubungkan Orvel Diduv ke rapat {{platform}} Anda",
      step1: "Salin kode",
      step2: "Tempelkan kode ke obrolan rapat {{platform}} Anda",
      step3: "Kembali ke aplikasi ini",
      copyCode: "Salin kode",
      codeCopied: "Kode disalin",
    },
  },
  proxyAuth: {
    title: "Perlu masuk ke proxy",
    description:
      "Proxy jaringan Anda ({{proxy}}) memerlukan nama pengguna dan kata sandi sebelum Orvel Diduv dapat terhubung.",
    rejected: "Proxy ({{proxy}}) menolak kredensial tersebut. Harap coba lagi.",
    username: "Nama pengguna",
    password: "Kata sandi",
    signIn: "Masuk",
  },
  codeChallenge: {
    title: "Konfirmasikan bahwa Anda menghadiri rapat.",
    cancelAria: "Batal",
    verifying: "Sedang diverifikasi…",
    verify: "Verifikasi",
    invalidCode: "Kode keamanan tidak valid. Harap coba lagi.",
    step1: "Buka obrolan rapat {{platform}} Anda",
    step2: "Salin kode yang dikirim Orvel Diduv",
    step3: "Masukkan di bawah ini",
    codeLabel: "Kode akses",
    codePlaceholder: "XXXXXX",
    pastedToastTitle: "Kode akses telah ditempelkan dari papan klip",
    verified: "Kode terverifikasi",
    fullDiskAccessHint:
      "Dengan Akses Disk Penuh macOS, Orvel Diduv mengenali akun Microsoft Anda dan melewati kode ini. Aktifkan nanti di Pengaturan pada bagian Izin; izin ini mulai berlaku setelah aplikasi dimulai ulang.",
  },
  account: {
    label: "Akun",
    signIn: "Masuk",
    signOut: "Keluar",
  },
  header: {
    betaAppBadge: "Beta",
    betaAppBadgeTooltip: "Aplikasi ini menerima pembaruan versi beta.",
  },
  sidebar: {
    navAria: "Navigasi",
    logoAlt: "Orvel",
    home: "Beranda",
    settings: "Pengaturan",
    help: "Bantuan",
    expand: "Perluas sidebar",
    collapse: "Lipat sidebar",
  },
  postCallSurvey: {
    title: "Sampaikan masukan Anda",
    dismissAria: "Tutup",
    takeSurvey: "Isi survei",
    maybeLater: "Mungkin nanti",
    body: "Masukan Anda berperan penting dalam pengembangan Orvel Diduv. Silakan isi survei singkat ini.",
    duration: "Hanya perlu satu menit.",
  },
  statusPill: {
    error: "Kesalahan",
    paused: "Terjemahan langsung dijeda",
    connected: "Terjemahan langsung aktif",
    waitingForCode: "Menunggu kode akses",
    connecting: "Menghubungkan",
    unavailable: "Terjemahan langsung tidak tersedia",
    ended: "Terjemahan langsung berakhir",
    waitingForPermissions: "Menunggu izin",
    joiningCall: "Sedang bergabung dalam panggilan",
    waitingInLobby: "Menunggu di lobi untuk diizinkan masuk",
    tooltip: "Status bot rapat Orvel",
  },
  updateButton: {
    availableTitle: "Versi {{version}} tersedia",
    update: "Perbarui",
    updating: "Sedang memperbarui {{percent}}%",
    readyTitle: "Versi {{version}} siap",
    restart: "Mulai ulang untuk memperbarui",
    failedTitle: "Pembaruan gagal: {{message}}",
  },
  updater: {
    readOnlyVolumeTitle: "Pindahkan Orvel Diduv ke folder Aplikasi",
    readOnlyVolumeMessage:
      "Orvel Diduv tidak dapat diperbarui dari lokasinya saat ini. Pindahkan aplikasi ke folder Aplikasi, buka kembali, lalu coba perbarui lagi.",
    upToDateTitle: "Orvel Diduv sudah versi terbaru",
    upToDateMessage: "Anda menggunakan versi terbaru.",
    outdatedTitle: "Perbarui Orvel Diduv untuk melanjutkan",
    outdatedMessage: "Versi ini ({{version}}) tidak lagi didukung.",
    outdatedManagedMessage:
      "Versi ini ({{version}}) tidak lagi didukung. Hubungi departemen TI Anda untuk mendapatkan versi terbaru.",
    outdatedMessageUnknownVersion: "Versi Orvel Diduv ini tidak lagi didukung.",
    outdatedManagedMessageUnknownVersion:
      "Versi Orvel Diduv ini tidak lagi didukung. Hubungi departemen TI Anda untuk mendapatkan versi terbaru.",
    outdatedCheck: "Periksa pembaruan",
    incompatibleMessage: "Versi aplikasi Anda tidak kompatibel dengan rapat ini. Harap perbarui ke versi terbaru.",
    incompatibleManagedMessage:
      "Versi aplikasi Anda tidak kompatibel dengan rapat ini. Hubungi departemen TI Anda untuk mendapatkan versi terbaru.",
    incompatibleDismiss: "Kembali ke aplikasi",
  },
  workspace: {
    aria: "Ruang kerja",
  },
  idle: {
    title: "Orvel Diduv",
    subtitle: "Tempelkan tautan, atau hubungkan ke rapat yang terdeteksi.",
    urlError: "Tempelkan URL rapat",
    detectedTitle: "Pertemuan {{platform}} terdeteksi",
    detectedNeedsAccessibility:
      "Berikan izin Aksesibilitas agar kami dapat membaca tautan rapat, atau tempelkan tautannya di bawah ini.",
    grantAccess: "Beri akses",
    dismissDetectedAria: "Tutup notifikasi rapat yang terdeteksi",
    submit: "Terjemahkan rapat",
    pastedToastTitle: "Tautan {{platform}} telah ditempelkan dari papan klip",
    urlLabel: "Tautan rapat",
    manualLinkNeeded: "Kami tidak dapat mengenali pertemuan ini. Tempelkan tautan undangan untuk menghubungkannya.",
  },
  help: {
    title: "Bantuan",
    subtitle: "Panduan, diagnostik, dan detail aplikasi.",
    diagnostics: "Diagnostik",
    helpCenter: {
      label: "Pusat Bantuan",
      description: "Jelajahi panduan dan jawaban tentang Orvel Diduv.",
    },
    welcomeScreen: {
      label: "Layar selamat datang",
      description: "Buka kembali layar selamat datang dan pengenalan awal.",
    },
    checkForUpdates: {
      label: "Periksa pembaruan",
      description: "Periksa secara manual apakah versi baru tersedia.",
      action: "Periksa sekarang",
    },
    copyDebugInfo: {
      label: "Salin informasi debug",
      description: "Salin detail rapat terakhir Anda untuk tiket dukungan.",
      action: "Salin",
      copied: "Disalin",
      failed: "Gagal menyalin",
    },
    openLogFile: {
      label: "Buka file log",
      description: "Buka log sesi saat ini di editor default Anda.",
    },
    showLogsFolder: {
      label: "Tampilkan folder log",
      description: "Tampilkan folder log di disk untuk dibagikan kepada tim dukungan.",
      showInFinder: "Tampilkan di Finder",
      showInExplorer: "Tampilkan di Explorer",
    },
    about: "Tentang",
    version: {
      label: "Versi",
      description: "Versi Aplikasi Orvel Diduv yang Anda gunakan.",
    },
    privacyPolicy: {
      label: "Kebijakan Privasi",
      description: "Baca cara Orvel memproses data Anda saat Anda menggunakan Orvel Diduv.",
    },
    licenseInformation: {
      label: "Informasi Lisensi",
      description: "Lihat komponen open source yang disertakan dalam Orvel Diduv beserta lisensinya.",
    },
  },
  permissions: {
    granted: "Diberikan",
    notGranted: "Belum diberikan",
    group: "Izin macOS",
    openSettings: "Buka Pengaturan",
    allow: "Izinkan",
    accessibility: {
      label: "Aksesibilitas",
      description:
        "Menemukan panggilan Zoom, Teams, atau Google Meet di browser Anda dan membaca tautan undangan Zoom, sehingga Anda tidak perlu menempelkannya sendiri.",
    },
    screenRecording: {
      label: "Perekaman layar & audio sistem",
      description: "Membisukan aplikasi rapat saat Orvel Diduv mengucapkan terjemahan.",
    },
    fullDiskAccess: {
      label: "Akses Disk Penuh",
      description:
        "Kami meminta Akses Disk Penuh sebagai izin opsional: izin ini memungkinkan kami mengautentikasi Anda sebagai peserta terlebih dahulu, sehingga Anda menerima Terjemahan Suara tanpa langkah tambahan.",
    },
    restartHint: "Beberapa izin baru berlaku setelah Anda keluar dari aplikasi Orvel Diduv dan membukanya kembali.",
  },
  onboarding: {
    stepper: {
      aria: "Langkah-langkah penyiapan",
      step: {
        betaKey: "Akses",
        meetingApp: "Aplikasi rapat",
        permissions: "Izin",
        diagnostics: "Diagnostik",
        etiquette: "Tips",
        diduvStyle: "Suara Anda",
      },
    },
    logoAlt: "Orvel Diduv",
    betaKey: {
      signInTitle: "Selamat datang di Orvel Diduv!",
      signInDescription: "Gunakan akun Orvel Anda untuk mengakses Orvel Diduv dalam rapat.",
      signInWithOrvel: "Masuk ke Orvel Diduv",
    },
    meetingApp: {
      continue: "Lanjutkan",
      title: "Aplikasi rapat apa yang Anda gunakan?",
      description: "Pilih platform tempat Anda akan menerjemahkan. Kamu bisa mengubahnya nanti.",
      zoomTitle: "Zoom",
      zoomSubtitle: "Terdeteksi secara otomatis, atau tempelkan tautan rapat.",
      teamsTitle: "Microsoft Teams",
      teamsSubtitle: "Terdeteksi secara otomatis. Masuk agar tidak memerlukan tautan rapat.",
      meetTitle: "Google Meet",
      meetSubtitle: "Terdeteksi di browser Anda, atau tempelkan tautan rapat.",
      meetBrowserMuteNote:
        "Saat terjemahan diputar, Orvel Diduv membisukan seluruh browser Anda, bukan hanya tab Meet.",
      signedInAs: "Sudah masuk sebagai {{email}}.",
      signedIn: "Sudah masuk ke Microsoft Teams.",
      autoDetect: "Orvel Diduv akan mendeteksi rapat Teams Anda secara otomatis. Cukup ikuti rapat seperti biasa.",
      signInIntro:
        "Masuklah dengan akun Microsoft Anda agar Orvel Diduv dapat mendeteksi rapat Teams Anda secara otomatis.",
      waitingForSignIn: "Menunggu proses masuk…",
      signInWithTeams: "Masuk dengan Teams",
      continueWithoutSignIn: "Lanjutkan tanpa masuk",
    },
    permissions: {
      title: "Beri Orvel Diduv akses",
      next: "Berikutnya",
      allSet: "Semua izin yang diperlukan Orvel Diduv sudah diberikan.",
      confirmTitle: "Lanjutkan meski izin belum lengkap?",
      confirmBody:
        "Orvel Diduv memerlukan izin ini untuk menerjemahkan rapat. Tanpa izin tersebut, aplikasi ini tidak dapat membisukan aplikasi rapat Anda dan tidak dapat menemukan tautan rapat Anda, sehingga terjemahan mungkin tidak berfungsi.",
      confirmContinue: "Lanjutkan saja.",
      continue: "Lanjutkan",
    },
    etiquette: {
      title: "Sebelum rapat pertama Anda",
      continue: "Lanjutkan",
      next: "Berikutnya",
      tips: {
        headphones: {
          title: "Gunakan headphone",
          body: "Jika Anda menggunakan speaker, mikrofon menangkap kembali terjemahan dan bot menerjemahkannya lagi.",
        },
        pause: {
          title: "Beri jeda singkat di antara giliran bicara",
          body: "Terjemahan tertinggal beberapa detik, jadi tunggu 1-2 detik sebelum menjawab. Indikator terjemahan suara bergerak selama terjemahan masih diucapkan.",
        },
        original: {
          title: "Suara pembicara asli akan terdengar pelan",
          body: "Orvel menjaga suara asli tetap pelan di balik terjemahan. Orang yang memang berbicara dalam bahasa Anda tetap terdengar dengan volume penuh. Penggeser Volume audio asli di panel samping mengubah keseimbangannya.",
        },
        language: {
          title: "Setiap orang memilih bahasanya sendiri",
          body: "Pertemuan tidak memiliki bahasa bersama. Bicaralah dalam bahasa yang biasa Anda gunakan, dan setiap peserta mendengar bahasa pilihannya.",
        },
      },
    },
    diagnostics: {
      title: "Bantu kami menjadi lebih baik",
      yes: "Ya",
      no: "Tidak",
    },
    diduvStyle: {
      title: "Cara orang lain mendengar Anda",
      intro:
        "Speaker match membuat suara terjemahan Anda terdengar seperti suara Anda sendiri. Saat fitur ini aktif, pendengar mendengar suara tersebut dalam setiap bahasa yang mendukungnya.",
      fallbackExplainerOn:
        "Untuk bahasa yang tidak mendukung Speaker match, pendengar akan mendengar suara standar ini.",
      fallbackExplainerOff: "Speaker match nonaktif, jadi semua pendengar mendengar suara standar ini.",
      speakerMatchLabel: "Speaker match",
      fallbackLabel: "Suara standar",
      female: "Perempuan",
      male: "Laki-laki",
      continue: "Lanjutkan",
    },
    stepLayout: {
      back: "Kembali",
    },
  },
  settings: {
    title: "Pengaturan",
    subtitle: "Preferensi aplikasi. Selama panggilan, kendali rapat tersedia di Beranda.",
    tabs: {
      general: "Umum",
      permissions: "Izin",
      advanced: "Lanjutan",
    },
    fontSize: {
      small: "Kecil (16)",
      medium: "Sedang (20)",
      large: "Besar (28)",
      extraLarge: "Sangat besar (42)",
    },
    environment: {
      dev: "Dev",
      test: "Uji",
      prod: "Produksi",
    },
    theme: {
      system: "Ikuti sistem",
      light: "Terang",
      dark: "Gelap",
    },
    language: {
      group: "Bahasa",
      label: "Bahasa tampilan",
      description: "Bahasa untuk menu, tombol, dan pesan.",
      aria: "Bahasa tampilan",
      system: "Pengaturan default sistem ({{name}})",
    },
    appearance: {
      group: "Tampilan",
      theme: {
        label: "Tema",
        description: "Warna terang atau gelap untuk aplikasi.",
        aria: "Tema",
      },
    },
    notifications: {
      group: "Notifikasi",
      meetingDetected: {
        label: "Beri tahu saya saat rapat terdeteksi",
        description:
          "Tampilkan notifikasi untuk mulai menerjemahkan saat pertemuan Zoom, Teams, atau Google Meet terdeteksi.",
      },
      test: {
        label: "Notifikasi uji coba",
        description: "Tampilkan contoh notifikasi sebagai pratinjau.",
        action: "Kirim uji coba",
      },
      statusPill: {
        label: "Tampilkan jendela status selama rapat",
        description:
          "Tampilkan jendela kecil Orvel Diduv yang mengambang saat rapat berlangsung dan aplikasi berada di latar belakang.",
      },
    },
    audio: {
      group: "Audio",
      outputDevice: {
        label: "Perangkat output",
        description:
          "Pilih perangkat untuk memutar suara terjemahan. Samakan dengan perangkat yang Anda gunakan untuk rapat agar terjemahan tidak keluar dari speaker.",
        systemDefault: "Pengaturan default sistem",
        unavailable: "Perangkat tersimpan (tidak terhubung)",
        unknown: "Perangkat output {{index}}",
        aria: "Perangkat output audio",
      },
    },
    diduvStyle: {
      group: "Yang didengar orang lain",
      speakerMatch: {
        label: "Speaker match",
        description: "Suara terjemahan Anda terdengar seperti suara Anda sendiri.",
      },
      fallback: {
        label: "Suara standar",
        descriptionOn: "Untuk bahasa yang tidak mendukung Speaker match, pendengar akan mendengar suara standar ini.",
        descriptionOff: "Speaker match nonaktif, jadi semua pendengar mendengar suara standar ini.",
        female: "Perempuan",
        male: "Laki-laki",
        aria: "Suara standar",
      },
    },
    subtitleAppearance: {
      group: "Penampilan teks terjemahan",
      fontSize: {
        label: "Ukuran font",
        description: "Ukuran teks di jendela teks terjemahan.",
        aria: "Ukuran font teks terjemahan",
      },
      opacity: {
        label: "Opasitas",
        description: "Opasitas latar belakang jendela teks terjemahan.",
        aria: "Opasitas teks terjemahan",
      },
      reset: {
        label: "Reset penampilan teks terjemahan",
        description: "Kembalikan ukuran font dan opasitas ke nilai default.",
      },
    },
    translationAudio: {
      originalVolume: {
        label: "Volume audio asli",
      },
    },
    account: {
      group: "Akun",
      teams: {
        label: "Microsoft Teams",
        signedInAs: "Sudah masuk sebagai {{email}}.",
        signedIn: "Sudah masuk.",
        signingIn: "Sedang masuk…",
        notSignedIn: "Belum masuk. Masuk agar dapat mengikuti rapat Teams tanpa langkah tambahan.",
        signIn: "Masuk dengan Teams",
      },
      accountSettings: {
        label: "Pengaturan akun",
        description: "Kelola akun Orvel, glosarium, dan preferensi tim Anda di web.",
        action: "Buka",
      },
    },
    advanced: {
      group: "Lanjutan (beta)",
      betaUpdates: {
        label: "Pembaruan versi beta",
        description: "Dapatkan setiap versi baru sebelum dirilis untuk umum.",
      },
    },
    privacy: {
      group: "Privasi",
      diagnostics: {
        label: "Kirim diagnostik anonim",
        description:
          "Bagikan laporan kerusakan dan data penggunaan anonim untuk membantu menyempurnakan Orvel Diduv. Transkrip, audio, dan data pribadi dihapus dari laporan sebelum dikirim.",
      },
    },
    developer: {
      group: "Pengembang",
      environment: {
        label: "Lingkungan",
        description:
          "Lingkungan backend untuk API Diduv. Putuskan sambungan Orvel Diduv ke rapat sebelum mengganti lingkungan.",
        aria: "Lingkungan",
      },
      cell: {
        label: "Sel VCA",
        description: "Backend: {{host}}. Putuskan sambungan Orvel Diduv ke rapat sebelum mengganti sel.",
        automatic: "Otomatis",
      },
      overrides: {
        label: "Penggantian konfigurasi sesi",
        description:
          "Opsi Diduv Processor yang dikirim bersama konfigurasi rapat di lingkungan dev dan uji. Hanya penggantian dari manajer terjemahan yang berlaku. Perubahan akan memulai ulang aliran audio.",
        keyAria: "Nama opsi",
        valueAria: "Nilai opsi",
        removeAria: "Hapus penggantian",
        add: "Tambahkan penggantian",
      },
      playbackBuffer: {
        label: "Tampilkan buffer pemutaran",
        description:
          "Tampilkan label status di header rapat dengan audio terjemahan dalam antrean dan kecepatan pemutaran. Hanya baca.",
      },
    },
    dangerZone: {
      group: "Zona bahaya",
      resetAll: {
        label: "Reset semua pengaturan",
        description:
          "Mengeluarkan Anda dari akun Orvel dan Teams, lalu menghapus semua preferensi serta rapat dan transkripsi yang tersimpan. Terjemahan yang sedang berjalan akan berakhir.",
        action: "Reset semua…",
      },
    },
    resetDialog: {
      title: "Reset semua pengaturan?",
      a11yDescription:
        "Konfirmasikan bahwa Anda ingin menghapus semua preferensi yang tersimpan dan mengakhiri terjemahan yang sedang berjalan.",
      confirm: "Reset semua",
      body: "Ini akan menghapus preferensi bahasa dan suara, gaya subtitle, serta rapat dan transkripsi yang tersimpan. Anda juga akan keluar dari akun Orvel dan Teams.",
      activeMeetingWarning:
        "Jika rapat sedang diterjemahkan, terjemahannya akan berakhir. Rapatnya sendiri tetap berlanjut.",
    },
  },
  sidePanel: {
    meetingLabel: "Rapat",
    aria: "Kendali rapat",
    backAria: "Kembali",
    loading: "Sedang dimuat...",
    noneSet: "Tidak ada",
    privateGlossary: "Glosarium pribadi",
    privateList: "Daftar pribadi",
    managedByProfile: "Dikelola oleh profil “{{name}}”",
    styleProfiles: {
      label: "Profil gaya",
      loading: "Profil gaya sedang dimuat...",
      loadError: "Profil gaya tidak dapat dimuat.",
      actionError: "Profil tidak dapat diganti. Harap coba lagi.",
      unavailableError: "Profil gaya ini tidak lagi tersedia untuk Anda.",
      resolutionError: "Pengaturan profil gaya Anda tidak dapat dimuat.",
      retry: "Coba lagi",
      enforcedByOrg: "Diwajibkan oleh organisasi Anda",
      defaultByOrg: "Ditetapkan sebagai default oleh organisasi Anda",
    },
    noGlossaries: "Glosarium tidak ditemukan",
    noSpokenTerms: "Tidak ada daftar istilah lisan",
    startDiduvTranslation: "Mulai terjemahan suara",
    diduvTranslationOn: "Terjemahan suara",
    stopDiduvTranslation: "Hentikan terjemahan suara",
    stop: "Hentikan",
    groupCustomizations: "Penyesuaian",
    glossary: "Glosarium",
    glossaries: "Glosarium",
    glossarySelectFirst: "Pilih glosarium di bawah ini untuk mengaktifkannya.",
    spokenTerms: "Istilah lisan",
    manageInOrvel: "Kelola di Orvel",
    pauseTranslation: "Jeda terjemahan",
    translationManager: "Manajer terjemahan",
    translationManagerTooltip:
      "Anda memiliki akses ke kendali penerjemahan untuk mengelola terjemahan langsung semua orang.",
    groupLanguages: "Bahasa",
    groupSpeechToSpeech: "Diduv to voice",
    groupTranslationControls: "Kendali penerjemahan",
    spokenLanguage: "Bahasa lisan",
    spokenLanguageTooltip: "Bahasa yang Anda gunakan dalam rapat ini.",
    autoDetectLanguage: "Deteksi bahasa otomatis",
    translateInto: "Terjemahkan ke",
    showTranscription: "Tampilkan transkripsi",
    formality: "Formalitas",
    formalityFormal: "Formal / Sopan",
    formalityInformal: "Informal / Biasa",
    diduvUnavailableForLanguage: "Terjemahan suara tidak tersedia untuk bahasa {{language}} di organisasi Anda.",
    textOnly: "Hanya teks",
    beta: "Beta",
    roleActive: "Kamu",
    requestRole: "Klaim peran",
    requestRoleTooltip:
      "Klaim peran ini untuk menghentikan dan melanjutkan terjemahan serta mengelola glosarium, istilah lisan, profil gaya, dan formalitas untuk semua orang.",
    requestRoleUnavailableTooltip:
      "Anda dapat mengklaim peran manajer terjemahan setelah terjemahan berjalan dalam rapat ini.",
    downloadUnavailableTooltip: "Unduhan transkrip tidak tersedia untuk rapat ini.",
    downloadRestrictedToManagerTooltip: "Hanya manajer terjemahan yang dapat mengunduh transkrip rapat.",
    customizationsSignInTooltip: "Masuk dengan akun Orvel Anda untuk menggunakan penyesuaian.",
    translationControlsTooltip:
      "Hanya manajer terjemahan yang dapat mengubah cara terjemahan langsung berjalan untuk semua orang.",
    autoDetectHelpTitle: "Deteksi otomatis",
    autoDetectHelpBody: "Kami mendukung <a>bahasa-bahasa berikut ini untuk deteksi otomatis</a>",
    startDiduvTranslationForMe: "Mulai terjemahan suara untuk saya",
    diduvPlayingTooltip:
      "Terjemahan suara sedang diputar untuk peserta lain. Tunggu hingga selesai sebelum Anda berbicara.",
    diduvNotPlayingTooltip: "Terjemahan suara sedang tidak diputar untuk siapa pun. Silakan berbicara.",
    diduvPlaying: "Diputar untuk Anda",
    diduvPlayingForOthers: "Diputar untuk orang lain, tidak untuk Anda",
    diduvNotPlayingForAnyone: "Tidak diputar untuk siapa pun",
    groupCustomizationsForEveryone: "Penyesuaian untuk semua orang",
    managedByStyleProfile: "Profil gaya yang dipilih menentukan glosarium dan istilah lisan.",
    stopTranslation: "Hentikan terjemahan untuk semua",
    resumeTranslation: "Lanjutkan terjemahan untuk semua",
    groupYouSpeak: "Yang Anda ucapkan",
    groupWhatYouHear: "Yang Anda dengar dan baca",
    spokenLanguageShort: "Bahasa",
    autoDetect: "Deteksi otomatis",
    translateOthersInto: "Terjemahkan ucapan orang lain ke",
    diduvUnavailableWhileStopped: "Terjemahan suara tidak tersedia selama terjemahan dihentikan.",
    translationControlsStopResumeTooltip:
      "Hanya manajer terjemahan yang dapat mengubah cara terjemahan langsung berjalan untuk semua orang: menghentikan dan melanjutkan, glosarium, istilah lisan, profil gaya, dan formalitas.",
  },
  errorBoundary: {
    title: "Terjadi kesalahan",
    reload: "Coba Lagi",
  },
  notifications: {
    connectionFailedTitle: "Koneksi gagal",
    connectionFailedBody: "Kami tidak dapat mengonfirmasi akses Anda. Coba lagi.",
    audioUnavailableTitle: "Audio tidak tersedia",
    outputDeviceUnavailableTitle: "Perangkat output tidak terhubung",
    outputDeviceUnavailableMessage:
      "Audio diputar melalui perangkat default sistem. Hubungkan kembali perangkat tersimpan Anda atau pilih perangkat output lain di Pengaturan.",
    audioMuteFailedBody:
      "Orvel Diduv tidak dapat membisukan {{app}}, sehingga terjemahan suara dinonaktifkan untuk rapat ini.",
    audioHelperBlockedBody:
      "Orvel Diduv tidak dapat memulai program pembantu audionya, sehingga terjemahan suara dinonaktifkan. Program ini mungkin diblokir oleh antivirus atau kebijakan TI Anda.",
    audioPermissionRequiredBody:
      "Orvel Diduv memerlukan izin Perekaman Layar & Audio Sistem. Berikan izin di Pengaturan Sistem, lalu mulai ulang Orvel Diduv.",
    becomeHostFailed:
      "Tidak dapat menjadi manajer terjemahan. Terjemahan rapat ini dikelola oleh akun Orvel atau kunci akses lain.",
  },
  errorCard: {
    backToStart: "Kembali ke awal",
    tryAgain: "Coba lagi",
    screenPermission: {
      title: "Perlu izin perekaman layar",
      hint: "macOS memerlukan izin untuk mengontrol audio aplikasi rapat. Buka Pengaturan Sistem, berikan izin kepada Orvel Diduv, lalu mulai ulang aplikasi.",
    },
    signInRequired: {
      title: "Masuk untuk mengundang Orvel Diduv",
      hint: "Orvel Diduv belum ada dalam rapat ini, dan hanya pengguna yang sudah masuk yang dapat mengundangnya. Masuk ke akun Orvel Anda dan coba lagi, atau ikuti rapat yang terjemahannya sudah berjalan.",
    },
    muteFailed: {
      title: "Kami tidak dapat membisukan aplikasi rapat",
      hint: "Pastikan Zoom, Teams, atau browser yang menjalankan panggilan Google Meet Anda terbuka dan tidak diminimalkan, lalu coba lagi.",
    },
    invalidLink: {
      title: "Tautan rapat ini tidak didukung",
      hint: "Pastikan Anda menempelkan tautan undangan Zoom, Microsoft Teams, atau Meet secara lengkap. Jika ini adalah domain Zoom khusus, Orvel Diduv mungkin belum mendukungnya.",
    },
    network: {
      title: "Kami tidak dapat mengakses layanan Orvel",
      hint: "Periksa koneksi internet Anda. Jika Anda menggunakan jaringan perusahaan, firewall mungkin memblokir koneksi.",
    },
    verification: {
      title: "Verifikasi gagal",
      hint: "Kodenya tidak cocok. Bergabunglah kembali dalam rapat dan coba lagi dengan kode baru.",
    },
    botUnavailable: {
      title: "Bot Orvel Diduv tidak dapat bergabung",
      hint: "Bot penerjemah tidak dapat masuk ke rapat. Ini biasanya hanya sementara — tunggu sebentar, lalu coba lagi.",
    },
    notHost: {
      title: "Anda bukan manajer terjemahan",
      hint: "Hanya manajer terjemahan yang dapat memulai terjemahan Orvel Diduv. Jika orang lain sudah memulainya, minta dia menyerahkan perannya, atau gunakan “Klaim peran” di bagian Kendali penerjemahan. Jika terjemahan rapat ini sebelumnya dimulai dengan login Orvel atau kunci akses lain, login tersebut tetap memegang kendali; mulailah rapat baru untuk beralih.",
    },
    generic: {
      title: "Ada yang tidak berjalan semestinya",
      hint: "Terjadi masalah yang tidak terduga. Coba lagi, atau buka file log untuk membagikan detailnya kepada tim dukungan.",
    },
    conferenceGone: {
      inactivity: {
        title: "Terjemahan berakhir karena tidak ada aktivitas",
        hint: "Sesi terjemahan tidak aktif selama beberapa waktu, sehingga Orvel Diduv menutupnya. Kembali ke awal dan hubungkan lagi saat Anda membutuhkannya.",
      },
      ended: {
        title: "Terjemahan berakhir",
        hint: "Sesi terjemahan untuk rapat ini telah berakhir. Kembali ke awal dan hubungkan lagi saat Anda membutuhkannya.",
      },
    },
    botLeave: {
      meetingLinkFaulty: {
        hint: "Tautan pertemuan tidak lagi valid. Kembali untuk menerjemahkan pertemuan baru dengan tautan yang valid.",
      },
      meetingFull: {
        hint: "Terjemahan langsung tidak dapat dimulai. Rapat telah mencapai batas peserta, sehingga bot Diduv tidak dapat bergabung.",
      },
      waitingRoomOrHostInactive: {
        hint: "Terjemahan langsung tidak dapat dimulai. Saat Anda mencoba lagi, pastikan penyelenggara rapat mengizinkan bot Diduv masuk.",
      },
      meetingNotStarted: {
        hint: "Rapat belum dimulai. Setelah rapat dimulai, Anda dapat memulai terjemahan langsung.",
      },
      botKicked: {
        hint: "Bot Diduv dikeluarkan dari pertemuan dan terjemahan langsung berhenti.",
      },
      breakoutRoomUnsupported: {
        hint: "Terjemahan langsung berhenti karena bot Diduv tidak didukung dalam rapat dengan ruang diskusi kelompok.",
      },
      sessionLimitReached: {
        hint: "Penerjemahan langsung berhenti karena bot Diduv telah mencapai durasi sesi maksimum.",
      },
      recordingPermissionDenied: {
        hint: "Terjemahan tidak dapat dimulai karena rapat tidak memberikan izin perekaman. Minta penyelenggara rapat mengizinkan bot Diduv merekam.",
      },
      inactivity: {
        hint: "Terjemahan langsung berhenti otomatis karena tidak ada aktivitas.",
      },
      technical: {
        hint: "Terjemahan tidak dapat dimulai karena masalah teknis. Harap coba lagi.",
      },
      unrecoverable: {
        hint: "Terjemahan langsung saat ini tidak tersedia karena masalah teknis. Harap coba lagi nanti.",
      },
      humanVerification: {
        hint: "Terjemahan langsung tidak dapat dimulai. Pengaturan pertemuan mengharuskan peserta menyelesaikan verifikasi CAPTCHA, sehingga bot Diduv tidak dapat bergabung.",
      },
      loginRequired: {
        hint: "Terjemahan langsung tidak dapat dimulai. Pengaturan rapat mengharuskan peserta masuk dengan alamat email, sehingga bot Diduv tidak dapat bergabung.",
      },
      settingsBlock: {
        hint: "Terjemahan langsung tidak dapat dimulai. Setelan rapat mencegah bot Diduv bergabung.",
      },
      companySettings: {
        hint: "Organisasi penyelenggara rapat membatasi siapa yang dapat mengikuti rapat ini, sehingga bot Diduv tidak dapat bergabung. Minta penyelenggara rapat mengizinkan peserta dari luar.",
      },
      meetingPasswordIncorrect: {
        hint: "Terjemahan langsung tidak dapat dimulai karena kata sandi rapat mungkin telah berubah. Minta tautan rapat yang baru kepada penyelenggara rapat.",
      },
      zoomRegistrationRequired: {
        hint: "Terjemahan langsung tidak dapat dimulai. Pengaturan rapat mengharuskan peserta mendaftar, sehingga bot Diduv tidak dapat bergabung.",
      },
      meetingLocked: {
        hint: "Terjemahan langsung tidak dapat dimulai karena rapat Zoom terkunci, sehingga bot Diduv tidak dapat bergabung.",
      },
      webJoinRequired: {
        hint: "Terjemahan langsung tidak dapat dimulai. Pengaturan rapat harus mengizinkan peserta bergabung melalui aplikasi Zoom Web.",
      },
    },
  },
  playbackBuffer: {
    toggleLabel: "Buffer V2E",
    heading_one: "Pemutaran Anda, per pembicara ({{count}})",
    heading_other: "Pemutaran Anda, per pembicara ({{count}})",
    state: {
      idle: "Tidak aktif",
      stale: "Tidak ada pembaruan",
      normal: "Normal",
      catchingUp: "Mengejar ketertinggalan",
      almostFull: "Hampir penuh",
      holding: "Menunggu pergantian suara",
      gaps: "Audio terputus",
      dropping: "Kehilangan audio",
    },
    chart: {
      aria: "Jumlah detik audio dalam antrean selama 60 detik terakhir. Sekarang: {{seconds}} detik.",
      ariaStale: "Jumlah detik audio dalam antrean selama 60 detik terakhir. Tidak ada data terkini.",
      seconds: "{{seconds}} s",
      limit: "batas {{limit}} s",
      xTitle: "60 detik terakhir",
      start: "−60 s",
      now: "sekarang",
      drop: "Audio dibuang: {{seconds}} s",
      cut: "Terpotong saat peralihan suara: {{seconds}} s",
      gap: "Audio habis",
      legend: {
        drop: "Audio hilang",
        gap: "Audio terputus",
      },
      tooltip: "{{when}} · {{seconds}} detik dalam antrean · diputar pada {{speed}}×",
      tooltipNoSpeed: "{{when}} · {{seconds}} s dalam antrean",
    },
    idle: "Tidak ada yang perlu diputar.",
    held: "{{seconds}} detik ditahan untuk peralihan suara (belum masuk ke pemutar)",
    heldLabel: "Ditahan untuk peralihan suara",
    retiring: "(suara lama, memutar sisanya)",
    waiting: "{{seconds}} detik menunggu",
    playsAt: "diputar pada {{speed}}×",
    normalSpeed: "kecepatan normal",
    backend: "backend {{tempo}}×",
    app: "aplikasi {{speed}}×",
    appBehind: "aplikasi {{speed}}× ({{seconds}} detik di belakang jadwal)",
    appAhead: "aplikasi {{speed}}× ({{seconds}} detik mendahului rencana)",
    appOnly: "kecepatan aplikasi {{speed}}×",
    appPending: "kecepatan aplikasi {{speed}}× (menunggu jadwal)",
    appNoTiming: "kecepatan aplikasi {{speed}}× (tanpa data waktu dari backend)",
    dropped: "Buffer penuh: audio terlama dihapus. Sejauh ini {{seconds}} s hilang.",
    cut: "Terpotong saat peralihan suara: sejauh ini {{seconds}} s hilang.",
    stale: "Tidak ada pembaruan selama {{seconds}} detik",
    gapped_one: "Audio habis, lalu lanjutannya tiba terlambat lebih dari 1 s. {{count}} kali sejauh ini.",
    gapped_other: "Audio habis, lalu lanjutannya tiba terlambat lebih dari 1 s. {{count}} kali sejauh ini.",
    details: "Detail",
    detailsNote:
      "Diperbarui setiap detik. Saat audio diputar, Dalam antrean mencakup hingga sekitar 50 ms yang masih berada di time stretcher.",
    speedNote: "Kecepatan pemutaran adalah tempo backend dikalikan kecepatan aplikasi.",
    queued: "Dalam antrean",
    behindPlan: "Di belakang jadwal",
    behindPlanIdle: "tidak aktif",
    behindPlanNoTiming: "tanpa data waktu dari backend",
    appSpeed: "Kecepatan aplikasi",
    appLimit: "Batas kecepatan aplikasi",
    backendTempo: "Tempo backend",
    unknown: "tidak diketahui",
    underruns: "Underrun",
    underrunsValue_one: "{{count}} (termasuk jeda)",
    underrunsValue_other: "{{count}} (termasuk jeda)",
    gapsLabel: "Audio terputus",
    gapsValue_one: "{{count}} (habis, lalu lanjutannya tiba terlambat lebih dari 1 detik)",
    gapsValue_other: "{{count}} (habis, lalu lanjutannya tiba terlambat lebih dari 1 detik)",
    droppedLabel: "Dibuang",
    droppedValue: "{{seconds}} detik pada batas {{limit}} detik",
    cutLabel: "Terpotong saat peralihan suara",
    original: "Audio asli: {{seconds}} detik menunggu · diputar pada {{speed}}×",
    originalNone: "Audio asli: tidak diputar",
  },
};

/**
 * Type-checked on its own, so a mismatch with the common part of PageTexts is reported here and
 * not at the export below. The short action words also occur in idApp under other keys, for
 * instance "Batal" in codeChallenge.cancelAria and "Coba lagi" in errorCard.tryAgain; these are
 * separate strings, so rewording one leaves the other as it was. In adminNudge the opening and
 * closing a tags mark the words that become the link. Keep both tags, in that order, when
 * rewording. The text holds no target, so the code that renders it has to supply one.
 */
const idCommon: PageTexts<"id">["common"] = {
  action: {
    cancel: "Batal",
    close: "Tutup",
    open: "Buka",
    reset: "Reset",
    retry: "Coba lagi",
    disconnect: "Putuskan sambungan",
  },
  verificationBadge: {
    aria: "Partisipasi belum diverifikasi",
    title: "Partisipasi Anda dalam rapat belum diverifikasi",
    bodyCode:
      "Kami perlu memverifikasi partisipasi Anda untuk membuka terjemahan suara dan memutuskan sambungan Anda secara otomatis saat Anda keluar dari rapat. Hingga saat itu, terjemahan akan terus muncul meskipun Anda keluar lebih awal.",
    adminNudge:
      "Sebagai Admin Orvel, Anda dapat mengaktifkan verifikasi peserta untuk organisasi Anda <a>di pengaturan akun Anda</a>, sehingga setiap rapat sudah terverifikasi sejak awal.",
    verifyParticipation: "Verifikasi partisipasi",
    verifiedToastTitle: "Partisipasi dalam rapat berhasil diverifikasi",
    verifiedAria: "Partisipasi terverifikasi",
  },
};

/**
 * None of these texts has a placeholder, so they can be shown without passing values. Their terms
 * are shared with idApp by repetition, not by reference: "Ukuran font" and "Opasitas" are also the
 * labels in settings.subtitleAppearance, and "jendela teks terjemahan" in closeAria is the same
 * term as in connectedView.openFloatingWindow. Change such a term in both places, or one window
 * will go by two names. pausedTooltip makes two promises to the user, that earlier messages stay
 * readable and that new ones need the translation resumed, so its wording has to follow the
 * behaviour if that changes.
 */
const idTranscript: PageTexts<"id">["transcript"] = {
  overlay: {
    emptyTranslation: "Belum ada terjemahan",
    emptyTranscription: "Belum ada transkrip",
    scrollToLatestAria: "Gulir ke yang terbaru",
    closeAria: "Tutup jendela teks terjemahan",
    brandAlt: "Orvel Diduv",
    diduvIndicatorLabel: "Terjemahan suara",
    diduvIndicatorTooltip: "Menunjukkan kapan terjemahan suara diputar untuk semua orang dalam panggilan.",
    pausedLabel: "Terjemahan dijeda",
    pausedTooltip:
      "Manajer terjemahan menjeda terjemahan. Pesan sebelumnya tetap dapat dibaca; lanjutkan terjemahan untuk menerima yang baru.",
    openMainWindow: "Buka jendela utama",
  },
  settings: {
    buttonAria: "Pengaturan teks terjemahan",
    fontSize: "Ukuran font",
    opacity: "Opasitas",
    reset: "Reset ke default",
  },
};

/**
 * Both groups share the keys name, prompt and primary, but differ in two ways. teamsAutoDetect
 * spells out its meeting name, while micActivity builds it from app, so the value "Zoom" gives
 * "Rapat Zoom"; a caller that reads micActivity.name must pass app. micActivity also has a second
 * button text, primaryPasteLink, which asks for a link instead of offering to translate. The
 * prompt and primary wording is stored twice, so an edit to one group does not reach the other.
 * dismiss sits outside the groups and belongs to neither.
 */
const idNotificationPill: PageTexts<"id">["notificationPill"] = {
  dismiss: "Tutup",
  teamsAutoDetect: {
    name: "Rapat Microsoft Teams",
    prompt: "Terjemahkan rapat ini?",
    primary: "Terjemahkan",
  },
  micActivity: {
    name: "Rapat {{app}}",
    prompt: "Terjemahkan rapat ini?",
    primary: "Terjemahkan",
    primaryPasteLink: "Tempel tautan",
  },
};

/**
 * openApp contains the product name in full instead of taking appName as a value, so a change of
 * name has to be made in both strings. The same name is also typed out in many idApp texts and in
 * the brandAlt text of idTranscript. openSubtitles repeats the wording of
 * connectedView.openFloatingWindow in idApp, so that both spots use one term for the subtitle
 * window; keep the two equal.
 */
const idPlaybackPill: PageTexts<"id">["playbackPill"] = {
  openApp: "Buka Orvel Diduv",
  appName: "Orvel Diduv",
  openSubtitles: "Jendela teks terjemahan",
};

/**
 * The property names here are the namespace names, so they must stay as they are even if a
 * constant is renamed: "app" and "common" are the ones listed as defaultNS in the i18next typing.
 * For example, "common:action.cancel" selects common, which is idCommon, then action, then cancel,
 * and yields "Batal". This object has to come after the five constants, because it reads them
 * while the module loads and a const read before its declaration throws. It holds references to
 * them, not copies, so a change made to a nested text at runtime would show through both.
 */
export const id: PageTexts<"id"> = {
  app: idApp,
  common: idCommon,
  transcript: idTranscript,
  notificationPill: idNotificationPill,
  playbackPill: idPlaybackPill,
};
