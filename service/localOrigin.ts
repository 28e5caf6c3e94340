/** The development web server runs on another port of this machine; no other site may call the service. */
export function isLocalOrigin(origin: string) {
  if (!URL.canParse(origin)) return false;
  return ['localhost', '127.0.0.1', '[::1]'].includes(new URL(origin).hostname);
}
