import { screen } from '@testing-library/react';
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
