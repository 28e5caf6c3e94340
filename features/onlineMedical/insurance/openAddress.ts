import { openOutside } from '@/app/openPage';
import { isValidURL } from '@/ui/textTests';

/** Opens a clinic's page outside the app; false for what is no web address. */
export function openAddress(address: string): boolean {
  if (!isValidURL(address)) return false;
  // The system opens none without its protocol.
  const url = /^https?:/i.test(address) ? address : `https://${address}`;
  void openOutside(url);
  return true;
}
