import { button, expect, test } from './fixtures';

const miho = { login: '+819055557777', password: 'Miho12345' };

test('the temperatures of the past weeks stand in a chart, and all of them in a list', async ({
  page,
  signIn,
  requests,
}) => {
  const shownDay = (daysAgo: number) => {
    const parts = new Intl.DateTimeFormat('sv-SE', { timeZone: 'Asia/Tokyo' })
      .format(Date.now() - daysAgo * 86_400_000)
      .split('-');
    return `${parts[0]}年${parts[1]}月${parts[2]}日`;
  };
  await signIn();
  await page.getByRole('tab', { name: 'カルテ' }).click();
  await button(page, /^体温チェック/).click();
  await expect(page.getByText(`${shownDay(6)} 〜 ${shownDay(0)}`)).toBeVisible();
  await expect(button(page, /°C/)).toHaveCount(4);
  expect(await requests('/patient_temperature_data')).toHaveLength(1);

  await page.mouse.move(200, 400);
  await page.mouse.wheel(-50, 0);
  await expect(page.getByText(`${shownDay(7)} 〜 ${shownDay(1)}`)).toBeVisible();

  await button(page, '全てのデータをみる').click();
  await expect(page.getByText('体温データ一覧')).toBeVisible();
  await page.mouse.wheel(0, 3000);
  await expect(button(page, /36\.5 °C/).last()).toBeVisible();
  await expect.poll(async () => (await requests('/temperatures')).map(({ path }) => path)).toHaveLength(3);
  await button(page, /37\.8 °C/)
    .last()
    .click();
  await expect(page.getByText('・頭痛')).toBeVisible();
});

test('what the school was told can be read, and more told within its hours', async ({ page, signIn }) => {
  const today = new Intl.DateTimeFormat('sv-SE', { timeZone: 'Asia/Tokyo' }).format();
  await page.clock.install({ time: `${today}T07:00:00+09:00` });
  await signIn(miho);
  await page.getByRole('tab', { name: 'カルテ' }).click();
  await button(page, /^学校への連絡/).click();
  await button(page, '田中 美穂').click();
  await button(page, /^田中 蓮/).click();
  await button(page, /欠席/).click();
  await expect(page.getByText('37.8℃')).toBeVisible();
  await button(page, '続けて学校への連絡を入力する').click();
  await button(page, /^田中 蓮/).click();
  await expect(page.getByText('おはようございます。')).toBeVisible();
});
