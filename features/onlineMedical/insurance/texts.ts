import type { ScreenTexts } from '@/i18n/useScreenTexts';

const registration = {
  title: '保険情報の登録',
  upsertTitle: '保険証画像登録・更新',
  updatePrefix: '最終更新日：',
  upsertDesc:
    '※既に保険証を登録済みの場合はこちらに最終更新日が表示されるので、月が変わっていたら更新してください。',
  myNumberTitle: 'マイナンバーカード登録・更新',
  myNumberDesc:
    '※本サービスのご利用には事前にマイナンバーカードの健康保険証利用の登録が必要です。まだ登録がお済みでない方は、\u00a0マイナポータルサイトで登録するようにお願いします。',
  /** The part of the description that leads to the portal */
  myNumberDescHighlight: '\u00a0マイナポータルサイト',
  next: '次　へ',
};

export const registrationTexts: ScreenTexts<typeof registration> = {
  ja: registration,
  en: {
    title: 'Register health insurance information',
    upsertTitle: 'Register and update health insurance card image',
    updatePrefix: 'Last update date:',
    upsertDesc:
      '※If you have already registered your health insurance card, the last update date will be displayed here. Please update it if the month has changed.',
    myNumberTitle: 'Register and update my number card',
    myNumberDesc:
      '※To use this service, you must first register your My Number card to use as a health insurance card. If you have not registered yet, please register on the My Number Portal Site.',
    myNumberDescHighlight: 'My Number Portal Site',
    next: 'Next',
  },
  vi: {
    title: 'Đăng ký thông tin bảo hiểm',
    upsertTitle: 'Đăng ký/cập nhật ảnh thẻ bảo hiểm',
    updatePrefix: 'Ngày cập nhật gần nhất: ',
    upsertDesc:
      '※Nếu bạn đã đăng ký thẻ bảo hiểm, ngày cập nhật gần nhất sẽ hiển thị tại đây. Vui lòng cập nhật nếu đã sang tháng mới.',
    myNumberTitle: 'Đăng ký/cập nhật thẻ My Number',
    myNumberDesc:
      '※Để sử dụng dịch vụ này, bạn cần đăng ký trước việc dùng thẻ My Number làm thẻ bảo hiểm y tế. Nếu chưa đăng ký, vui lòng đăng ký trên trang Mynaportal.',
    myNumberDescHighlight: 'trang Mynaportal',
    next: 'Tiếp theo',
  },
  hi: registration,
  pt: registration,
  zh: registration,
  ar: registration,
};

const consent = {
  txt_openBrowser: 'マイナ在宅受付Webへアクセス',
  txt_browserDesc: '上のボタンをタップすると、ブラウザが開きます。',
  txt_description:
    'マイナ在宅受付Webの同意登録が終了しましたら、ブラウザからアプリに戻り、「同意登録を完了し、次へ進む」ボタンを押してください。',
  txt_confirm: '同意登録を完了し、次へ進む',
  txt_return: '同意登録をせず、前の画面に戻る',
};

export const consentTexts: ScreenTexts<typeof consent> = {
  ja: consent,
  en: {
    txt_openBrowser: 'Open the My Number reception website',
    txt_browserDesc: 'Tap the button above to open the browser.',
    txt_description:
      'Once you have completed the consent registration on the My Number reception website, return to the app from your browser and press the "Complete consent registration and proceed to the next step" button.',
    txt_confirm: 'Complete consent registration and proceed to the next step',
    txt_return: 'Return to the previous screen without registering consent',
  },
  vi: {
    txt_openBrowser: 'Truy cập trang tiếp nhận My Number tại nhà',
    txt_browserDesc: 'Nhấn nút phía trên để mở trình duyệt.',
    txt_description:
      'Sau khi hoàn tất đăng ký đồng ý trên trang tiếp nhận, hãy quay lại ứng dụng và nhấn nút "Đã đăng ký đồng ý, tiếp tục".',
    txt_confirm: 'Đã đăng ký đồng ý, tiếp tục',
    txt_return: 'Quay lại màn hình trước mà không đăng ký đồng ý',
  },
  hi: consent,
  pt: consent,
  zh: consent,
  ar: consent,
};
