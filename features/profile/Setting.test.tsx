import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import dayjs from 'dayjs';
import { RootStores } from '@/app/shell/RootStores';
import { AuthContext } from '@/app/stores/auth';
import { device } from '@/platform/device';
import { kv } from '@/platform/kv';
import { Setting } from './Setting';

const showSettings = (isVeltoUser = false) =>
  render(
    <RootStores>
      <AuthContext value={{ state: { initialized: true, isVeltoUser }, dispatch: () => {} }}>
        <Setting />
      </AuthContext>
    </RootStores>,
  );
const languageRow = () => screen.getByRole('button', { name: /^Change language/ });

test.each([
  ['de-DE', null, 'English', 'English'],
  ['pt-BR', null, 'português (Portuguese)', 'português (Portuguese)'],
  ['en-US', 'ar', 'عربى (Arabic)', '(Arabic) عربى'],
  ['en-US', 'fr', '日本語（Japanese)', undefined],
])('on a device in %s with %s stored, the language is %s', async (locale, stored, shown, chosen) => {
  jest.replaceProperty(device, 'localeTag', locale);
  await kv.clear();
  if (stored) await kv.set('defaultLanguage', stored);
  showSettings();
  await waitFor(() => expect(languageRow().textContent).toContain(shown));
  fireEvent.click(languageRow());
  expect(screen.queryByRole('radio', { checked: true })?.textContent).toBe(chosen);
  expect(await kv.get('defaultLanguage')).toBe(stored);
});

test('a chosen language is stored; dates follow it, but not those of a partner', async () => {
  const choose = async (name: string, code: string) => {
    fireEvent.click(languageRow());
    fireEvent.click(screen.getByRole('radio', { name }));
    expect(screen.queryByRole('radio')).toBeNull();
    await waitFor(async () => expect(await kv.get('defaultLanguage')).toBe(code));
  };
  const { unmount } = showSettings();
  await choose('Tiếng Việt (Vietnamese)', 'vi');
  expect(dayjs.locale()).toBe('vi');
  unmount();

  showSettings(true);
  expect(screen.getAllByRole('button', { name: /change|link/i })).toEqual([languageRow()]);
  await choose('汉语（Chinese）', 'zh');
  expect(dayjs.locale()).toBe('vi');
});
