import type { ScreenTexts } from '@/i18n/useScreenTexts';

/** The last four of a count follow its number at once. */
export const recordTexts: ScreenTexts<{
  txtConsultationHistory: string;
  txtStressCheck: string;
  txtSchoolCheck1: string;
  txtSchoolCheckNofify1: string;
  txtTemperature: string;
  txtVaccineRecords: string;
  txtQuestionnaire: string;
  txtMentalCheck: string;
  txtHealthCondition: string;
  txtWaitingForMoreThanResponse: string;
  txtWaitingForAResponse: string;
  txtMoreThanReplyReceived: string;
  txtReceivedReply: string;
  txtEnteredTemperatureYet: string;
  txtReceivedConfirmationNotice: string;
  txtOnlineMedicalConsultationHistory: string;
}> = {
  ja: {
    txtConsultationHistory: '相談履歴',
    txtStressCheck: 'ストレスチェック',
    txtSchoolCheck1: '学校への連絡 / 健康観察',
    txtSchoolCheckNofify1: '学校への連絡はお済みですか？',
    txtTemperature: '体温チェック',
    txtVaccineRecords: 'ワクチン記録',
    txtQuestionnaire: 'アンケート',
    txtMentalCheck: 'こころの健康観察',
    txtHealthCondition: '自宅療養者向け健康観察',
    txtWaitingForMoreThanResponse: '件以上の回答待ち',
    txtWaitingForAResponse: '件の回答待ち',
    txtMoreThanReplyReceived: '件以上の返信が届いています',
    txtReceivedReply: '件の返信が届いています',
    txtEnteredTemperatureYet: '体温・体調の入力はお済みですか？',
    txtReceivedConfirmationNotice: '確認通知が届いております',
    txtOnlineMedicalConsultationHistory: 'オンライン診療',
  },
  en: {
    txtConsultationHistory: 'Consultation history',
    txtStressCheck: 'Stress check',
    txtSchoolCheck1: 'School Contact / Health Observation',
    txtSchoolCheckNofify1: 'Have you contacted the school yet?',
    txtTemperature: 'Check your temperature',
    txtVaccineRecords: 'Vaccine records',
    txtQuestionnaire: 'Questionnaire',
    txtMentalCheck: 'Mental check',
    txtHealthCondition: 'Health observation for home care',
    txtWaitingForMoreThanResponse: ' waiting for more than response',
    txtWaitingForAResponse: ' waiting for response',
    txtMoreThanReplyReceived: ' more than one reply has been received.',
    txtReceivedReply: ' received reply',
    txtEnteredTemperatureYet: 'Have you entered your temperature and physical condition yet?',
    txtReceivedConfirmationNotice: 'You have received a confirmation notice.',
    txtOnlineMedicalConsultationHistory: 'Online medical treatment history',
  },
  vi: {
    txtConsultationHistory: 'Lịch sử tư vấn',
    txtStressCheck: 'Kiểm tra căng thẳng',
    txtSchoolCheck1: 'Liên lạc với trường / Theo dõi sức khỏe',
    txtSchoolCheckNofify1: 'Bạn đã liên lạc với trường chưa?',
    txtTemperature: 'Kiểm tra thân nhiệt',
    txtVaccineRecords: 'Hồ sơ tiêm chủng',
    txtQuestionnaire: 'Khảo sát',
    txtMentalCheck: 'Theo dõi sức khỏe tinh thần',
    txtHealthCondition: 'Theo dõi sức khỏe cho người điều trị tại nhà',
    txtWaitingForMoreThanResponse: ' tư vấn trở lên đang chờ trả lời',
    txtWaitingForAResponse: ' tư vấn đang chờ trả lời',
    txtMoreThanReplyReceived: ' câu trả lời trở lên đã đến',
    txtReceivedReply: ' câu trả lời đã đến',
    txtEnteredTemperatureYet: 'Bạn đã nhập thân nhiệt và tình trạng sức khỏe chưa?',
    txtReceivedConfirmationNotice: 'Bạn có một thông báo xác nhận.',
    txtOnlineMedicalConsultationHistory: 'Khám bệnh trực tuyến',
  },
  hi: {
    txtConsultationHistory: 'परामर्श का इतिहास',
    txtStressCheck: 'तनाव जाँच',
    txtSchoolCheck1: 'स्कूल से संपर्क / स्वास्थ्य निगरानी',
    txtSchoolCheckNofify1: 'क्या आपने स्कूल को सूचित कर दिया है?',
    txtTemperature: 'तापमान जाँच',
    txtVaccineRecords: 'टीकों का रिकॉर्ड',
    txtQuestionnaire: 'प्रश्नावली',
    txtMentalCheck: 'मानसिक स्वास्थ्य निगरानी',
    txtHealthCondition: 'घर पर इलाज करा रहे लोगों की स्वास्थ्य निगरानी',
    txtWaitingForMoreThanResponse: ' या अधिक उत्तरों की प्रतीक्षा है',
    txtWaitingForAResponse: ' उत्तर की प्रतीक्षा है',
    txtMoreThanReplyReceived: ' या अधिक उत्तर आए हैं',
    txtReceivedReply: ' उत्तर प्राप्त',
    txtEnteredTemperatureYet: 'क्या आपने तापमान और अपनी हालत दर्ज कर दी है?',
    txtReceivedConfirmationNotice: 'आपके लिए एक पुष्टि सूचना आई है।',
    txtOnlineMedicalConsultationHistory: 'ऑनलाइन इलाज',
  },
  pt: {
    txtConsultationHistory: 'Histórico de consultas',
    txtStressCheck: 'Teste de estresse',
    txtSchoolCheck1: 'Contato com a escola / Observação de saúde',
    txtSchoolCheckNofify1: 'Já entrou em contato com a escola?',
    txtTemperature: 'Verificação da temperatura',
    txtVaccineRecords: 'Registros de vacinação',
    txtQuestionnaire: 'Questionário',
    txtMentalCheck: 'Observação da saúde mental',
    txtHealthCondition: 'Observação de saúde para tratamento em casa',
    txtWaitingForMoreThanResponse: ' ou mais consultas aguardando resposta',
    txtWaitingForAResponse: ' consulta(s) aguardando resposta',
    txtMoreThanReplyReceived: ' ou mais respostas recebidas',
    txtReceivedReply: ' resposta(s) recebida(s)',
    txtEnteredTemperatureYet: 'Já informou a temperatura e o seu estado físico?',
    txtReceivedConfirmationNotice: 'Você recebeu um aviso de confirmação.',
    txtOnlineMedicalConsultationHistory: 'Consulta médica on-line',
  },
  zh: {
    txtConsultationHistory: '咨询记录',
    txtStressCheck: '压力检查',
    txtSchoolCheck1: '联系学校 / 健康观察',
    txtSchoolCheckNofify1: '您联系学校了吗？',
    txtTemperature: '体温检测',
    txtVaccineRecords: '疫苗记录',
    txtQuestionnaire: '问卷调查',
    txtMentalCheck: '心理健康观察',
    txtHealthCondition: '居家疗养者健康观察',
    txtWaitingForMoreThanResponse: '条以上咨询等待答复',
    txtWaitingForAResponse: '条咨询等待答复',
    txtMoreThanReplyReceived: '条以上答复已送达',
    txtReceivedReply: '条答复已送达',
    txtEnteredTemperatureYet: '您填写体温和身体状况了吗？',
    txtReceivedConfirmationNotice: '您有一条确认通知。',
    txtOnlineMedicalConsultationHistory: '在线诊疗',
  },
  ar: {
    txtConsultationHistory: 'سجل الاستشارات',
    txtStressCheck: 'فحص التوتر',
    txtSchoolCheck1: 'التواصل مع المدرسة / المتابعة الصحية',
    txtSchoolCheckNofify1: 'هل تواصلت مع المدرسة؟',
    txtTemperature: 'فحص الحرارة',
    txtVaccineRecords: 'سجل التطعيمات',
    txtQuestionnaire: 'استبيان',
    txtMentalCheck: 'متابعة الصحة النفسية',
    txtHealthCondition: 'المتابعة الصحية لمن يتعالجون في المنزل',
    txtWaitingForMoreThanResponse: ' أو أكثر (استشارات بانتظار الرد)',
    txtWaitingForAResponse: ' (استشارات بانتظار الرد)',
    txtMoreThanReplyReceived: ' أو أكثر (ردود واردة)',
    txtReceivedReply: ' (ردود واردة)',
    txtEnteredTemperatureYet: 'هل أدخلت حرارتك وحالتك الصحية؟',
    txtReceivedConfirmationNotice: 'وصلك إشعار تأكيد.',
    txtOnlineMedicalConsultationHistory: 'العلاج عبر الإنترنت',
  },
};
