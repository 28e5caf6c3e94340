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

type RowKey = 'startDate' | 'requester' | 'toPlay';

/** Of one result in the list. */
export const resultTexts: ScreenTexts<Record<RowKey, string>> = {
  ja: {
    startDate: '実施開始日',
    requester: '実施依頼者',
    toPlay: 'に実施',
  },
  en: {
    startDate: 'Start date',
    requester: 'Requester',
    toPlay: '(Implementation date)',
  },
  vi: {
    startDate: 'Ngày bắt đầu',
    requester: 'Người yêu cầu',
    toPlay: ' (ngày thực hiện)',
  },
  hi: {
    startDate: 'आरंभ तिथि',
    requester: 'अनुरोधकर्ता',
    toPlay: ' (उत्तर की तिथि)',
  },
  pt: {
    startDate: 'Data de início',
    requester: 'Solicitante',
    toPlay: ' (data da resposta)',
  },
  zh: {
    startDate: '开始日期',
    requester: '请求者',
    toPlay: '实施',
  },
  ar: {
    startDate: 'تاريخ البدء',
    requester: 'مقدم الطلب',
    toPlay: ' (تاريخ الإجراء)',
  },
};
