import { isFocusLost, takeFocus } from './focus';
import type { leadTo as leadOnPhone } from './questionFocus';

/** The button that answered the question before is gone, and the focus with it. */
export const leadTo: typeof leadOnPhone = (question) => {
  if (question instanceof HTMLElement && isFocusLost()) takeFocus(question);
};
