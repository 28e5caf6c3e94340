// What only Android answers, or answers in its own way.
const window = { width: 1170, height: 2532, scale: 3, fontScale: 1, densityDpi: 480 };

export const android = (phone, { constants, send }) => ({
  PlatformConstants: constants({ reactNativeVersion: {}, Version: 36 }),
  DeviceInfo: constants({ Dimensions: { windowPhysicalPixels: window, screenPhysicalPixels: window } }),
  StatusBarManager: constants({ HEIGHT: 24 }),
  IntentAndroid: { openURL: async (url) => void (phone.opened = url), canOpenURL: async () => true },
  RNCDatePicker: {
    open: async ({ value }) => ({ action: 'dateSetAction', timestamp: phone.picked(value, 'date') }),
  },
  RNCTimePicker: {
    open: async ({ value }) => ({ action: 'timeSetAction', timestamp: phone.picked(value, 'time') }),
  },
  Networking: { sendRequest: send },
});
