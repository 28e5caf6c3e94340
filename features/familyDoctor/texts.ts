import type { ScreenTexts } from '@/i18n/useScreenTexts';

interface DialogTexts {
  registTitle: string;
  /** Follows the hospital's name, as `unregistDescription` does. */
  registDescription: string;
  registBtn: string;
  unregistTitle: string;
  unregistDescription: string;
  unregistBtn: string;
  cancelBtn: string;
}

export const dialogTexts: ScreenTexts<DialogTexts> = {
  ja: {
    registTitle: 'かかりつけ医の登録',
    registDescription: 'をかかりつけ医に登録します。よろしいですか？',
    registBtn: '登録',
    unregistTitle: 'かかりつけ医の登録解除',
    unregistDescription: 'のかかりつけ医の登録を解除いたします。本当によろしいですか？',
    unregistBtn: '登録を解除',
    cancelBtn: 'キャンセル',
  },
  en: {
    registTitle: 'Family Doctor Registration',
    registDescription: 'I register as a family doctor. Are you sure?',
    registBtn: 'Registration',
    unregistTitle: 'Unregistration of family doctor',
    unregistDescription: 'I would like to cancel my registration as a family physician. Are you sure?',
    unregistBtn: 'Unregister',
    cancelBtn: 'Cancel',
  },
  vi: {
    registTitle: 'Đăng ký bác sĩ gia đình',
    registDescription: ' sẽ được đăng ký làm bác sĩ gia đình. Bạn có chắc không?',
    registBtn: 'Đăng ký',
    unregistTitle: 'Hủy đăng ký bác sĩ gia đình',
    unregistDescription: ' sẽ không còn là bác sĩ gia đình. Bạn có chắc không?',
    unregistBtn: 'Hủy đăng ký',
    cancelBtn: 'Quay lại',
  },
  hi: {
    registTitle: 'पारिवारिक चिकित्सक का पंजीकरण',
    registDescription: ' को पारिवारिक चिकित्सक के रूप में पंजीकृत किया जाएगा। क्या आप सहमत हैं?',
    registBtn: 'पंजीकरण',
    unregistTitle: 'पारिवारिक चिकित्सक का पंजीकरण रद्द करना',
    unregistDescription: ' का पारिवारिक चिकित्सक के रूप में पंजीकरण रद्द किया जाएगा। क्या आप सहमत हैं?',
    unregistBtn: 'पंजीकरण रद्द करें',
    cancelBtn: 'वापस',
  },
  pt: {
    registTitle: 'Registro de médico de família',
    registDescription: ' será registrado como médico de família. Tem certeza?',
    registBtn: 'Registrar',
    unregistTitle: 'Cancelamento do médico de família',
    unregistDescription: ' deixará de ser o médico de família. Tem certeza?',
    unregistBtn: 'Cancelar registro',
    cancelBtn: 'Voltar',
  },
  zh: {
    registTitle: '家庭医生登记',
    registDescription: '将登记为家庭医生。确定吗？',
    registBtn: '登记',
    unregistTitle: '取消家庭医生登记',
    unregistDescription: '的家庭医生登记将被取消。确定吗？',
    unregistBtn: '取消登记',
    cancelBtn: '返回',
  },
  ar: {
    registTitle: 'تسجيل طبيب الأسرة',
    registDescription: ' سيُسجَّل كطبيب للأسرة. هل أنت متأكد؟',
    registBtn: 'تسجيل',
    unregistTitle: 'إلغاء تسجيل طبيب الأسرة',
    unregistDescription: ' لن يبقى طبيبًا للأسرة. هل أنت متأكد؟',
    unregistBtn: 'إلغاء التسجيل',
    cancelBtn: 'رجوع',
  },
};

interface DetailTexts {
  familyDoctor: string;
  registBtn: string;
  unableShare: string;
  ableShare: string;
  unregistBtn: string;
  open: string;
  close: string;
  tabDetail: string;
  tabDoctor: string;
  viewGoogleMap: string;
  notFoundDoctor: string;
}

export const detailTexts: ScreenTexts<DetailTexts> = {
  ja: {
    familyDoctor: 'かかりつけ医',
    registBtn: 'かかりつけ医登録',
    unableShare: 'この病院は情報共有ができません。',
    ableShare: 'この病院は情報共有が可能です。',
    unregistBtn: 'かかりつけ医登録を解除',
    open: '営業中',
    close: '営業終了',
    tabDetail: '詳細',
    tabDoctor: '医師一覧',
    viewGoogleMap: 'Googleマップで見る',
    notFoundDoctor: '医師が見つかりませんでした。',
  },
  en: {
    familyDoctor: 'Family doctor',
    registBtn: 'Family Doctor Registration',
    unableShare: 'This hospital is unable to share information.',
    ableShare: 'This hospital can share information.',
    unregistBtn: 'Unregister as a family doctor',
    open: 'Open',
    close: 'Close',
    tabDetail: 'Detail',
    tabDoctor: 'Doctor list',
    viewGoogleMap: 'View on Google Map',
    notFoundDoctor: 'No doctor found.',
  },
  vi: {
    familyDoctor: 'Bác sĩ gia đình',
    registBtn: 'Đăng ký bác sĩ gia đình',
    unableShare: 'Bệnh viện này không thể chia sẻ thông tin.',
    ableShare: 'Bệnh viện này có thể chia sẻ thông tin.',
    unregistBtn: 'Hủy đăng ký bác sĩ gia đình',
    open: 'Đang mở cửa',
    close: 'Đã đóng cửa',
    tabDetail: 'Chi tiết',
    tabDoctor: 'Danh sách bác sĩ',
    viewGoogleMap: 'Xem trên Google Maps',
    notFoundDoctor: 'Không tìm thấy bác sĩ.',
  },
  hi: {
    familyDoctor: 'पारिवारिक चिकित्सक',
    registBtn: 'पारिवारिक चिकित्सक पंजीकरण',
    unableShare: 'यह अस्पताल जानकारी साझा नहीं कर सकता।',
    ableShare: 'यह अस्पताल जानकारी साझा कर सकता है।',
    unregistBtn: 'पारिवारिक चिकित्सक पंजीकरण रद्द करें',
    open: 'खुला है',
    close: 'बंद है',
    tabDetail: 'विवरण',
    tabDoctor: 'डॉक्टरों की सूची',
    viewGoogleMap: 'Google Maps पर देखें',
    notFoundDoctor: 'कोई डॉक्टर नहीं मिला।',
  },
  pt: {
    familyDoctor: 'Médico de família',
    registBtn: 'Registrar médico de família',
    unableShare: 'Este hospital não pode compartilhar informações.',
    ableShare: 'Este hospital pode compartilhar informações.',
    unregistBtn: 'Cancelar registro do médico de família',
    open: 'Aberto',
    close: 'Fechado',
    tabDetail: 'Detalhes',
    tabDoctor: 'Lista de médicos',
    viewGoogleMap: 'Ver no Google Maps',
    notFoundDoctor: 'Nenhum médico encontrado.',
  },
  zh: {
    familyDoctor: '家庭医生',
    registBtn: '登记为家庭医生',
    unableShare: '该医院无法共享信息。',
    ableShare: '该医院可以共享信息。',
    unregistBtn: '取消家庭医生登记',
    open: '接诊中',
    close: '已停诊',
    tabDetail: '详情',
    tabDoctor: '医生列表',
    viewGoogleMap: '在Google地图上查看',
    notFoundDoctor: '未找到医生。',
  },
  ar: {
    familyDoctor: 'طبيب الأسرة',
    registBtn: 'تسجيل كطبيب للأسرة',
    unableShare: 'لا يمكن لهذا المستشفى مشاركة المعلومات.',
    ableShare: 'يمكن لهذا المستشفى مشاركة المعلومات.',
    unregistBtn: 'إلغاء تسجيل طبيب الأسرة',
    open: 'مفتوح',
    close: 'مغلق',
    tabDetail: 'التفاصيل',
    tabDoctor: 'قائمة الأطباء',
    viewGoogleMap: 'عرض على خرائط Google',
    notFoundDoctor: 'لم يتم العثور على طبيب.',
  },
};

interface ListTexts {
  title: string;
  description: string;
  familyDoctorSelection: string;
  notPossible: string;
  skipBtn: string;
}

export const listTexts: ScreenTexts<ListTexts> = {
  ja: {
    title: 'かかりつけ医管理',
    description: 'かかりつけ医選択から、かかりつけ医を選択してください。',
    familyDoctorSelection: 'かかりつけ医選択',
    notPossible: '対象外',
    skipBtn: 'かかりつけ医選択をスキップ',
  },
  en: {
    title: 'Family doctor management',
    description: 'Please select your family doctor from the family doctor selection menu.',
    familyDoctorSelection: 'Family doctor selection',
    notPossible: 'Not applicable',
    skipBtn: 'Skip family doctor selection',
  },
  vi: {
    title: 'Quản lý bác sĩ gia đình',
    description: 'Vui lòng chọn bác sĩ gia đình từ mục Chọn bác sĩ gia đình.',
    familyDoctorSelection: 'Chọn bác sĩ gia đình',
    notPossible: 'Không áp dụng',
    skipBtn: 'Bỏ qua việc chọn bác sĩ gia đình',
  },
  hi: {
    title: 'पारिवारिक चिकित्सक प्रबंधन',
    description: 'कृपया "पारिवारिक चिकित्सक चुनें" से अपना पारिवारिक चिकित्सक चुनें।',
    familyDoctorSelection: 'पारिवारिक चिकित्सक चुनें',
    notPossible: 'पात्र नहीं',
    skipBtn: 'पारिवारिक चिकित्सक का चयन छोड़ें',
  },
  pt: {
    title: 'Gestão do médico de família',
    description: 'Escolha o seu médico de família em "Escolher médico de família".',
    familyDoctorSelection: 'Escolher médico de família',
    notPossible: 'Não aplicável',
    skipBtn: 'Pular a escolha do médico de família',
  },
  zh: {
    title: '家庭医生管理',
    description: '请从“选择家庭医生”中选择您的家庭医生。',
    familyDoctorSelection: '选择家庭医生',
    notPossible: '不适用',
    skipBtn: '跳过选择家庭医生',
  },
  ar: {
    title: 'إدارة طبيب الأسرة',
    description: 'يرجى اختيار طبيب الأسرة من "اختيار طبيب الأسرة".',
    familyDoctorSelection: 'اختيار طبيب الأسرة',
    notPossible: 'غير مشمول',
    skipBtn: 'تخطي اختيار طبيب الأسرة',
  },
};

export const termsTexts: ScreenTexts<{ pageTitle: string; agreeBtn: string; disagreeBtn: string }> = {
  ja: {
    pageTitle: 'オンラインかかりつけ医システム',
    agreeBtn: '同意して進む',
    disagreeBtn: '同意しない',
  },
  en: { pageTitle: 'Online family doctor system', agreeBtn: 'Agree', disagreeBtn: 'Disagree' },
  vi: {
    pageTitle: 'Hệ thống bác sĩ gia đình trực tuyến',
    agreeBtn: 'Đồng ý và tiếp tục',
    disagreeBtn: 'Không đồng ý',
  },
  hi: { pageTitle: 'ऑनलाइन पारिवारिक चिकित्सक प्रणाली', agreeBtn: 'सहमत हूँ', disagreeBtn: 'सहमत नहीं हूँ' },
  pt: {
    pageTitle: 'Sistema on-line de médico de família',
    agreeBtn: 'Concordar e continuar',
    disagreeBtn: 'Não concordo',
  },
  zh: { pageTitle: '在线家庭医生系统', agreeBtn: '同意并继续', disagreeBtn: '不同意' },
  ar: { pageTitle: 'نظام طبيب الأسرة عبر الإنترنت', agreeBtn: 'أوافق وأتابع', disagreeBtn: 'لا أوافق' },
};
