import type { Page } from '@playwright/test';
import { button } from './fixtures';

/** Takes an account on the page that the identity provider opens in a window of its own. */
export async function choose(page: Page, name: string | RegExp, open: () => Promise<unknown>) {
  const [provider] = await Promise.all([page.waitForEvent('popup'), open()]);
  // The window closes under the click.
  const account = provider.getByRole('button', { name });
  await account.evaluate((element: HTMLElement) => void setTimeout(() => element.click()));
}

/** Lets the browser block each page at first, as it does where no tap opens it. */
export function blockPages() {
  const open = window.open.bind(window);
  let tries = 0;
  window.open = (...page) => (tries++ % 2 ? open(...page) : null);
}

/** Takes an account on a page that the browser would block without a further tap. */
export async function allowAndChoose(page: Page, name: string) {
  await choose(page, name, () => button(page, '開く').click());
}

/** Signs in with the address that a company or a school gave to the person. */
export async function signInWithAddress(page: Page, address: string, name: string) {
  await button(page, 'SSO導入済企業・学校の方').click();
  await page.getByRole('textbox', { name: 'メールアドレス' }).fill(address);
  await choose(page, name, () => button(page, '次へ').click());
}

export async function fillProfile(page: Page) {
  await page.getByRole('button', { name: /^生年月日/ }).click();
  await page.getByRole('textbox', { name: '日付' }).fill('1992-08-10');
  await button(page, 'OK').click();
  await page.getByRole('button', { name: /^性別/ }).click();
  await page.getByText('女性').click();
  await button(page, '選択').click();
  await button(page, '次へ').click();
  await button(page, '同意して進む').click();
}

/** Makes an account with such an address, up to the step that links it to the organisation. */
export async function signUpWithAddress(page: Page, address: string, surname: string, givenName: string) {
  await signInWithAddress(page, address, `${surname} ${givenName}`);
  await page.getByRole('textbox', { name: '姓', exact: true }).fill(surname);
  await page.getByRole('textbox', { name: '名', exact: true }).fill(givenName);
  await button(page, '次へ').click();
  await fillProfile(page);
  await button(page, '今はやらない').click();
}
