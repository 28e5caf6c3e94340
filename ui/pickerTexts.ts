import type { ScreenTexts } from '@/i18n/useScreenTexts';

/** The two buttons of the picker cards, and the tag by which the system's pickers know the language. */
export const pickerTexts: ScreenTexts<{ cancel: string; choose: string; locale: string }> = {
  ja: { cancel: 'キャンセル', choose: '選択', locale: 'ja-JP' },
  en: { cancel: 'Cancel', choose: 'Choice', locale: 'en-US' },
  vi: { cancel: 'Hủy', choose: 'Chọn', locale: 'vi-VN' },
  hi: { cancel: 'रद्द करें', choose: 'चुनें', locale: 'hi-IN' },
  pt: { cancel: 'Cancelar', choose: 'Selecionar', locale: 'pt-PT' },
  zh: { cancel: '取消', choose: '选择', locale: 'zh-CN' },
  ar: { cancel: 'إلغاء', choose: 'اختيار', locale: 'ar-AE' },
};
