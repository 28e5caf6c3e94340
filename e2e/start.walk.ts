import { expect, test } from './fixtures';

const pack = /\.zip$/;

test('the app starts signed out, and downloads the resource pack only once', async ({ page, requests }) => {
  const errors: Error[] = [];
  page.on('pageerror', (error) => errors.push(error));
  const paths = async () => (await requests()).map(({ path }) => path);

  await expect.poll(paths).toEqual(expect.arrayContaining([expect.stringMatching(pack)]));
  await expect.poll(paths).toContain('/dev/maintenance-check/1');
  await expect.poll(() => page.evaluate(() => localStorage.getItem('auth'))).toContain('"initialized":true');
  expect((await requests()).filter(({ headers }) => headers['x-user-token'])).toEqual([]);

  await page.reload();
  const infoRequests = async () => (await requests('/common_start_info.json')).length;
  await expect.poll(infoRequests).toBe(2);
  await expect(page.locator('#root')).not.toBeEmpty();
  expect((await paths()).filter((path) => pack.test(path))).toHaveLength(1);
  expect(errors).toEqual([]);
});

test('without a network, and while the service is stopped or in trouble, one screen says so until all is well', async ({
  page,
  setState,
}) => {
  const networkError = page.getByText('ネットワークエラー');
  const stopped = page.getByText('学校への連絡', { exact: true });

  await page.route('**/maintenance-check/1', (route) => route.fulfill({ status: 503, body: '<h1>Busy' }));
  await page.reload();
  await expect(stopped).toBeVisible();

  await page.route('**/maintenance-check/1', (route) => route.abort());
  await page.getByRole('button', { name: '画面を更新' }).click();
  await expect(networkError).toBeVisible();

  await page.unroute('**/maintenance-check/1');
  await setState({ stopped: true });
  await page.getByRole('button', { name: '再読み込み' }).click();
  await expect(stopped).toBeVisible();
  await expect(networkError).toBeHidden();

  await setState({ stopped: false });
  await page.getByRole('button', { name: '画面を更新' }).click();
  await page.waitForLoadState('networkidle');
  await expect(page.locator('#root')).not.toBeEmpty();
  await expect(stopped).toBeHidden();
});

test('a late word that the service is stopped leaves what is being written', async ({ page, signIn }) => {
  let answer = () => {};
  const answered = new Promise<void>((resolve) => (answer = resolve));
  await page.route('**/maintenance-check/1', async (route) => {
    await answered;
    await route.fulfill({ json: { isStopped: true } });
  });
  await signIn();
  await page.getByRole('button', { name: 'プロフィール' }).click();
  await page.getByRole('button', { name: 'お問い合わせ' }).click();
  const question = page.getByRole('textbox').first();
  await question.fill('頭が痛い');

  const told = page.waitForResponse('**/maintenance-check/1');
  answer();
  await (await told).finished();
  await page.waitForTimeout(300);
  await expect(question).toHaveValue('頭が痛い');
});

test('a page that was left open over an update gives way to the new release', async ({ page, baseURL }) => {
  await page.route('**/_expo/static/js/**', (route) => route.fulfill({ status: 404 }));
  const release = '<!doctype html><script src="/_expo/static/js/web/index-0.js"></script>The new release';
  await page.route(`${baseURL}/`, (route) => route.fulfill({ contentType: 'text/html', body: release }));
  // At rest the page loads the log-in ahead, and may have given way by now.
  const newRelease = page.getByText('The new release');
  await page.getByRole('button', { name: '初めての方はこちら' }).or(newRelease).click();
  await expect(newRelease).toBeVisible();
});
