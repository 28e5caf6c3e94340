import type { ScreenTexts } from '@/i18n/useScreenTexts';

type ScreenKey = 'txt_title' | 'txt_select_patient_title' | 'txt_select_patient_mesg' | 'txt_no_data';
type CardKey =
  | 'txt_doctor_charge'
  | 'txt_examination_result'
  | 'txt_pre_medicine'
  | 'txt_total_fee'
  | 'txt_status_fee'
  | 'txt_presc_type';

export const historyTexts: ScreenTexts<Record<ScreenKey, string>> = {
  ja: {
    txt_title: 'オンライン診療履歴',
    txt_select_patient_title: 'ユーザーを選択',
    txt_select_patient_mesg: 'オンライン診療の履歴を表示するユーザーを選択してください。',
    txt_no_data: '履歴はありません',
  },
  en: {
    txt_title: 'Online medical history',
    txt_select_patient_title: 'Select a user from the list below.',
    txt_select_patient_mesg: 'Please choose the user whose online medical history you want to see.',
    txt_no_data: 'No history',
  },
  vi: {
    txt_title: 'Lịch sử khám trực tuyến',
    txt_select_patient_title: 'Chọn người dùng',
    txt_select_patient_mesg: 'Vui lòng chọn người dùng để xem lịch sử khám trực tuyến.',
    txt_no_data: 'Không có lịch sử',
  },
  hi: {
    txt_title: 'ऑनलाइन चिकित्सा इतिहास',
    txt_select_patient_title: 'उपयोगकर्ता चुनें',
    txt_select_patient_mesg: 'कृपया वह उपयोगकर्ता चुनें जिसका ऑनलाइन चिकित्सा इतिहास देखना है।',
    txt_no_data: 'कोई इतिहास नहीं है',
  },
  pt: {
    txt_title: 'Histórico de consultas on-line',
    txt_select_patient_title: 'Selecionar usuário',
    txt_select_patient_mesg: 'Selecione o usuário cujo histórico de consultas on-line deseja ver.',
    txt_no_data: 'Nenhum histórico',
  },
  zh: {
    txt_title: '在线诊疗记录',
    txt_select_patient_title: '选择用户',
    txt_select_patient_mesg: '请选择要查看在线诊疗记录的用户。',
    txt_no_data: '没有记录',
  },
  ar: {
    txt_title: 'سجل العلاج عبر الإنترنت',
    txt_select_patient_title: 'اختيار المستخدم',
    txt_select_patient_mesg: 'يرجى اختيار المستخدم الذي تريد عرض سجل علاجه عبر الإنترنت.',
    txt_no_data: 'لا يوجد سجل',
  },
};

export const finishedTexts: ScreenTexts<Record<CardKey, string>> = {
  ja: {
    txt_doctor_charge: '担当医師：',
    txt_examination_result: '受診理由',
    txt_pre_medicine: '処方されたお薬',
    txt_total_fee: '今回のお支払い金額は',
    txt_status_fee: 'でした',
    txt_presc_type: '薬',
  },
  en: {
    txt_doctor_charge: 'Doctor in charge:',
    txt_examination_result: 'Reason for consultation',
    txt_pre_medicine: 'prescribed medicine',
    txt_total_fee: 'The payment amount this time is',
    txt_status_fee: 'was',
    txt_presc_type: 'medicine',
  },
  vi: {
    txt_doctor_charge: 'Bác sĩ phụ trách: ',
    txt_examination_result: 'Lý do khám',
    txt_pre_medicine: 'Thuốc được kê đơn',
    txt_total_fee: 'Số tiền thanh toán lần này là',
    txt_status_fee: '',
    txt_presc_type: ' (thuốc)',
  },
  hi: {
    txt_doctor_charge: 'प्रभारी चिकित्सक: ',
    txt_examination_result: 'परामर्श का कारण',
    txt_pre_medicine: 'निर्धारित दवाएँ',
    txt_total_fee: 'इस बार की भुगतान राशि',
    txt_status_fee: 'थी',
    txt_presc_type: ' (दवा)',
  },
  pt: {
    txt_doctor_charge: 'Médico responsável: ',
    txt_examination_result: 'Motivo da consulta',
    txt_pre_medicine: 'Medicamentos receitados',
    txt_total_fee: 'O valor pago desta vez foi de',
    txt_status_fee: '',
    txt_presc_type: ' (medicamento)',
  },
  zh: {
    txt_doctor_charge: '主治医生：',
    txt_examination_result: '就诊原因',
    txt_pre_medicine: '处方药',
    txt_total_fee: '本次支付金额为',
    txt_status_fee: '',
    txt_presc_type: '药',
  },
  ar: {
    txt_doctor_charge: 'الطبيب المسؤول: ',
    txt_examination_result: 'سبب الاستشارة',
    txt_pre_medicine: 'الأدوية الموصوفة',
    txt_total_fee: 'المبلغ المدفوع هذه المرة هو',
    txt_status_fee: '',
    txt_presc_type: ' (دواء)',
  },
};
