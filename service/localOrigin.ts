/** The names of this machine; an Android emulator knows it by the last one. */
const names = ['localhost', '127.0.0.1', '[::1]', '10.0.2.2'];

/** The development web server runs on another port of this machine; no other site may call the service. */
export function isLocalOrigin(origin: string) {
  if (!URL.canParse(origin)) return false;
  return names.includes(new URL(origin).hostname);
}
