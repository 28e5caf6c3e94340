import type { ScreenTexts } from '@/i18n/useScreenTexts';

export const homeTexts: ScreenTexts<{
  houseCallTitle: string;
  houseCallTitleMessage: string;
  temperatureTitle: string;
  temperatureMessage: string;
  txtSchoolTitle1: string;
  txtSchoolMessage1: string;
  txtSchoolDisableMessage: string;
  txtHeartAndHealthTitle: string;
  txtHeartAndHealthMessage: string;
  txtHeartAndHealthDisableTip: string;
  couponTitle: string;
  healthConditionForHomeCareTitle: string;
  medicalConsultationForHomeCareTitle: string;
  mentalHealthTitle: string;
  mentalHealthMessage: string;
  vaccineTitle: string;
  vaccineDescription: string;
  vaccine_content_for_velto: string;
  required: string;
  notRequired: string;
  healthPassportTitle: string;
  healthPassportMessage: string;
  nowLoading: string;
  please_register_affiliation: string;
  register: string;
  familyDoctorTitle: string;
  familyDoctorMessage: string;
  noti_title_turn_on: string;
  noti_msg_turn_on: string;
}> = {
  ja: {
    houseCallTitle: '往診サービス',
    houseCallTitleMessage: '夜間や休日に医師がご自宅まで伺い診察いたします。',
    temperatureTitle: '体温チェック',
    temperatureMessage: '毎日の体温チェックはここからです。日々の体温や身体の不具合を記録しましょう。',
    txtSchoolTitle1: '学校への連絡 / 健康観察',
    txtSchoolMessage1: '学校への連絡事項をここから入力できます。',
    txtSchoolDisableMessage: '只今の時間、入力時間外です。',
    txtHeartAndHealthTitle: '学校への連絡',
    txtHeartAndHealthMessage: 'こころとからだの健康観察',
    txtHeartAndHealthDisableTip: '今の時間は入力できません',
    couponTitle: 'クーポンを確認する',
    healthConditionForHomeCareTitle: '自宅療養者向け健康観察',
    medicalConsultationForHomeCareTitle: '自宅療養者用医療相談',
    mentalHealthTitle: 'こころの健康観察',
    mentalHealthMessage: 'メンタルヘルスチェックはここからです。メンタル不調の予防に役立てましょう。',
    vaccineTitle: 'デジタルワクチン手帳',
    vaccineDescription:
      '接種忘れや接種証明書紛失に備え、ワクチン接種の記録を残しましょう。ワクチン接種は任意です。',
    vaccine_content_for_velto:
      'ワクチン接種の記録を残すことができます。ワクチン接種証明書をアップロードして接種忘れや接種証明書紛失に備えましょう。',
    required: '必要あり',
    notRequired: '必要なし',
    healthPassportTitle: 'タヴロの健康パスポート',
    healthPassportMessage: '健康パスポートはこちらからご確認いただけます。',
    nowLoading: 'ローディング中',
    please_register_affiliation: '所属の登録をお願いいたします。',
    register: '登録する',
    familyDoctorTitle: 'オンラインかかりつけ医システム',
    familyDoctorMessage: 'かかりつけ医とタヴロ登録医師がみなさんの医療相談に応じます。',
    noti_title_turn_on: 'プッシュ通知をOnにしますか？',
    noti_msg_turn_on: 'お使いのデバイスには通知が届いていません。',
  },
  en: {
    houseCallTitle: 'House call service',
    houseCallTitleMessage: 'Doctors will come to your home to examine you at night or on holidays.',
    temperatureTitle: 'Body temperature check',
    temperatureMessage:
      'Check your body temperature every day from here. Record your daily temperature and physical conditions here.',
    txtSchoolTitle1: 'School Contact / Health Observation',
    txtSchoolMessage1: 'You can enter your contact information for the school here.',
    txtSchoolDisableMessage: 'The current time is outside of input hours.',
    txtHeartAndHealthTitle: 'Contact the school',
    txtHeartAndHealthMessage: 'Health monitoring of mind and body',
    txtHeartAndHealthDisableTip: 'Cannot enter current time',
    couponTitle: 'Check coupon',
    healthConditionForHomeCareTitle: 'Health condition for home care',
    medicalConsultationForHomeCareTitle: 'Medical consultation for home care',
    mentalHealthTitle: 'Mental health observation',
    mentalHealthMessage: 'Mental health check starts here. Help prevent mental illness.',
    vaccineTitle: 'Digital vaccine notebook',
    vaccineDescription:
      'Keep a record of your vaccination in case you forget to get your vaccination or lose your vaccination certificate. Vaccination is optional.',
    vaccine_content_for_velto:
      'Keep your record of vaccination. You can upload your vaccination certificate so as not to forget or lose it.',
    required: 'Needed',
    notRequired: 'Not Needed',
    healthPassportTitle: 'TAVRO Health Passport',
    healthPassportMessage: 'You can check your health passport here.',
    nowLoading: 'Now loading',
    please_register_affiliation: 'Please register your affiliation.',
    register: 'Register',
    familyDoctorTitle: 'Online family doctor system',
    familyDoctorMessage:
      'Family doctors and registered Tavro doctors will be available for medical consultation.',
    noti_title_turn_on: 'Turn on push notifications?',
    noti_msg_turn_on: "You're not getting notifications about incoming message on your device.",
  },
  vi: {
    houseCallTitle: 'Dịch vụ khám tại nhà',
    houseCallTitleMessage: 'Bác sĩ đến tận nhà khám cho bạn vào ban đêm và ngày nghỉ.',
    temperatureTitle: 'Kiểm tra thân nhiệt',
    temperatureMessage:
      'Kiểm tra thân nhiệt hằng ngày tại đây. Hãy ghi lại thân nhiệt và tình trạng sức khỏe mỗi ngày.',
    txtSchoolTitle1: 'Liên lạc với trường / Theo dõi sức khỏe',
    txtSchoolMessage1: 'Bạn có thể nhập nội dung cần báo cho trường tại đây.',
    txtSchoolDisableMessage: 'Hiện đang ngoài giờ nhập thông tin.',
    txtHeartAndHealthTitle: 'Liên lạc với trường',
    txtHeartAndHealthMessage: 'Theo dõi sức khỏe tinh thần và thể chất',
    txtHeartAndHealthDisableTip: 'Hiện không thể nhập thông tin',
    couponTitle: 'Xem phiếu giảm giá',
    healthConditionForHomeCareTitle: 'Theo dõi sức khỏe cho người điều trị tại nhà',
    medicalConsultationForHomeCareTitle: 'Tư vấn y tế cho người điều trị tại nhà',
    mentalHealthTitle: 'Theo dõi sức khỏe tinh thần',
    mentalHealthMessage: 'Bắt đầu kiểm tra sức khỏe tinh thần tại đây để phòng ngừa các vấn đề về tâm lý.',
    vaccineTitle: 'Sổ tiêm chủng điện tử',
    vaccineDescription:
      'Lưu lại lịch sử tiêm chủng để không quên lịch tiêm hoặc phòng khi mất giấy chứng nhận. Việc tiêm chủng là tự nguyện.',
    vaccine_content_for_velto:
      'Bạn có thể lưu lịch sử tiêm chủng và tải giấy chứng nhận lên để không quên lịch tiêm hoặc phòng khi mất giấy.',
    required: 'Cần',
    notRequired: 'Không cần',
    healthPassportTitle: 'Hộ chiếu sức khỏe TAVRO',
    healthPassportMessage: 'Bạn có thể xem hộ chiếu sức khỏe tại đây.',
    nowLoading: 'Đang tải',
    please_register_affiliation: 'Vui lòng đăng ký đơn vị của bạn.',
    register: 'Đăng ký',
    familyDoctorTitle: 'Hệ thống bác sĩ gia đình trực tuyến',
    familyDoctorMessage: 'Bác sĩ gia đình và các bác sĩ của Tavro sẽ tư vấn y tế cho bạn.',
    noti_title_turn_on: 'Bật thông báo đẩy?',
    noti_msg_turn_on: 'Thiết bị của bạn hiện không nhận được thông báo.',
  },
  hi: {
    houseCallTitle: 'घर पर डॉक्टर सेवा',
    houseCallTitleMessage: 'रात या छुट्टी के दिन डॉक्टर आपके घर आकर जाँच करते हैं।',
    temperatureTitle: 'शरीर के तापमान की जाँच',
    temperatureMessage: 'रोज़ का तापमान यहाँ जाँचें। अपना दैनिक तापमान और शारीरिक तकलीफ़ें यहाँ दर्ज करें।',
    txtSchoolTitle1: 'स्कूल से संपर्क / स्वास्थ्य निगरानी',
    txtSchoolMessage1: 'स्कूल को दी जाने वाली जानकारी यहाँ दर्ज करें।',
    txtSchoolDisableMessage: 'अभी जानकारी दर्ज करने का समय नहीं है।',
    txtHeartAndHealthTitle: 'स्कूल से संपर्क',
    txtHeartAndHealthMessage: 'मन और शरीर की स्वास्थ्य निगरानी',
    txtHeartAndHealthDisableTip: 'अभी दर्ज नहीं किया जा सकता',
    couponTitle: 'कूपन देखें',
    healthConditionForHomeCareTitle: 'घर पर इलाज करा रहे लोगों की स्वास्थ्य निगरानी',
    medicalConsultationForHomeCareTitle: 'घर पर इलाज करा रहे लोगों के लिए चिकित्सा परामर्श',
    mentalHealthTitle: 'मानसिक स्वास्थ्य निगरानी',
    mentalHealthMessage: 'मानसिक स्वास्थ्य जाँच यहाँ से शुरू करें। यह मानसिक परेशानियों की रोकथाम में मदद करती है।',
    vaccineTitle: 'डिजिटल टीका पुस्तिका',
    vaccineDescription:
      'टीका भूल जाने या प्रमाणपत्र खो जाने की स्थिति के लिए अपने टीकों का रिकॉर्ड रखें। टीकाकरण स्वैच्छिक है।',
    vaccine_content_for_velto: 'अपने टीकों का रिकॉर्ड रखें। प्रमाणपत्र अपलोड करें, ताकि टीका न भूलें और प्रमाणपत्र न खोए।',
    required: 'ज़रूरी है',
    notRequired: 'ज़रूरी नहीं',
    healthPassportTitle: 'TAVRO स्वास्थ्य पासपोर्ट',
    healthPassportMessage: 'अपना स्वास्थ्य पासपोर्ट यहाँ देखें।',
    nowLoading: 'लोड हो रहा है',
    please_register_affiliation: 'कृपया अपना विभाग दर्ज करें।',
    register: 'दर्ज करें',
    familyDoctorTitle: 'ऑनलाइन पारिवारिक डॉक्टर प्रणाली',
    familyDoctorMessage: 'पारिवारिक डॉक्टर और Tavro के पंजीकृत डॉक्टर आपको चिकित्सा परामर्श देंगे।',
    noti_title_turn_on: 'पुश सूचनाएँ चालू करें?',
    noti_msg_turn_on: 'आपके डिवाइस पर सूचनाएँ नहीं आ रही हैं।',
  },
  pt: {
    houseCallTitle: 'Atendimento médico em casa',
    houseCallTitleMessage: 'À noite ou em feriados, um médico vai até a sua casa para examiná-lo.',
    temperatureTitle: 'Verificação da temperatura',
    temperatureMessage:
      'Verifique aqui a sua temperatura todos os dias. Registre a temperatura e o seu estado físico.',
    txtSchoolTitle1: 'Contato com a escola / Observação de saúde',
    txtSchoolMessage1: 'Informe aqui o que deseja comunicar à escola.',
    txtSchoolDisableMessage: 'No momento, está fora do horário de preenchimento.',
    txtHeartAndHealthTitle: 'Contato com a escola',
    txtHeartAndHealthMessage: 'Observação da saúde da mente e do corpo',
    txtHeartAndHealthDisableTip: 'Não é possível preencher neste horário',
    couponTitle: 'Ver cupons',
    healthConditionForHomeCareTitle: 'Observação de saúde para tratamento em casa',
    medicalConsultationForHomeCareTitle: 'Consulta médica para tratamento em casa',
    mentalHealthTitle: 'Observação da saúde mental',
    mentalHealthMessage:
      'Comece aqui a verificação da saúde mental. Ela ajuda a prevenir problemas psicológicos.',
    vaccineTitle: 'Caderneta digital de vacinação',
    vaccineDescription:
      'Guarde o registro das suas vacinas para não esquecer uma dose nem depender do certificado em papel. A vacinação é opcional.',
    vaccine_content_for_velto:
      'Guarde o registro das suas vacinas. Envie o certificado de vacinação para não esquecer uma dose nem ficar sem o certificado.',
    required: 'Necessário',
    notRequired: 'Não necessário',
    healthPassportTitle: 'Passaporte de saúde TAVRO',
    healthPassportMessage: 'Consulte aqui o seu passaporte de saúde.',
    nowLoading: 'Carregando',
    please_register_affiliation: 'Registre a sua afiliação.',
    register: 'Registrar',
    familyDoctorTitle: 'Sistema de médico de família on-line',
    familyDoctorMessage: 'Médicos de família e médicos cadastrados na Tavro respondem às suas consultas.',
    noti_title_turn_on: 'Ativar as notificações?',
    noti_msg_turn_on: 'O seu aparelho não está recebendo notificações.',
  },
  zh: {
    houseCallTitle: '上门诊疗服务',
    houseCallTitleMessage: '夜间或节假日，医生会到您家中为您诊察。',
    temperatureTitle: '体温检测',
    temperatureMessage: '每天的体温检测从这里开始。请记录每日的体温和身体不适。',
    txtSchoolTitle1: '联系学校 / 健康观察',
    txtSchoolMessage1: '您可以在这里填写要告知学校的事项。',
    txtSchoolDisableMessage: '现在不在填写时间内。',
    txtHeartAndHealthTitle: '联系学校',
    txtHeartAndHealthMessage: '身心健康观察',
    txtHeartAndHealthDisableTip: '现在无法填写',
    couponTitle: '查看优惠券',
    healthConditionForHomeCareTitle: '居家疗养者健康观察',
    medicalConsultationForHomeCareTitle: '居家疗养者医疗咨询',
    mentalHealthTitle: '心理健康观察',
    mentalHealthMessage: '心理健康检查从这里开始，有助于预防心理不适。',
    vaccineTitle: '电子疫苗手册',
    vaccineDescription: '请保留疫苗接种记录，以防忘记接种或遗失接种证明。疫苗接种出于自愿。',
    vaccine_content_for_velto: '您可以保留疫苗接种记录。请上传接种证明，以防忘记接种或遗失证明。',
    required: '需要',
    notRequired: '不需要',
    healthPassportTitle: 'TAVRO健康护照',
    healthPassportMessage: '您可以在这里查看健康护照。',
    nowLoading: '加载中',
    please_register_affiliation: '请登记您的所属部门。',
    register: '登记',
    familyDoctorTitle: '在线家庭医生系统',
    familyDoctorMessage: '家庭医生和Tavro注册医生为您解答医疗咨询。',
    noti_title_turn_on: '要开启推送通知吗？',
    noti_msg_turn_on: '您的设备目前收不到通知。',
  },
  ar: {
    houseCallTitle: 'خدمة الزيارة المنزلية',
    houseCallTitleMessage: 'يزورك الطبيب في منزلك لفحصك ليلاً أو في أيام العطل.',
    temperatureTitle: 'فحص حرارة الجسم',
    temperatureMessage: 'افحص حرارة جسمك كل يوم من هنا، وسجّل حرارتك وحالتك الصحية اليومية.',
    txtSchoolTitle1: 'التواصل مع المدرسة / المتابعة الصحية',
    txtSchoolMessage1: 'يمكنك من هنا إدخال ما تريد إبلاغه للمدرسة.',
    txtSchoolDisableMessage: 'الوقت الحالي خارج ساعات الإدخال.',
    txtHeartAndHealthTitle: 'التواصل مع المدرسة',
    txtHeartAndHealthMessage: 'متابعة صحة النفس والجسم',
    txtHeartAndHealthDisableTip: 'لا يمكن الإدخال في هذا الوقت',
    couponTitle: 'عرض القسائم',
    healthConditionForHomeCareTitle: 'المتابعة الصحية لمن يتعالجون في المنزل',
    medicalConsultationForHomeCareTitle: 'استشارة طبية لمن يتعالجون في المنزل',
    mentalHealthTitle: 'متابعة الصحة النفسية',
    mentalHealthMessage: 'ابدأ فحص الصحة النفسية من هنا، فهو يساعد على الوقاية من المتاعب النفسية.',
    vaccineTitle: 'دفتر التطعيم الرقمي',
    vaccineDescription:
      'احتفظ بسجل تطعيماتك حتى لا تنسى جرعة أو تحسباً لفقدان شهادة التطعيم. التطعيم اختياري.',
    vaccine_content_for_velto:
      'يمكنك الاحتفاظ بسجل تطعيماتك. ارفع شهادة التطعيم حتى لا تنسى جرعة أو تفقد الشهادة.',
    required: 'مطلوب',
    notRequired: 'غير مطلوب',
    healthPassportTitle: 'جواز TAVRO الصحي',
    healthPassportMessage: 'يمكنك الاطلاع على جوازك الصحي من هنا.',
    nowLoading: 'جارٍ التحميل',
    please_register_affiliation: 'يرجى تسجيل القسم الذي تنتمي إليه.',
    register: 'تسجيل',
    familyDoctorTitle: 'نظام طبيب الأسرة عبر الإنترنت',
    familyDoctorMessage: 'يجيب أطباء الأسرة وأطباء Tavro المسجلون عن استشاراتكم الطبية.',
    noti_title_turn_on: 'هل تريد تفعيل الإشعارات؟',
    noti_msg_turn_on: 'لا تصل الإشعارات إلى جهازك.',
  },
};

/** Of the two tiles for residents whose city has joined the service. */
export const cityServiceTexts: ScreenTexts<{
  txtMedicalTitle: string;
  txtMedicalSubtitle: string;
  txtMedicalDescription: string;
  txtConsultationTitle: string;
  txtConsultationSubtitle: string;
  txtConsultationSubtitleDistable: string;
  txtConsultationDisableAlertTitle: string;
  txtConsultationDisableAlertMesg: string;
  txtClose: string;
}> = {
  ja: {
    txtMedicalTitle: 'オンライン診療',
    txtMedicalSubtitle: 'オンライン診療の予約・診療はこちら',
    txtMedicalDescription: 'システム利用料金は無料です。',
    txtConsultationTitle: '医療相談',
    txtConsultationSubtitle: '只今の時間、医師へ無料で相談できます。',
    txtConsultationSubtitleDistable:
      '無料相談の時間外です。\n画面下部中央の相談ボタンより、有料での相談は可能です。',
    txtConsultationDisableAlertTitle: '無料相談の対象時間外です。',
    txtConsultationDisableAlertMesg:
      '対象時間外の医療相談は、有料となります。画面下部の「相談する」ボタンから有料で相談可能です。',
    txtClose: '閉じる',
  },
  en: {
    txtMedicalTitle: 'Online medical treatment',
    txtMedicalSubtitle: 'Click here for online medical reservations and treatment',
    txtMedicalDescription: 'There is no charge for using the system.',
    txtConsultationTitle: 'medical consultation',
    txtConsultationSubtitle: 'You can consult a doctor for free at this time.',
    txtConsultationSubtitleDistable:
      'This is outside of free consultation hours. \nYou can request a paid consultation using the consultation button at the bottom center of the screen.',
    txtConsultationDisableAlertTitle: 'This is outside the hours for free consultations.',
    txtConsultationDisableAlertMesg:
      'Medical consultations outside of these hours will incur a fee. Paid consultations are available by clicking the "Consult" button at the bottom of the screen.',
    txtClose: 'Close',
  },
  vi: {
    txtMedicalTitle: 'Khám bệnh trực tuyến',
    txtMedicalSubtitle: 'Đặt lịch và khám bệnh trực tuyến tại đây',
    txtMedicalDescription: 'Không mất phí sử dụng hệ thống.',
    txtConsultationTitle: 'Tư vấn y tế',
    txtConsultationSubtitle: 'Hiện bạn có thể hỏi bác sĩ miễn phí.',
    txtConsultationSubtitleDistable:
      'Đang ngoài giờ tư vấn miễn phí.\nBạn có thể tư vấn có tính phí bằng nút tư vấn ở giữa cuối màn hình.',
    txtConsultationDisableAlertTitle: 'Đang ngoài giờ tư vấn miễn phí.',
    txtConsultationDisableAlertMesg:
      'Tư vấn ngoài giờ này sẽ tính phí. Bạn có thể tư vấn có tính phí bằng nút "Tư vấn" ở cuối màn hình.',
    txtClose: 'Đóng',
  },
  hi: {
    txtMedicalTitle: 'ऑनलाइन इलाज',
    txtMedicalSubtitle: 'ऑनलाइन इलाज की बुकिंग और जाँच यहाँ',
    txtMedicalDescription: 'सिस्टम के उपयोग का कोई शुल्क नहीं है।',
    txtConsultationTitle: 'चिकित्सा परामर्श',
    txtConsultationSubtitle: 'अभी आप डॉक्टर से निःशुल्क परामर्श कर सकते हैं।',
    txtConsultationSubtitleDistable:
      'अभी निःशुल्क परामर्श का समय नहीं है।\nस्क्रीन के नीचे बीच वाले परामर्श बटन से सशुल्क परामर्श किया जा सकता है।',
    txtConsultationDisableAlertTitle: 'अभी निःशुल्क परामर्श का समय नहीं है।',
    txtConsultationDisableAlertMesg:
      'इस समय के बाहर परामर्श सशुल्क है। स्क्रीन के नीचे "परामर्श" बटन से सशुल्क परामर्श किया जा सकता है।',
    txtClose: 'बंद करें',
  },
  pt: {
    txtMedicalTitle: 'Consulta médica on-line',
    txtMedicalSubtitle: 'Agende e faça aqui a sua consulta on-line',
    txtMedicalDescription: 'O uso do sistema é gratuito.',
    txtConsultationTitle: 'Orientação médica',
    txtConsultationSubtitle: 'Neste horário você pode consultar um médico gratuitamente.',
    txtConsultationSubtitleDistable:
      'Fora do horário de consultas gratuitas.\nConsultas pagas são possíveis pelo botão no centro inferior da tela.',
    txtConsultationDisableAlertTitle: 'Fora do horário de consultas gratuitas.',
    txtConsultationDisableAlertMesg:
      'Fora desse horário, a consulta é paga. Use o botão "Consultar" na parte inferior da tela.',
    txtClose: 'Fechar',
  },
  zh: {
    txtMedicalTitle: '在线诊疗',
    txtMedicalSubtitle: '在线诊疗的预约和就诊请点这里',
    txtMedicalDescription: '系统使用免费。',
    txtConsultationTitle: '医疗咨询',
    txtConsultationSubtitle: '现在可以免费向医生咨询。',
    txtConsultationSubtitleDistable: '现在不在免费咨询时间内。\n可以通过屏幕底部中央的咨询按钮进行付费咨询。',
    txtConsultationDisableAlertTitle: '现在不在免费咨询时间内。',
    txtConsultationDisableAlertMesg:
      '在此时间以外的医疗咨询需要付费。可以通过屏幕底部的“咨询”按钮进行付费咨询。',
    txtClose: '关闭',
  },
  ar: {
    txtMedicalTitle: 'العلاج عبر الإنترنت',
    txtMedicalSubtitle: 'لحجز موعد أو إجراء الفحص عبر الإنترنت اضغط هنا',
    txtMedicalDescription: 'استخدام النظام مجاني.',
    txtConsultationTitle: 'استشارة طبية',
    txtConsultationSubtitle: 'يمكنك الآن استشارة طبيب مجاناً.',
    txtConsultationSubtitleDistable:
      'الوقت الحالي خارج ساعات الاستشارة المجانية.\nيمكنك طلب استشارة مدفوعة من زر الاستشارة في أسفل وسط الشاشة.',
    txtConsultationDisableAlertTitle: 'الوقت الحالي خارج ساعات الاستشارة المجانية.',
    txtConsultationDisableAlertMesg:
      'الاستشارات خارج هذه الساعات مدفوعة. يمكنك طلبها من زر "استشارة" في أسفل الشاشة.',
    txtClose: 'إغلاق',
  },
};
