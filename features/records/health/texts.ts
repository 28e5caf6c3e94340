import type { ScreenTexts } from '@/i18n/useScreenTexts';

type Key = 'title' | 'chooseMember' | 'history' | 'empty' | 'detail' | 'toList' | 'addAnother';

export const observationTexts: ScreenTexts<Record<Key, string>> = {
  ja: {
    title: '自宅療養者向け健康観察',
    chooseMember: 'ユーザーを選択してください。',
    history: '最近の登録データ',
    empty: 'データはありません。',
    detail: '登録データ詳細',
    toList: '一覧画面に戻る',
    addAnother: '続けて健康観察を入力する',
  },
  en: {
    title: 'Health observation for home care',
    chooseMember: 'Please select a user.',
    history: 'Recently registered data',
    empty: 'No data available.',
    detail: 'Registration Data Details',
    toList: 'Back to list screen',
    addAnother: 'Continue to enter health observations.',
  },
  vi: {
    title: 'Theo dõi sức khỏe tại nhà',
    chooseMember: 'Vui lòng chọn người dùng.',
    history: 'Dữ liệu đăng ký gần đây',
    empty: 'Không có dữ liệu.',
    detail: 'Chi tiết dữ liệu',
    toList: 'Về danh sách',
    addAnother: 'Tiếp tục nhập theo dõi sức khỏe',
  },
  hi: {
    title: 'घर पर स्वास्थ्य निगरानी',
    chooseMember: 'कृपया उपयोगकर्ता चुनें।',
    history: 'हाल का दर्ज डेटा',
    empty: 'कोई डेटा नहीं है।',
    detail: 'दर्ज डेटा का विवरण',
    toList: 'सूची पर लौटें',
    addAnother: 'एक और स्वास्थ्य निगरानी दर्ज करें',
  },
  pt: {
    title: 'Observação da saúde em casa',
    chooseMember: 'Selecione um usuário.',
    history: 'Dados registrados recentemente',
    empty: 'Não há dados.',
    detail: 'Detalhes do registro',
    toList: 'Voltar à lista',
    addAnother: 'Registrar outra observação da saúde',
  },
  zh: {
    title: '居家疗养健康观察',
    chooseMember: '请选择用户。',
    history: '最近的登记数据',
    empty: '没有数据。',
    detail: '登记数据详情',
    toList: '返回列表',
    addAnother: '继续输入健康观察',
  },
  ar: {
    title: 'متابعة الصحة في المنزل',
    chooseMember: 'يرجى اختيار المستخدم.',
    history: 'أحدث البيانات المسجلة',
    empty: 'لا توجد بيانات.',
    detail: 'تفاصيل البيانات المسجلة',
    toList: 'العودة إلى القائمة',
    addAnother: 'إدخال متابعة صحية أخرى',
  },
};
