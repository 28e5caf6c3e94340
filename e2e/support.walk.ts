import { button, expect, test } from './fixtures';

test('an opinion and a question reach the people behind the app', async ({ page, requests, signIn }) => {
  const alert = page.getByRole('alertdialog');
  const send = button(page, 'この内容で送信する');
  await signIn();
  await button(page, 'プロフィール').click();
  await button(page, 'アプリへのご意見').click();
  await send.click();
  await expect(alert).toContainText('評価オプションを1つ選択してください');
  await button(page, 'OK').click();
  await page.getByRole('radio', { name: '★2.5' }).click();
  await page.getByRole('textbox').fill('見やすいです');
  await send.click();
  await button(page, 'OK').click();

  await button(page, 'お問い合わせ').click();
  await send.click();
  await expect(page.getByText('お問い合わせ内容を入力してください')).toBeVisible();
  await page.getByRole('textbox', { name: 'お問い合わせ内容' }).fill('領収書はどこですか。');
  await page.getByRole('textbox', { name: '返信先のメールアドレス' }).fill('taro@example.com ');
  await send.click();
  await expect(alert).toContainText('後ほど、カスタマーサポートよりご連絡をさせていただきます');
  await button(page, 'OK').click();
  await expect(button(page, 'ユーザー管理')).toBeVisible();

  const [opinion] = await requests('/app_feed_back_answers');
  const both = { answer_rate: 2.5, answer_text: '見やすいです' };
  expect(opinion?.body).toMatchObject({ app_feed_back_answer: [both, both] });
  const [question] = await requests('/contact_inquiries');
  expect(question?.body).toEqual({
    comment: '領収書はどこですか。',
    email: 'taro@example.com',
    name: '山田太郎',
  });
});
