import type { ScreenTexts } from '@/i18n/useScreenTexts';

export const notebookTexts: ScreenTexts<{
  title: string;
  txtSelectUserTitle: string;
  txtSelectUserDescription: string;
}> = {
  ja: {
    title: 'デジタルワクチン手帳',
    txtSelectUserTitle: 'ユーザーを選択',
    txtSelectUserDescription: '下記のリストからユーザーを選択してください',
  },
  en: {
    title: 'Vaccine record',
    txtSelectUserTitle: 'Select a user',
    txtSelectUserDescription: 'Please select a user from the list below.',
  },
  vi: {
    title: 'Sổ tiêm chủng điện tử',
    txtSelectUserTitle: 'Chọn người dùng',
    txtSelectUserDescription: 'Hãy chọn một người dùng trong danh sách dưới đây.',
  },
  hi: {
    title: 'डिजिटल टीकाकरण पुस्तिका',
    txtSelectUserTitle: 'उपयोगकर्ता चुनें',
    txtSelectUserDescription: 'नीचे दी गई सूची से एक उपयोगकर्ता चुनें।',
  },
  pt: {
    title: 'Caderneta digital de vacinação',
    txtSelectUserTitle: 'Selecionar usuário',
    txtSelectUserDescription: 'Selecione um usuário na lista abaixo.',
  },
  zh: {
    title: '电子疫苗接种手册',
    txtSelectUserTitle: '选择用户',
    txtSelectUserDescription: '请从下面的列表中选择用户。',
  },
  ar: {
    title: 'دفتر التطعيم الرقمي',
    txtSelectUserTitle: 'اختيار المستخدم',
    txtSelectUserDescription: 'اختر مستخدمًا من القائمة أدناه.',
  },
};

export const reservedTexts: ScreenTexts<{
  nextVaccine: string;
  emptyMessage: string;
  title: string;
  completedVaccine: string;
}> = {
  ja: {
    nextVaccine: '予約済みのワクチン接種',
    emptyMessage: '予定されているワクチン接種はありません。',
    title: '予約取消・変更',
    completedVaccine: '接種済みにする',
  },
  en: {
    nextVaccine: 'Reserved vaccination',
    emptyMessage: 'There are no scheduled vaccinations.',
    title: 'Cancellation/Change reservation',
    completedVaccine: 'Make vaccinate',
  },
  vi: {
    nextVaccine: 'Lịch tiêm đã đặt',
    emptyMessage: 'Không có lịch tiêm nào.',
    title: 'Hủy/đổi lịch hẹn',
    completedVaccine: 'Đánh dấu đã tiêm',
  },
  hi: {
    nextVaccine: 'बुक किए गए टीके',
    emptyMessage: 'कोई टीकाकरण निर्धारित नहीं है।',
    title: 'बुकिंग रद्द करें/बदलें',
    completedVaccine: 'टीका लगा हुआ दर्ज करें',
  },
  pt: {
    nextVaccine: 'Vacinações agendadas',
    emptyMessage: 'Não há vacinações agendadas.',
    title: 'Cancelar/alterar agendamento',
    completedVaccine: 'Marcar como tomada',
  },
  zh: {
    nextVaccine: '已预约的疫苗接种',
    emptyMessage: '没有预定的疫苗接种。',
    title: '取消/更改预约',
    completedVaccine: '标记为已接种',
  },
  ar: {
    nextVaccine: 'التطعيمات المحجوزة',
    emptyMessage: 'لا توجد تطعيمات مجدولة.',
    title: 'إلغاء/تغيير الحجز',
    completedVaccine: 'تسجيل إتمام التطعيم',
  },
};

export const registeredTexts: ScreenTexts<{ title: string; notification: string; registerMessage: string }> =
  {
    ja: {
      title: '登録済のワクチン',
      notification: '定期チェックが届いています。',
      registerMessage: '接種記録を登録してください。',
    },
    en: {
      title: 'Registered vaccination',
      notification: 'Regular check has arrived.',
      registerMessage: 'Please register your vaccination record.',
    },
    vi: {
      title: 'Vắc-xin đã đăng ký',
      notification: 'Có bản kiểm tra định kỳ mới.',
      registerMessage: 'Vui lòng ghi lại lần tiêm của bạn.',
    },
    hi: {
      title: 'पंजीकृत टीके',
      notification: 'नियमित जाँच आ गई है।',
      registerMessage: 'कृपया अपना टीकाकरण रिकॉर्ड दर्ज करें।',
    },
    pt: {
      title: 'Vacinas registradas',
      notification: 'Chegou uma verificação periódica.',
      registerMessage: 'Registre a sua vacinação.',
    },
    zh: {
      title: '已登记的疫苗',
      notification: '您有新的定期检查。',
      registerMessage: '请登记您的接种记录。',
    },
    ar: {
      title: 'اللقاحات المسجلة',
      notification: 'وصل فحص دوري.',
      registerMessage: 'يرجى تسجيل بيانات التطعيم.',
    },
  };
