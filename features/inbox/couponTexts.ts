const ja = {
  txtNoticeContent: 'お知らせ',
  contentTitle: '医師におすすめされた医薬品購入に使用できる、xxxxxx_yen円引きのクーポンが届きました。',
  contentDescription: '以下のドラッグストア・薬局で使用できます。',
  contentTitleForUsedCoupon: 'クスリのxxxxx_1店で、xxxxxx_yen円割引クーポンを使用しました。',
  checkCoupon: 'クーポンを確認する',
};

/** In every language that a notice can be translated into. */
export const couponTexts = {
  ja,
  en: {
    txtNoticeContent: 'Notices',
    contentTitle:
      'I received a xxxxxx_yen yen discount coupon that can be used to purchase medicines recommended by my doctor.',
    contentDescription: 'It can be used at the following drugstores and pharmacies.',
    contentTitleForUsedCoupon: 'I used the xxxxxx_yen yen discount coupon at the drug store xxxxx_1.',
    checkCoupon: 'Check coupon',
  },
  vi: {
    txtNoticeContent: 'Thông báo',
    contentTitle: 'Bạn đã nhận phiếu giảm giá xxxxxx_yen yên để mua thuốc do bác sĩ khuyên dùng.',
    contentDescription: 'Phiếu có thể dùng tại các nhà thuốc sau.',
    contentTitleForUsedCoupon: 'Bạn đã dùng phiếu giảm giá xxxxxx_yen yên tại nhà thuốc xxxxx_1.',
    checkCoupon: 'Xem phiếu giảm giá',
  },
  hi: {
    txtNoticeContent: 'सूचनाएँ',
    contentTitle: 'डॉक्टर द्वारा सुझाई गई दवाएँ खरीदने के लिए xxxxxx_yen येन की छूट का कूपन मिला है।',
    contentDescription: 'इसका उपयोग इन दवा दुकानों पर किया जा सकता है।',
    contentTitleForUsedCoupon: 'दवा दुकान xxxxx_1 पर xxxxxx_yen येन की छूट का कूपन इस्तेमाल किया गया।',
    checkCoupon: 'कूपन देखें',
  },
  pt: {
    txtNoticeContent: 'Avisos',
    contentTitle:
      'Você recebeu um cupom de xxxxxx_yen ienes de desconto para comprar os medicamentos recomendados pelo médico.',
    contentDescription: 'Pode ser usado nas seguintes drogarias e farmácias.',
    contentTitleForUsedCoupon: 'O cupom de xxxxxx_yen ienes de desconto foi usado na drogaria xxxxx_1.',
    checkCoupon: 'Ver o cupom',
  },
  zh: {
    txtNoticeContent: '通知',
    contentTitle: '您收到了一张xxxxxx_yen日元的优惠券，可用于购买医生推荐的药品。',
    contentDescription: '可在以下药妆店和药店使用。',
    contentTitleForUsedCoupon: '已在xxxxx_1药店使用xxxxxx_yen日元的优惠券。',
    checkCoupon: '查看优惠券',
  },
  ar: {
    txtNoticeContent: 'الإشعارات',
    contentTitle: 'وصلتك قسيمة خصم بقيمة xxxxxx_yen ين لشراء الأدوية التي أوصى بها الطبيب.',
    contentDescription: 'يمكن استخدامها في الصيدليات التالية.',
    contentTitleForUsedCoupon: 'تم استخدام قسيمة الخصم بقيمة xxxxxx_yen ين في صيدلية xxxxx_1.',
    checkCoupon: 'عرض القسيمة',
  },
  es: {
    txtNoticeContent: 'Avisos',
    contentTitle:
      'Ha recibido un cupón de xxxxxx_yen yenes de descuento para comprar los medicamentos recomendados por el médico.',
    contentDescription: 'Puede usarse en las siguientes farmacias.',
    contentTitleForUsedCoupon: 'Se usó el cupón de xxxxxx_yen yenes de descuento en la farmacia xxxxx_1.',
    checkCoupon: 'Ver el cupón',
  },
  ko: {
    txtNoticeContent: '알림',
    contentTitle: '의사가 추천한 의약품 구매에 사용할 수 있는 xxxxxx_yen엔 할인 쿠폰이 도착했습니다.',
    contentDescription: '다음 드럭스토어와 약국에서 사용할 수 있습니다.',
    contentTitleForUsedCoupon: 'xxxxx_1 약국에서 xxxxxx_yen엔 할인 쿠폰을 사용했습니다.',
    checkCoupon: '쿠폰 확인하기',
  },
  fr: {
    txtNoticeContent: 'Avis',
    contentTitle:
      'Vous avez reçu un bon de réduction de xxxxxx_yen yens pour acheter les médicaments recommandés par le médecin.',
    contentDescription: 'Il est utilisable dans les pharmacies suivantes.',
    contentTitleForUsedCoupon: 'Le bon de réduction de xxxxxx_yen yens a été utilisé à la pharmacie xxxxx_1.',
    checkCoupon: 'Voir le bon',
  },
  id: {
    txtNoticeContent: 'Pemberitahuan',
    contentTitle:
      'Anda menerima kupon diskon xxxxxx_yen yen untuk membeli obat yang direkomendasikan dokter.',
    contentDescription: 'Kupon dapat digunakan di apotek berikut.',
    contentTitleForUsedCoupon: 'Kupon diskon xxxxxx_yen yen telah digunakan di apotek xxxxx_1.',
    checkCoupon: 'Lihat kupon',
  },
  tl: {
    txtNoticeContent: 'Mga abiso',
    contentTitle:
      'Nakatanggap ka ng kupon na may xxxxxx_yen yen na diskuwento para sa mga gamot na inirekomenda ng doktor.',
    contentDescription: 'Magagamit ito sa mga sumusunod na botika.',
    contentTitleForUsedCoupon: 'Nagamit ang kupon na may xxxxxx_yen yen na diskuwento sa botikang xxxxx_1.',
    checkCoupon: 'Tingnan ang kupon',
  },
  my: {
    txtNoticeContent: 'အသိပေးချက်များ',
    contentTitle: 'ဆရာဝန်ညွှန်းသော ဆေးများဝယ်ရန် xxxxxx_yen ယန်း လျှော့စျေးကူပွန် ရောက်ရှိလာပါသည်။',
    contentDescription: 'အောက်ပါ ဆေးဆိုင်များတွင် အသုံးပြုနိုင်ပါသည်။',
    contentTitleForUsedCoupon: 'ဆေးဆိုင် xxxxx_1 တွင် xxxxxx_yen ယန်း လျှော့စျေးကူပွန်ကို အသုံးပြုခဲ့ပါသည်။',
    checkCoupon: 'ကူပွန်ကို ကြည့်ရန်',
  },
} satisfies Record<string, typeof ja>;
