import { act, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { device } from '@/platform/device';
import { kv } from '@/platform/kv';
import { IMLocalized, setLookup } from './IMLocalized';
import { readLanguage, readOrInitialiseLanguage, storeLanguage } from './language';
import { chooseTexts, useScreenTexts } from './useScreenTexts';

const texts = { ja: 'ja', en: 'en', vi: 'vi', hi: 'hi', pt: 'pt', zh: 'zh', ar: 'ar' };

function speak(localeTag: string) {
  device.localeTag = localeTag;
  setLookup(false);
}

beforeEach(async () => {
  speak('ja-JP');
  await kv.clear();
});

test('the key tables follow the device and the partner organisation, the English one filling gaps', () => {
  expect([IMLocalized('txt_language'), IMLocalized('txt_sex'), IMLocalized('txt_Sex')]).toEqual([
    'ja',
    '性別',
    '性別',
  ]);
  expect(IMLocalized('txt_unlinkSchool')).toBe(
    'Please note that you cannot re-register with the same QR and ID.',
  );
  setLookup(true);
  expect([IMLocalized('txt_language'), IMLocalized('txt_sex'), IMLocalized('txt_Sex')]).toEqual([
    'en',
    'Sex',
    'sex',
  ]);
  expect(IMLocalized('txt_abounHandling')).toBe('');
  speak('fr-FR');
  expect(IMLocalized('txt_language')).toBe('en');
});

test.each([
  // stored, device, texts with the fallback "ja", "en" and "lookup"
  ['vi', 'ja-JP', 'vi', 'vi', 'vi'],
  [null, 'ja-JP', 'ja', 'ja', 'ja'],
  [null, 'en-US', 'ja', 'en', 'en'],
  ['fr', 'ja-JP', 'ja', 'en', 'ja'],
  ['fr', 'en-US', 'ja', 'en', 'en'],
])('stored %s on a device in %s', (stored, localeTag, ja, en, lookup) => {
  speak(localeTag);
  expect(chooseTexts(texts, stored)).toBe(ja);
  expect(chooseTexts(texts, stored, 'en')).toBe(en);
  expect(chooseTexts(texts, stored, 'lookup')).toBe(lookup);
});

function Screen() {
  return <Text testID="texts">{useScreenTexts(texts)}</Text>;
}
const shown = () => screen.getByTestId('texts').textContent;

test('a screen speaks the stored language, and another one as soon as it is chosen', async () => {
  localStorage.setItem('defaultLanguage', 'zh');
  await readLanguage();
  render(<Screen />);
  expect(shown()).toBe('zh');
  await act(() => kv.set('defaultLanguage', 'pt'));
  expect(shown()).toBe('pt');
});

test('a language can be chosen in a browser that keeps nothing', async () => {
  render(<Screen />);
  const refuse = jest.spyOn(Storage.prototype, 'setItem').mockImplementation(() => {
    throw new Error('SecurityError');
  });
  await act(() => storeLanguage('hi').catch(() => {}));
  refuse.mockRestore();
  expect(shown()).toBe('hi');
});

test("the first tab stores the device's language, or English for one that the app doesn't speak", async () => {
  speak('fr-FR');
  expect(await readOrInitialiseLanguage()).toBe('en');
  expect(await kv.get('defaultLanguage')).toBe('en');
});
