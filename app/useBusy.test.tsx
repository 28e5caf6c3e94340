import { NavigationContext } from '@react-navigation/native';
import { act, render, renderHook, screen } from '@testing-library/react';
import type { ReactNode } from 'react';
import { withinSession } from '@/api/client/SessionEnded';
import { AlertHost } from '@/platform/alert';
import { Refusal } from './reply';
import { resetStores } from './stores/createStore';
import { useBusy } from './useBusy';

test('an outcome holds wherever the user is, what leads on needs the screen, and a log-out ends both', async () => {
  let isFocused = true;
  const navigation = { isFocused: () => isFocused } as never;
  const wrapper = ({ children }: { children: ReactNode }) => (
    <NavigationContext value={navigation}>{children}</NavigationContext>
  );
  const { result } = renderHook(useBusy, { wrapper });
  render(<AlertHost />);
  const done: string[] = [];
  /** Sends, and lets something happen before the answer comes. */
  const send = (name: string, meanwhile = () => {}, failure?: Error) =>
    act(() =>
      result.current[1](
        async () => {
          const reply = withinSession(Promise.resolve().then(meanwhile));
          await reply;
          if (failure) throw failure;
          done.push(name);
        },
        () => done.push(`after ${name}`),
      ),
    );

  await send('a');
  await send('b', () => (isFocused = false));
  expect(done).toEqual(['a', 'after a', 'b']);
  await send('c', undefined, new Refusal('満員です'));
  await screen.findByText('満員です');
  await act(() => screen.getByText('OK').click());
  await send('d', resetStores);
  expect(done).toEqual(['a', 'after a', 'b']);
  expect(screen.queryByRole('alertdialog')).toBeNull();
});
