import { render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { Button } from 'react-native';
import { setLookup } from '@/i18n/IMLocalized';
import { AlertHost } from '@/platform/alert';
import { browser } from '@/platform/browser';
import { device } from '@/platform/device';
import { kv } from '@/platform/kv';
import { media } from '@/platform/media';
import type { MediaSource } from './mediaAccess';
import { useMediaPicker } from './useMediaPicker';

const photo = { uri: 'file:///photo.jpg', kind: 'image', name: 'photo.jpg', type: 'image/jpeg' } as const;

beforeEach(async () => {
  device.localeTag = 'ja-JP';
  setLookup(false);
  await kv.clear();
});

function start(...options: Parameters<typeof useMediaPicker>) {
  const permission = jest.spyOn(media, 'permission').mockReset().mockResolvedValue(true);
  jest.spyOn(media, 'choose').mockResolvedValue(photo);
  jest.spyOn(media, 'take').mockResolvedValue(photo);
  const onPicked = jest.fn();
  const Screen = () => {
    const pick = useMediaPicker(...options);
    const open = async (source: MediaSource) => onPicked(await pick(source, { kinds: ['image'] }));
    return (
      <>
        <Button title="library" onPress={() => open('library')} />
        <Button title="camera" onPress={() => open('camera')} />
        <AlertHost />
      </>
    );
  };
  render(<Screen />);

  /** Opens a source, answers the dialogs so and gives what was picked. */
  const open = async (source: MediaSource, ...answers: string[]) => {
    onPicked.mockClear();
    for (const name of [source, ...answers])
      await userEvent.click(await screen.findByRole('button', { name }));
    await waitFor(() => expect(onPicked).toHaveBeenCalled());
    return onPicked.mock.lastCall![0];
  };
  return { open, permission };
}

test('the library is asked for until the system has granted it, the camera each time', async () => {
  const { open, permission } = start('medical_consultation');

  expect(await open('library', '戻る')).toBeNull();
  expect(permission).not.toHaveBeenCalled();

  expect(await open('library', '続ける')).toEqual(photo);
  expect(await open('library', '続ける')).toEqual(photo);
  expect(permission).toHaveBeenCalledTimes(1);

  expect(await open('camera', '続ける')).toEqual(photo);
  expect(await open('camera', '続ける')).toEqual(photo);
  expect(permission).toHaveBeenCalledTimes(3);
});

test('a refusal offers the settings and is not remembered; a screen can explain only once', async () => {
  const openSettings = jest.spyOn(browser, 'openAppSettings').mockResolvedValue();
  const { open, permission } = start('profile_add', { explainOnce: true });
  permission.mockResolvedValue(false);

  expect(await open('library', '続ける', '設定画面へ')).toBeNull();
  await waitFor(() => expect(openSettings).toHaveBeenCalled());
  expect(await open('library', 'キャンセル')).toBeNull();
  expect(permission).toHaveBeenCalledTimes(2);
});

test('a photo that can not be read is told', async () => {
  const { open } = start('profile_add');
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(media, 'choose').mockRejectedValue(new Error('The file is not on the device'));

  expect(await open('library', '続ける')).toBeNull();
  await screen.findByText('読み込めませんでした。');
});
