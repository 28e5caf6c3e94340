import type { backButton as phoneBackButton, BackButtonTarget } from './backButton';

let target: BackButtonTarget | undefined;
let isRemoving = false;
const holders = new Set<object>();

/** How many entries of ours lie there: so often can the button be pressed before the next touch. */
const reserve = 5;
const entries = () => (window.history.state as { screen?: number } | null)?.screen ?? 0;
let wereThere = 0;
let wasTouched = false;

const takesButton = () => holders.size > 0 || Boolean(target?.canGoBack());

/**
 * While there is a screen to go back to, or the button is held, one entry of ours lies on top of the browser's history: the back button
 * takes that entry and the app goes back, where it would otherwise leave the app and lose what was typed.
 */
function update() {
  if (!target || isRemoving) return;
  if (!takesButton()) {
    if (!entries()) return;
    isRemoving = true;
    window.history.go(-entries());
  } else if (wasTouched || !entries()) {
    while (entries() < reserve) window.history.pushState({ screen: entries() + 1 }, '');
    wereThere = entries();
  }
}

function onTouch() {
  wasTouched = true;
  update();
}

function onPopState() {
  const isBack = entries() < wereThere;
  wereThere = entries();
  wasTouched = false;
  if (isRemoving) {
    isRemoving = false;
  } else if (isBack) {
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
    if (!target) {
      window.addEventListener('popstate', onPopState);
      for (const type of ['pointerup', 'keydown']) {
        window.addEventListener(type, (event) => event.isTrusted && onTouch(), true);
      }
    }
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
