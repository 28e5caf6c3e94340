import { expect, test } from './fixtures';
import { installed } from './installed';
import { openFirefox, openWebKit, type PageElement } from './webDriver';

/** Runs in the page: looks for what bears that name, is in sight, can be used and has come to rest. */
function find(name: string, done: (result: { element?: PageElement; page?: string }) => void) {
  const end = Date.now() + 20_000;
  let before = '';
  let looksAtRest = 0;
  const isInSight = (one: Element) =>
    one.checkVisibility({ visibilityProperty: true }) && !one.closest('[inert]');
  const look = () => {
    // The innermost: what stands around a button bears its text as well.
    const element = Array.from(document.querySelectorAll<HTMLElement>('*'))
      .filter((one) => name === (one.ariaLabel ?? one.textContent))
      .findLast(isInSight);
    const { x = 0, y = 0, width = 0, height = 0 } = element?.getBoundingClientRect() ?? {};
    const place = [x, y, width, height].join();
    const top = document.elementFromPoint(x + width / 2, y + height / 2);
    // What lets touches through is never on top.
    const isOnTop = element && (element.contains(top) || getComputedStyle(element).pointerEvents === 'none');
    const canBeUsed = isOnTop && !element.closest('[aria-disabled=true]');
    looksAtRest = canBeUsed && place === before ? looksAtRest + 1 : 0;
    // A chat moves on a moment after its next card has come.
    if (looksAtRest === 4) return done({ element: element as never });
    if (Date.now() > end) return done({ page: document.body.innerText });
    element?.scrollIntoView({ block: 'nearest' });
    before = place;
    setTimeout(look, 100);
  };
  look();
}

/**
 * Runs in another page of the service, which becomes the app's: a browser takes its language from the system, which may
 * know English alone.
 */
function openInJapanese(done: (nothing: null) => void) {
  Object.defineProperty(navigator, 'language', { value: 'ja-JP' });
  history.replaceState(null, '', '/');
  void fetch('/').then(async (reply) => {
    const page = await reply.text();
    document.open();
    document.write(page);
    document.close();
    done(null);
  });
}

const browsers = [
  { name: 'Firefox', open: openFirefox, needs: ['firefox-esr'] },
  { name: 'WebKit', open: openWebKit, needs: ['WebKitWebDriver', 'Xvfb'] },
];
for (const { name, open, needs } of browsers) {
  test(`in ${name} a consultation is sent with the temperature that the wheel opens at`, async ({
    request,
    baseURL,
    requests,
  }) => {
    const missing = needs.filter((program) => !installed(program));
    test.skip(missing.length > 0 && !process.env.CI, `${missing.join(' and ')} is not installed`);
    test.slow();
    await request.post('/dev/reset');
    const browser = await open();
    const see = async (name: string) => {
      const { element, page } = await browser.run(find, name);
      if (element) return element;
      throw new Error(`"${name}" is not in sight among: ${page}`);
    };
    const press = async (...names: string[]) => {
      for (const name of names) await browser.click(await see(name));
    };
    try {
      await browser.open(`${baseURL}/chart`);
      await browser.run(openInJapanese);
      await press('ログイン');
      await browser.type(await see('電話番号'), '09012345678');
      await press('次へ');
      await browser.type(await see('パスワード'), 'Tavro12345');
      await press('ログイン', '今はやらない', '戻る', '相談する', '山田 太郎', '発熱', 'スキップ');
      await press('体温 -°C', '回答する');
      await see('体温 36.0°C');
      await press('OK');
      for (let card = 3; card < 10; card++) {
        await see(`${card}/9`);
        await press('スキップ');
      }
      await press('この内容で相談する', 'はい', '上記の内容で医師に相談する（300pt）');
      await see('相談が送信されました');
      expect(await requests('/consultations')).toHaveLength(1);
    } finally {
      await browser.close();
    }
  });
}
