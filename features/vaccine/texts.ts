import type { AppLanguage } from '@/i18n/language';
import type { ScreenTexts } from '@/i18n/useScreenTexts';

/** What stands after the number of a dose, and the language that lays out its dates. */
export const doseTexts: ScreenTexts<{ time: string; language: AppLanguage }> = {
  ja: { time: '回目', language: 'ja' },
  en: { time: 'time', language: 'en' },
  vi: { time: ' (mũi)', language: 'vi' },
  hi: { time: ' (खुराक)', language: 'hi' },
  pt: { time: 'ª dose', language: 'pt' },
  zh: { time: '次', language: 'zh' },
  ar: { time: ' (جرعة)', language: 'ar' },
};

export const progressTexts: ScreenTexts<{
  numberOfVaccination: string;
  lastVaccinationDate: string;
  time: string;
  language: AppLanguage;
}> = {
  ja: { numberOfVaccination: '接種回数', lastVaccinationDate: '最終接種日', time: '回', language: 'ja' },
  en: {
    numberOfVaccination: 'number of vaccination',
    lastVaccinationDate: 'last vaccination date',
    time: 'time',
    language: 'en',
  },
  vi: {
    numberOfVaccination: 'Số mũi đã tiêm',
    lastVaccinationDate: 'Ngày tiêm gần nhất',
    time: ' mũi',
    language: 'vi',
  },
  hi: {
    numberOfVaccination: 'टीकाकरण की संख्या',
    lastVaccinationDate: 'पिछले टीके की तारीख',
    time: ' बार',
    language: 'hi',
  },
  pt: {
    numberOfVaccination: 'Doses tomadas',
    lastVaccinationDate: 'Data da última dose',
    time: '',
    language: 'pt',
  },
  zh: { numberOfVaccination: '接种次数', lastVaccinationDate: '最近接种日期', time: '次', language: 'zh' },
  ar: {
    numberOfVaccination: 'عدد الجرعات',
    lastVaccinationDate: 'تاريخ آخر جرعة',
    time: '',
    language: 'ar',
  },
};
