import 'expo'; // defines how parts are loaded

declare const globalThis: { __loadBundleAsync: (path: string) => Promise<void> };

/** The script of what late parts share, which the build names in the page. It has to run before the first of them. */
const shared = document.querySelector<HTMLMetaElement>('meta[name=shared-part]')?.content;

if (shared) {
  const load = globalThis.__loadBundleAsync;
  globalThis.__loadBundleAsync = async (path) => {
    await load(shared);
    return load(path);
  };
}
