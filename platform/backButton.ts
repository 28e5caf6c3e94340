export interface BackButtonTarget {
  canGoBack: () => boolean;
  goBack: () => void;
}

/** Connects the browser's back button; a phone's own is the navigator's affair. Call `update` when the screen changes. */
export const backButton = {
  connect: (_target: BackButtonTarget) => {},
  update: () => {},
};
