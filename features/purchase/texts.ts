import type { ScreenTexts } from '@/i18n/useScreenTexts';
import { showAlert } from '@/platform/alert';

export const tellNoFavourites = () => showAlert('お気に入りに医師が登録されていません！');

const ja = {
  stillSending: '前の相談を送信しています。\n完了してから、もう一度お試しください。',
  notSent: '送信できませんでした。\n通信環境をご確認のうえ、もう一度お試しください。',
};

/** Why the consultation was not sent, and nothing was charged for it. */
export const checkoutTexts: ScreenTexts<typeof ja> = {
  ja,
  en: {
    stillSending: 'Your previous consultation is still being sent.\nPlease try again once that is done.',
    notSent: 'Your consultation was not sent.\nPlease check your connection and try again.',
  },
  vi: {
    stillSending: 'Yêu cầu tư vấn trước của bạn vẫn đang được gửi.\nVui lòng thử lại sau khi gửi xong.',
    notSent: 'Chưa gửi được yêu cầu tư vấn.\nVui lòng kiểm tra kết nối mạng và thử lại.',
  },
  hi: {
    stillSending: 'आपका पिछला परामर्श अभी भेजा जा रहा है।\nपूरा होने के बाद फिर से कोशिश करें।',
    notSent: 'आपका परामर्श भेजा नहीं जा सका।\nकृपया अपना इंटरनेट कनेक्शन जांचें और फिर से कोशिश करें।',
  },
  pt: {
    stillSending: 'Sua consulta anterior ainda está sendo enviada.\nTente novamente quando o envio terminar.',
    notSent: 'Sua consulta não foi enviada.\nVerifique sua conexão e tente novamente.',
  },
  zh: {
    stillSending: '您上一次的咨询仍在发送中。\n请在发送完成后重试。',
    notSent: '您的咨询未能发送。\n请检查网络连接后重试。',
  },
  ar: {
    stillSending: 'ما زال إرسال استشارتك السابقة جاريًا.\nيُرجى المحاولة مرة أخرى بعد اكتماله.',
    notSent: 'لم تُرسَل استشارتك.\nيُرجى التحقق من الاتصال بالإنترنت والمحاولة مرة أخرى.',
  },
};
