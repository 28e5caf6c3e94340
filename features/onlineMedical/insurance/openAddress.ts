import { browser } from '@/platform/browser';
import { isValidURL } from '@/ui/textTests';

/** Opens a clinic's page outside the app; false for what is no web address. */
export function openAddress(address: string): boolean {
  if (!isValidURL(address)) return false;
  // The system opens none without its protocol.
  const url = /^https?:/i.test(address) ? address : `https://${address}`;
  browser.openSystem(url).catch((error) => console.warn(String(error)));
  return true;
}
