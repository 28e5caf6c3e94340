import { settings } from '@/settings';

/** Tells the local service of a call to an outside service that a developer's build has no account for. */
export function recordCall(service: string, call: string, detail?: Record<string, unknown>) {
  if (settings.releaseChannel !== 'development') return;
  fetch(`${settings.localService}/dev/events`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ service, call, ...detail }),
  }).catch(() => {});
}
