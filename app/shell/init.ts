import { useContext } from 'react';
import { AuthContext } from '@/app/stores/auth';
import { setLookup } from '@/i18n/IMLocalized';
import { setLayoutDirection } from '@/i18n/layoutDirection';
import { device } from '@/platform/device';

/** Sets the key lookup up; called at the start of every render of the screens that host all others. */
export function init() {
  // eslint-disable-next-line react-hooks/rules-of-hooks -- a hook in all but its name
  const { state } = useContext(AuthContext);
  setLayoutDirection(device.isRTL);
  setLookup(state.isVeltoUser === true);
}
