/** Room for the app's top bar, which floats over the content below the phone's status bar, px */
export const topBarRoom = 80;

/** Room for the buttons that float over the end of the content, above the phone's navigation bar, px */
export const buttonRoom = { s: 20, m: 90, l: 110 } as const;
