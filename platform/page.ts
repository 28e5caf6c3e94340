/** For the browser's variants: the page around the app, and what people at a desk are used to from other pages. */

const sheet = document.createElement('style');
sheet.textContent = [
  // A pull at the top would load the page anew.
  'html, body { overscroll-behavior: none }',
  // Made for phones, the app stands in the middle of a wide window, with all that opens over it. There its headings, cards and
  // questions are just too long for a line: they break between Japanese phrases, where a browser knows them, else "ょう。"
  // stands alone.
  `@media (min-width: 601px) {
    html { background: #e4e8eb }
    body { max-width: 600px; margin: 0 auto; contain: layout; box-shadow: 0 0 24px rgba(0, 0, 0, 0.12) }
    [role=heading], [role=button], [role=group] { word-break: auto-phrase }
  }`,
  // A computer's scroll bars take room from the page, as little as they can.
  `@media (hover: hover) and (pointer: fine) {
    * { scrollbar-width: thin; scrollbar-color: #8b8b8b transparent }
  }`,
  // On paper a page takes as many sheets as it needs.
  '@media print { [data-printed] { display: block; position: relative; height: auto; overflow: visible } }',
  // Forced colours take every ground away, and with it the look of what can be pressed, what is chosen and white icons.
  `@media (forced-colors: active) {
    [role=button], button, input, textarea { outline: 1px solid ButtonText }
    [aria-checked=true], [aria-selected=true] { outline: 3px solid Highlight }
    [role=alertdialog], [role=dialog] { outline: 3px solid CanvasText }
    :focus-visible { outline: 3px dashed ButtonText }
    :is([aria-checked=true], [aria-selected=true]):focus-visible { outline: 7px double Highlight }
    [role=button] svg:is([fill="#fff"], [fill=white]) { fill: ButtonText }
  }`,
].join('\n');
document.head.append(sheet);

// The check boxes of react-native-web, and their like, take Enter alone.
document.addEventListener('keydown', (event) => {
  const { key, repeat, target } = event;
  if (key !== ' ' || !(target instanceof HTMLElement)) return;
  if (!target.matches('[role="checkbox"], [role="radio"], [role="switch"], [role="tab"]')) return;
  event.preventDefault();
  if (!repeat) target.click();
});

/** What scrolls up and down around an element */
function scrollerAt(element: Element | null): Element | null {
  if (!element) return null;
  const scrolls =
    element.scrollHeight > element.clientHeight && getComputedStyle(element).overflowY === 'auto';
  return scrolls ? element : scrollerAt(element.parentElement);
}

/** On the open page, or on the card over it */
const middle = () => document.elementFromPoint(window.innerWidth / 2, window.innerHeight / 2);

// Over a bar, and beside the app, the browser finds nothing to scroll.
window.addEventListener('wheel', ({ target, deltaY, ctrlKey }) => {
  if (ctrlKey || scrollerAt(target as Element)) return;
  const page = middle();
  const scroller = scrollerAt(page);
  if (scroller) scroller.scrollBy(0, deltaY);
  else if (page instanceof HTMLIFrameElement) page.contentWindow?.postMessage(deltaY, '*');
});

// Escape also takes back a conversion in what is written in Japanese, and comes up again as any other key: a sheet would ask
// whether to drop the message.
let isConverting = false;
const keepSheet = (event: KeyboardEvent) => {
  if (event.type === 'keydown') isConverting = event.isComposing;
  if (isConverting && event.key === 'Escape') event.stopPropagation();
};
window.addEventListener('keydown', keepSheet, true);
window.addEventListener('keyup', keepSheet, true);

const sendEscape = (type: 'keydown' | 'keyup') =>
  middle()?.dispatchEvent(new KeyboardEvent(type, { key: 'Escape', bubbles: true }));

// After a click beside a card over the page nothing has the focus, and the card hears no key.
window.addEventListener('keydown', ({ key, target, isTrusted }) => {
  if (isTrusted && key === 'Escape' && target === document.body) sendEscape('keydown');
});
// Nor does it after a click in the document that it shows.
window.addEventListener('message', ({ data }) => {
  if (data !== 'Escape') return;
  sendEscape('keydown');
  sendEscape('keyup');
});

// The ground beside the app also lies beside the menu or the sheet that is open over it: a press there closes it. A drag
// that only ends there, such as along a text, doesn't.
window.addEventListener('mousedown', ({ target }) => {
  if (target !== document.documentElement) return;
  const { left, top } = document.body.getBoundingClientRect();
  const corner = document.elementFromPoint(Math.ceil(left), top);
  if (corner instanceof HTMLElement && corner.matches('[aria-modal] [tabindex="-1"]')) corner.click();
});

// A browser prints what stands in the window: a long answer of a doctor ended with the first sheet of paper.
window.addEventListener('beforeprint', () => {
  for (let part = scrollerAt(middle()); part; part = part.parentElement)
    part.setAttribute('data-printed', '');
});
window.addEventListener('afterprint', () =>
  document.querySelectorAll('[data-printed]').forEach((part) => part.removeAttribute('data-printed')),
);
