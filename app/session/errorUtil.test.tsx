import { act, render, renderHook, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { AlertHost } from '@/platform/alert';
import { errorUtil } from './errorUtil';

test('two screens that find the session ended tell it once', async () => {
  jest.spyOn(console, 'debug').mockImplementation();
  const screens = [1, 2].map(() => renderHook(errorUtil));
  render(<AlertHost />);
  await act(async () => screens.forEach(({ result }) => void result.current[0].authError('load()')));
  await userEvent.click(screen.getByRole('button'));
  expect(screen.queryByRole('alertdialog')).toBeNull();
});
