import type { ScreenTexts } from '@/i18n/useScreenTexts';

type ListKey =
  'guidance1' | 'guidance2' | 'goToHistory' | 'startDate' | 'requester' | 'deadlineForReply' | 'dates';

/** Of the requests; `dates` is the language in which their dates are written. */
export const listTexts: ScreenTexts<Record<ListKey, string>> = {
  ja: {
    guidance1: 'こころの健康観察の実施依頼が来ています。',
    guidance2: '現在こころの健康観察実施依頼はありません。',
    goToHistory: '過去の実施記録を見る',
    startDate: '実施開始日',
    requester: '実施依頼者',
    deadlineForReply: '回答期限',
    dates: 'ja',
  },
  en: {
    guidance1: 'A request to conduct a mental health observation has been received.',
    guidance2: 'There are currently no mental health observation requests.',
    goToHistory: 'View past implementation records',
    startDate: 'Start date',
    requester: 'Requester',
    deadlineForReply: 'Deadline',
    dates: 'en',
  },
  vi: {
    guidance1: 'Bạn có yêu cầu thực hiện theo dõi sức khỏe tinh thần.',
    guidance2: 'Hiện không có yêu cầu theo dõi sức khỏe tinh thần nào.',
    goToHistory: 'Xem các lần thực hiện trước',
    startDate: 'Ngày bắt đầu',
    requester: 'Người yêu cầu',
    deadlineForReply: 'Hạn trả lời',
    dates: 'vi',
  },
  hi: {
    guidance1: 'मानसिक स्वास्थ्य निगरानी का अनुरोध आया है।',
    guidance2: 'अभी मानसिक स्वास्थ्य निगरानी का कोई अनुरोध नहीं है।',
    goToHistory: 'पिछले रिकॉर्ड देखें',
    startDate: 'आरंभ तिथि',
    requester: 'अनुरोधकर्ता',
    deadlineForReply: 'उत्तर की अंतिम तिथि',
    dates: 'hi',
  },
  pt: {
    guidance1: 'Você recebeu um pedido de observação da saúde mental.',
    guidance2: 'No momento não há pedidos de observação da saúde mental.',
    goToHistory: 'Ver os registros anteriores',
    startDate: 'Data de início',
    requester: 'Solicitante',
    deadlineForReply: 'Prazo de resposta',
    dates: 'pt',
  },
  zh: {
    guidance1: '您收到了心理健康观察的实施请求。',
    guidance2: '目前没有心理健康观察的实施请求。',
    goToHistory: '查看过去的实施记录',
    startDate: '开始日期',
    requester: '请求者',
    deadlineForReply: '回答期限',
    dates: 'zh',
  },
  ar: {
    guidance1: 'وصل طلب لإجراء متابعة الصحة النفسية.',
    guidance2: 'لا توجد حاليًا طلبات لمتابعة الصحة النفسية.',
    goToHistory: 'عرض السجلات السابقة',
    startDate: 'تاريخ البدء',
    requester: 'مقدم الطلب',
    deadlineForReply: 'الموعد النهائي للرد',
    dates: 'ar',
  },
};

/** Of the notice that a request has ended. */
export const expiredTexts: ScreenTexts<string> = {
  ja: 'こちらのこころの健康観察は期限切れです。',
  en: 'This Kokoro Health Observation has expired.',
  vi: 'Lần theo dõi sức khỏe tinh thần này đã hết hạn.',
  hi: 'इस मानसिक स्वास्थ्य निगरानी की समय सीमा समाप्त हो गई है।',
  pt: 'O prazo desta observação da saúde mental terminou.',
  zh: '此心理健康观察已过期。',
  ar: 'انتهت مهلة متابعة الصحة النفسية هذه.',
};

type ChatKey =
  'txt_send_button' | 'txt_alert' | 'txt_error_alert' | 'txt_pls_play' | 'txt_empty' | 'language';

/** Of the chat; `language` is the one in which its questions are asked for. */
export const chatTexts: ScreenTexts<Record<ChatKey, string>> = {
  ja: {
    txt_send_button: 'この内容で送信する',
    txt_alert: 'こころの健康観察の回答を受け付けました。',
    txt_error_alert: 'こころの健康観察の回答送信時にエラーが発生しました。',
    txt_pls_play: 'を実施してください。',
    txt_empty: 'こころの健康観察の質問と回答が用意されていません。',
    language: 'ja',
  },
  en: {
    txt_send_button: 'Send with this content',
    txt_alert: 'Responses to mental health observations were accepted.',
    txt_error_alert: 'An error occurred while submitting your mental health observation response.',
    txt_pls_play: 'to be implemented.',
    txt_empty: 'Mental health observation questions and answers are not provided.',
    language: 'en',
  },
  vi: {
    txt_send_button: 'Gửi với nội dung này',
    txt_alert: 'Đã nhận câu trả lời theo dõi sức khỏe tinh thần.',
    txt_error_alert: 'Đã xảy ra lỗi khi gửi câu trả lời theo dõi sức khỏe tinh thần.',
    txt_pls_play: ' – vui lòng thực hiện.',
    txt_empty: 'Chưa có câu hỏi và câu trả lời theo dõi sức khỏe tinh thần.',
    language: 'vi',
  },
  hi: {
    txt_send_button: 'यही उत्तर भेजें',
    txt_alert: 'मानसिक स्वास्थ्य निगरानी के उत्तर प्राप्त हो गए।',
    txt_error_alert: 'मानसिक स्वास्थ्य निगरानी के उत्तर भेजते समय त्रुटि हुई।',
    txt_pls_play: ' – कृपया इसे पूरा करें।',
    txt_empty: 'मानसिक स्वास्थ्य निगरानी के प्रश्न और उत्तर उपलब्ध नहीं हैं।',
    language: 'hi',
  },
  pt: {
    txt_send_button: 'Enviar com este conteúdo',
    txt_alert: 'As respostas da observação da saúde mental foram recebidas.',
    txt_error_alert: 'Ocorreu um erro ao enviar as respostas da observação da saúde mental.',
    txt_pls_play: ' – por favor, responda.',
    txt_empty: 'Não há perguntas e respostas de observação da saúde mental.',
    language: 'pt',
  },
  zh: {
    txt_send_button: '以此内容发送',
    txt_alert: '已收到心理健康观察的回答。',
    txt_error_alert: '发送心理健康观察的回答时发生错误。',
    txt_pls_play: '，请实施。',
    txt_empty: '尚未准备心理健康观察的问题和回答。',
    language: 'zh',
  },
  ar: {
    txt_send_button: 'إرسال بهذا المحتوى',
    txt_alert: 'تم استلام إجابات متابعة الصحة النفسية.',
    txt_error_alert: 'حدث خطأ أثناء إرسال إجابات متابعة الصحة النفسية.',
    txt_pls_play: ' – يرجى الإجابة.',
    txt_empty: 'لم يتم إعداد أسئلة وإجابات متابعة الصحة النفسية.',
    language: 'ar',
  },
};

/** The two grades of a result. */
export const gradeTexts: ScreenTexts<Record<'favorable' | 'attention', string>> = {
  ja: { favorable: '良好', attention: '配慮' },
  en: { favorable: 'Favorable', attention: 'Attention' },
  vi: { favorable: 'Tốt', attention: 'Cần chú ý' },
  hi: { favorable: 'अच्छा', attention: 'ध्यान दें' },
  pt: { favorable: 'Favorável', attention: 'Atenção' },
  zh: { favorable: '良好', attention: '需关注' },
  ar: { favorable: 'جيد', attention: 'يحتاج إلى عناية' },
};

type DetailKey =
  | 'title'
  | 'schoolCounselorBtn'
  | 'sentDisableBtn'
  | 'dialogTitle'
  | 'dialogDescription'
  | 'txtCancel'
  | 'txtSend';

/** Of a result. */
export const detailTexts: ScreenTexts<Record<DetailKey, string>> = {
  ja: {
    title: '結果報告',
    schoolCounselorBtn: '学校にスクールカウンセラー\n予約希望を送信しますか？',
    sentDisableBtn: 'カウンセリング予約希望送信済',
    dialogTitle: 'スクールカウンセラー予約希望',
    dialogDescription: 'スクールカウンセラー予約希望を学校に送信します。よろしいですか？',
    txtCancel: 'キャンセル',
    txtSend: '送信',
  },
  en: {
    title: 'Mental Check Observation Results',
    schoolCounselorBtn: 'School Counselor at School Would you like to submit an appointment request?',
    sentDisableBtn: 'Counseling Appointment Request Submitted',
    dialogTitle: 'School Counselor Appointment Request',
    dialogDescription: 'I am submitting a school counselor appointment request to the school. Are you sure?',
    txtCancel: 'Cancel',
    txtSend: 'Send',
  },
  vi: {
    title: 'Báo cáo kết quả',
    schoolCounselorBtn: 'Gửi cho trường yêu cầu hẹn gặp chuyên viên tư vấn học đường?',
    sentDisableBtn: 'Đã gửi yêu cầu hẹn tư vấn',
    dialogTitle: 'Hẹn gặp chuyên viên tư vấn học đường',
    dialogDescription: 'Yêu cầu hẹn gặp chuyên viên tư vấn sẽ được gửi đến trường. Bạn có đồng ý không?',
    txtCancel: 'Hủy',
    txtSend: 'Gửi',
  },
  hi: {
    title: 'परिणाम रिपोर्ट',
    schoolCounselorBtn: 'क्या स्कूल काउंसलर से मिलने का अनुरोध स्कूल को भेजें?',
    sentDisableBtn: 'काउंसलिंग का अनुरोध भेजा जा चुका है',
    dialogTitle: 'स्कूल काउंसलर से मिलने का अनुरोध',
    dialogDescription: 'स्कूल काउंसलर से मिलने का अनुरोध स्कूल को भेजा जाएगा। क्या यह ठीक है?',
    txtCancel: 'रद्द करें',
    txtSend: 'भेजें',
  },
  pt: {
    title: 'Relatório do resultado',
    schoolCounselorBtn: 'Pedir à escola um horário com o orientador escolar?',
    sentDisableBtn: 'Pedido de orientação enviado',
    dialogTitle: 'Pedido de horário com o orientador escolar',
    dialogDescription: 'O pedido de horário com o orientador será enviado à escola. Deseja continuar?',
    txtCancel: 'Cancelar',
    txtSend: 'Enviar',
  },
  zh: {
    title: '结果报告',
    schoolCounselorBtn: '要向学校发送学校心理辅导员的预约申请吗？',
    sentDisableBtn: '已发送心理辅导预约申请',
    dialogTitle: '学校心理辅导员预约申请',
    dialogDescription: '将向学校发送学校心理辅导员的预约申请。确定吗？',
    txtCancel: '取消',
    txtSend: '发送',
  },
  ar: {
    title: 'تقرير النتيجة',
    schoolCounselorBtn: 'هل تريد إرسال طلب موعد مع المرشد المدرسي إلى المدرسة؟',
    sentDisableBtn: 'تم إرسال طلب موعد الإرشاد',
    dialogTitle: 'طلب موعد مع المرشد المدرسي',
    dialogDescription: 'سيُرسل إلى المدرسة طلب موعد مع المرشد المدرسي. هل توافق؟',
    txtCancel: 'إلغاء',
    txtSend: 'إرسال',
  },
};
