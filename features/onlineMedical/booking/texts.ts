import type { ScreenTexts } from '@/i18n/useScreenTexts';
import type { SheetTexts } from './usePaymentSheet';

const sheetTexts: ScreenTexts<SheetTexts> = {
  ja: {
    txt_failure: '失敗',
    txt_success: '成功',
    txt_add_card_success_mesg: 'クレジットカードの登録に成功しました',
  },
  en: {
    txt_failure: 'Failure',
    txt_success: 'Success',
    txt_add_card_success_mesg: 'Successful credit card registration',
  },
  vi: {
    txt_failure: 'Thất bại',
    txt_success: 'Thành công',
    txt_add_card_success_mesg: 'Đăng ký thẻ tín dụng thành công',
  },
  hi: {
    txt_failure: 'विफल',
    txt_success: 'सफल',
    txt_add_card_success_mesg: 'क्रेडिट कार्ड सफलतापूर्वक पंजीकृत हो गया',
  },
  pt: {
    txt_failure: 'Falha',
    txt_success: 'Sucesso',
    txt_add_card_success_mesg: 'Cartão de crédito registrado com sucesso',
  },
  zh: { txt_failure: '失败', txt_success: '成功', txt_add_card_success_mesg: '信用卡登记成功' },
  ar: {
    txt_failure: 'فشل',
    txt_success: 'تم بنجاح',
    txt_add_card_success_mesg: 'تم تسجيل بطاقة الائتمان بنجاح',
  },
};

export const memberListTexts: ScreenTexts<SheetTexts & { txtAgree: string; txtDisagree: string }> = {
  ja: { ...sheetTexts.ja, txtAgree: '同意して進む', txtDisagree: '同意しない' },
  en: { ...sheetTexts.en, txtAgree: 'Agree and proceed', txtDisagree: 'Disagree' },
  vi: { ...sheetTexts.vi, txtAgree: 'Đồng ý và tiếp tục', txtDisagree: 'Không đồng ý' },
  hi: { ...sheetTexts.hi, txtAgree: 'सहमत होकर आगे बढ़ें', txtDisagree: 'असहमत' },
  pt: { ...sheetTexts.pt, txtAgree: 'Concordar e continuar', txtDisagree: 'Não concordar' },
  zh: { ...sheetTexts.zh, txtAgree: '同意并继续', txtDisagree: '不同意' },
  ar: { ...sheetTexts.ar, txtAgree: 'الموافقة والمتابعة', txtDisagree: 'عدم الموافقة' },
};

export const paymentTexts: ScreenTexts<
  SheetTexts & {
    txt_title: string;
    txt_add_card: string;
    txt_next: string;
    txt_fetch_info_tripe_error_mesg: string;
    txt_alert_cancel_title: string;
    txt_alert_cancel_mesg: string;
    txt_close: string;
  }
> = {
  ja: {
    ...sheetTexts.ja,
    txt_title: '支払い情報の登録をお願いいたします',
    txt_add_card: '支払い情報登録',
    txt_next: '次　へ',
    txt_fetch_info_tripe_error_mesg: 'データ取得設定の支払い方法がエラーです。',
    txt_alert_cancel_title: 'キャンセルされました。',
    txt_alert_cancel_mesg: '支払い情報登録はキャンセルされました。',
    txt_close: '近い',
  },
  en: {
    ...sheetTexts.en,
    txt_title: 'Please register your payment information',
    txt_add_card: 'Payment information registration',
    txt_next: 'Next',
    txt_fetch_info_tripe_error_mesg:
      'There is an error in the payment method in the data acquisition settings.',
    txt_alert_cancel_title: 'Canceled',
    txt_alert_cancel_mesg: 'Payment information registration has been cancelled.',
    txt_close: 'Close',
  },
  vi: {
    ...sheetTexts.vi,
    txt_title: 'Vui lòng đăng ký thông tin thanh toán',
    txt_add_card: 'Đăng ký thông tin thanh toán',
    txt_next: 'Tiếp theo',
    txt_fetch_info_tripe_error_mesg: 'Đã xảy ra lỗi khi lấy thông tin phương thức thanh toán.',
    txt_alert_cancel_title: 'Đã hủy',
    txt_alert_cancel_mesg: 'Việc đăng ký thông tin thanh toán đã bị hủy.',
    txt_close: 'Đóng',
  },
  hi: {
    ...sheetTexts.hi,
    txt_title: 'कृपया अपनी भुगतान जानकारी पंजीकृत करें',
    txt_add_card: 'भुगतान जानकारी का पंजीकरण',
    txt_next: 'आगे',
    txt_fetch_info_tripe_error_mesg: 'भुगतान विधि की जानकारी प्राप्त करने में त्रुटि हुई।',
    txt_alert_cancel_title: 'रद्द किया गया',
    txt_alert_cancel_mesg: 'भुगतान जानकारी का पंजीकरण रद्द कर दिया गया।',
    txt_close: 'बंद करें',
  },
  pt: {
    ...sheetTexts.pt,
    txt_title: 'Registre suas informações de pagamento',
    txt_add_card: 'Registro das informações de pagamento',
    txt_next: 'Avançar',
    txt_fetch_info_tripe_error_mesg: 'Ocorreu um erro ao obter os dados da forma de pagamento.',
    txt_alert_cancel_title: 'Cancelado',
    txt_alert_cancel_mesg: 'O registro das informações de pagamento foi cancelado.',
    txt_close: 'Fechar',
  },
  zh: {
    ...sheetTexts.zh,
    txt_title: '请登记您的支付信息',
    txt_add_card: '登记支付信息',
    txt_next: '下一步',
    txt_fetch_info_tripe_error_mesg: '获取支付方式信息时出错。',
    txt_alert_cancel_title: '已取消',
    txt_alert_cancel_mesg: '支付信息的登记已取消。',
    txt_close: '关闭',
  },
  ar: {
    ...sheetTexts.ar,
    txt_title: 'يرجى تسجيل معلومات الدفع الخاصة بك',
    txt_add_card: 'تسجيل معلومات الدفع',
    txt_next: 'التالي',
    txt_fetch_info_tripe_error_mesg: 'حدث خطأ أثناء جلب بيانات وسيلة الدفع.',
    txt_alert_cancel_title: 'تم الإلغاء',
    txt_alert_cancel_mesg: 'تم إلغاء تسجيل معلومات الدفع.',
    txt_close: 'إغلاق',
  },
};
