import type { AppLanguage } from '@/i18n/language';
import type { ScreenTexts } from '@/i18n/useScreenTexts';

export const venueEntryTexts: ScreenTexts<{
  errorEmptyVenueCode: string;
  title: string;
  venueCode: string;
  register: string;
}> = {
  ja: {
    errorEmptyVenueCode: '該当の会場IDを入力してください',
    title: '二次元バーコードをスキャンするか、会場コードを入力してください。',
    venueCode: '会場コード',
    register: '登録する',
  },
  en: {
    errorEmptyVenueCode: 'Please enter the relevant venue ID',
    title: 'Scan the QR or enter the venue code.',
    venueCode: 'Venue code',
    register: 'register',
  },
  vi: {
    errorEmptyVenueCode: 'Vui lòng nhập mã địa điểm',
    title: 'Quét mã QR hoặc nhập mã địa điểm.',
    venueCode: 'Mã địa điểm',
    register: 'Đăng ký',
  },
  hi: {
    errorEmptyVenueCode: 'कृपया केंद्र का कोड दर्ज करें',
    title: 'QR कोड स्कैन करें या केंद्र का कोड दर्ज करें।',
    venueCode: 'केंद्र का कोड',
    register: 'दर्ज करें',
  },
  pt: {
    errorEmptyVenueCode: 'Digite o código do local',
    title: 'Escaneie o código QR ou digite o código do local.',
    venueCode: 'Código do local',
    register: 'Registrar',
  },
  zh: {
    errorEmptyVenueCode: '请输入会场代码',
    title: '请扫描二维码或输入会场代码。',
    venueCode: '会场代码',
    register: '登记',
  },
  ar: {
    errorEmptyVenueCode: 'يرجى إدخال رمز المكان',
    title: 'امسح رمز QR أو أدخل رمز المكان.',
    venueCode: 'رمز المكان',
    register: 'تسجيل',
  },
};

export const venueTexts: ScreenTexts<{
  title: string;
  message: string;
  makeReservation: string;
}> = {
  ja: {
    title: '会場情報の確認',
    message: '会場情報に誤りがないかご確認ください。',
    makeReservation: '予約する',
  },
  en: {
    title: 'Confirmation of venue information',
    message: 'Please check if the venue information is correct.',
    makeReservation: 'Make a reservation',
  },
  vi: {
    title: 'Xác nhận địa điểm',
    message: 'Vui lòng kiểm tra thông tin địa điểm.',
    makeReservation: 'Đặt lịch',
  },
  hi: {
    title: 'केंद्र की जानकारी की पुष्टि',
    message: 'कृपया जाँचें कि केंद्र की जानकारी सही है।',
    makeReservation: 'बुक करें',
  },
  pt: {
    title: 'Confirmação do local',
    message: 'Verifique se os dados do local estão corretos.',
    makeReservation: 'Agendar',
  },
  zh: { title: '确认会场信息', message: '请确认会场信息是否正确。', makeReservation: '预约' },
  ar: {
    title: 'تأكيد معلومات المكان',
    message: 'يرجى التحقق من صحة معلومات المكان.',
    makeReservation: 'حجز',
  },
};

/** What several screens of the booking say. */
export const bookingTexts: ScreenTexts<{ venueName: string; dateTime: string; returnBack: string }> = {
  ja: { venueName: '会場名', dateTime: '日時', returnBack: '前の画面に戻る' },
  en: { venueName: 'Venue name', dateTime: 'Date and time', returnBack: 'Return to the previous screen' },
  vi: { venueName: 'Tên địa điểm', dateTime: 'Ngày giờ', returnBack: 'Quay lại màn hình trước' },
  hi: { venueName: 'केंद्र का नाम', dateTime: 'तारीख और समय', returnBack: 'पिछली स्क्रीन पर लौटें' },
  pt: { venueName: 'Nome do local', dateTime: 'Data e hora', returnBack: 'Voltar à tela anterior' },
  zh: { venueName: '会场名称', dateTime: '日期时间', returnBack: '返回上一页' },
  ar: { venueName: 'اسم المكان', dateTime: 'التاريخ والوقت', returnBack: 'العودة إلى الشاشة السابقة' },
};

export const areaTexts: ScreenTexts<{ freeTextError: string; inputRequired: string; optionalInput: string }> =
  {
    ja: { freeTextError: '入力してください', inputRequired: '入力必須', optionalInput: '任意入力' },
    en: {
      freeTextError: 'Please enter a comment, it should not be empty.',
      inputRequired: 'Input require',
      optionalInput: 'Optional input',
    },
    vi: {
      freeTextError: 'Vui lòng nhập nội dung',
      inputRequired: 'Bắt buộc nhập',
      optionalInput: 'Không bắt buộc',
    },
    hi: { freeTextError: 'कृपया इसे भरें', inputRequired: 'भरना आवश्यक है', optionalInput: 'वैकल्पिक' },
    pt: {
      freeTextError: 'Preencha este campo',
      inputRequired: 'Obrigatório',
      optionalInput: 'Opcional',
    },
    zh: { freeTextError: '请输入内容', inputRequired: '必填', optionalInput: '选填' },
    ar: { freeTextError: 'يرجى ملء هذا الحقل', inputRequired: 'إلزامي', optionalInput: 'اختياري' },
  };

/** "{dose}" and "{date}" stand for the dose and the last day on which it can't be booked. */
export const slotTexts: ScreenTexts<{
  title: string;
  emptyMessage: string;
  search: string;
  nextVaccinationDate: string;
  /** Where the next dose is booked already */
  lastVaccinationDate: string;
  language: AppLanguage;
  reservation: string;
  reservationEnd: string;
}> = {
  ja: {
    title: '日程選択',
    emptyMessage: '予約可能な日程はありません。',
    search: 'カレンダーから探す',
    nextVaccinationDate: '※{dose}回目の接種は{date}以降です',
    lastVaccinationDate: '※{next}回目の予約があるため、{dose}回目の接種は{date}までです',
    language: 'ja',
    reservation: '予約する',
    reservationEnd: '予約終了',
  },
  en: {
    title: 'Schedule selection',
    emptyMessage: 'There are no dates available for reservation.',
    search: 'Search from the calendar',
    nextVaccinationDate: '* Dose {dose} can be had from {date}.',
    lastVaccinationDate: '* Dose {next} is booked, so dose {dose} can be had until {date}.',
    language: 'en',
    reservation: 'Make reservation',
    reservationEnd: 'Reservation end',
  },
  vi: {
    title: 'Chọn lịch',
    emptyMessage: 'Không có ngày nào có thể đặt.',
    search: 'Tìm trên lịch',
    nextVaccinationDate: '* Mũi {dose} có thể tiêm từ ngày {date}.',
    lastVaccinationDate: '* Vì mũi {next} đã được đặt lịch nên mũi {dose} có thể tiêm đến hết ngày {date}.',
    language: 'vi',
    reservation: 'Đặt lịch',
    reservationEnd: 'Đã hết chỗ',
  },
  hi: {
    title: 'तारीख चुनें',
    emptyMessage: 'बुकिंग के लिए कोई तारीख उपलब्ध नहीं है।',
    search: 'कैलेंडर में खोजें',
    nextVaccinationDate: '* खुराक {dose} {date} से लग सकती है।',
    lastVaccinationDate: '* खुराक {next} बुक है, इसलिए खुराक {dose} {date} तक ही लग सकती है।',
    language: 'hi',
    reservation: 'बुक करें',
    reservationEnd: 'जगह नहीं बची',
  },
  pt: {
    title: 'Escolha da data',
    emptyMessage: 'Não há datas disponíveis para agendamento.',
    search: 'Procurar no calendário',
    nextVaccinationDate: '* A {dose}ª dose é possível a partir de {date}.',
    lastVaccinationDate: '* Como a {next}ª dose está agendada, a {dose}ª dose é possível até {date}.',
    language: 'pt',
    reservation: 'Agendar',
    reservationEnd: 'Esgotado',
  },
  zh: {
    title: '选择日程',
    emptyMessage: '没有可预约的日程。',
    search: '从日历中查找',
    nextVaccinationDate: '※第{dose}次接种可自{date}起进行',
    lastVaccinationDate: '※由于已预约第{next}次接种，第{dose}次接种最迟可在{date}进行',
    language: 'zh',
    reservation: '预约',
    reservationEnd: '预约已满',
  },
  ar: {
    title: 'اختيار الموعد',
    emptyMessage: 'لا توجد مواعيد متاحة للحجز.',
    search: 'البحث في التقويم',
    nextVaccinationDate: '* الجرعة {dose} متاحة ابتداءً من {date}.',
    lastVaccinationDate: '* الجرعة {next} محجوزة، لذا تتاح الجرعة {dose} حتى {date}.',
    language: 'ar',
    reservation: 'حجز',
    reservationEnd: 'لا توجد أماكن',
  },
};

export const confirmationTexts: ScreenTexts<{
  title: string;
  subTitle: string;
  confirmReservation: string;
  returnDialogTitle: string;
  reservationCompleteed: string;
  returnBackHome: string;
  policy: string;
  agree: string;
}> = {
  ja: {
    title: '予約情報の確認',
    subTitle: '会場情報、日時に誤りがないかご確認ください。',
    confirmReservation: '予約を確定する',
    returnDialogTitle: '予約が完了しました',
    reservationCompleteed: '予約内容が確定されました。変更等は確認ページから行えます。',
    returnBackHome: 'ワクチン接種記録画面に戻る',
    policy: '個人情報の取り扱い方針 ',
    agree: 'に同意する',
  },
  en: {
    title: 'Confirmation of reservation information',
    subTitle: 'Please check the venue information and the date and time for any mistakes.',
    confirmReservation: 'Confirm your reservation',
    returnDialogTitle: 'Reservation completed',
    reservationCompleteed:
      'Your reservation has been confirmed. Any changes can be made on the confirmation page.',
    returnBackHome: 'Return to vaccination record screen',
    policy: 'Personal information policy ',
    agree: ' agree',
  },
  vi: {
    title: 'Xác nhận thông tin đặt lịch',
    subTitle: 'Vui lòng kiểm tra địa điểm và ngày giờ.',
    confirmReservation: 'Xác nhận đặt lịch',
    returnDialogTitle: 'Đã đặt lịch',
    reservationCompleteed: 'Lịch hẹn đã được xác nhận. Bạn có thể thay đổi ở trang lịch hẹn.',
    returnBackHome: 'Quay lại sổ tiêm chủng',
    policy: 'Chính sách thông tin cá nhân ',
    agree: ': tôi đồng ý',
  },
  hi: {
    title: 'बुकिंग की जानकारी की पुष्टि',
    subTitle: 'कृपया केंद्र, तारीख और समय की जाँच करें।',
    confirmReservation: 'बुकिंग की पुष्टि करें',
    returnDialogTitle: 'बुकिंग हो गई',
    reservationCompleteed: 'आपकी बुकिंग की पुष्टि हो गई है। बदलाव बुकिंग पेज से किए जा सकते हैं।',
    returnBackHome: 'टीकाकरण रिकॉर्ड पर लौटें',
    policy: 'व्यक्तिगत जानकारी नीति ',
    agree: 'से सहमत हूँ',
  },
  pt: {
    title: 'Confirmação do agendamento',
    subTitle: 'Verifique o local, a data e a hora.',
    confirmReservation: 'Confirmar agendamento',
    returnDialogTitle: 'Agendamento concluído',
    reservationCompleteed: 'O seu agendamento foi confirmado. Você pode alterá-lo na página do agendamento.',
    returnBackHome: 'Voltar à caderneta de vacinação',
    policy: 'Política de dados pessoais ',
    agree: ': concordo',
  },
  zh: {
    title: '确认预约信息',
    subTitle: '请确认会场信息和日期时间是否正确。',
    confirmReservation: '确定预约',
    returnDialogTitle: '预约完成',
    reservationCompleteed: '预约内容已确定。如需更改，请前往预约确认页面。',
    returnBackHome: '返回疫苗接种记录',
    policy: '个人信息处理方针 ',
    agree: '：同意',
  },
  ar: {
    title: 'تأكيد معلومات الحجز',
    subTitle: 'يرجى التحقق من المكان والتاريخ والوقت.',
    confirmReservation: 'تأكيد الحجز',
    returnDialogTitle: 'تم الحجز',
    reservationCompleteed: 'تم تأكيد حجزك. يمكنك تعديله من صفحة الحجز.',
    returnBackHome: 'العودة إلى سجل التطعيم',
    policy: 'سياسة المعلومات الشخصية ',
    agree: ': أوافق',
  },
};

export const changeTexts: ScreenTexts<{
  title: string;
  subTitle: string;
  updateReservation: string;
  confirmButton: string;
  cancelMessage: string;
  cancelButton: string;
  cancelReservation: string;
  okButton: string;
}> = {
  ja: {
    title: 'あなたの予約状況',
    subTitle: '以下の内容で予約されています。',
    updateReservation: '予約の変更',
    confirmButton: '予約の取り消し',
    cancelMessage: '予約を解除します。一度取り消すと再度の予約が必要です。よろしいですか？',
    cancelButton: 'キャンセル',
    cancelReservation: '予約を取り消し',
    okButton: 'OK',
  },
  en: {
    title: 'Your reservation status',
    subTitle: 'It is reserved with the following contents.',
    updateReservation: 'Update Reservation',
    confirmButton: 'Cancellation of reservation',
    cancelMessage:
      'Cancel the reservation. If you cancel once, you will need to make a reservation again. Is it OK?',
    cancelButton: 'CANCEL',
    cancelReservation: 'CANCEL RESERVATION',
    okButton: 'OK',
  },
  vi: {
    title: 'Lịch hẹn của bạn',
    subTitle: 'Bạn đã đặt lịch với nội dung sau.',
    updateReservation: 'Đổi lịch hẹn',
    confirmButton: 'Hủy lịch hẹn',
    cancelMessage: 'Lịch hẹn sẽ bị hủy và bạn phải đặt lại nếu cần. Bạn đồng ý không?',
    cancelButton: 'Quay lại',
    cancelReservation: 'Hủy lịch hẹn',
    okButton: 'OK',
  },
  hi: {
    title: 'आपकी बुकिंग',
    subTitle: 'आपकी बुकिंग इस प्रकार है।',
    updateReservation: 'बुकिंग बदलें',
    confirmButton: 'बुकिंग रद्द करना',
    cancelMessage: 'बुकिंग रद्द की जाएगी। इसके बाद आपको फिर से बुकिंग करनी होगी। क्या यह ठीक है?',
    cancelButton: 'वापस',
    cancelReservation: 'बुकिंग रद्द करें',
    okButton: 'OK',
  },
  pt: {
    title: 'O seu agendamento',
    subTitle: 'O seu agendamento tem os seguintes dados.',
    updateReservation: 'Alterar agendamento',
    confirmButton: 'Cancelamento do agendamento',
    cancelMessage: 'O agendamento será cancelado e será preciso agendar novamente. Deseja continuar?',
    cancelButton: 'Voltar',
    cancelReservation: 'Cancelar agendamento',
    okButton: 'OK',
  },
  zh: {
    title: '您的预约情况',
    subTitle: '您的预约内容如下。',
    updateReservation: '更改预约',
    confirmButton: '取消预约',
    cancelMessage: '将取消预约。取消后需要重新预约。可以吗？',
    cancelButton: '返回',
    cancelReservation: '确定取消',
    okButton: 'OK',
  },
  ar: {
    title: 'حالة حجزك',
    subTitle: 'تفاصيل حجزك كما يلي.',
    updateReservation: 'تغيير الحجز',
    confirmButton: 'إلغاء الحجز',
    cancelMessage: 'سيُلغى الحجز وستحتاج إلى الحجز من جديد. هل توافق؟',
    cancelButton: 'رجوع',
    cancelReservation: 'تأكيد الإلغاء',
    okButton: 'OK',
  },
};
