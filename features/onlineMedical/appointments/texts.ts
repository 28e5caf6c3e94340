import type { ScreenTexts } from '@/i18n/useScreenTexts';

const japaneseCard = {
  txt_stt: '予約番号：',
  txt_registerNumberTitle: '下記ボタンから、マイナンバーカードの登録にお進みください。',
  txt_register: '登録',
  txt_registerNumberDesc:
    '※本サービスのご利用には事前にマイナンバーカードの健康保険証利用の登録が必要です。まだ登録がお済みでない方は、\u00a0マイナポータルサイトで登録するようにお願いします。',
  /** The part of the description that leads to the portal */
  txt_registerNumberDescHighlight: 'マイナポータルサイト',
  txt_onlineMedicalConsented: 'オンライン診療同意済み',
  txt_insuranceCardRegisterd: '保険番号・保険証登録済み',
  txt_myNumberCardRegister: 'マイナンバーカード登録済み',
  txt_renewOrDeleteInsurance: '保険証の更新・削除',
  txt_updateOrWithdrawConsent: '同意の更新・取り消し',
  txt_copie: 'コピーしました',
};

const japaneseDetail = {
  ...japaneseCard,
  txt_title: '予約状況の確認',
  txt_datetime_title: '予約日時',
  txt_datetime_note: '※開始時間は前後することがありますので、ご了承ください。',
  txt_call_title: 'ビデオ通話リンク',
  txt_call_pending: 'リンクはまだ届いていません。届きしだい、ここに表示されます。',
  txt_enter_meet: '入室する',
  txt_call_reminder: '{time}には、入室してください。',
  txt_call_note:
    'お手元に、Tavroに登録された身分証（写真付きが望ましい）・保険証・公的助成受給書等をご用意ください。',
  txt_description:
    '※予約の変更は、下部の「予約キャンセル」から、一度予約をキャンセルして、再度予約をしてください。\n※予約のキャンセルは、開始1時間前までしかできません。',
  txt_guideline_view: 'オンライン診療についての説明を見る',
  txt_cancel_reservation: '予約キャンセル',
  txt_cancel_reservation_title: '予約のキャンセル',
  txt_cancel_reservation_mesg: '{time}からの予約を本当にキャンセルしますか？',
  txt_no: 'いいえ',
  txt_ok: 'はい',
  txt_error: 'エラー',
};

export type DetailTexts = typeof japaneseDetail;

export const detailTexts: ScreenTexts<DetailTexts> = {
  ja: japaneseDetail,
  en: {
    txt_title: 'Check reservation status',
    txt_datetime_title: 'Reservation date and time',
    txt_stt: 'Reservation number: ',
    txt_datetime_note: '※Please note that the start time may vary.',
    txt_call_title: 'Video call link',
    txt_call_pending: 'The link has yet to come. It will appear here.',
    txt_enter_meet: 'Enter the room',
    txt_call_reminder: 'Please enter the room at {time}.',
    txt_call_note:
      'Please have your Tavro-registered ID (preferably with a photo), insurance card, public subsidy receipt, etc. on hand.',
    txt_registerNumberTitle: 'Click the button below to proceed to register your My Number card.',
    txt_register: 'Register',
    txt_registerNumberDesc:
      '*To use this service, you must first register your My Number card as a health insurance card. If you have not yet registered, please register on the My Number Portal Site.',
    txt_registerNumberDescHighlight: 'My Number Portal Site',
    txt_onlineMedicalConsented: 'Consent to online medical treatment granted',
    txt_insuranceCardRegisterd: 'Insurance number and insurance card registered',
    txt_myNumberCardRegister: 'My Number card registered',
    txt_renewOrDeleteInsurance: 'Update or delete insurance card',
    txt_updateOrWithdrawConsent: 'Update or cancel consent',
    txt_description:
      '*If you wish to change your reservation, please cancel your reservation and make a new reservation from the "Cancel Reservation" button at the bottom. \n*Reservations can only be canceled up to 1 hour before the start.',
    txt_guideline_view: 'See explanation about online medical treatment',
    txt_cancel_reservation: 'Cancel reservation',
    txt_cancel_reservation_title: 'Cancellation of reservation',
    txt_cancel_reservation_mesg: 'Are you sure you want to cancel your reservation from {time}?',
    txt_no: 'No',
    txt_ok: 'Yes',
    txt_error: 'Error',
    txt_copie: 'copied',
  },
  vi: {
    txt_title: 'Kiểm tra tình trạng đặt lịch',
    txt_datetime_title: 'Ngày giờ đặt lịch',
    txt_stt: 'Mã đặt lịch: ',
    txt_datetime_note: '※Xin lưu ý thời gian bắt đầu có thể thay đổi.',
    txt_call_title: 'Liên kết cuộc gọi video',
    txt_call_pending: 'Chưa có liên kết. Liên kết sẽ hiển thị tại đây khi có.',
    txt_enter_meet: 'Vào phòng',
    txt_call_reminder: 'Vui lòng vào phòng lúc {time}.',
    txt_call_note:
      'Vui lòng chuẩn bị sẵn giấy tờ tùy thân đã đăng ký với Tavro (nên có ảnh), thẻ bảo hiểm, giấy chứng nhận trợ cấp, v.v.',
    txt_registerNumberTitle: 'Vui lòng đăng ký thẻ My Number bằng nút bên dưới.',
    txt_register: 'Đăng ký',
    txt_registerNumberDesc:
      '※Để sử dụng dịch vụ này, bạn cần đăng ký trước việc dùng thẻ My Number làm thẻ bảo hiểm y tế. Nếu chưa đăng ký, vui lòng đăng ký trên trang Mynaportal.',
    txt_registerNumberDescHighlight: 'trang Mynaportal',
    txt_onlineMedicalConsented: 'Đã đồng ý khám trực tuyến',
    txt_insuranceCardRegisterd: 'Đã đăng ký số và thẻ bảo hiểm',
    txt_myNumberCardRegister: 'Đã đăng ký thẻ My Number',
    txt_renewOrDeleteInsurance: 'Cập nhật hoặc xóa thẻ bảo hiểm',
    txt_updateOrWithdrawConsent: 'Cập nhật hoặc rút lại đồng ý',
    txt_description:
      '※Để thay đổi lịch hẹn, vui lòng hủy bằng "Hủy lịch hẹn" bên dưới rồi đặt lại.\n※Chỉ có thể hủy lịch hẹn trước giờ bắt đầu ít nhất 1 tiếng.',
    txt_guideline_view: 'Xem giải thích về khám bệnh trực tuyến',
    txt_cancel_reservation: 'Hủy lịch hẹn',
    txt_cancel_reservation_title: 'Hủy lịch hẹn',
    txt_cancel_reservation_mesg: 'Bạn có chắc muốn hủy lịch hẹn {time} không?',
    txt_no: 'Không',
    txt_ok: 'Có',
    txt_error: 'Lỗi',
    txt_copie: 'Đã sao chép',
  },
  hi: {
    ...japaneseCard,
    txt_title: 'अपॉइंटमेंट की स्थिति देखें',
    txt_datetime_title: 'अपॉइंटमेंट की तारीख और समय',
    txt_datetime_note: '※कृपया ध्यान दें कि शुरू होने का समय थोड़ा बदल सकता है।',
    txt_call_title: 'वीडियो कॉल लिंक',
    txt_call_pending: 'लिंक अभी नहीं आया है। आते ही यहाँ दिखेगा।',
    txt_enter_meet: 'कक्ष में प्रवेश करें',
    txt_call_reminder: 'कृपया {time} बजे कक्ष में प्रवेश करें।',
    txt_call_note:
      'कृपया Tavro में पंजीकृत पहचान पत्र (फ़ोटो वाला बेहतर), बीमा कार्ड और सार्वजनिक सहायता प्रमाणपत्र अपने पास रखें।',
    txt_description:
      '※अपॉइंटमेंट बदलने के लिए, नीचे "अपॉइंटमेंट रद्द करें" से उसे रद्द करके दोबारा बुक करें।\n※अपॉइंटमेंट शुरू होने से 1 घंटा पहले तक ही रद्द किया जा सकता है।',
    txt_guideline_view: 'ऑनलाइन चिकित्सा के बारे में जानकारी देखें',
    txt_cancel_reservation: 'अपॉइंटमेंट रद्द करें',
    txt_cancel_reservation_title: 'अपॉइंटमेंट रद्द करना',
    txt_cancel_reservation_mesg: 'क्या आप वाकई {time} का अपॉइंटमेंट रद्द करना चाहते हैं?',
    txt_no: 'नहीं',
    txt_ok: 'हाँ',
    txt_error: 'त्रुटि',
  },
  pt: {
    ...japaneseCard,
    txt_title: 'Verificar o agendamento',
    txt_datetime_title: 'Data e hora do agendamento',
    txt_datetime_note: '※O horário de início pode variar.',
    txt_call_title: 'Link da chamada de vídeo',
    txt_call_pending: 'O link ainda não chegou. Ele aparecerá aqui.',
    txt_enter_meet: 'Entrar na sala',
    txt_call_reminder: 'Entre na sala às {time}.',
    txt_call_note:
      'Tenha em mãos o documento de identidade registrado no Tavro (de preferência com foto), o cartão do seguro, o certificado de auxílio público etc.',
    txt_description:
      '※Para alterar o agendamento, cancele-o em "Cancelar agendamento" abaixo e agende novamente.\n※O cancelamento só é possível até 1 hora antes do início.',
    txt_guideline_view: 'Ver a explicação sobre a consulta on-line',
    txt_cancel_reservation: 'Cancelar agendamento',
    txt_cancel_reservation_title: 'Cancelamento do agendamento',
    txt_cancel_reservation_mesg: 'Deseja mesmo cancelar o agendamento de {time}?',
    txt_no: 'Não',
    txt_ok: 'Sim',
    txt_error: 'Erro',
  },
  zh: {
    ...japaneseCard,
    txt_title: '确认预约情况',
    txt_datetime_title: '预约日期和时间',
    txt_datetime_note: '※开始时间可能会有所变动，敬请谅解。',
    txt_call_title: '视频通话链接',
    txt_call_pending: '链接尚未送达。送达后将显示在此处。',
    txt_enter_meet: '进入房间',
    txt_call_reminder: '请在{time}进入房间。',
    txt_call_note: '请准备好在Tavro登记的身份证件（最好带照片）、保险证和公共补助证明等。',
    txt_description:
      '※如需更改预约，请先通过下方的“取消预约”取消，然后重新预约。\n※预约最迟只能在开始前1小时取消。',
    txt_guideline_view: '查看在线诊疗说明',
    txt_cancel_reservation: '取消预约',
    txt_cancel_reservation_title: '取消预约',
    txt_cancel_reservation_mesg: '确定要取消{time}的预约吗？',
    txt_no: '否',
    txt_ok: '是',
    txt_error: '错误',
  },
  ar: {
    ...japaneseCard,
    txt_title: 'التحقق من حالة الحجز',
    txt_datetime_title: 'تاريخ ووقت الحجز',
    txt_datetime_note: '※يرجى العلم بأن وقت البدء قد يتغير.',
    txt_call_title: 'رابط مكالمة الفيديو',
    txt_call_pending: 'لم يصل الرابط بعد. سيظهر هنا فور وصوله.',
    txt_enter_meet: 'دخول الغرفة',
    txt_call_reminder: 'يرجى دخول الغرفة في الساعة {time}.',
    txt_call_note:
      'يرجى تجهيز الهوية المسجلة في Tavro (ويفضل أن تكون بصورة) وبطاقة التأمين وشهادة الإعانة العامة وغيرها.',
    txt_description:
      '※لتغيير الحجز، يرجى إلغاؤه من "إلغاء الحجز" في الأسفل ثم الحجز من جديد.\n※لا يمكن إلغاء الحجز إلا قبل ساعة من البدء على الأقل.',
    txt_guideline_view: 'عرض شرح العلاج عبر الإنترنت',
    txt_cancel_reservation: 'إلغاء الحجز',
    txt_cancel_reservation_title: 'إلغاء الحجز',
    txt_cancel_reservation_mesg: 'هل تريد حقًا إلغاء حجز {time}؟',
    txt_no: 'لا',
    txt_ok: 'نعم',
    txt_error: 'خطأ',
  },
};

export const cancelledTexts: ScreenTexts<
  Record<'txt_message' | 'txt_note' | 'txt_reservation_create', string>
> = {
  ja: {
    txt_message: '予約をキャンセルしました。',
    txt_note: '※再度予約をされる場合には、下のボタンから予約の作成画面に行き、予約を行なってください。',
    txt_reservation_create: '予約の作成画面',
  },
  en: {
    txt_message: 'I canceled my reservation.',
    txt_note:
      '*If you would like to make a reservation again, please use the button below to go to the reservation creation screen and make a reservation.',
    txt_reservation_create: 'Reservation creation screen',
  },
  vi: {
    txt_message: 'Đã hủy lịch hẹn.',
    txt_note: '※Nếu muốn đặt lại, vui lòng dùng nút bên dưới để đến màn hình đặt lịch.',
    txt_reservation_create: 'Màn hình đặt lịch',
  },
  hi: {
    txt_message: 'अपॉइंटमेंट रद्द कर दिया गया।',
    txt_note: '※दोबारा बुक करने के लिए, कृपया नीचे दिए गए बटन से बुकिंग स्क्रीन पर जाएँ।',
    txt_reservation_create: 'बुकिंग स्क्रीन',
  },
  pt: {
    txt_message: 'O agendamento foi cancelado.',
    txt_note: '※Para agendar novamente, use o botão abaixo para ir à tela de agendamento.',
    txt_reservation_create: 'Tela de agendamento',
  },
  zh: {
    txt_message: '预约已取消。',
    txt_note: '※如需重新预约，请通过下方按钮前往预约页面。',
    txt_reservation_create: '预约页面',
  },
  ar: {
    txt_message: 'تم إلغاء الحجز.',
    txt_note: '※إذا أردت الحجز مرة أخرى، فيرجى استخدام الزر أدناه للانتقال إلى شاشة الحجز.',
    txt_reservation_create: 'شاشة الحجز',
  },
};

const japaneseIntention = {
  cancel: 'キャンセル',
  next: '登録',
  cancelConfirmTitle: '保存されません',
  cancelConfirmMsg: '入力した情報は保存されません。\nよろしいですか？',
  successTitle: '変更を保存',
  successMsg: 'ユーザー情報を更新しました。',
  yes: 'はい',
  no: 'いいえ',
  ok: 'OK',
};

export const intentionTexts: ScreenTexts<typeof japaneseIntention> = {
  ja: japaneseIntention,
  en: {
    cancel: 'Cancel',
    next: 'Register',
    cancelConfirmTitle: 'Not saved',
    cancelConfirmMsg: 'The information you entered will not be saved.\nAre you sure?',
    successTitle: 'Save changes',
    successMsg: 'Your user information has been updated.',
    yes: 'Yes',
    no: 'No',
    ok: 'OK',
  },
  vi: {
    cancel: 'Hủy',
    next: 'Đăng ký',
    cancelConfirmTitle: 'Chưa được lưu',
    cancelConfirmMsg: 'Thông tin đã nhập sẽ không được lưu.\nBạn có chắc không?',
    successTitle: 'Lưu thay đổi',
    successMsg: 'Thông tin người dùng đã được cập nhật.',
    yes: 'Có',
    no: 'Không',
    ok: 'OK',
  },
  hi: japaneseIntention,
  pt: japaneseIntention,
  zh: japaneseIntention,
  ar: japaneseIntention,
};
