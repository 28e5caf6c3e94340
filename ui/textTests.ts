const word = '[A-Za-z0-9_]';
const words = `${word}+(?:[.-]${word}+)*`;
const email = new RegExp(`^${words}@${words}$`);

export function isEmailValid(text: string): boolean {
  // The final run is tested apart: inside the one pattern it would be searched for again and again.
  return email.test(text) && /\.[A-Za-z0-9_]{2,}$/.test(text.slice(text.indexOf('@')));
}

const label = '[A-Za-z0-9](?:-*[A-Za-z0-9])*';
const host = `(?:(?:${label}\\.)+[A-Za-z]{2,}|\\d{1,3}(?:\\.\\d{1,3}){3})`;
/** What follows the host is its server's affair: a clinic's page may be "/#/reception/71". */
const url = new RegExp(`^(?:https?://)?${host}(?::\\d+)?(?:[/?#]\\S*)?$`, 'i');

/** Tells an address on a server from the path of a file on the device. */
export function isValidURL(text: string): boolean {
  return url.test(text);
}
