import type { ScreenTexts } from '@/i18n/useScreenTexts';

type Texts<Key extends string> = ScreenTexts<Record<Key, string>>;

export const preConsultationTexts: Texts<'txt_title' | 'txt_description' | 'txt_agree' | 'txt_completed'> = {
  ja: {
    txt_title: '診療前相談中...',
    txt_description:
      '診療前相談のリンクは下記です。\nオンライン診療に進む場合は「オンライン診療に同意する」を選択してください。診療前相談で終了する場合は、「診療前相談を終了」を選択してださい。',
    txt_agree: 'オンライン診療に同意する',
    txt_completed: '診療前相談を終了',
  },
  en: {
    txt_title: 'Pre-medical consultation...',
    txt_description:
      'The link for pre-medical consultation is below.\nIf you wish to proceed to online consultation, please select "I agree to online consultation". If you wish to end with a pre-medical consultation, please select "End pre-medical consultation".',
    txt_agree: 'Agree to online medical treatment',
    txt_completed: 'Pre-medical consultation completed',
  },
  vi: {
    txt_title: 'Đang tư vấn trước khi khám...',
    txt_description:
      'Liên kết tư vấn trước khi khám ở bên dưới.\nĐể tiếp tục khám trực tuyến, vui lòng chọn "Đồng ý khám trực tuyến". Để kết thúc tại đây, vui lòng chọn "Kết thúc tư vấn".',
    txt_agree: 'Đồng ý khám trực tuyến',
    txt_completed: 'Kết thúc tư vấn',
  },
  hi: {
    txt_title: 'चिकित्सा-पूर्व परामर्श जारी है...',
    txt_description:
      'चिकित्सा-पूर्व परामर्श का लिंक नीचे है।\nऑनलाइन चिकित्सा जारी रखने के लिए "ऑनलाइन चिकित्सा के लिए सहमत" चुनें। यहीं समाप्त करने के लिए "परामर्श समाप्त करें" चुनें।',
    txt_agree: 'ऑनलाइन चिकित्सा के लिए सहमत',
    txt_completed: 'परामर्श समाप्त करें',
  },
  pt: {
    txt_title: 'Conversa antes da consulta...',
    txt_description:
      'O link da conversa antes da consulta está abaixo.\nPara seguir para a consulta on-line, escolha "Concordar com a consulta on-line". Para terminar aqui, escolha "Encerrar a conversa".',
    txt_agree: 'Concordar com a consulta on-line',
    txt_completed: 'Encerrar a conversa',
  },
  zh: {
    txt_title: '诊前咨询中...',
    txt_description:
      '诊前咨询的链接如下。\n如需进行在线诊疗，请选择“同意在线诊疗”。如到此结束，请选择“结束诊前咨询”。',
    txt_agree: '同意在线诊疗',
    txt_completed: '结束诊前咨询',
  },
  ar: {
    txt_title: 'الاستشارة التمهيدية جارية...',
    txt_description:
      'رابط الاستشارة التمهيدية أدناه.\nللمتابعة إلى العلاج عبر الإنترنت، اختر "الموافقة على العلاج عبر الإنترنت". للإنهاء هنا، اختر "إنهاء الاستشارة التمهيدية".',
    txt_agree: 'الموافقة على العلاج عبر الإنترنت',
    txt_completed: 'إنهاء الاستشارة التمهيدية',
  },
};

export const finishedTexts: Texts<'txt_title' | 'txt_description' | 'txt_home'> = {
  ja: {
    txt_title: '相談終了しました。',
    txt_description:
      '診療前相談が終了いたしました。\n\n請求については後日、アプリの通知と登録いただいたメールアドレス宛てに請求額と支払いのリンクをお送りさせていただきます。',
    txt_home: 'ホームに戻る',
  },
  en: {
    txt_title: 'Consultation has ended.',
    txt_description:
      'Pre-medical consultation has ended. \n\nFor billing, we will send a notification on the app and a link to pay the bill to the registered email address at a later date.',
    txt_home: 'Return to home',
  },
  vi: {
    txt_title: 'Buổi tư vấn đã kết thúc.',
    txt_description:
      'Buổi tư vấn trước khi khám đã kết thúc.\n\nSố tiền và liên kết thanh toán sẽ được gửi sau qua thông báo ứng dụng và email đã đăng ký.',
    txt_home: 'Về trang chủ',
  },
  hi: {
    txt_title: 'परामर्श समाप्त हो गया।',
    txt_description:
      'चिकित्सा-पूर्व परामर्श समाप्त हो गया।\n\nभुगतान राशि और लिंक बाद में ऐप सूचना और पंजीकृत ईमेल पर भेजे जाएँगे।',
    txt_home: 'होम पर लौटें',
  },
  pt: {
    txt_title: 'A conversa terminou.',
    txt_description:
      'A conversa antes da consulta terminou.\n\nO valor e o link de pagamento serão enviados depois pelas notificações do aplicativo e pelo e-mail registrado.',
    txt_home: 'Voltar ao início',
  },
  zh: {
    txt_title: '咨询已结束。',
    txt_description: '诊前咨询已结束。\n\n费用金额和支付链接将于日后通过应用通知和登记的邮箱发送给您。',
    txt_home: '返回首页',
  },
  ar: {
    txt_title: 'انتهت الاستشارة.',
    txt_description:
      'انتهت الاستشارة التمهيدية.\n\nسنرسل لاحقًا المبلغ ورابط الدفع عبر إشعار التطبيق والبريد الإلكتروني المسجل.',
    txt_home: 'العودة إلى الرئيسية',
  },
};

export const treatmentTexts: Texts<
  | 'txt_title'
  | 'txt_description'
  | 'txt_completed'
  | 'txt_completed_alert_title'
  | 'txt_completed_alert_mesg'
  | 'txt_enter_room'
  | 'txt_no'
  | 'txt_ok'
> = {
  ja: {
    txt_title: 'オンライン診療中...',
    txt_description:
      'オンライン診療のリンクは下記です。\n診療が終了しましたら、「診療終了」をタップしてください。',
    txt_completed: '診療終了',
    txt_completed_alert_title: 'オンライン診療の終了',
    txt_completed_alert_mesg: 'オンライン診療が終了しましたか？',
    txt_enter_room: '再度入室する',
    txt_no: 'いいえ',
    txt_ok: 'はい',
  },
  en: {
    txt_title: 'Online medical treatment...',
    txt_description:
      'The link for online medical treatment is below. \nWhen the treatment is finished, tap "End treatment".',
    txt_completed: 'Treatment completed',
    txt_completed_alert_title: 'End of online medical treatment',
    txt_completed_alert_mesg: 'Has your online medical treatment ended?',
    txt_enter_room: 'Re-enter the room',
    txt_no: 'No',
    txt_ok: 'Yes',
  },
  vi: {
    txt_title: 'Đang khám trực tuyến...',
    txt_description: 'Liên kết khám trực tuyến ở bên dưới.\nKhi khám xong, vui lòng nhấn "Kết thúc khám".',
    txt_completed: 'Kết thúc khám',
    txt_completed_alert_title: 'Kết thúc khám trực tuyến',
    txt_completed_alert_mesg: 'Buổi khám trực tuyến đã kết thúc chưa?',
    txt_enter_room: 'Vào lại phòng',
    txt_no: 'Chưa',
    txt_ok: 'Rồi',
  },
  hi: {
    txt_title: 'ऑनलाइन चिकित्सा जारी है...',
    txt_description: 'ऑनलाइन चिकित्सा का लिंक नीचे है।\nसमाप्त होने पर "चिकित्सा समाप्त" दबाएँ।',
    txt_completed: 'चिकित्सा समाप्त',
    txt_completed_alert_title: 'ऑनलाइन चिकित्सा की समाप्ति',
    txt_completed_alert_mesg: 'क्या आपकी ऑनलाइन चिकित्सा समाप्त हो गई?',
    txt_enter_room: 'कक्ष में फिर से प्रवेश करें',
    txt_no: 'नहीं',
    txt_ok: 'हाँ',
  },
  pt: {
    txt_title: 'Consulta on-line em andamento...',
    txt_description:
      'O link da consulta on-line está abaixo.\nQuando terminar, toque em "Encerrar consulta".',
    txt_completed: 'Encerrar consulta',
    txt_completed_alert_title: 'Fim da consulta on-line',
    txt_completed_alert_mesg: 'Sua consulta on-line terminou?',
    txt_enter_room: 'Entrar novamente',
    txt_no: 'Não',
    txt_ok: 'Sim',
  },
  zh: {
    txt_title: '在线诊疗中...',
    txt_description: '在线诊疗的链接如下。\n诊疗结束后，请点击“诊疗结束”。',
    txt_completed: '诊疗结束',
    txt_completed_alert_title: '结束在线诊疗',
    txt_completed_alert_mesg: '在线诊疗结束了吗？',
    txt_enter_room: '重新进入房间',
    txt_no: '否',
    txt_ok: '是',
  },
  ar: {
    txt_title: 'العلاج عبر الإنترنت جارٍ...',
    txt_description: 'رابط العلاج عبر الإنترنت أدناه.\nعند الانتهاء، اضغط على "انتهى العلاج".',
    txt_completed: 'انتهى العلاج',
    txt_completed_alert_title: 'إنهاء العلاج عبر الإنترنت',
    txt_completed_alert_mesg: 'هل انتهى علاجك عبر الإنترنت؟',
    txt_enter_room: 'الدخول إلى الغرفة مجددًا',
    txt_no: 'لا',
    txt_ok: 'نعم',
  },
};

/** "{address}", "{phone}" and "{name}" are the pharmacy's. */
export const completedTexts: Texts<'txt_title' | 'txt_description' | 'txt_store_state' | 'txt_home'> = {
  ja: {
    txt_title: '相談終了しました。',
    txt_description:
      'オンライン診療が終了いたしました。\n処方箋が処方された場合、アプリの通知もしくはメールにて、処方箋を送信しますので、そちらを持って指定の調剤薬局までご訪問ください。\n\n現在営業中の店舗は以下です。\n{address}（Mapアプリが開きます。）\nTel: {phone}\n{name}\n\n診療の請求については後日、アプリの通知と登録いただいたメールアドレス宛てに請求額と支払いのリンクをお送りさせていただきます。',
    txt_store_state: '現在営業中',
    txt_home: 'ホームに戻る',
  },
  en: {
    txt_title: 'The medical treatment has ended.',
    txt_description:
      'Online medical treatment has ended.\nIf a prescription is prescribed, we will send it to you via app notification or email, so please visit the designated dispensing pharmacy with it.\n\nThe following stores are currently open.\n{address} (Map app will open.)\nTel: {phone}\n{name}\n\nRequests for medical treatment will be sent to app notifications and registered email at a later date. We will send the invoice amount and payment link to your address.',
    txt_store_state: 'currently open',
    txt_home: 'Return to home',
  },
  vi: {
    txt_title: 'Buổi khám đã kết thúc.',
    txt_description:
      'Buổi khám trực tuyến đã kết thúc.\nNếu có đơn thuốc, chúng tôi sẽ gửi qua thông báo ứng dụng hoặc email. Vui lòng mang đơn đến nhà thuốc được chỉ định.\n\nNhà thuốc sau hiện đang mở cửa.\n{address} (Ứng dụng bản đồ sẽ mở.)\nTel: {phone}\n{name}\n\nSố tiền và liên kết thanh toán sẽ được gửi sau qua thông báo ứng dụng và email đã đăng ký.',
    txt_store_state: 'hiện đang mở cửa',
    txt_home: 'Về trang chủ',
  },
  hi: {
    txt_title: 'चिकित्सा समाप्त हो गई।',
    txt_description:
      'ऑनलाइन चिकित्सा समाप्त हो गई।\nयदि दवा का पर्चा दिया गया है, तो वह ऐप सूचना या ईमेल से भेजा जाएगा। कृपया उसे लेकर निर्धारित दवाखाने जाएँ।\n\nयह दवाखाना अभी खुला है।\n{address} (मानचित्र ऐप खुलेगा।)\nTel: {phone}\n{name}\n\nभुगतान राशि और लिंक बाद में ऐप सूचना और पंजीकृत ईमेल पर भेजे जाएँगे।',
    txt_store_state: 'अभी खुला',
    txt_home: 'होम पर लौटें',
  },
  pt: {
    txt_title: 'A consulta terminou.',
    txt_description:
      'A consulta on-line terminou.\nSe houver receita, ela será enviada pelas notificações do aplicativo ou por e-mail. Leve-a à farmácia indicada.\n\nA farmácia a seguir está aberta agora.\n{address} (O aplicativo de mapas será aberto.)\nTel: {phone}\n{name}\n\nO valor e o link de pagamento serão enviados depois pelas notificações do aplicativo e pelo e-mail registrado.',
    txt_store_state: 'aberta agora',
    txt_home: 'Voltar ao início',
  },
  zh: {
    txt_title: '诊疗已结束。',
    txt_description:
      '在线诊疗已结束。\n如开具了处方，我们将通过应用通知或邮件发送，请持处方前往指定的药房。\n\n以下药房目前营业中。\n{address}（将打开地图应用。）\nTel: {phone}\n{name}\n\n费用金额和支付链接将于日后通过应用通知和登记的邮箱发送给您。',
    txt_store_state: '目前营业中',
    txt_home: '返回首页',
  },
  ar: {
    txt_title: 'انتهى العلاج.',
    txt_description:
      'انتهى العلاج عبر الإنترنت.\nإذا صدرت وصفة طبية، فسنرسلها عبر إشعار التطبيق أو البريد الإلكتروني. يرجى زيارة الصيدلية المحددة ومعك الوصفة.\n\nالصيدلية التالية مفتوحة الآن.\n{address} (سيفتح تطبيق الخرائط.)\nTel: {phone}\n{name}\n\nسنرسل لاحقًا المبلغ ورابط الدفع عبر إشعار التطبيق والبريد الإلكتروني المسجل.',
    txt_store_state: 'مفتوحة الآن',
    txt_home: 'العودة إلى الرئيسية',
  },
};
