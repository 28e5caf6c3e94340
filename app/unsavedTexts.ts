import type { ScreenTexts } from '@/i18n/useScreenTexts';

/** The question before something written is dropped: in a form, a chat or a booking alike. */
export const unsavedTexts: ScreenTexts<{
  title: string;
  message: string;
  sending: string;
  stay: string;
  leave: string;
}> = {
  ja: {
    title: '入力をやめますか？',
    message: '入力した内容は失われます。',
    sending: 'まだ送信中です。送信できなかった場合、入力した内容は失われます。',
    stay: '入力を続ける',
    leave: 'やめる',
  },
  en: {
    title: 'Leave without finishing?',
    message: 'What you have entered will be lost.',
    sending: 'It is still being sent. If that fails, what you have entered will be lost.',
    stay: 'Stay',
    leave: 'Leave',
  },
  vi: {
    title: 'Bạn muốn dừng nhập?',
    message: 'Nội dung đã nhập sẽ bị mất.',
    sending: 'Nội dung vẫn đang được gửi. Nếu gửi không thành công, nội dung đã nhập sẽ bị mất.',
    stay: 'Tiếp tục nhập',
    leave: 'Dừng nhập',
  },
  hi: {
    title: 'क्या आप बिना पूरा किए बाहर जाना चाहते हैं?',
    message: 'आपकी दर्ज की हुई जानकारी मिट जाएगी।',
    sending: 'जानकारी अभी भेजी जा रही है। अगर वह नहीं पहुँची, तो आपकी दर्ज की हुई जानकारी मिट जाएगी।',
    stay: 'यहीं रहें',
    leave: 'बाहर जाएँ',
  },
  pt: {
    title: 'Sair sem concluir?',
    message: 'O que você preencheu será perdido.',
    sending: 'O envio ainda está em andamento. Se falhar, o que você preencheu será perdido.',
    stay: 'Continuar aqui',
    leave: 'Sair',
  },
  zh: {
    title: '要放弃填写吗？',
    message: '已填写的内容将会丢失。',
    sending: '内容仍在发送中。如果发送失败，已填写的内容将会丢失。',
    stay: '继续填写',
    leave: '放弃',
  },
  ar: {
    title: 'هل تريد المغادرة قبل الانتهاء؟',
    message: 'ستفقد ما أدخلته.',
    sending: 'لا يزال الإرسال جاريًا. إذا فشل، فستفقد ما أدخلته.',
    stay: 'البقاء',
    leave: 'مغادرة',
  },
};
