import type { ScreenTexts } from '@/i18n/useScreenTexts';

export const authErrorTexts: ScreenTexts<{
  txtAuthErrorTitle: string;
  txtAuthErrorDesc: string;
  txtAuthErrorBtn: string;
}> = {
  ja: {
    txtAuthErrorTitle: '認証エラーが発生',
    txtAuthErrorDesc: 'セッションが切れました。ログイン画面に戻ります。',
    txtAuthErrorBtn: 'ログイン画面に戻る',
  },
  en: {
    txtAuthErrorTitle: 'Authentication error occurs',
    txtAuthErrorDesc: 'Your session has expired. Return to the login screen.',
    txtAuthErrorBtn: 'Return to login screen',
  },
  vi: {
    txtAuthErrorTitle: 'Đã xảy ra lỗi xác thực',
    txtAuthErrorDesc: 'Phiên đăng nhập đã hết hạn. Quay lại màn hình đăng nhập.',
    txtAuthErrorBtn: 'Quay lại màn hình đăng nhập',
  },
  hi: {
    txtAuthErrorTitle: 'प्रमाणीकरण में त्रुटि हुई',
    txtAuthErrorDesc: 'आपका सत्र समाप्त हो गया है। लॉगिन स्क्रीन पर वापस जाएँ।',
    txtAuthErrorBtn: 'लॉगिन स्क्रीन पर वापस जाएँ',
  },
  pt: {
    txtAuthErrorTitle: 'Ocorreu um erro de autenticação',
    txtAuthErrorDesc: 'A sua sessão expirou. Volte à tela de login.',
    txtAuthErrorBtn: 'Voltar à tela de login',
  },
  zh: {
    txtAuthErrorTitle: '发生认证错误',
    txtAuthErrorDesc: '会话已过期，将返回登录页面。',
    txtAuthErrorBtn: '返回登录页面',
  },
  ar: {
    txtAuthErrorTitle: 'حدث خطأ في المصادقة',
    txtAuthErrorDesc: 'انتهت صلاحية جلستك. ستعود إلى شاشة تسجيل الدخول.',
    txtAuthErrorBtn: 'العودة إلى شاشة تسجيل الدخول',
  },
};
