import { openOutside } from '@/app/openPage';
import { isValidURL } from '@/ui/textTests';

/** Opens a clinic's page outside the app; false for what is no web address. */
export function openAddress(address: string): boolean {
  if (!isValidURL(address)) return false;
  void openOutside(address);
  return true;
}
