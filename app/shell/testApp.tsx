import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { navigationRef } from '@/app/navigation';
import { AlertHost } from '@/platform/alert';
import { kv } from '@/platform/kv';
import { MainStack } from './MainStack';
import { restoreSession } from './restoreSession';
import { RootStores } from './RootStores';

/** Starts the whole app for a test, on a device that stores this alone. `beside` may read the stores. */
export async function openApp(stored: { auth?: object; defaultLanguage?: string } = {}, beside?: ReactNode) {
  await kv.clear();
  if (stored.auth) await kv.set('auth', JSON.stringify(stored.auth));
  // Else the home's question for the position stands over everything.
  await kv.set('locationPermission', 'true');
  if (stored.defaultLanguage) await kv.set('defaultLanguage', stored.defaultLanguage);
  render(
    <RootStores auth={await restoreSession()}>
      <MainStack />
      {beside}
      <AlertHost />
    </RootStores>,
  );
}

export const press = async (name: string | RegExp) =>
  fireEvent.click(await screen.findByRole('button', { name }));

/** Waits until the app stands on that screen. */
export const shows = (route: string) =>
  waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe(route));
