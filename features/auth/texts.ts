import type { ScreenTexts } from '@/i18n/useScreenTexts';

const accountLinkJa = { title: 'アカウント連携', linkCity: '自治体IDと連携する' };

export const accountLinkTexts: ScreenTexts<typeof accountLinkJa> = {
  ja: accountLinkJa,
  en: { title: 'Account Linking', linkCity: 'Link with local government ID' },
  vi: { title: 'Liên kết tài khoản', linkCity: 'Liên kết với ID của chính quyền địa phương' },
  hi: accountLinkJa,
  pt: accountLinkJa,
  zh: accountLinkJa,
  ar: accountLinkJa,
};

const linkGovernmentJa = {
  title: '連携先自治体選択',
  linked: '連携済',
  notLinked: '未連携',
  success: '連携を完了しました',
};

export const linkGovernmentTexts: ScreenTexts<typeof linkGovernmentJa> = {
  ja: linkGovernmentJa,
  en: {
    title: 'Select a partner municipality',
    linked: 'Linked',
    notLinked: 'Not Linked',
    success: 'Linking completed',
  },
  vi: {
    title: 'Chọn địa phương liên kết',
    linked: 'Đã liên kết',
    notLinked: 'Chưa liên kết',
    success: 'Đã liên kết thành công',
  },
  hi: linkGovernmentJa,
  pt: linkGovernmentJa,
  zh: linkGovernmentJa,
  ar: linkGovernmentJa,
};
