import type { ScreenTexts } from '@/i18n/useScreenTexts';

/** The two buttons of the picker cards. */
export const pickerTexts: ScreenTexts<{ cancel: string; choose: string }> = {
  ja: { cancel: 'キャンセル', choose: '選択' },
  en: { cancel: 'Cancel', choose: 'Choice' },
  vi: { cancel: 'Hủy', choose: 'Chọn' },
  hi: { cancel: 'रद्द करें', choose: 'चुनें' },
  pt: { cancel: 'Cancelar', choose: 'Selecionar' },
  zh: { cancel: '取消', choose: '选择' },
  ar: { cancel: 'إلغاء', choose: 'اختيار' },
};
