import type { ScreenTexts } from '@/i18n/useScreenTexts';

type ListKey = 'title' | 'patientTitle' | 'patientMessage' | 'emptyRecord';

export const resultListTexts: ScreenTexts<Record<ListKey, string>> = {
  ja: {
    title: 'こころの健康観察結果',
    patientTitle: 'ユーザーを選択',
    patientMessage: 'こころの健康観察を表示するユーザーを選択してください。',
    emptyRecord: '結果はありません',
  },
  en: {
    title: 'Mental Health Observation Results',
    patientTitle: 'Select User',
    patientMessage: 'Select the users for whom you would like to view mental health observations.',
    emptyRecord: 'No survey available',
  },
  vi: {
    title: 'Kết quả theo dõi sức khỏe tinh thần',
    patientTitle: 'Chọn người dùng',
    patientMessage: 'Hãy chọn người dùng để xem kết quả theo dõi sức khỏe tinh thần.',
    emptyRecord: 'Chưa có kết quả',
  },
  hi: {
    title: 'मानसिक स्वास्थ्य निगरानी के परिणाम',
    patientTitle: 'उपयोगकर्ता चुनें',
    patientMessage: 'जिनका मानसिक स्वास्थ्य निगरानी देखनी है, उन्हें चुनें।',
    emptyRecord: 'कोई परिणाम नहीं है',
  },
  pt: {
    title: 'Resultados da observação da saúde mental',
    patientTitle: 'Selecione um usuário',
    patientMessage: 'Selecione o usuário cuja observação da saúde mental deseja ver.',
    emptyRecord: 'Nenhum resultado',
  },
  zh: {
    title: '心理健康观察结果',
    patientTitle: '选择用户',
    patientMessage: '请选择要查看心理健康观察的用户。',
    emptyRecord: '没有结果',
  },
  ar: {
    title: 'نتائج متابعة الصحة النفسية',
    patientTitle: 'اختر المستخدم',
    patientMessage: 'اختر المستخدم لعرض متابعة صحته النفسية.',
    emptyRecord: 'لا توجد نتائج',
  },
};

type RowKey = 'startDate' | 'requester' | 'toPlay' | 'favorable' | 'attention';

/** Of one result: its row in the list and its grades. */
export const resultTexts: ScreenTexts<Record<RowKey, string>> = {
  ja: {
    startDate: '実施開始日',
    requester: '実施依頼者',
    toPlay: 'に実施',
    favorable: '良好',
    attention: '配慮',
  },
  en: {
    startDate: 'Start date',
    requester: 'Requester',
    toPlay: '(Implementation date)',
    favorable: 'Favorable',
    attention: 'Attention',
  },
  vi: {
    startDate: 'Ngày bắt đầu',
    requester: 'Người yêu cầu',
    toPlay: ' (ngày thực hiện)',
    favorable: 'Tốt',
    attention: 'Cần chú ý',
  },
  hi: {
    startDate: 'आरंभ तिथि',
    requester: 'अनुरोधकर्ता',
    toPlay: ' (उत्तर की तिथि)',
    favorable: 'अच्छा',
    attention: 'ध्यान दें',
  },
  pt: {
    startDate: 'Data de início',
    requester: 'Solicitante',
    toPlay: ' (data da resposta)',
    favorable: 'Favorável',
    attention: 'Atenção',
  },
  zh: {
    startDate: '开始日期',
    requester: '请求者',
    toPlay: '实施',
    favorable: '良好',
    attention: '需关注',
  },
  ar: {
    startDate: 'تاريخ البدء',
    requester: 'مقدم الطلب',
    toPlay: ' (تاريخ الإجراء)',
    favorable: 'جيد',
    attention: 'يحتاج إلى عناية',
  },
};

type DetailKey =
  | 'title'
  | 'schoolCounselorBtn'
  | 'sentDisableBtn'
  | 'dialogTitle'
  | 'dialogDescription'
  | 'txtCancel'
  | 'txtSend';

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
