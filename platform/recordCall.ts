import { settings } from '@/settings';
import { http } from './http';

/** Tells the local service of a call to an outside service that a developer's build has no account for. */
export function recordCall(service: string, call: string, detail?: Record<string, unknown>) {
  if (settings.releaseChannel !== 'development') return;
  http({
    method: 'POST',
    url: `${settings.localService}/dev/events`,
    headers: { 'Content-Type': 'application/json' },
    data: JSON.stringify({ service, call, ...detail }),
  }).catch(() => {});
}
