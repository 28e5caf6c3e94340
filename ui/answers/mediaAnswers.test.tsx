import { render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { setLookup } from '@/i18n/IMLocalized';
import { AlertHost } from '@/platform/alert';
import { device } from '@/platform/device';
import { media } from '@/platform/media';
import { BodyMarkAnswer } from './BodyMarkAnswer';
import { MediaAnswer } from './MediaAnswer';
import { TestChat } from './TestChat';
import { noAnswer } from './useChatAnswer';

beforeAll(() => {
  device.localeTag = 'ja-JP';
  setLookup(false);
});

const tap = async (name: string) => userEvent.click((await screen.findAllByLabelText(name))[0]!);

test('up to three photos and videos are added; a video that is too long or unreadable is not', async () => {
  const choose = jest.spyOn(media, 'choose');
  jest.spyOn(media, 'compressVideo').mockImplementation(async (uri) => `${uri}.small`);
  jest.spyOn(media, 'still').mockResolvedValue('data:,');
  const onSubmit = jest.fn();
  render(
    <>
      <TestChat onSubmit={onSubmit}>{[(chat) => <MediaAnswer {...chat} canSkip />]}</TestChat>
      <AlertHost />
    </>,
  );
  const add = async (uri: string, duration?: number) => {
    const kind = uri.startsWith('video') ? 'video' : 'image';
    choose.mockResolvedValueOnce({ uri, kind, name: uri, type: kind, duration });
    await tap('写真・動画を追加');
    await tap('ギャラリー');
    await userEvent.click(await screen.findByText('続ける'));
  };

  await add('video:long', 16.5);
  await userEvent.click(await screen.findByText('確認'));
  await add('video:broken');
  await screen.findByText('動画を読み込めませんでした');
  await userEvent.click(screen.getAllByText('OK').at(-1)!);
  expect(screen.queryByLabelText('削除')).toBeNull();

  await add('video:short', 16);
  await add('video:untold', NaN);
  await add('photo:2');
  await waitFor(() => expect(screen.getAllByLabelText('削除')).toHaveLength(3));
  expect(screen.queryByRole('button', { name: '写真・動画を追加' })).toBeNull();

  await userEvent.click(screen.getAllByLabelText('削除')[1]!);
  await userEvent.type(screen.getByRole('textbox'), '赤い');
  await tap('OK');
  const images = [
    { uri: 'video:short.small', type: 'video' },
    { uri: 'photo:2', type: 'image' },
  ];
  expect(onSubmit).toHaveBeenLastCalledWith({ ...noAnswer, images, freeText: '赤い' }, 0);

  await tap('編集');
  await userEvent.click(screen.getByText('スキップ'));
  expect(onSubmit).toHaveBeenLastCalledWith(noAnswer, 0);
  expect(screen.getByText('回答スキップ')).toBeTruthy();
});

const part = (id: number, title: string) => ({ id, title });
const pictures = [
  { image: '/front.png', title: '前', answers: [part(1, '右肩'), part(2, ''), part(3, '左肩')] },
  { image: '/back.png', title: '後ろ', answers: [part(4, '背中'), part(5, '腰')] },
];

test('marks show on the picture on which they were made, and are reported in the order of the taps', async () => {
  const onSubmit = jest.fn();
  render(
    <TestChat onSubmit={onSubmit}>{[(chat) => <BodyMarkAnswer {...chat} choices={pictures} />]}</TestChat>,
  );
  await userEvent.click(screen.getByText(/（後ろ）/));
  for (const name of ['腰', '背中', '腰', '腰']) await tap(name);
  await userEvent.click(screen.getAllByLabelText('OK').at(-1)!);

  expect(screen.getByText('背中')).toBeTruthy();
  expect(screen.getByText(/（前）/)).toBeTruthy();
  await tap('OK');
  expect(onSubmit).toHaveBeenCalledWith({ ...noAnswer, choices: [part(4, '背中'), part(5, '腰')] }, 0);
});

test('an earlier answer keeps its marks on their picture when it is opened again', async () => {
  render(
    <TestChat answers={[{ ...noAnswer, choices: [part(5, '')] }]} onSubmit={jest.fn()}>
      {[(chat) => <BodyMarkAnswer {...chat} choices={pictures} />]}
    </TestChat>,
  );
  await tap('編集');
  expect(screen.getByText('腰')).toBeTruthy();
  expect(screen.getByText(/（前）/)).toBeTruthy();
});
