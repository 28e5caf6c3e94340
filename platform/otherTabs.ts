/** Calls back when another window of the app has changed what the device stores. A phone has only one. */
export const onOtherTab =
  (_listener: () => void): (() => void) =>
  () => {};
