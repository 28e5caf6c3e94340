import type { ScreenTexts } from '@/i18n/useScreenTexts';

const ja = {
  soldInApp: 'ポイントは、スマートフォンのアプリでご購入いただけます。',
  creditedLater: '購入済みのポイントは、次にこの画面を開いたときに反映されます。',
  notOnSale:
    '購入済みのポイントを反映できませんでした。\n\n販売を終了した商品のため、お手数ですがメニューの「お問い合わせ」からご連絡ください。',
  ofAnother:
    '別のアカウントで購入したポイントがまだ反映されていないため、このポイントは購入できません。\n\n購入したアカウントでログインしてこの画面を開くと、反映されます。',
};

/** Where points are sold, and what has become of those that were paid for and have not arrived. */
export const saleTexts: ScreenTexts<typeof ja> = {
  ja,
  en: {
    soldInApp: 'Points can be bought in the app on your phone.',
    creditedLater: 'The points you paid for will be added the next time you open this screen.',
    notOnSale:
      'The points you paid for could not be added.\n\nThey are no longer on sale. Please contact us through "Contact Us" in the menu.',
    ofAnother:
      'These points cannot be bought now: another account has paid for some that have not been added yet.\n\nThey will be added when that account logs in and opens this screen.',
  },
  vi: {
    soldInApp: 'Bạn có thể mua điểm trong ứng dụng trên điện thoại.',
    creditedLater: 'Số điểm bạn đã thanh toán sẽ được cộng vào lần tới khi bạn mở màn hình này.',
    notOnSale:
      'Không thể cộng số điểm bạn đã thanh toán.\n\nGói điểm này đã ngừng bán. Vui lòng liên hệ với chúng tôi qua mục “Liên hệ” trong menu.',
    ofAnother:
      'Hiện chưa thể mua gói điểm này vì một tài khoản khác đã thanh toán nhưng điểm chưa được cộng.\n\nĐiểm sẽ được cộng khi tài khoản đó đăng nhập và mở màn hình này.',
  },
  hi: {
    soldInApp: 'पॉइंट आपके फ़ोन के ऐप में खरीदे जा सकते हैं।',
    creditedLater: 'आपके खरीदे हुए पॉइंट अगली बार यह स्क्रीन खोलने पर जुड़ जाएंगे।',
    notOnSale: 'आपके खरीदे हुए पॉइंट जोड़े नहीं जा सके।\n\nइनकी बिक्री बंद हो चुकी है। कृपया मेनू में “संपर्क करें” से हमें बताएं।',
    ofAnother:
      'ये पॉइंट अभी खरीदे नहीं जा सकते: किसी दूसरे खाते से खरीदे गए पॉइंट अभी जुड़े नहीं हैं।\n\nउस खाते से लॉग इन करके यह स्क्रीन खोलने पर वे जुड़ जाएंगे।',
  },
  pt: {
    soldInApp: 'Os pontos podem ser comprados no aplicativo do celular.',
    creditedLater: 'Os pontos que você já pagou serão adicionados na próxima vez que abrir esta tela.',
    notOnSale:
      'Não foi possível adicionar os pontos que você já pagou.\n\nEles não estão mais à venda. Entre em contato conosco por “Fale conosco” no menu.',
    ofAnother:
      'Estes pontos não podem ser comprados agora: outra conta já pagou por eles, e ainda não foram adicionados.\n\nEles serão adicionados quando essa conta entrar e abrir esta tela.',
  },
  zh: {
    soldInApp: '积分可在手机应用中购买。',
    creditedLater: '您已付款的积分将在下次打开此页面时到账。',
    notOnSale: '您已付款的积分未能到账。\n\n该商品已停止销售，请通过菜单中的“联系我们”告知我们。',
    ofAnother: '暂时无法购买该积分：其他账户已付款的积分尚未到账。\n\n使用该账户登录并打开此页面后即可到账。',
  },
  ar: {
    soldInApp: 'يمكن شراء النقاط من التطبيق على الهاتف.',
    creditedLater: 'ستُضاف النقاط التي دفعت ثمنها عند فتح هذه الشاشة في المرة القادمة.',
    notOnSale:
      'تعذّرت إضافة النقاط التي دفعت ثمنها.\n\nلم تعد هذه النقاط معروضة للبيع. يُرجى التواصل معنا من خلال «اتصل بنا» في القائمة.',
    ofAnother:
      'لا يمكن شراء هذه النقاط الآن، لأن حسابًا آخر دفع ثمنها ولم تُضف إليه بعد.\n\nستُضاف عند تسجيل الدخول بذلك الحساب وفتح هذه الشاشة.',
  },
};
