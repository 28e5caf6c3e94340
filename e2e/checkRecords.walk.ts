import { button, expect, test } from './fixtures';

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
