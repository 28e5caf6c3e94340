import type { ScreenTexts } from '@/i18n/useScreenTexts';

export const patientListTexts: ScreenTexts<{
  txtNoContact: string;
  txtContacted: string;
  txtNoCoupon: string;
  txtUnused: string;
  txtUsed: string;
  txtExpired: string;
}> = {
  ja: {
    txtNoContact: '未連絡',
    txtContacted: '連絡済',
    txtNoCoupon: 'クーポンはありません',
    txtUnused: '未使用',
    txtUsed: '使用済み',
    txtExpired: '期限切れ',
  },
  en: {
    txtNoContact: 'No contact',
    txtContacted: 'Contact already',
    txtNoCoupon: 'There are no coupons',
    txtUnused: 'Unused',
    txtUsed: 'Used',
    txtExpired: 'Expired',
  },
  vi: {
    txtNoContact: 'Chưa liên lạc',
    txtContacted: 'Đã liên lạc',
    txtNoCoupon: 'Không có phiếu giảm giá',
    txtUnused: 'Chưa dùng',
    txtUsed: 'Đã dùng',
    txtExpired: 'Hết hạn',
  },
  hi: {
    txtNoContact: 'संपर्क नहीं किया',
    txtContacted: 'संपर्क किया गया',
    txtNoCoupon: 'कोई कूपन नहीं है',
    txtUnused: 'अप्रयुक्त',
    txtUsed: 'प्रयुक्त',
    txtExpired: 'समय समाप्त',
  },
  pt: {
    txtNoContact: 'Sem contato',
    txtContacted: 'Já entrou em contato',
    txtNoCoupon: 'Não há cupons',
    txtUnused: 'Não usados',
    txtUsed: 'Usados',
    txtExpired: 'Expirados',
  },
  zh: {
    txtNoContact: '未联系',
    txtContacted: '已联系',
    txtNoCoupon: '没有优惠券',
    txtUnused: '未使用',
    txtUsed: '已使用',
    txtExpired: '已过期',
  },
  ar: {
    txtNoContact: 'لم يتم التواصل',
    txtContacted: 'تم التواصل',
    txtNoCoupon: 'لا توجد قسائم',
    txtUnused: 'غير مستخدمة',
    txtUsed: 'مستخدمة',
    txtExpired: 'منتهية الصلاحية',
  },
};

/** Stands in `PatientDropdown` while no member is chosen. */
export const selectUserTexts: ScreenTexts<string> = {
  ja: '選択してください',
  en: 'Please select',
  vi: 'Vui lòng chọn',
  hi: 'कृपया चुनें',
  pt: 'Selecione',
  zh: '请选择',
  ar: 'يرجى الاختيار',
};

export const patientSelectTexts: ScreenTexts<{
  txtSelectUser: string;
  txtSelectUserDescription: string;
  /** The description of the PCR tests, where a language has one of its own */
  pcrDescription?: string;
  txtAddEditUser: string;
  /** When no member's organisation has its check open now */
  closed: string;
  /** Instead of the temperature check, when every member is a pupil whose school has a check of its own */
  pupilsOnly: string;
}> = {
  ja: {
    txtSelectUser: 'ユーザー選択',
    txtSelectUserDescription: '下記のリストからユーザーを選択してください。',
    pcrDescription: '下記のリストから選択してください。',
    txtAddEditUser: 'ユーザーの追加・編集はこちら',
    closed: '現在、受付中のユーザーはいません。\n受付時間内にもう一度お試しください。',
    pupilsOnly: '学校に所属するユーザーの体温は、ホームの学校への連絡から入力してください。',
  },
  en: {
    txtSelectUser: 'Please select',
    txtSelectUserDescription: 'Select a user from the list below.',
    txtAddEditUser: 'Click here to add or edit a user.',
    closed: 'This check is not open to any of your users now.\nPlease try again during its hours.',
    pupilsOnly: 'Pupils report their temperature to their school, from the school card on the home screen.',
  },
  vi: {
    txtSelectUser: 'Chọn người dùng',
    txtSelectUserDescription: 'Hãy chọn một người dùng trong danh sách dưới đây.',
    txtAddEditUser: 'Nhấn vào đây để thêm hoặc chỉnh sửa người dùng.',
    closed: 'Hiện chưa có người dùng nào trong giờ tiếp nhận.\nVui lòng thử lại trong giờ tiếp nhận.',
    pupilsOnly: 'Học sinh báo nhiệt độ cho trường từ thẻ của trường trên màn hình chính.',
  },
  hi: {
    txtSelectUser: 'उपयोगकर्ता चुनें',
    txtSelectUserDescription: 'नीचे दी गई सूची से एक उपयोगकर्ता चुनें।',
    txtAddEditUser: 'उपयोगकर्ता जोड़ने या संपादित करने के लिए यहाँ दबाएँ।',
    closed: 'यह जाँच अभी किसी उपयोगकर्ता के लिए खुली नहीं है।\nकृपया निर्धारित समय में फिर से प्रयास करें।',
    pupilsOnly: 'विद्यार्थी अपना तापमान होम स्क्रीन पर स्कूल के कार्ड से दर्ज करें।',
  },
  pt: {
    txtSelectUser: 'Selecionar usuário',
    txtSelectUserDescription: 'Selecione um usuário na lista abaixo.',
    txtAddEditUser: 'Toque aqui para adicionar ou editar um usuário.',
    closed:
      'No momento, a verificação não está aberta para nenhum usuário.\nTente novamente no horário previsto.',
    pupilsOnly: 'Alunos informam a temperatura à escola pelo cartão da escola na tela inicial.',
  },
  zh: {
    txtSelectUser: '选择用户',
    txtSelectUserDescription: '请从下面的列表中选择用户。',
    txtAddEditUser: '点击此处添加或编辑用户。',
    closed: '目前没有处于受理时间内的用户。\n请在受理时间内重试。',
    pupilsOnly: '学生的体温请从首页的学校联络卡片填写。',
  },
  ar: {
    txtSelectUser: 'اختيار المستخدم',
    txtSelectUserDescription: 'اختر مستخدمًا من القائمة أدناه.',
    txtAddEditUser: 'اضغط هنا لإضافة مستخدم أو تعديله.',
    closed: 'الفحص غير متاح لأي مستخدم الآن.\nيرجى المحاولة مرة أخرى خلال ساعات الاستقبال.',
    pupilsOnly: 'يبلّغ الطلاب مدرستهم بدرجة حرارتهم من بطاقة المدرسة في الشاشة الرئيسية.',
  },
};
