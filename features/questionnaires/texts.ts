import type { ScreenTexts } from '@/i18n/useScreenTexts';

type Key = 'title' | 'patientTitle' | 'patientMessage' | 'emptyRecord';

/** Of the list of questionnaires. */
export const listTexts: ScreenTexts<Record<Key, string>> = {
  ja: {
    title: 'アンケート',
    patientTitle: 'ユーザーを選択',
    patientMessage: 'アンケートを表示するユーザーを選択してください。',
    emptyRecord: 'アンケートはありません',
  },
  en: {
    title: 'Questionnaire',
    patientTitle: 'Select User',
    patientMessage: 'Select the users to whom you would like to display the survey.',
    emptyRecord: 'No survey available',
  },
  vi: {
    title: 'Bảng câu hỏi',
    patientTitle: 'Chọn người dùng',
    patientMessage: 'Vui lòng chọn người dùng để hiển thị bảng câu hỏi.',
    emptyRecord: 'Không có bảng câu hỏi nào',
  },
  hi: {
    title: 'प्रश्नावली',
    patientTitle: 'उपयोगकर्ता चुनें',
    patientMessage: 'कृपया वह उपयोगकर्ता चुनें जिसकी प्रश्नावलियाँ देखनी हैं।',
    emptyRecord: 'कोई प्रश्नावली नहीं है',
  },
  pt: {
    title: 'Questionário',
    patientTitle: 'Selecionar usuário',
    patientMessage: 'Selecione o usuário cujos questionários deseja ver.',
    emptyRecord: 'Não há questionários',
  },
  zh: {
    title: '问卷调查',
    patientTitle: '选择用户',
    patientMessage: '请选择要显示问卷的用户。',
    emptyRecord: '没有问卷',
  },
  ar: {
    title: 'الاستبيان',
    patientTitle: 'اختيار المستخدم',
    patientMessage: 'يرجى اختيار المستخدم الذي تريد عرض استبياناته.',
    emptyRecord: 'لا توجد استبيانات',
  },
};
