import type { ScreenTexts } from '@/i18n/useScreenTexts';

const ja = {
  soldInApp: 'ポイントは、スマートフォンのアプリでご購入いただけます。',
  creditedLater: '購入済みのポイントは、次にこの画面を開いたときに反映されます。',
  notOnSale:
    '購入済みのポイントを反映できませんでした。\n\n販売を終了した商品のため、お手数ですがメニューの「お問い合わせ」からご連絡ください。',
};

/** Where points are sold, and what has become of those that were paid for and have not arrived. */
export const saleTexts: ScreenTexts<typeof ja> = {
  ja,
  en: {
    soldInApp: 'Points can be bought in the app on your phone.',
    creditedLater: 'The points you paid for will be added the next time you open this screen.',
    notOnSale:
      'The points you paid for could not be added.\n\nThey are no longer on sale. Please contact us through "Contact Us" in the menu.',
  },
  vi: {
    soldInApp: 'Bạn có thể mua điểm trong ứng dụng trên điện thoại.',
    creditedLater: 'Số điểm bạn đã thanh toán sẽ được cộng vào lần tới khi bạn mở màn hình này.',
    notOnSale:
      'Không thể cộng số điểm bạn đã thanh toán.\n\nGói điểm này đã ngừng bán. Vui lòng liên hệ với chúng tôi qua mục “Liên hệ” trong menu.',
  },
  hi: {
    soldInApp: 'पॉइंट आपके फ़ोन के ऐप में खरीदे जा सकते हैं।',
    creditedLater: 'आपके खरीदे हुए पॉइंट अगली बार यह स्क्रीन खोलने पर जुड़ जाएंगे।',
    notOnSale: 'आपके खरीदे हुए पॉइंट जोड़े नहीं जा सके।\n\nइनकी बिक्री बंद हो चुकी है। कृपया मेनू में “संपर्क करें” से हमें बताएं।',
  },
  pt: {
    soldInApp: 'Os pontos podem ser comprados no aplicativo do celular.',
    creditedLater: 'Os pontos que você já pagou serão adicionados na próxima vez que abrir esta tela.',
    notOnSale:
      'Não foi possível adicionar os pontos que você já pagou.\n\nEles não estão mais à venda. Entre em contato conosco por “Fale conosco” no menu.',
  },
  zh: {
    soldInApp: '积分可在手机应用中购买。',
    creditedLater: '您已付款的积分将在下次打开此页面时到账。',
    notOnSale: '您已付款的积分未能到账。\n\n该商品已停止销售，请通过菜单中的“联系我们”告知我们。',
  },
  ar: {
    soldInApp: 'يمكن شراء النقاط من التطبيق على الهاتف.',
    creditedLater: 'ستُضاف النقاط التي دفعت ثمنها عند فتح هذه الشاشة في المرة القادمة.',
    notOnSale:
      'تعذّرت إضافة النقاط التي دفعت ثمنها.\n\nلم تعد هذه النقاط معروضة للبيع. يُرجى التواصل معنا من خلال «اتصل بنا» في القائمة.',
  },
};
