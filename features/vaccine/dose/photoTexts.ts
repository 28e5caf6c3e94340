import type { MediaAccessTexts, MediaSource } from '@/app/media/mediaAccess';
import type { ScreenTexts } from '@/i18n/useScreenTexts';

const ja = {
  upload: 'アップロード',
  vaccineImage: '以下の赤枠内が収まるように写真を撮ってください。',
  camera: 'カメラ',
  gallery: 'ギャラリー',
  cancel: 'キャンセル',
  txtCameraPermission: 'カメラへのアクセスをTavroに許可しますか？',
  txtCameraPermissionVaccinationEvidence:
    'Tavroでは、ワクチン接種済証（接種記録書）の撮影を行うために、カメラを利用します。\n\n撮影後にアップロードした接種済証の写真は、サーバー上に保存され、接種済証の紛失時などにお役立ていただけます。',
  txtGalleryPermission: 'ストレージへのアクセスをTavroに許可しますか？',
  txtGalleryPermissionVaccinationEvidence:
    'Tavroでは、ワクチン接種済証（接種記録書）のアップロードを行うために、ストレージ上の写真を使用します。\n\nアップロードした接種済証の写真は、サーバー上に保存され、接種済証の紛失時などにお役立ていただけます。',
  txtNotAllowed: '戻る',
  txtContinue: '続ける',
  txtYouNeedAccessExternalCamera: 'カメラのアクセスには端末の設定が必要です。',
  txtYouNeedAccessExternalGallery: 'ストレージへのアクセスを有効にするには端末の設定が必要です。',
  txtGoToSettingsScreen: '設定画面へ移動しますか？',
  txtSettingCancel: 'キャンセル',
  txtSettingTransition: '設定画面へ',
};

type PhotoTexts = typeof ja;

export const photoTexts: ScreenTexts<PhotoTexts> = {
  ja,
  en: {
    upload: 'Upload',
    vaccineImage: 'Please take a picture so that the area in the red frame below fits.',
    camera: 'Camera',
    gallery: 'Gallery',
    cancel: 'Cancel',
    txtCameraPermission: 'Do you want to grant Tavro access to the camera?',
    txtCameraPermissionVaccinationEvidence:
      'Tavro uses a camera to take pictures of vaccination certificates (vaccination records).\n\nAfter the photo is taken, the uploaded photo of the vaccination certificate is stored on the server and can be used in case of loss of the vaccination certificate.',
    txtGalleryPermission: 'Do you want to allow Tavro access to your storage?',
    txtGalleryPermissionVaccinationEvidence:
      'Tavro uses photos on storage to upload vaccination certificates (vaccination records).\n\nUploaded photos of vaccination certificates are stored on the server and can be used in case of loss of vaccination certificates.',
    txtNotAllowed: 'Back',
    txtContinue: 'Continue',
    txtYouNeedAccessExternalCamera: 'Access to the camera requires terminal configuration.',
    txtYouNeedAccessExternalGallery: 'Terminal settings are required to enable access to storage.',
    txtGoToSettingsScreen: 'Do you want to go to the settings page?',
    txtSettingCancel: 'Cancel',
    txtSettingTransition: 'Go to the setting screen',
  },
  vi: {
    upload: 'Tải lên',
    vaccineImage: 'Hãy chụp sao cho phần trong khung đỏ dưới đây nằm gọn trong ảnh.',
    camera: 'Máy ảnh',
    gallery: 'Thư viện ảnh',
    cancel: 'Hủy bỏ',
    txtCameraPermission: 'Bạn có cho phép Tavro truy cập máy ảnh không?',
    txtCameraPermissionVaccinationEvidence:
      'Tavro dùng máy ảnh để chụp giấy chứng nhận tiêm chủng.\n\nẢnh tải lên được lưu trên máy chủ và hữu ích khi bạn làm mất giấy chứng nhận.',
    txtGalleryPermission: 'Bạn có cho phép Tavro truy cập bộ nhớ không?',
    txtGalleryPermissionVaccinationEvidence:
      'Tavro dùng ảnh trong bộ nhớ để tải lên giấy chứng nhận tiêm chủng.\n\nẢnh tải lên được lưu trên máy chủ và hữu ích khi bạn làm mất giấy chứng nhận.',
    txtNotAllowed: 'Quay lại',
    txtContinue: 'Tiếp tục',
    txtYouNeedAccessExternalCamera: 'Cần thay đổi cài đặt của thiết bị để truy cập máy ảnh.',
    txtYouNeedAccessExternalGallery: 'Cần thay đổi cài đặt của thiết bị để truy cập bộ nhớ.',
    txtGoToSettingsScreen: 'Bạn có muốn mở màn hình cài đặt không?',
    txtSettingCancel: 'Hủy bỏ',
    txtSettingTransition: 'Mở cài đặt',
  },
  hi: {
    upload: 'अपलोड',
    vaccineImage: 'कृपया फ़ोटो इस तरह लें कि नीचे लाल फ़्रेम का हिस्सा पूरा आ जाए।',
    camera: 'कैमरा',
    gallery: 'गैलरी',
    cancel: 'रद्द करें',
    txtCameraPermission: 'क्या आप Tavro को कैमरे की अनुमति देना चाहते हैं?',
    txtCameraPermissionVaccinationEvidence:
      'Tavro टीकाकरण प्रमाणपत्र की फ़ोटो लेने के लिए कैमरे का उपयोग करता है।\n\nअपलोड की गई फ़ोटो सर्वर पर सहेजी जाती है और प्रमाणपत्र खो जाने पर काम आती है।',
    txtGalleryPermission: 'क्या आप Tavro को स्टोरेज की अनुमति देना चाहते हैं?',
    txtGalleryPermissionVaccinationEvidence:
      'Tavro टीकाकरण प्रमाणपत्र अपलोड करने के लिए स्टोरेज की फ़ोटो का उपयोग करता है।\n\nअपलोड की गई फ़ोटो सर्वर पर सहेजी जाती है और प्रमाणपत्र खो जाने पर काम आती है।',
    txtNotAllowed: 'वापस',
    txtContinue: 'जारी रखें',
    txtYouNeedAccessExternalCamera: 'कैमरे के लिए डिवाइस की सेटिंग बदलनी होगी।',
    txtYouNeedAccessExternalGallery: 'स्टोरेज के लिए डिवाइस की सेटिंग बदलनी होगी।',
    txtGoToSettingsScreen: 'क्या आप सेटिंग स्क्रीन पर जाना चाहते हैं?',
    txtSettingCancel: 'रद्द करें',
    txtSettingTransition: 'सेटिंग पर जाएँ',
  },
  pt: {
    upload: 'Enviar',
    vaccineImage: 'Tire a foto de modo a incluir toda a área da moldura vermelha.',
    camera: 'Câmera',
    gallery: 'Galeria',
    cancel: 'Cancelar',
    txtCameraPermission: 'Permitir que o Tavro acesse a câmera?',
    txtCameraPermissionVaccinationEvidence:
      'O Tavro usa a câmera para fotografar o comprovante de vacinação.\n\nA foto enviada fica salva no servidor e é útil se perder o comprovante.',
    txtGalleryPermission: 'Permitir que o Tavro acesse o armazenamento?',
    txtGalleryPermissionVaccinationEvidence:
      'O Tavro usa as fotos do dispositivo para enviar o comprovante de vacinação.\n\nA foto enviada fica salva no servidor e é útil se perder o comprovante.',
    txtNotAllowed: 'Voltar',
    txtContinue: 'Continuar',
    txtYouNeedAccessExternalCamera: 'O acesso à câmera precisa ser ativado nas configurações.',
    txtYouNeedAccessExternalGallery: 'O acesso ao armazenamento precisa ser ativado nas configurações.',
    txtGoToSettingsScreen: 'Deseja abrir as configurações?',
    txtSettingCancel: 'Cancelar',
    txtSettingTransition: 'Abrir configurações',
  },
  zh: {
    upload: '上传',
    vaccineImage: '拍照时请使下图红框内的部分完整入镜。',
    camera: '相机',
    gallery: '相册',
    cancel: '取消',
    txtCameraPermission: '允许Tavro访问相机吗？',
    txtCameraPermissionVaccinationEvidence:
      'Tavro使用相机拍摄疫苗接种证明（接种记录）。\n\n上传的照片将保存在服务器上，接种证明遗失时可以派上用场。',
    txtGalleryPermission: '允许Tavro访问存储空间吗？',
    txtGalleryPermissionVaccinationEvidence:
      'Tavro使用存储空间中的照片上传疫苗接种证明（接种记录）。\n\n上传的照片将保存在服务器上，接种证明遗失时可以派上用场。',
    txtNotAllowed: '返回',
    txtContinue: '继续',
    txtYouNeedAccessExternalCamera: '访问相机需要更改设备设置。',
    txtYouNeedAccessExternalGallery: '访问存储空间需要更改设备设置。',
    txtGoToSettingsScreen: '前往设置页面吗？',
    txtSettingCancel: '取消',
    txtSettingTransition: '前往设置',
  },
  ar: {
    upload: 'رفع',
    vaccineImage: 'يرجى التقاط الصورة بحيث تظهر المنطقة داخل الإطار الأحمر كاملة.',
    camera: 'الكاميرا',
    gallery: 'المعرض',
    cancel: 'إلغاء',
    txtCameraPermission: 'هل تسمح لـ Tavro بالوصول إلى الكاميرا؟',
    txtCameraPermissionVaccinationEvidence:
      'يستخدم Tavro الكاميرا لتصوير شهادة التطعيم.\n\nتُحفظ الصورة المرفوعة على الخادم وتفيدك عند فقدان الشهادة.',
    txtGalleryPermission: 'هل تسمح لـ Tavro بالوصول إلى وحدة التخزين؟',
    txtGalleryPermissionVaccinationEvidence:
      'يستخدم Tavro الصور المخزنة لرفع شهادة التطعيم.\n\nتُحفظ الصورة المرفوعة على الخادم وتفيدك عند فقدان الشهادة.',
    txtNotAllowed: 'رجوع',
    txtContinue: 'متابعة',
    txtYouNeedAccessExternalCamera: 'يتطلب الوصول إلى الكاميرا تغيير إعدادات الجهاز.',
    txtYouNeedAccessExternalGallery: 'يتطلب الوصول إلى وحدة التخزين تغيير إعدادات الجهاز.',
    txtGoToSettingsScreen: 'هل تريد الانتقال إلى شاشة الإعدادات؟',
    txtSettingCancel: 'إلغاء',
    txtSettingTransition: 'الانتقال إلى الإعدادات',
  },
};

export const photoAccessTexts = (texts: PhotoTexts, source: MediaSource): MediaAccessTexts => ({
  ...(source === 'camera'
    ? {
        title: texts.txtCameraPermission,
        reason: texts.txtCameraPermissionVaccinationEvidence,
        refused: texts.txtYouNeedAccessExternalCamera,
      }
    : {
        title: texts.txtGalleryPermission,
        reason: texts.txtGalleryPermissionVaccinationEvidence,
        refused: texts.txtYouNeedAccessExternalGallery,
      }),
  back: texts.txtNotAllowed,
  goOn: texts.txtContinue,
  toSettings: texts.txtGoToSettingsScreen,
  cancel: texts.txtSettingCancel,
  openSettings: texts.txtSettingTransition,
});
