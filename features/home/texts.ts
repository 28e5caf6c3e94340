import type { ScreenTexts } from '@/i18n/useScreenTexts';

export const tabBarTexts: ScreenTexts<{
  txtTabbarHome: string;
  txtTabbarDoctor: string;
  txtTabbarHospital: string;
  txtTabbarHistory: string;
  txtTabbarTemperature: string;
  txtTabbarDiscussion: string;
}> = {
  ja: {
    txtTabbarHome: 'ホーム',
    txtTabbarDoctor: 'お医者さん',
    txtTabbarHospital: '病院・薬局',
    txtTabbarHistory: 'カルテ',
    txtTabbarTemperature: '体温測定',
    txtTabbarDiscussion: '相談する',
  },
  en: {
    txtTabbarHome: 'Home',
    txtTabbarDoctor: 'Doctor',
    txtTabbarHospital: 'Hospital',
    txtTabbarHistory: 'History',
    txtTabbarTemperature: 'Temperature',
    txtTabbarDiscussion: 'Discussion',
  },
  vi: {
    txtTabbarHome: 'Trang chủ',
    txtTabbarDoctor: 'Bác sĩ',
    txtTabbarHospital: 'Bệnh viện',
    txtTabbarHistory: 'Bệnh án',
    txtTabbarTemperature: 'Đo nhiệt độ',
    txtTabbarDiscussion: 'Tư vấn',
  },
  hi: {
    txtTabbarHome: 'होम',
    txtTabbarDoctor: 'डॉक्टर',
    txtTabbarHospital: 'अस्पताल',
    txtTabbarHistory: 'रिकॉर्ड',
    txtTabbarTemperature: 'तापमान',
    txtTabbarDiscussion: 'परामर्श',
  },
  pt: {
    txtTabbarHome: 'Início',
    txtTabbarDoctor: 'Médicos',
    txtTabbarHospital: 'Hospitais',
    txtTabbarHistory: 'Histórico',
    txtTabbarTemperature: 'Temperatura',
    txtTabbarDiscussion: 'Consultar',
  },
  zh: {
    txtTabbarHome: '首页',
    txtTabbarDoctor: '医生',
    txtTabbarHospital: '医院/药店',
    txtTabbarHistory: '病历',
    txtTabbarTemperature: '测量体温',
    txtTabbarDiscussion: '咨询',
  },
  ar: {
    txtTabbarHome: 'الرئيسية',
    txtTabbarDoctor: 'الأطباء',
    txtTabbarHospital: 'المستشفيات',
    txtTabbarHistory: 'السجل الطبي',
    txtTabbarTemperature: 'قياس الحرارة',
    txtTabbarDiscussion: 'استشارة',
  },
};

/** What the header's buttons are called: they show no text. */
export const tabHeaderTexts: ScreenTexts<{ inbox: string; unread: string; profile: string }> = {
  ja: { inbox: 'お知らせ', unread: '未読あり', profile: 'プロフィール' },
  en: { inbox: 'Notices', unread: 'some unread', profile: 'Profile' },
  vi: { inbox: 'Thông báo', unread: 'có mục chưa đọc', profile: 'Hồ sơ' },
  hi: { inbox: 'सूचनाएँ', unread: 'अपठित हैं', profile: 'प्रोफ़ाइल' },
  pt: { inbox: 'Avisos', unread: 'há não lidos', profile: 'Perfil' },
  zh: { inbox: '通知', unread: '有未读', profile: '个人资料' },
  ar: { inbox: 'الإشعارات', unread: 'يوجد غير مقروء', profile: 'الملف الشخصي' },
};
