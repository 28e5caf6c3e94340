import type { ScreenTexts } from '@/i18n/useScreenTexts';

interface Question {
  title: string;
  message: string;
  stay: string;
  leave: string;
}

/**
 * The question before something written is dropped: in a form, a chat or a booking alike. While that is being sent,
 * whoever leaves calls nothing off.
 */
export const unsavedTexts: ScreenTexts<Record<'written' | 'sending', Question>> = {
  ja: {
    written: {
      title: '入力をやめますか？',
      message: '入力した内容は失われます。',
      stay: '入力を続ける',
      leave: 'やめる',
    },
    sending: {
      title: 'まだ送信中です',
      message: 'この画面を離れても送信は続きます。送信できなかった場合、入力した内容は失われます。',
      stay: '待つ',
      leave: '離れる',
    },
  },
  en: {
    written: {
      title: 'Leave without finishing?',
      message: 'What you have entered will be lost.',
      stay: 'Stay',
      leave: 'Leave',
    },
    sending: {
      title: 'Still being sent',
      message: 'Sending goes on if you leave. If it fails, what you have entered will be lost.',
      stay: 'Wait',
      leave: 'Leave',
    },
  },
  vi: {
    written: {
      title: 'Bạn muốn dừng nhập?',
      message: 'Nội dung đã nhập sẽ bị mất.',
      stay: 'Tiếp tục nhập',
      leave: 'Dừng nhập',
    },
    sending: {
      title: 'Vẫn đang gửi',
      message:
        'Việc gửi vẫn tiếp tục nếu bạn rời màn hình này. Nếu gửi không thành công, nội dung đã nhập sẽ bị mất.',
      stay: 'Chờ',
      leave: 'Rời đi',
    },
  },
  hi: {
    written: {
      title: 'क्या आप बिना पूरा किए बाहर जाना चाहते हैं?',
      message: 'आपकी दर्ज की हुई जानकारी मिट जाएगी।',
      stay: 'यहीं रहें',
      leave: 'बाहर जाएँ',
    },
    sending: {
      title: 'जानकारी अभी भेजी जा रही है',
      message:
        'आपके बाहर जाने पर भी भेजना जारी रहेगा। अगर जानकारी नहीं पहुँची, तो आपकी दर्ज की हुई जानकारी मिट जाएगी।',
      stay: 'इंतज़ार करें',
      leave: 'बाहर जाएँ',
    },
  },
  pt: {
    written: {
      title: 'Sair sem concluir?',
      message: 'O que você preencheu será perdido.',
      stay: 'Continuar aqui',
      leave: 'Sair',
    },
    sending: {
      title: 'O envio ainda está em andamento',
      message: 'Ele continua se você sair. Se falhar, o que você preencheu será perdido.',
      stay: 'Esperar',
      leave: 'Sair',
    },
  },
  zh: {
    written: {
      title: '要放弃填写吗？',
      message: '已填写的内容将会丢失。',
      stay: '继续填写',
      leave: '放弃',
    },
    sending: {
      title: '仍在发送中',
      message: '离开此页面后，发送仍会继续。如果发送失败，已填写的内容将会丢失。',
      stay: '等待',
      leave: '离开',
    },
  },
  ar: {
    written: {
      title: 'هل تريد المغادرة قبل الانتهاء؟',
      message: 'ستفقد ما أدخلته.',
      stay: 'البقاء',
      leave: 'مغادرة',
    },
    sending: {
      title: 'لا يزال الإرسال جاريًا',
      message: 'سيستمر الإرسال إذا غادرت. وإذا فشل، فستفقد ما أدخلته.',
      stay: 'الانتظار',
      leave: 'مغادرة',
    },
  },
};
