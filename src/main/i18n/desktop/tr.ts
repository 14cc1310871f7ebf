import type { DesktopTexts } from "./en";

export const tr: DesktopTexts = {
  tray: {
    quit: "Orvel Diduv’dan çık",
    showWindow: "Orvel Diduv’u göster",
    signInWithOrvel: "Orvel ile giriş yap",
    connect: "Toplantıya bağlan…",
    disconnect: "Bağlantıyı kes",
    pauseTranslation: "Çeviriyi duraklat",
    resumeTranslation: "Çeviriyi devam ettir",
    becomeHost: "Çeviri yöneticisi ol",
    isHost: "Çeviri yöneticisi sizsiniz",
    header: "Orvel Diduv — {{status}}",
    language: "Dil: {{language}}",
    diduvOn: "Sözlü çeviri: Açık",
    diduvOff: "Sözlü çeviri: Kapalı",
    status: {
      connecting: "Bağlanılıyor…",
      disconnected: "Bağlı değil",
      waitingForAccessCode: "Erişim kodu bekleniyor",
      paused: "Duraklatıldı",
      waitingForBot: "Bot bekleniyor…",
      connected: "Bağlı",
      connectedNoHost: "Bağlı (çeviri yöneticisi yok)",
      botUnavailable: "Bot kullanılamıyor",
      ended: "Sona erdi",
    },
    teams: {
      loggedIn: "Teams’e giriş yapıldı",
      disconnect: "Teams’ten çıkış yap",
      loginPending: "Teams’e giriş yapılıyor…",
      login: "Teams ile giriş yap",
    },
    update: {
      download: "v{{version}} güncellemesini indir",
      skip: "Bu güncellemeyi atla",
      downloading: "Güncelleme indiriliyor (%{{percent}})",
      restart: "v{{version}} güncellemesini yüklemek için yeniden başlat",
      installing: "v{{version}} güncellemesi yükleniyor… uygulama yeniden başlayacak",
      retry: "Güncelleme başarısız — tekrar dene",
    },
    help: {
      menu: "Yardım",
      welcomeScreen: "Karşılama ekranı",
      checkForUpdates: "Güncellemeleri kontrol et…",
      privacyPolicy: "Gizlilik Politikası…",
      openLogFile: "Günlük dosyasını aç",
      showLogsMacos: "Günlükleri Finder’da göster",
      showLogsOther: "Günlükleri Explorer’da göster",
    },
  },
  window: {
    title: "Orvel Diduv",
    trayTooltip: "Orvel Diduv",
    acknowledgements: {
      title: "Lisans Bilgileri",
    },
  },
  dialog: {
    permissionRequired: {
      title: "İzin Gerekli",
      message: '{{platform}} uygulamasının sesini kapatmak için "Ekran ve sistem ses kaydı" izni gerekiyor.',
      detail:
        'macOS, diğer uygulamaların sesini denetleyen uygulamalar için bu izni zorunlu kılar.\n\nİzni vermek için "Ayarları Aç" düğmesine tıklayın, ardından uygulamayı yeniden başlatın.',
      openSettings: "Ayarları Aç",
      cancel: "İptal",
    },
    resetAll: {
      title: "Tüm ayarları sıfırla",
      message: "Tüm ayarlar sıfırlansın mı?",
      detail:
        "Bu işlem tanıtım durumunu, dil ve ses çıkışı tercihlerini, kayıtlı toplantılarınızı ve transkriptlerinizi siler. Orvel ve Teams oturumlarınızı da kapatır. Uygulama ilk durumuna döner.",
      detailInMeeting: "Şu anda bir toplantı çevriliyor. Sıfırlarsanız çeviri sona erer; toplantı devam eder.",
      reset: "Sıfırla",
      cancel: "İptal",
    },
    resetIncomplete: {
      title: "Sıfırlama tamamlanmadı",
      message: "Bazı ayarlar diskten kaldırılamadı.",
      ok: "Tamam",
    },
  },
};
