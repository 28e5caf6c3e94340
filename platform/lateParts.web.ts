import 'expo'; // defines how parts are loaded

declare const globalThis: { __loadBundleAsync: (path: string) => Promise<void> };

/** The script of what late parts share, which the build names in the page. It has to run before the first of them. */
const shared = document.querySelector<HTMLLinkElement>('link[href^="data:text/css,"]')?.href.split(',')[1];

const load = globalThis.__loadBundleAsync;
globalThis.__loadBundleAsync = async (path) => {
  try {
    if (shared) await load(shared);
    await load(path);
  } catch (error) {
    if (await isOutdated().catch(() => false)) window.location.reload();
    throw error;
  }
};

/** The name of a page's first script, which each release has of its own */
const release = (page: string) => /\/index-\w+\.js/.exec(page)?.[0];
/** Read before any late part stands in the page: some of them are named alike. */
const ownRelease = release(document.documentElement.outerHTML);

/** Whether the server has another release by now, while nothing keeps the page, such as something typed. */
async function isOutdated() {
  const reply = await fetch(window.location.href, { cache: 'no-store' });
  const latest = reply.ok && release(await reply.text());
  if (!latest || latest === ownRelease) return false;
  return window.dispatchEvent(new Event('beforeunload', { cancelable: true }));
}
