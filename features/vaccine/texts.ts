import type { AppLanguage } from '@/i18n/language';
import type { ScreenTexts } from '@/i18n/useScreenTexts';

/** How a dose is called by its number, "{dose}", and the language that lays out its dates. */
export const doseTexts: ScreenTexts<{ name: string; language: AppLanguage }> = {
  ja: { name: '{dose}回目', language: 'ja' },
  en: { name: 'Dose {dose}', language: 'en' },
  vi: { name: 'Mũi {dose}', language: 'vi' },
  hi: { name: 'खुराक {dose}', language: 'hi' },
  pt: { name: '{dose}ª dose', language: 'pt' },
  zh: { name: '第{dose}次', language: 'zh' },
  ar: { name: 'الجرعة {dose}', language: 'ar' },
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
    time: '',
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
