import { beginDay, button, expect, test } from './fixtures';

const miho = { login: '+819055557777', password: 'Miho12345' };
const shoichi = { login: '+819077778888', password: 'Asahi12345' };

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

  await page
    .getByText('土', { exact: true })
    .last()
    .evaluate((label) => {
      let plot = label.parentElement!;
      while (plot.scrollWidth <= plot.clientWidth || getComputedStyle(plot).overflowX === 'visible')
        plot = plot.parentElement!;
      plot.scrollLeft -= plot.clientWidth / 7;
    });
  await expect(page.getByText(`${shownDay(7)} 〜 ${shownDay(1)}`)).toBeVisible();

  await button(page, '全てのデータをみる').click();
  await expect(page.getByText('体温データ一覧')).toBeVisible();
  await expect(button(page, /°C/)).toHaveCount(10);
  await button(page, /°C/).first().hover();
  await page.mouse.wheel(0, 3000);
  await expect(button(page, /°C/)).toHaveCount(14);
  await button(page, /37\.8 °C/)
    .last()
    .click();
  await expect(page.getByText('・頭痛')).toBeVisible();
});

test('what the school was told can be read, and more told within its hours', async ({ page, signIn }) => {
  await beginDay(page);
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

test("a worrying result leads to the school's counsellor, once that is confirmed", async ({
  page,
  signIn,
  requests,
  fail,
}) => {
  const path = '/mental_check_histories/send_mental_check_consultations';
  await signIn(shoichi);
  await page.getByRole('tab', { name: 'カルテ' }).click();
  await button(page, /^こころの健康観察/).click();
  await button(page, '選択してください').click();
  await button(page, '小林 結衣').click();
  await button(page, /夏休み明け/).click();
  await expect(page.getByRole('img', { name: '配慮' })).toBeVisible();
  await button(page, /予約希望を送信しますか/).click();
  await button(page, 'キャンセル').click();
  expect(await requests(path)).toHaveLength(0);

  for (const [body, name] of [
    [{ main_status: 500 }, /^ただいま/],
    [undefined, '送信の結果を確認できません'],
  ] as const) {
    await fail({ path, times: 1, status: 200, body });
    await button(page, /予約希望を送信しますか/).click();
    await button(page, '送信').click();
    await page.getByRole('alertdialog', { name }).getByRole('button').click();
  }
  await button(page, /予約希望を送信しますか/).click();
  await button(page, '送信').click();
  await expect(button(page, 'カウンセリング予約希望送信済')).toBeDisabled();
});
