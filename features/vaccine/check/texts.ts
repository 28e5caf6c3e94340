import type { ScreenTexts } from '@/i18n/useScreenTexts';

export const checkListTexts: ScreenTexts<{ title: string; answered: string; unanswered: string }> = {
  ja: { title: '定期チェックの記録', answered: '回答済', unanswered: '未回答' },
  en: { title: 'Record of regular check', answered: 'Answered', unanswered: 'Unanswered' },
  vi: { title: 'Các lần kiểm tra định kỳ', answered: 'Đã trả lời', unanswered: 'Chưa trả lời' },
  hi: { title: 'नियमित जाँच का रिकॉर्ड', answered: 'उत्तर दिया', unanswered: 'उत्तर शेष' },
  pt: { title: 'Registro das verificações', answered: 'Respondida', unanswered: 'Não respondida' },
  zh: { title: '定期检查记录', answered: '已回答', unanswered: '未回答' },
  ar: { title: 'سجل الفحص الدوري', answered: 'تمت الإجابة', unanswered: 'بدون إجابة' },
};

export const interviewTexts: ScreenTexts<{ title: string; sendAnswer: string }> = {
  ja: { title: 'ワクチン定期チェック', sendAnswer: '回答を送信する' },
  en: { title: 'Vaccine regular check', sendAnswer: 'Send your answers' },
  vi: { title: 'Kiểm tra định kỳ sau tiêm', sendAnswer: 'Gửi câu trả lời' },
  hi: { title: 'टीके के बाद की नियमित जाँच', sendAnswer: 'उत्तर भेजें' },
  pt: { title: 'Verificação após a vacina', sendAnswer: 'Enviar respostas' },
  zh: { title: '疫苗定期检查', sendAnswer: '发送回答' },
  ar: { title: 'الفحص الدوري بعد التطعيم', sendAnswer: 'إرسال الإجابات' },
};

/** The labels by which the server's options are known; not to be reworded. */
export const optionLabels: ScreenTexts<{ no: string; other: string }> = {
  ja: { no: 'いいえ', other: 'その他' },
  en: { no: 'No', other: 'Other' },
  vi: { no: 'Không', other: 'Khác' },
  hi: { no: 'नहीं', other: 'अन्य' },
  pt: { no: 'não', other: 'os outros' },
  zh: { no: '不', other: '其他' },
  ar: { no: 'لا', other: 'آخر' },
};

export const resultTexts: ScreenTexts<{
  title: string;
  tabVaccineAdvice: string;
  tabVaccineHistory: string;
  regularCheck: string;
  editData: string;
  noAdvice: string;
  patientName: string;
  vaccineName: string;
  manufacturerName: string;
  inoculationDate: string;
  symptoms: string;
}> = {
  ja: {
    title: '問診結果',
    tabVaccineAdvice: 'アドバイス',
    tabVaccineHistory: '問診履歴',
    regularCheck: '定期体調チェック',
    editData: 'データの編集',
    noAdvice: '症状がなくても不安な場合は、医師の診察を受けてください。',
    patientName: '患者名',
    vaccineName: 'ワクチン名',
    manufacturerName: 'メーカー',
    inoculationDate: '接種日',
    symptoms: '症状',
  },
  en: {
    title: 'Questionnaire results',
    tabVaccineAdvice: 'Advice',
    tabVaccineHistory: 'Interview history',
    regularCheck: 'Regular physical condition check',
    editData: 'Edit Data',
    noAdvice: 'If you have no symptoms but still feel uneasy, please use a medical consultation.',
    patientName: 'Patient name',
    vaccineName: 'Vaccine name',
    manufacturerName: 'Manufacturer',
    inoculationDate: 'Vaccination date',
    symptoms: 'Symptom',
  },
  vi: {
    title: 'Kết quả thăm hỏi',
    tabVaccineAdvice: 'Lời khuyên',
    tabVaccineHistory: 'Câu trả lời',
    regularCheck: 'Kiểm tra sức khỏe định kỳ',
    editData: 'Sửa dữ liệu',
    noAdvice: 'Nếu không có triệu chứng nhưng vẫn lo lắng, hãy đi khám bác sĩ.',
    patientName: 'Tên bệnh nhân',
    vaccineName: 'Tên vắc-xin',
    manufacturerName: 'Nhà sản xuất',
    inoculationDate: 'Ngày tiêm',
    symptoms: 'Triệu chứng',
  },
  hi: {
    title: 'प्रश्नावली का परिणाम',
    tabVaccineAdvice: 'सलाह',
    tabVaccineHistory: 'दिए गए उत्तर',
    regularCheck: 'नियमित स्वास्थ्य जाँच',
    editData: 'उत्तर बदलें',
    noAdvice: 'यदि लक्षण न होने पर भी चिंता हो, तो कृपया डॉक्टर से मिलें।',
    patientName: 'मरीज़ का नाम',
    vaccineName: 'टीके का नाम',
    manufacturerName: 'निर्माता',
    inoculationDate: 'टीके की तारीख',
    symptoms: 'लक्षण',
  },
  pt: {
    title: 'Resultado do questionário',
    tabVaccineAdvice: 'Conselhos',
    tabVaccineHistory: 'Respostas',
    regularCheck: 'Verificação periódica de saúde',
    editData: 'Editar dados',
    noAdvice: 'Se não tem sintomas mas continua preocupado, consulte um médico.',
    patientName: 'Nome do paciente',
    vaccineName: 'Nome da vacina',
    manufacturerName: 'Fabricante',
    inoculationDate: 'Data da vacinação',
    symptoms: 'Sintomas',
  },
  zh: {
    title: '问诊结果',
    tabVaccineAdvice: '建议',
    tabVaccineHistory: '问诊记录',
    regularCheck: '定期健康检查',
    editData: '编辑数据',
    noAdvice: '即使没有症状，如仍感不安，请就医咨询。',
    patientName: '患者姓名',
    vaccineName: '疫苗名称',
    manufacturerName: '生产厂家',
    inoculationDate: '接种日期',
    symptoms: '症状',
  },
  ar: {
    title: 'نتيجة الاستبيان',
    tabVaccineAdvice: 'نصائح',
    tabVaccineHistory: 'سجل الإجابات',
    regularCheck: 'الفحص الصحي الدوري',
    editData: 'تعديل البيانات',
    noAdvice: 'إذا لم تكن لديك أعراض لكنك ما زلت قلقًا، فيرجى استشارة الطبيب.',
    patientName: 'اسم المريض',
    vaccineName: 'اسم اللقاح',
    manufacturerName: 'الشركة المصنعة',
    inoculationDate: 'تاريخ التطعيم',
    symptoms: 'الأعراض',
  },
};
