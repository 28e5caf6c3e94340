import { NavigationContainer, useNavigation } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render, screen, waitFor } from '@testing-library/react';
import { Button, Text } from 'react-native';
import { device } from '@/platform/device';
import { kv } from '@/platform/kv';
import { IMLocalized, setLookup } from './IMLocalized';
import { chooseTexts, useScreenTexts, type ScreenTextsRule } from './useScreenTexts';

const texts = { ja: 'ja', en: 'en', vi: 'vi', hi: 'hi', pt: 'pt', zh: 'zh', ar: 'ar' };

function speak(localeTag: string) {
  device.localeTag = localeTag;
  setLookup(false);
}

beforeEach(async () => {
  speak('ja-JP');
  await kv.clear();
});

test('the key tables follow the device and the partner organisation, each filling the gaps of the other', () => {
  expect([IMLocalized('txt_language'), IMLocalized('txt_sex'), IMLocalized('txt_Sex')]).toEqual([
    'ja',
    '性別',
    '性別',
  ]);
  setLookup(true);
  expect([IMLocalized('txt_language'), IMLocalized('txt_sex'), IMLocalized('txt_Sex')]).toEqual([
    'en',
    'Sex',
    'sex',
  ]);
  expect(IMLocalized('txt_abounHandling')).toBe('');
  expect(IMLocalized('txt_changePasswordSuccess')).toBe('パスワードは正常に変更されました');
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

function Screen(rule: ScreenTextsRule) {
  return <Text testID="texts">{useScreenTexts(texts, rule)}</Text>;
}

const shown = () => screen.getByTestId('texts').textContent;

test('a screen is Japanese until the stored language has been read, and later ones begin with it', async () => {
  localStorage.setItem('defaultLanguage', 'zh');
  const { unmount } = render(<Screen />);
  expect(shown()).toBe('ja');
  await waitFor(() => expect(shown()).toBe('zh'));
  unmount();
  render(<Screen />);
  expect(shown()).toBe('zh');
  await act(async () => {});
});

test("a first tab stores the device's language, or English for one that the app doesn't speak", async () => {
  speak('fr-FR');
  const onRead = jest.fn();
  render(<Screen fallback="en" initialise onRead={onRead} />);
  await waitFor(() => expect(shown()).toBe('en'));
  expect(onRead).toHaveBeenCalledWith('fr');
  expect(await kv.get('defaultLanguage')).toBe('en');

  await kv.clear();
  render(<Screen />);
  await act(async () => {});
  expect(await kv.get('defaultLanguage')).toBeNull();
});

test('a screen that rereads shows the new language when it regains focus', async () => {
  const Stack = createStackNavigator<{ Home: undefined; Setting: undefined }>();
  const Home = () => {
    const navigation = useNavigation<{ navigate(route: string): void }>();
    return (
      <>
        <Screen reread />
        <Button title="open" onPress={() => navigation.navigate('Setting')} />
      </>
    );
  };
  const Setting = () => {
    const navigation = useNavigation();
    return <Button title="close" onPress={() => navigation.goBack()} />;
  };
  render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Home" component={Home} />
        <Stack.Screen name="Setting" component={Setting} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await act(async () => screen.getByText('open').click());
  await kv.set('defaultLanguage', 'pt');
  expect(shown()).toBe('ja');
  await act(async () => screen.getByText('close').click());
  await waitFor(() => expect(shown()).toBe('pt'));
});
