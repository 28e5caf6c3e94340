import type { ScreenTexts } from '@/i18n/useScreenTexts';

type Key = 'chooseMember' | 'whoseTemperatures' | 'allHistory' | 'sent' | 'toHome' | 'freeComment';

/** What the records of several checks say alike. */
export const sharedTexts: ScreenTexts<Record<Key, string>> = {
  ja: {
    chooseMember: 'ユーザーを選択',
    whoseTemperatures: '体温チェック結果を表示するユーザーを選択してください。',
    allHistory: '全てのデータをみる',
    sent: '回答が送信されました',
    toHome: 'ホーム画面に戻る',
    freeComment: 'フリーコメント : ',
  },
  en: {
    chooseMember: 'Select a user from the list below.',
    whoseTemperatures: 'Select the user to view the temperature check results.',
    allHistory: 'All history',
    sent: 'Answer has been sent',
    toHome: 'Back to home screen',
    freeComment: 'Free comment : ',
  },
  vi: {
    chooseMember: 'Chọn người dùng',
    whoseTemperatures: 'Hãy chọn người dùng để xem kết quả kiểm tra nhiệt độ.',
    allHistory: 'Xem tất cả dữ liệu',
    sent: 'Đã gửi câu trả lời',
    toHome: 'Về màn hình chính',
    freeComment: 'Ghi chú : ',
  },
  hi: {
    chooseMember: 'उपयोगकर्ता चुनें',
    whoseTemperatures: 'जिनके तापमान की जाँच देखनी है, उन्हें चुनें।',
    allHistory: 'पूरा डेटा देखें',
    sent: 'उत्तर भेज दिया गया',
    toHome: 'होम स्क्रीन पर लौटें',
    freeComment: 'टिप्पणी : ',
  },
  pt: {
    chooseMember: 'Selecione um usuário',
    whoseTemperatures: 'Selecione o usuário cujas medições de temperatura deseja ver.',
    allHistory: 'Ver todos os dados',
    sent: 'Resposta enviada',
    toHome: 'Voltar à tela inicial',
    freeComment: 'Comentário : ',
  },
  zh: {
    chooseMember: '选择用户',
    whoseTemperatures: '请选择要查看体温检查结果的用户。',
    allHistory: '查看全部数据',
    sent: '回答已发送',
    toHome: '返回主页',
    freeComment: '自由填写 : ',
  },
  ar: {
    chooseMember: 'اختر المستخدم',
    whoseTemperatures: 'اختر المستخدم لعرض نتائج قياس حرارته.',
    allHistory: 'عرض كل البيانات',
    sent: 'تم إرسال الإجابة',
    toHome: 'العودة إلى الشاشة الرئيسية',
    freeComment: 'تعليق : ',
  },
};
