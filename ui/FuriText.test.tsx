import { act, render, screen, waitFor } from '@testing-library/react';
import { JapaneseConvert } from '@/app/readings/JapaneseConvert';
import { kv } from '@/platform/kv';
import { localService } from '@/service/localService';
import { FuriText } from './FuriText';

const service = localService();
const asked = async () =>
  (await service.requests('/furigana')).map(({ body }) => (body as { params: { q: string } }).params.q);
const reading = (furi: string) => screen.findByText(furi);
const restartApp = () => Reflect.set(JapaneseConvert, 'instance', undefined);

beforeEach(async () => {
  restartApp();
  await kv.clear();
  await kv.set('defaultLanguage', 'ja');
});

test('a text is asked for once, however often it shows, and not again after a restart', async () => {
  const { unmount } = render(
    <>
      <FuriText text="体温を測る" />
      <FuriText>体温を測る</FuriText>
    </>,
  );
  expect(screen.getAllByText('体温を測る')).toHaveLength(2);
  await waitFor(() => expect(screen.getAllByText('たいおん')).toHaveLength(2));
  unmount();

  restartApp();
  render(<FuriText text="体温を測る" />);
  await reading('はか');
  expect(await asked()).toEqual(['体温を測る']);
});

test('answers that come before the stored readings have been read join them', async () => {
  await kv.set(
    'JapaneseKanjiStorage',
    JSON.stringify({
      version: '0.1',
      data: [null, { key: '昔', tokens: [{ surface: '昔', furi: 'むかし' }] }],
    }),
  );
  JapaneseConvert.getInstance().saveTokens('今', [{ surface: '今', furi: 'いま' }]);
  render(<FuriText text="昔" />);
  await reading('むかし');
  JapaneseConvert.getInstance().saveTokens('後', []);
  const { data } = JSON.parse((await kv.get('JapaneseKanjiStorage'))!);
  expect(data.map(({ key }: { key: string }) => key).sort()).toEqual(['今', '後', '昔']);
});

test('the answer for a text that has changed is dropped', async () => {
  const { rerender } = render(<FuriText text="頭痛" />);
  rerender(<FuriText text="腹痛" />);
  await reading('ふくつう');
  expect(screen.queryByText('ずつう')).toBeNull();
});

test('some words are read our way', async () => {
  render(<FuriText text="怒った方は元気" />);
  await reading('おこ');
  expect(screen.getByText('かた')).toBeTruthy();
  expect(screen.getByText('げんき')).toBeTruthy();
});

test('nothing is asked for a text without kanji, for other languages or with readings off', async () => {
  const read = jest.spyOn(kv, 'get');
  render(<FuriText text="頭痛" showFuri={false} />);
  render(<FuriText text="頭痛" autoTrans={false} />);
  render(<FuriText text="ありがとう" />);
  await act(() => kv.set('defaultLanguage', 'en'));
  render(<FuriText text="腹痛" />);
  expect(read).not.toHaveBeenCalled();
  expect(await asked()).toEqual([]);
});

test('a text stays plain when the service has no answer, and is asked for again when it next shows', async () => {
  await service.fail({ path: '/furigana', method: 'POST', times: 1, status: 200, body: { error: {} } });
  const { unmount } = render(<FuriText text="体調" />);
  await waitFor(async () => expect(await asked()).toHaveLength(1));
  expect(screen.getByText('体調')).toBeTruthy();
  unmount();
  render(<FuriText text="体調" />);
  await reading('たいちょう');
});
