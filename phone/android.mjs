// What only Android answers, or answers in its own way.
const window = { width: 1170, height: 2532, scale: 3, fontScale: 1, densityDpi: 480 };

export const android = (phone, { constants, send }) => ({
  PlatformConstants: constants({ reactNativeVersion: {}, Version: 36 }),
  DeviceInfo: constants({ Dimensions: { windowPhysicalPixels: window, screenPhysicalPixels: window } }),
  StatusBarManager: constants({ HEIGHT: 24 }),
  IntentAndroid: { openURL: async (url) => void (phone.opened = url), canOpenURL: async () => true },
  RNCDatePicker: {
    // Where only the latest day is given, the earliest is the first of 1970.
    open: async ({ maximumDate, minimumDate = maximumDate ? 0 : -Infinity }) => ({
      action: 'dateSetAction',
      timestamp: Math.max(minimumDate, +phone.date),
    }),
  },
  RNCTimePicker: { open: async () => ({ action: 'timeSetAction', timestamp: +phone.date }) },
  Networking: { sendRequest: send },
});
