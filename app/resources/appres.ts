import { appconf, overlayAppconf } from '@/api/client/appconf';
import { appio } from '@/api/client/appio';
import { debug_send_log } from '@/api/client/netErrorLog';
import { appx } from '@/app/appx';
import { fromBase64, toBase64 } from '@/platform/base64';
import { kv } from '@/platform/kv';
import { wait } from '@/platform/wait';
import { openZip } from '@/platform/zip';
import { set_flags } from './flags';
import { loading_html } from './loading_html';
import { tsv } from './tsv';

type Pack = ReturnType<typeof openZip>;
type Redraw = (count: number) => void;

const cacheKey = 'startzip';
/** How long a start waits for news of the pack when the device holds a copy, ms. */
const patience = 5000;
/** The same for a device that holds none; then the app starts without. */
const firstPatience = 10_000;
const languageFolder = 'jp/';
/** Base64 of a pack built into the app, for `use_dynamic_respack` off. This app carries none. */
const default_content = '';

let pack: Pack | undefined;
let updateStarted = false;
let dataInitialised = false;
let startCallback = () => {};
let startCallbackDelivered = false;

/** By member name, language folder included. */
const texts = new Map<string, string>();
const objects = new Map<string, unknown>();
const fallbackUrls = new Map<string, string>();

/** The documents, flags and configuration that the service publishes beside the app. */
export const appres = {
  loading_html,

  /**
   * Opens the current pack, from the device's copy where that is current, and applies its configuration.
   * Never fails. Only the first call waits: later ones complete at once.
   */
  async async_update_start_package(): Promise<void> {
    if (updateStarted) return;
    updateStarted = true;

    if (appconf.use_dynamic_respack) {
      await openCurrentPack();
    } else if (!openBuiltInPack()) {
      return;
    }
    initialiseData();
    startCallback();
  },

  wait_initialized(callback: () => void) {
    if (startCallbackDelivered) return;
    startCallback = callback;
    if (dataInitialised) {
      startCallbackDelivered = true;
      callback();
    }
  },

  get_text: (name: string) => texts.get(languageFolder + name),
  get_obj: (name: string) => objects.get(languageFolder + name),

  async load_text(name: string): Promise<string | undefined> {
    const key = languageFolder + name;
    const held = texts.get(key);
    if (held) return held;

    let text: string | undefined;
    if (!pack && appconf.use_dynamic_respack) await renewPack();
    try {
      text = pack?.text(key);
    } catch {
      text = await download<string>(key, 'text/plain', 'text');
    }
    if (text !== undefined) texts.set(key, text);
    return text;
  },

  /** Unlike a text, an object that the pack lacks is fetched from its address in the URL table. */
  async load_obj(name: string): Promise<unknown> {
    const key = languageFolder + name;
    if (objects.has(key)) return objects.get(key);

    let value: unknown;
    try {
      value = readJson(key);
    } catch {
      value = await download(key, 'application/json', 'json');
    }
    if (value !== undefined) objects.set(key, value);
    return value;
  },

  /** For screens that draw synchronously: nothing at first, then a call of `redraw` once the load has ended. */
  r_get_text(name: string, redraw?: Redraw): string | undefined {
    const text = appres.get_text(name);
    if (text === undefined) void appres.load_text(name).then(() => appx.lazy_redraw(redraw));
    return text;
  },

  r_get_obj(name: string, redraw?: Redraw): unknown {
    const value = appres.get_obj(name);
    if (value === undefined) void appres.load_obj(name).then(() => appx.lazy_redraw(redraw));
    return value;
  },
};

async function openCurrentPack() {
  const asked = currentPackUrl();
  const cached = await openCachedPack();
  // An outdated copy serves until the new pack is there, and for good when that can't be had.
  pack = cached?.pack;
  await Promise.race([renewPack(asked, cached?.url), wait(cached ? patience : firstPatience)]);
}

let renewal: Promise<void> | undefined;

/** Whoever needs the pack meanwhile waits for the same one. */
const renewPack = (...given: Parameters<typeof fetchPack>) =>
  (renewal ??= fetchPack(...given).finally(() => (renewal = undefined)));

async function fetchPack(asked = currentPackUrl(), heldUrl?: string) {
  const wanted = await asked;
  if (!wanted || wanted === heldUrl) return;

  try {
    const { data } = await appio.request<Uint8Array>({
      method: 'GET',
      url: wanted,
      headers: { Accept: 'application/zip', 'Content-Type': 'application/zip' },
      responseType: 'bytes',
    });
    pack = openZip(data);
    // A pack can exceed what the device lets one entry hold; then it is downloaded at each start.
    kv.set(cacheKey, toBase64(data)).catch(debugPrint);
  } catch (error) {
    debugPrint(error);
  }
}

async function currentPackUrl(): Promise<string | undefined> {
  try {
    const { data } = await appio.request<{ start_file?: string }>({
      method: 'GET',
      url: appconf.url_common_start_info,
      headers: { Accept: 'application/json', 'Content-Type': 'application/json' },
      responseType: 'json',
    });
    return data.start_file;
  } catch (error) {
    debug_send_log('respack:', `load_startinfo:${error}`);
    return undefined;
  }
}

async function openCachedPack(): Promise<{ pack: Pack; url?: string } | undefined> {
  try {
    const stored = await kv.get(cacheKey);
    if (!stored) return undefined;
    const cached = openZip(fromBase64(stored));
    return { pack: cached, url: publishedUrl(cached) };
  } catch (error) {
    debugPrint(error);
    return undefined;
  }
}

function publishedUrl(cached: Pack): string | undefined {
  try {
    return (JSON.parse(cached.text('info.json') ?? '') as { start_file?: string }).start_file;
  } catch {
    return undefined;
  }
}

function openBuiltInPack(): boolean {
  try {
    pack = openZip(fromBase64(default_content));
    return true;
  } catch (error) {
    debugPrint(error);
    return false;
  }
}

function initialiseData() {
  dataInitialised = true;
  const steps = [
    () => {
      for (const [key, url] of tsv.parse(pack?.text('urltbl.tsv') ?? '')) {
        if (key && url) fallbackUrls.set(key, url);
      }
    },
    () => set_flags(readJson('flags.json')),
    () => overlayAppconf(readJson('config.json')),
  ];
  for (const step of steps) {
    try {
      step();
    } catch (error) {
      debugPrint(error);
    }
  }
}

function readJson(member: string): unknown {
  const text = pack?.text(member);
  if (text === undefined) throw new Error(`The resource pack has no ${member}`);
  return JSON.parse(text);
}

async function download<Data>(key: string, type: string, responseType: 'text' | 'json') {
  const url = fallbackUrls.get(key);
  if (!url) return undefined;
  try {
    const headers = { Accept: type, 'Content-Type': type };
    return (await appio.request<Data>({ method: 'GET', url, headers, responseType })).data;
  } catch (error) {
    debugPrint(error);
    return undefined;
  }
}

function debugPrint(error: unknown) {
  if (appconf.print_request) console.debug('respack:', error);
}
