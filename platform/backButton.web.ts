import type { backButton as phoneBackButton, BackButtonTarget } from './backButton';

let target: BackButtonTarget | undefined;
let isRemoving = false;
const holders = new Set<object>();

const entry = { screen: true };
const onEntry = () => Boolean((window.history.state as typeof entry | null)?.screen);

const takesButton = () => holders.size > 0 || Boolean(target?.canGoBack());

/**
 * While there is a screen to go back to, or the button is held, one entry of ours lies on top of the browser's history: the back button
 * takes that entry and the app goes back, where it would otherwise leave the app and lose what was typed.
 */
function update() {
  if (!target || isRemoving) return;
  if (takesButton() && !onEntry()) {
    window.history.pushState(entry, '');
  } else if (!takesButton() && onEntry()) {
    isRemoving = true;
    window.history.back();
  }
}

function onPopState() {
  if (isRemoving) {
    isRemoving = false;
  } else if (!onEntry()) {
    // As on a phone, an open dialog takes the back button before the screen does. What closes dialogs is Escape.
    const dialog = Array.from(document.querySelectorAll('[aria-modal="true"], dialog[open]')).at(-1);
    if (!dialog && !holders.size) target?.goBack();
    for (const type of ['keydown', 'keyup']) {
      dialog?.dispatchEvent(new KeyboardEvent(type, { key: 'Escape', bubbles: true }));
    }
  }
  setTimeout(update);
}

export const backButton = {
  connect(newTarget) {
    if (!target) window.addEventListener('popstate', onPopState);
    target = newTarget;
    update();
  },
  update,
  hold() {
    const holder = {};
    holders.add(holder);
    update();
    return () => {
      holders.delete(holder);
      update();
    };
  },
} satisfies typeof phoneBackButton;
