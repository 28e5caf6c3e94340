// What the phone and the native libraries answer, on both systems. Whatever is not named here is there, and answers
// nothing.
import { Buffer } from 'node:buffer';
import { createHash, randomBytes, randomUUID } from 'node:crypto';
import fs from 'node:fs';
import http from 'node:http';
import { basename, dirname } from 'node:path';
import { android } from './android.mjs';
import { ios } from './ios.mjs';

const installed = JSON.parse(fs.readFileSync('dist/phone/installed.json', 'utf8'));
const granted = { granted: true, status: 'granted', canAskAgain: true, expires: 'never' };
const cards = 'http://10.0.2.2:4010/dev/cards';
const photo = new URL('../service/pictures/skin.png', import.meta.url).href;
const video = new URL('../e2e/files/short.webm', import.meta.url).href;
const firebase = {
  appConfig: { name: '[DEFAULT]' },
  options: { appId: '1:1:phone:1', projectId: 'tavro', apiKey: 'key', messagingSenderId: '1' },
};

/** Each animation is over at once. */
const animations = {
  queueAndExecuteBatchedOperations: undefined,
  startAnimatingNode: (id, node, { toValue }, ended) =>
    setTimeout(() => ended({ finished: true, value: toValue }), 5),
};

/** React Native's own modules and those that are made like them. */
export function createTurboModules(phone) {
  const { stored, files, starts } = phone;
  let setupIntent, kept;
  const constants = (values) => ({ getConstants: () => values });
  const answers = {
    SourceCode: constants({ scriptURL: 'assets://index.android.bundle' }),
    AppState: {
      ...constants({ initialAppState: 'active' }),
      getCurrentAppState: (done) => done({ app_state: 'active' }),
    },
    I18nManager: {
      ...constants({ isRTL: phone.isMirrored, doLeftAndRightSwapInRTL: true }),
      forceRTL: (isRTL) => void (phone.isMirrored = isRTL),
    },
    BlobModule: constants({ BLOB_URI_SCHEME: 'content' }),
    ReactNativeBlobUtil: {
      ...constants({ CacheDir: '/cache', DocumentDir: '/documents' }),
      stat: (path, done) =>
        files.has(path)
          ? done(null, { path, size: phone.loaded.get(path)?.length })
          : done('There is no such file'),
      exists: (path, done) => done(fs.existsSync(path), false),
      ls: async (folder) =>
        [...files].filter((path) => dirname(path) === folder).map((path) => basename(path)),
      unlink: (path, done) => done(files.delete(path) ? null : 'There is no such file'),
      cp: (from, to, done) => done(null, !!files.add(to)),
      mv(from, to, done) {
        files.delete(from);
        phone.loaded.set(to, phone.loaded.get(from));
        done(null, !!files.add(to));
      },
      fetchBlob: ({ path }, taskId, method, url, headers, body, done) =>
        void fetch(phone.reach(url))
          .then(async (reply) => {
            const { status } = reply;
            const headers = Object.fromEntries(reply.headers);
            phone.emit('ReactNativeBlobUtilState', { taskId, status, headers });
            files.add(path);
            phone.loaded.set(path, Buffer.from(await reply.arrayBuffer()));
            done(null, 'path', path, { status });
          })
          .catch((error) => done(error.message)),
    },
    // Android's encoder refuses some videos: the file that comes of them is none, and nobody is told.
    Compressor: {
      async compress(uri) {
        files.add(phone.system === 'android' ? '/cache/smaller.mp4' : '/tmp/smaller.mp4');
        return phone.system === 'android' ? photo : uri;
      },
      createVideoThumbnail: async (uri) => {
        if (uri !== video) throw new Error('setDataSource failed');
        files.add('/cache/thumbnails');
        return { path: photo };
      },
    },
    // The payment service keeps the card.
    StripeSdk: {
      initPaymentSheet: async (setup) => ((setupIntent = setup.setupIntentClientSecret), {}),
      presentPaymentSheet: async () => {
        const failed = { error: { code: 'Failed', message: `The form was ${phone.cardForm}` } };
        if (phone.cardForm === 'declined') return failed;
        const headers = { 'Content-Type': 'application/json' };
        const body = JSON.stringify({ setupIntent });
        const { ok } = await fetch(phone.reach(cards), { method: 'POST', headers, body });
        if (ok) kept = setupIntent;
        return ok && phone.cardForm !== 'lost' ? {} : failed;
      },
      retrieveSetupIntent: async (id) => ({
        setupIntent: { status: id === kept ? 'Succeeded' : 'RequiresPaymentMethod' },
      }),
    },
    NativeRNFBTurboApp: constants({ NATIVE_FIREBASE_APPS: [firebase], FIREBASE_RAW_JSON: '{}' }),
    NativeRNFBTurboMessaging: {
      ...constants({}),
      getToken: async () => `token of the messaging service, ${phone.tokens}`,
      async deleteToken() {
        if (phone.isOffline) throw new Error('The service is out of reach');
        phone.tokens++;
      },
    },
    RNCSafeAreaContext: constants({
      initialWindowMetrics: {
        insets: { top: 24, right: 0, bottom: 16, left: 0 },
        frame: { x: 0, y: 0, width: 390, height: 844 },
      },
    }),
    NativeMicrotasksCxx: { queueMicrotask },
    NativePerformanceCxx: { now: () => performance.now() },
    NativeDOMCxx: {
      linkRootNode: () => ({}),
      isConnected: (node) => phone.pathTo(node).length > 0,
      getTagName: ({ view = 'RootView' }) => `RN:${view.replace(/^RCT/, '')}`,
      getParentNode: (node) => phone.pathTo(node).at(-2)?.handle,
      // Whether the other one lies within: the app asks nothing else.
      compareDocumentPosition: (node, { handle }) =>
        phone.pathTo({ handle }, node.children).length ? 16 : 0,
      getScrollSize: () => [390, 60],
      getInnerSize: () => [390, 60],
      getScrollPosition: () => [0, 0],
      measureInWindow: (node, done) => done(0, 0, 390, 60),
    },
    // By the name that each system has for it
    NativeAnimatedModule: animations,
    NativeAnimatedTurboModule: animations,
    RNCAsyncStorage: {
      multiGet: (keys, done) =>
        done(
          null,
          keys.map((key) => [key, stored.get(key) ?? null]),
        ),
      multiSet: (entries, done) =>
        done(
          null,
          entries.forEach(([key, value]) => stored.set(key, value)),
        ),
      multiRemove: (keys, done) =>
        done(
          null,
          keys.forEach((key) => stored.delete(key)),
        ),
      getAllKeys: (done) => done(null, [...stored.keys()]),
    },
    ...{ android, ios }[phone.system](phone, {
      constants,
      send: (...request) => send(phone, starts, ...request),
    }),
  };
  const modules = Object.entries(installed[phone.system].turbo).map(([name, methods]) => [
    name,
    {
      ...Object.fromEntries(
        methods.map(([method, later]) => [method, () => (later ? Promise.resolve(null) : undefined)]),
      ),
      ...answers[name],
    },
  ]);
  // The one module that declares none of its functions.
  return Object.fromEntries([...modules, ['Adjust', { addListener() {}, removeListeners() {} }]]);
}

const typeOf = (headers) => headers.find(([name]) => /^content-type$/i.test(name))?.[1];

/**
 * As React Native does it: a text without a type is refused, and on Android a file of no full type; a form's file is read
 * from its address. Each start of the app numbers its requests anew, and none hears the replies to another's.
 */
async function send(phone, start, method, url, id, headers, { string, base64, formData }, responseType) {
  const tell = (event, ...details) => start === phone.starts && phone.emit(event, [id, ...details]);
  const end = (error) => {
    phone.openRequests--;
    tell('didCompleteNetworkResponse', error);
  };
  phone.openRequests++;
  const type = typeOf(headers);
  if ((string || base64) && !type) {
    return setTimeout(() => end('Payload is set but no content-type header specified'));
  }
  const isFile = (part) => part.uri;
  if (formData?.some(isFile) && !phone.awake.size) {
    return setTimeout(() => end('The phone has gone dark before the file was sent'));
  }
  const isRefused = (part) => isFile(part) && !typeOf(part.headers)?.includes('/');
  if (phone.system === 'android' && formData?.some(isRefused)) {
    return setTimeout(() => end('Binary FormData part needs a content-type header.'));
  }
  const boundary = `form-${id}`;
  const body = formData
    ? [
        ...formData.flatMap((part) => [
          `--${boundary}\r\n${part.headers.map((header) => header.join(': ')).join('\r\n')}\r\n\r\n`,
          part.string ?? fileAt(phone, part.uri),
          '\r\n',
        ]),
        `--${boundary}--`,
      ]
    : [string ?? Buffer.from(base64 ?? '', 'base64')];
  const request = http.request(
    phone.reach(url),
    { method, headers: Object.fromEntries(headers) },
    async (reply) => {
      const chunks = await reply.toArray();
      tell(
        'didReceiveNetworkResponse',
        reply.statusCode,
        { 'content-type': reply.headers['content-type'] },
        url,
      );
      tell(
        'didReceiveNetworkData',
        Buffer.concat(chunks).toString(responseType === 'text' ? 'utf8' : 'base64'),
      );
      end(null);
    },
  );
  request.on('error', ({ message }) => end(message));
  if (formData) request.setHeader('Content-Type', `${type ?? 'multipart/form-data'}; boundary=${boundary}`);
  request.end(method === 'GET' ? undefined : Buffer.concat(body.map((part) => Buffer.from(part))));
}

/** Sells at once; what was paid for, or will be, waits until the app has handed it over. */
function appStore(phone) {
  const { system, purchases } = phone;
  const waiting = async () => [...purchases.values()];
  const finish = async (id) => void purchases.delete(id);
  return {
    initConnection: async () => true,
    fetchProducts: async () => [],
    getAvailableItems: waiting,
    getPendingTransactionsIOS: waiting,
    async requestPurchase({ request, skus, obfuscatedAccountId }) {
      const id = randomUUID();
      purchases.set(id, {
        id,
        transactionId: id,
        purchaseToken: id,
        purchaseState: phone.paysLater ? 'pending' : 'purchased',
        transactionDate: Date.now(),
        quantity: 1,
        isAutoRenewing: false,
        ...(system === 'ios'
          ? { store: 'apple', productId: request.apple.sku, appAccountToken: request.apple.appAccountToken }
          : { store: 'google', productId: skus[0], obfuscatedAccountIdAndroid: obfuscatedAccountId }),
      });
      return purchases.get(id);
    },
    finishTransaction: ({ id }) => finish(id),
    consumePurchaseAndroid: finish,
  };
}

/** A file of the phone's. One of a server's would hold up all other calls of an Android app until it has been loaded. */
const fileAt = (phone, uri) => phone.loaded.get(new URL(uri).pathname) ?? fs.readFileSync(new URL(uri));

export function createExpoModules(phone, { NativeModule, SharedObject }) {
  const { secrets, starts } = phone;
  let isKeyStoreBusy = false;
  /** Android's fails now and then. */
  const askKeyStore = () => {
    isKeyStoreBusy = phone.system === 'android' && !isKeyStoreBusy;
    if (isKeyStoreBusy) throw new Error('Keystore operation failed');
  };
  /** An iPhone keeps photos in a form of its own. */
  const pick = async ({ mediaTypes, preferredAssetRepresentationMode: form }) => {
    const mimeType = phone.system === 'ios' && form !== 'compatible' ? 'image/heic' : 'image/png';
    if (phone.isPicking) phone.errors.push(new Error("The system's picker opens over another one"));
    phone.isPicking = true;
    await new Promise((resolve) => setTimeout(resolve, 100));
    phone.isPicking = false;
    // Nor does Android hand a photo to the app's next process.
    if (phone.starts !== starts) return new Promise(() => {});
    phone.files.add('/cache/ImagePicker');
    phone.windows?.closePicker();
    if (!mediaTypes.includes('images')) return { assets: [{ type: 'video', uri: video, duration: 1000 }] };
    return { assets: [{ type: 'image', uri: photo, fileName: 'skin.png', mimeType }] };
  };
  const replies = new WeakMap();
  /** What the app's libraries ask servers by; the app itself sends as React Native does. */
  const ExpoFetchModule = {
    NativeResponse: class extends SharedObject {
      get status() {
        return replies.get(this).status;
      }
      get _rawHeaders() {
        return [...replies.get(this).headers];
      }
      text() {
        return replies.get(this).text();
      }
    },
    NativeRequest: class extends SharedObject {
      constructor(response) {
        super();
        this.start = async (url, { method, headers }, body) =>
          void replies.set(response, await fetch(phone.reach(url), { method, headers, body }));
      }
    },
  };
  const answers = {
    ExpoFetchModule,
    ExpoLocation: {
      getForegroundPermissionsAsync: async () => granted,
      requestForegroundPermissionsAsync: async () => granted,
      getLastKnownPositionAsync: async () => ({ coords: { latitude: 35.6437, longitude: 139.6699 } }),
    },
    ExpoLocalization: { getLocales: () => [phone.locale] },
    ExpoFontLoader: { getLoadedFonts: () => [] },
    ExpoKeepAwake: {
      activate: async (name) => void phone.awake.add(name),
      deactivate: async (name) => void phone.awake.delete(name),
    },
    ExpoNotificationPermissionsModule: { getPermissionsAsync: async () => granted },
    ExpoPushTokenManager: {
      // Apple takes its time, and owes no answer to a phone that has changed its mind.
      getDevicePushTokenAsync: () => {
        phone.takesMessages = true;
        return new Promise((resolve) =>
          setTimeout(() => phone.takesMessages && resolve('token of the system'), 100),
        );
      },
      unregisterForNotificationsAsync: async () => void (phone.takesMessages = false),
    },
    ExpoNotificationScheduler: {
      scheduleNotificationAsync: async (identifier, content) =>
        void phone.notifications.push({ identifier, content, trigger: null }),
    },
    ExpoNotificationsEmitter: {
      getLastNotificationResponse: () => phone.tapped,
    },
    ExpoSecureStore: {
      getValueWithKeyAsync: async (key) => (askKeyStore(), secrets.get(key) ?? null),
      setValueWithKeyAsync: async (value, key) => (askKeyStore(), void secrets.set(key, value)),
      deleteValueWithKeyAsync: async (key) => void secrets.delete(key),
    },
    // Android keeps a page that has a task of its own, and shows it in place of the next one. An iPhone waits for the
    // page's answer.
    ExpoWebBrowser: {
      openBrowserAsync: async (url, { createTask }) => {
        phone.opened = createTask === false ? url : (phone.leftOpen ??= url);
        return { type: 'opened' };
      },
      openAuthSessionAsync: (url) => {
        phone.opened = url;
        return new Promise((resolve) => (phone.leadBack = (url) => resolve({ type: 'success', url })));
      },
    },
    ExpoSplashScreen: { hide: () => void (phone.isSplashOver = true) },
    ExpoClipboard: { setStringAsync: async (text) => ((phone.copied = text), true) },
    ExpoCrypto: {
      getRandomValues: (array) => void array.set(randomBytes(array.length)),
      digestStringAsync: async (_, text, { encoding }) => createHash('sha256').update(text).digest(encoding),
    },
    ExponentImagePicker: {
      requestMediaLibraryPermissionsAsync: async () => granted,
      requestCameraPermissionsAsync: async () => granted,
      launchImageLibraryAsync: pick,
      launchCameraAsync: pick,
    },
    ExpoIap: appStore(phone),
  };
  const modules = Object.entries(installed[phone.system].expo).map(([name, { later, atOnce, classes }]) => [
    name,
    Object.assign(
      new NativeModule(),
      Object.fromEntries([
        ...later.map((method) => [method, async () => null]),
        ...atOnce.map((method) => [method, () => null]),
        ...classes.map((type) => [type, class extends SharedObject {}]),
      ]),
      answers[name],
    ),
  ]);
  return Object.fromEntries(modules);
}
