import type { ScreenTexts } from '@/i18n/useScreenTexts';

/** What the daily contact is called, by where the account and the member belong. */
export const schoolTitles: Record<'school' | 'both' | 'company' | 'heartAndHealth', ScreenTexts<string>> = {
  school: {
    ja: '学校への連絡 / 健康観察',
    en: 'School Contact / Health Observation',
    vi: 'Liên lạc với trường / Theo dõi sức khỏe',
    hi: 'स्कूल को सूचना / स्वास्थ्य निगरानी',
    pt: 'Contato com a escola / Observação de saúde',
    zh: '联系学校 / 健康观察',
    ar: 'التواصل مع المدرسة / متابعة الصحة',
  },
  both: {
    ja: '連絡入力 / 健康観察',
    en: 'Contact input/Health observation',
    vi: 'Nhập liên lạc / Theo dõi sức khỏe',
    hi: 'सूचना दर्ज करें / स्वास्थ्य निगरानी',
    pt: 'Registro de contato / Observação de saúde',
    zh: '填写联系事项 / 健康观察',
    ar: 'إدخال بيانات التواصل / متابعة الصحة',
  },
  company: {
    ja: '会社への連絡 / 健康観察',
    en: 'Company Contact / Health Observation',
    vi: 'Liên lạc với công ty / Theo dõi sức khỏe',
    hi: 'कंपनी को सूचना / स्वास्थ्य निगरानी',
    pt: 'Contato com a empresa / Observação de saúde',
    zh: '联系公司 / 健康观察',
    ar: 'التواصل مع الشركة / متابعة الصحة',
  },
  heartAndHealth: {
    ja: 'こころとからだの健康観察',
    en: 'Mental and physical health monitoring',
    vi: 'Theo dõi sức khỏe tinh thần và thể chất',
    hi: 'मन और शरीर की स्वास्थ्य निगरानी',
    pt: 'Observação da saúde mental e física',
    zh: '身心健康观察',
    ar: 'متابعة الصحة النفسية والجسدية',
  },
};
