import { screen, waitFor } from '@testing-library/react';
import { openApp, press, shows } from '@/app/shell/testApp';
import '@/features/home';
import { localService } from '@/service/localService';

const service = localService();

test('a member of the partner organisation names a department, or types the code that is missing', async () => {
  await openApp({ auth: { ...(await service.signIn()), isVeltoUser: true }, defaultLanguage: 'ja' });
  await screen.findByText('所属の登録をお願いいたします。');
  const titles = screen.getAllByRole('button', { name: /体温チェック|ワクチン手帳|健康パスポート/ });
  expect(titles).toHaveLength(2);
  await press('登録する');
  await shows('CompanyLinkScreen');
});

test('neither an area without a forecast nor an empty answer is the end of the session', async () => {
  await service.fail({ path: '/disease_list', status: 200, body: {} });
  for (const path of ['/health_forcasts', '/keyword_counts', '/covid19_data_extraction_detail']) {
    await service.fail({ path, status: 200, body: { status: 1, message: '' } });
  }
  await openApp({ auth: await service.signIn(), defaultLanguage: 'ja' });
  await screen.findByText('More details');
  // Nothing more is awaited.
  await waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull());
  await press('More details');
  await shows('Healthcast');
  await waitFor(async () =>
    expect(await service.requests('/covid19_data_extraction_detail')).toHaveLength(1),
  );
  await screen.findByText('データの集計方法');
  expect(screen.queryByRole('alertdialog')).toBeNull();
});
