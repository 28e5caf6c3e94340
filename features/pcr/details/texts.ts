import type { ScreenTexts } from '@/i18n/useScreenTexts';

export const titles: ScreenTexts<string> = {
  ja: '登録内容確認',
  en: 'Confirmation of registration details',
  vi: 'Xác nhận thông tin đăng ký',
  hi: 'पंजीकरण विवरण की पुष्टि',
  pt: 'Confirmação dos dados de registro',
  zh: '确认登记内容',
  ar: 'تأكيد بيانات التسجيل',
};
