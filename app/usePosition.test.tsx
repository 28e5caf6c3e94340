import { act, render, renderHook, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { Text } from 'react-native';
import { setLookup } from '@/i18n/IMLocalized';
import { AlertHost } from '@/platform/alert';
import { device } from '@/platform/device';
import { kv } from '@/platform/kv';
import { position } from '@/platform/position';
import { usePosition } from './usePosition';

const shibuya = { latitude: 35.658, longitude: 139.7016 };
let isPermitted: boolean;
const request = jest.spyOn(position, 'request');

beforeEach(async () => {
  device.localeTag = 'ja-JP';
  setLookup(false);
  await kv.clear();
  isPermitted = false;
  request.mockReset().mockImplementation(async () => (isPermitted = true));
  jest.spyOn(position, 'isPermitted').mockImplementation(async () => isPermitted);
  jest.spyOn(position, 'current').mockImplementation(async () => {
    if (!isPermitted) throw new Error('refused');
    return shibuya;
  });
});

const Place = () => {
  const { position: found } = usePosition();
  return <Text>{found === undefined ? '検索中' : (found?.latitude ?? '不明')}</Text>;
};

/** Two screens want the position at once; both show the same. */
async function open(...answers: string[]) {
  const { unmount } = render(
    <>
      <Place />
      <Place />
      <AlertHost />
    </>,
  );
  for (const name of answers) await userEvent.click(await screen.findByRole('button', { name }));
  await waitFor(() => expect(screen.queryByText('検索中')).toBeNull());
  const shown = screen.getAllByText(/^(不明|[\d.]+)$/).map((text) => text.textContent);
  expect(screen.queryByRole('alertdialog')).toBeNull();
  unmount();
  return shown;
}

test('the question is asked once, whoever asks, and a "no" is kept without the system being asked', async () => {
  expect(await open('戻る')).toEqual(['不明', '不明']);
  expect(await open()).toEqual(['不明', '不明']);
  expect(request).not.toHaveBeenCalled();

  await kv.clear();
  expect(await open('続ける')).toEqual(['35.658', '35.658']);
  expect(await open()).toEqual(['35.658', '35.658']);
  expect(request).toHaveBeenCalledTimes(1);
});

test('what the system has taken back is asked for again at the next start, until the answer is "no"', async () => {
  const foundYesterday = async () => {
    await kv.set('locationPermission', String(Date.now() - 24 * 60 * 60 * 1000));
    isPermitted = false;
  };
  await foundYesterday();
  expect(await open()).toEqual(['35.658', '35.658']);
  isPermitted = false;
  expect(await open()).toEqual(['不明', '不明']);

  await foundYesterday();
  request.mockResolvedValue(false);
  expect(await open('キャンセル')).toEqual(['不明', '不明']);
  expect(await open()).toEqual(['不明', '不明']);
});

test('a refusal of the system offers the settings, once', async () => {
  request.mockResolvedValue(false);
  expect(await open('続ける', 'キャンセル')).toEqual(['不明', '不明']);
  expect(await open()).toEqual(['不明', '不明']);
});

test('a phone that is found a few steps away is where it was', async () => {
  await kv.set('locationPermission', 'true');
  isPermitted = true;
  const { result } = renderHook(() => usePosition());
  await waitFor(() => expect(result.current.position).toEqual(shibuya));
  const find = jest.spyOn(position, 'current');
  const look = (latitude: number) => {
    find.mockResolvedValue({ ...shibuya, latitude });
    return act(async () => void result.current.locate());
  };
  const known = result.current.position;
  await look(35.6584);
  expect(result.current.position).toBe(known);
  await look(35.668);
  expect(result.current.position).toMatchObject({ latitude: 35.668 });
});
