import type { ScreenTexts } from '@/i18n/useScreenTexts';

export const cameraEndTexts: ScreenTexts<Record<'title' | 'message', string>> = {
  ja: {
    title: 'カメラの使用中にアプリが終了しました',
    message:
      '送信していない内容は失われました。次からは、先にスマートフォンのカメラで撮影してからアプリを開き、ギャラリーから選んでください。',
  },
  en: {
    title: 'The app was closed while the camera was open',
    message:
      'What you had not sent is lost. Next time, take the photo or video with the phone’s own camera first. Then open the app and choose it from the gallery.',
  },
  vi: {
    title: 'Ứng dụng đã bị đóng khi máy ảnh đang mở',
    message:
      'Nội dung chưa gửi đã bị mất. Lần sau, trước tiên hãy chụp ảnh hoặc quay video bằng máy ảnh của điện thoại, rồi mở ứng dụng và chọn từ thư viện ảnh.',
  },
  hi: {
    title: 'कैमरा खुला होने पर ऐप बंद हो गया',
    message:
      'जो जानकारी भेजी नहीं गई थी, वह मिट गई। अगली बार पहले फ़ोन के कैमरे से फ़ोटो या वीडियो लें, फिर ऐप खोलकर उसे गैलरी से चुनें।',
  },
  pt: {
    title: 'O app foi fechado enquanto a câmera estava aberta',
    message:
      'O que não havia sido enviado foi perdido. Da próxima vez, tire a foto ou grave o vídeo primeiro com a câmera do celular. Depois abra o app e escolha na galeria.',
  },
  zh: {
    title: '使用相机时应用被关闭',
    message: '尚未发送的内容已丢失。下次请先用手机自带的相机拍摄，再打开应用，从相册中选择。',
  },
  ar: {
    title: 'أُغلق التطبيق أثناء استخدام الكاميرا',
    message:
      'فُقد ما لم ترسله. في المرة القادمة، التقط الصورة أو الفيديو أولًا بكاميرا الهاتف، ثم افتح التطبيق واختر من المعرض.',
  },
};
