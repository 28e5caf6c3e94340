import { act, render, renderHook, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { AlertHost } from '@/platform/alert';
import { HttpError } from '@/platform/http';
import { Refusal } from '../reply';
import { errorUtil } from './errorUtil';

const answeredWith = (status: number) =>
  new HttpError({ method: 'GET', url: '' }, '', '', { status, headers: {}, data: '' });

test('two screens that find the session ended tell it once, however the servers say so; one in trouble ends none', async () => {
  jest.spyOn(console, 'debug').mockImplementation();
  const { result } = renderHook(errorUtil);
  const tell = (...errors: unknown[]) =>
    act(async () => errors.forEach((error) => void result.current[0].authError('load()', error)));
  render(<AlertHost />);
  await tell(answeredWith(500));
  expect(screen.queryByRole('alertdialog')).toBeNull();
  await tell(answeredWith(401), new Refusal());
  await userEvent.click(screen.getByRole('button'));
  expect(screen.queryByRole('alertdialog')).toBeNull();
});
