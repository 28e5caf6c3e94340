import type { backButton as phoneBackButton, BackButtonTarget } from './backButton';

let target: BackButtonTarget | undefined;
let isRemoving = false;
const holders = new Set<object>();

/** So often can the button be pressed between two touches: Chrome skips entries that were added without one. */
const reserve = 10;

/** How many entries of ours the browser's history holds, up to the present one */
const entries = () => (window.history.state as { screen?: number } | null)?.screen ?? 0;
let lastEntries = 0;

const takesButton = () => Boolean(target) && (holders.size > 0 || target!.canGoBack());

function addEntries() {
  try {
    for (let missing = reserve - entries(); missing > 0; missing--) {
      window.history.pushState({ screen: entries() + 1 }, '');
    }
  } catch {
    // Safari takes a hundred in ten seconds, and throws after that; the next touch adds the others.
  }
  lastEntries = entries();
}

/**
 * While there is a screen to go back to, or the button is held, entries of ours lie on top of the browser's history: the
 * back button takes one and the app goes back, where it would otherwise leave the app and lose what was typed.
 */
function update() {
  if (isRemoving || takesButton() === entries() > 0) return;
  if (takesButton()) return addEntries();
  isRemoving = true;
  window.history.go(-entries());
}

function onTouch({ isTrusted }: Event) {
  if (isTrusted && !isRemoving && takesButton()) addEntries();
}

function onPopState() {
  const isBack = entries() < lastEntries;
  lastEntries = entries();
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
      lastEntries = entries();
      window.addEventListener('popstate', onPopState);
      for (const type of ['pointerup', 'keydown']) window.addEventListener(type, onTouch, true);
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
