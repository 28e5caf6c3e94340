import { render } from '@testing-library/react';
import { ThemedText } from './ThemedText';

/** As a browser does that translates the page */
function translate(root: Element) {
  const texts = document.createTreeWalker(root, NodeFilter.SHOW_TEXT);
  const found: Text[] = [];
  while (texts.nextNode()) found.push(texts.currentNode as Text);
  for (const text of found) {
    const translation = document.createElement('font');
    translation.textContent = text.data;
    text.replaceWith(translation);
  }
}

test('a text that the browser has translated still changes, and goes', () => {
  const bill = (fee: number, isShort: boolean) => (
    <ThemedText>
      {fee}pt{isShort && ' short'}
      <ThemedText> left</ThemedText>
      {isShort && '!'}
    </ThemedText>
  );
  const { container, rerender } = render(bill(0, true));
  translate(container);
  rerender(bill(-300, false));
  expect(container.textContent).toBe('-300pt left');
});
