import type { ScreenTexts } from '@/i18n/useScreenTexts';
import { showAlert } from '@/platform/alert';

export const tellNoFavourites = () => showAlert('お気に入りに医師が登録されていません！');

const ja = {
  stillSending: '前の相談を送信しています。\n完了してから、もう一度お試しください。',
  notSent: '送信できませんでした。\n通信環境をご確認のうえ、もう一度お試しください。',
  mediaUnread:
    '添付した写真・動画を読み込めないため、相談は送信されていません。\nもう一度お試しください。それでも送信できないときは、前の画面で削除するか、添付し直してください。',
};

/** Why the consultation was not sent, and nothing was charged for it. */
export const checkoutTexts: ScreenTexts<typeof ja> = {
  ja,
  en: {
    stillSending: 'Your previous consultation is still being sent.\nPlease try again once that is done.',
    notSent: 'Your consultation was not sent.\nPlease check your connection and try again.',
    mediaUnread:
      'Your consultation was not sent: an attached photo or video could not be read.\nPlease try again, or go back and remove or replace it.',
  },
  vi: {
    stillSending: 'Yêu cầu tư vấn trước của bạn vẫn đang được gửi.\nVui lòng thử lại sau khi gửi xong.',
    notSent: 'Chưa gửi được yêu cầu tư vấn.\nVui lòng kiểm tra kết nối mạng và thử lại.',
    mediaUnread:
      'Chưa gửi được yêu cầu tư vấn vì không đọc được ảnh hoặc video đính kèm.\nVui lòng thử lại, hoặc quay lại để xóa hay thay thế.',
  },
  hi: {
    stillSending: 'आपका पिछला परामर्श अभी भेजा जा रहा है।\nपूरा होने के बाद फिर से कोशिश करें।',
    notSent: 'आपका परामर्श भेजा नहीं जा सका।\nकृपया अपना इंटरनेट कनेक्शन जांचें और फिर से कोशिश करें।',
    mediaUnread:
      'आपका परामर्श नहीं भेजा गया: संलग्न फ़ोटो या वीडियो पढ़ा नहीं जा सका।\nकृपया फिर से कोशिश करें, या वापस जाकर उसे हटाएं या बदलें।',
  },
  pt: {
    stillSending: 'Sua consulta anterior ainda está sendo enviada.\nTente novamente quando o envio terminar.',
    notSent: 'Sua consulta não foi enviada.\nVerifique sua conexão e tente novamente.',
    mediaUnread:
      'Sua consulta não foi enviada: não foi possível ler uma foto ou um vídeo anexado.\nTente novamente, ou volte e remova-o ou substitua-o.',
  },
  zh: {
    stillSending: '您上一次的咨询仍在发送中。\n请在发送完成后重试。',
    notSent: '您的咨询未能发送。\n请检查网络连接后重试。',
    mediaUnread: '您的咨询未发送：无法读取所附的照片或视频。\n请重试，或返回将其删除或重新添加。',
  },
  ar: {
    stillSending: 'ما زال إرسال استشارتك السابقة جاريًا.\nيُرجى المحاولة مرة أخرى بعد اكتماله.',
    notSent: 'لم تُرسَل استشارتك.\nيُرجى التحقق من الاتصال بالإنترنت والمحاولة مرة أخرى.',
    mediaUnread:
      'لم تُرسَل استشارتك: تعذرت قراءة الصورة أو الفيديو المرفق.\nيُرجى المحاولة مرة أخرى، أو الرجوع وحذفه أو استبداله.',
  },
};
