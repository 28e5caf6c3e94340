import type { ScreenTexts } from '@/i18n/useScreenTexts';

export const departmentTexts: ScreenTexts<{
  txtSentRequest: string;
  txtSendRequestConfirm: string;
  txtOK: string;
  txtDesignationHeader: string;
  txtDesignationSubmit: string;
}> = {
  ja: {
    txtSentRequest: '所属変更',
    txtSendRequestConfirm: '所属が変更されました。',
    txtOK: 'OK',
    txtDesignationHeader: '所属の選択',
    txtDesignationSubmit: '所属を確定する',
  },
  en: {
    txtSentRequest: 'Change of affiliation',
    txtSendRequestConfirm: 'A change of affiliation has been sent.',
    txtOK: 'OK',
    txtDesignationHeader: 'Selection of affiliation',
    txtDesignationSubmit: 'Change to this affiliation',
  },
  vi: {
    txtSentRequest: 'Thay đổi đơn vị trực thuộc',
    txtSendRequestConfirm: 'Đơn vị trực thuộc đã được thay đổi.',
    txtOK: 'OK',
    txtDesignationHeader: 'Chọn đơn vị trực thuộc',
    txtDesignationSubmit: 'Xác nhận đơn vị này',
  },
  hi: {
    txtSentRequest: 'संबद्धता परिवर्तन',
    txtSendRequestConfirm: 'आपकी संबद्धता बदल दी गई है।',
    txtOK: 'OK',
    txtDesignationHeader: 'संबद्धता का चयन',
    txtDesignationSubmit: 'इस संबद्धता की पुष्टि करें',
  },
  pt: {
    txtSentRequest: 'Alteração de afiliação',
    txtSendRequestConfirm: 'A sua afiliação foi alterada.',
    txtOK: 'OK',
    txtDesignationHeader: 'Seleção de afiliação',
    txtDesignationSubmit: 'Confirmar esta afiliação',
  },
  zh: {
    txtSentRequest: '变更所属部门',
    txtSendRequestConfirm: '所属部门已变更。',
    txtOK: 'OK',
    txtDesignationHeader: '选择所属部门',
    txtDesignationSubmit: '确定所属部门',
  },
  ar: {
    txtSentRequest: 'تغيير جهة الانتماء',
    txtSendRequestConfirm: 'تم تغيير جهة الانتماء.',
    txtOK: 'OK',
    txtDesignationHeader: 'اختيار جهة الانتماء',
    txtDesignationSubmit: 'تأكيد جهة الانتماء هذه',
  },
};
