import { NavigationContext } from '@react-navigation/native';
import { act, render, renderHook, screen, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { withinSession } from '@/api/client/SessionEnded';
import { Unanswered } from '@/api/client/Unanswered';
import { AlertHost } from '@/platform/alert';
import { HttpError } from '@/platform/http';
import { Refusal } from './reply';
import { resetStores } from './stores/createStore';
import { useBusy } from './useBusy';

test('an outcome holds wherever the user is, what leads on needs the screen, and a log-out ends both', async () => {
  let isFocused = true;
  let comeBack = () => {};
  const addListener = (_: 'focus', listener: () => void) => ((comeBack = listener), () => {});
  const navigation = { isFocused: () => isFocused, addListener } as never;
  const wrapper = ({ children }: { children: ReactNode }) => (
    <NavigationContext value={navigation}>{children}</NavigationContext>
  );
  const { result } = renderHook(useBusy, { wrapper });
  render(<AlertHost />);
  const done: string[] = [];
  /** Sends, and lets something happen before the answer comes. */
  const start = (name: string, meanwhile = () => {}, failure?: Error) =>
    result.current[1](
      async () => {
        const reply = withinSession(Promise.resolve().then(meanwhile));
        await reply;
        if (failure) throw failure;
        done.push(name);
      },
      () => done.push(`after ${name}`),
    );
  const send = (...sent: Parameters<typeof start>) => act(() => start(...sent));

  await send('a');
  await act(async () => void start('b', () => (isFocused = false)));
  await waitFor(() => expect(done).toEqual(['a', 'after a', 'b']));
  await send('a second b');
  expect(done).toEqual(['a', 'after a', 'b']);
  isFocused = true;
  await act(async () => comeBack());
  expect(done).toEqual(['a', 'after a', 'b', 'after b']);
  await send('c', undefined, new Refusal('満員です'));
  await screen.findByText('満員です');
  await act(() => screen.getByText('OK').click());
  for (const method of ['GET', 'PUT']) {
    await send(method, undefined, new HttpError({ method, url: '' }, 'No answer'));
    expect(result.current[2]).toBe(method === 'PUT');
    await act(() => screen.getByText('OK').click());
  }
  await send('d', resetStores);
  expect(done).toEqual(['a', 'after a', 'b', 'after b']);
  expect(screen.queryByRole('alertdialog')).toBeNull();
});

test('whoever tries again without a network is not told to repeat what may have arrived', async () => {
  const { result } = renderHook(() => useBusy());
  render(<AlertHost />);
  const offline = new HttpError({ method: 'GET', url: '' }, 'Network Error');
  for (const [failure, told] of [
    [new Unanswered('code', offline), 'No answer from the server'],
    [offline, 'Network error'],
    [new Unanswered('booking', offline), 'No answer from the server'],
    [offline, 'No answer from the server'],
  ] as const) {
    await act(() => result.current[1](() => Promise.reject(failure)));
    expect(screen.getByRole('alertdialog', { name: told })).toBeTruthy();
    await act(() => screen.getByText('OK').click());
  }
});
