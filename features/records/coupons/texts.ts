import type { ScreenTexts } from '@/i18n/useScreenTexts';

const title = 'クーポン一覧';

export const titleTexts: ScreenTexts<string> = {
  ja: title,
  en: 'Coupon list',
  vi: 'Danh sách phiếu giảm giá',
  hi: title,
  pt: title,
  zh: title,
  ar: title,
};

export const similarMedicines = 'おすすめされた医薬品が店頭にない場合、\n類似医薬品でも使用可能です。';

const descriptionNoData =
  '医療相談時に医師から市販薬をお薦めされると、市販薬購入時に使用できる割引クーポンが配布されます。\n実証試験参加ユーザー様限定の割引となるため、この機会に是非医療相談をご活用ください。';

export const couponTexts: ScreenTexts<{
  patientTitle: string;
  patientMessage: string;
  placeUsable: string;
  description: string;
  descriptionNoData: string;
}> = {
  ja: {
    patientTitle: 'ユーザーを選択',
    patientMessage: 'クーポン結果を表示するユーザーを選択します。',
    placeUsable: '使える場所',
    description: similarMedicines,
    descriptionNoData,
  },
  en: {
    patientTitle: 'Select a user from the list below.',
    patientMessage: 'Select the user to view coupon results.',
    placeUsable: 'Where it can be used',
    description:
      'If the recommended medicine is not available over the counter, similar medicines can also be used.',
    descriptionNoData:
      'If your doctor recommends an over-the-counter drug during your medical consultation, you will receive a discount coupon that can be used when purchasing the over-the-counter drug.\nThis discount is limited to users participating in the demonstration test, so please take advantage of this opportunity to seek medical consultation.',
  },
  vi: {
    patientTitle: 'Chọn người dùng',
    patientMessage: 'Chọn người dùng để xem phiếu giảm giá.',
    placeUsable: 'Nơi sử dụng',
    description:
      'Nếu cửa hàng không có loại thuốc được khuyên dùng, bạn có thể dùng phiếu cho loại thuốc tương tự.',
    descriptionNoData:
      'Khi bác sĩ tư vấn khuyên dùng thuốc không kê đơn, bạn sẽ nhận được phiếu giảm giá để mua thuốc đó.\nƯu đãi này chỉ dành cho người dùng tham gia chương trình thử nghiệm, vì vậy hãy tận dụng dịch vụ tư vấn y tế.',
  },
  hi: {
    patientTitle: 'उपयोगकर्ता चुनें',
    patientMessage: 'वह उपयोगकर्ता चुनें जिसके कूपन देखने हैं।',
    placeUsable: 'उपयोग के स्थान',
    description: 'यदि सुझाई गई दवा दुकान में न हो, तो कूपन मिलती-जुलती दवा पर भी चलेगा।',
    descriptionNoData,
  },
  pt: {
    patientTitle: 'Selecione o usuário',
    patientMessage: 'Selecione o usuário cujos cupons deseja ver.',
    placeUsable: 'Onde usar',
    description: 'Se o medicamento recomendado não estiver disponível na loja, o cupom vale para um similar.',
    descriptionNoData,
  },
  zh: {
    patientTitle: '选择用户',
    patientMessage: '请选择要查看优惠券的用户。',
    placeUsable: '可使用的店铺',
    description: '如果店内没有推荐的药品，也可用于购买类似药品。',
    descriptionNoData,
  },
  ar: {
    patientTitle: 'اختر المستخدم',
    patientMessage: 'اختر المستخدم لعرض قسائمه.',
    placeUsable: 'أماكن الاستخدام',
    description: 'إذا لم يتوفر الدواء الموصى به في المتجر، يمكن استخدام القسيمة لدواء مشابه.',
    descriptionNoData,
  },
};
