import { useContext } from 'react';
import { I18nManager } from 'react-native';

import { AuthContext } from '@/app/stores/auth';
import { device } from '@/platform/device';

import { setLookup } from './IMLocalized';

/** Sets the key lookup up. Called at the start of every render of the app's three host screens. */
export function init() {
  // eslint-disable-next-line react-hooks/rules-of-hooks -- a hook in all but its name
  const { state } = useContext(AuthContext);
  I18nManager.forceRTL(device.isRTL);
  setLookup(state.isVeltoUser === true);
}
