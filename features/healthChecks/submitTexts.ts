import type { ScreenTexts } from '@/i18n/useScreenTexts';

/** The button that sends a check. */
export const submitTexts: ScreenTexts<string> = {
  ja: '回答を送信する',
  en: 'Send an answer',
  vi: 'Gửi câu trả lời',
  hi: 'उत्तर भेजें',
  pt: 'Enviar as respostas',
  zh: '发送回答',
  ar: 'إرسال الإجابات',
};
