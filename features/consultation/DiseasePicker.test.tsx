import { fireEvent, screen } from '@testing-library/react';
import { openRoute } from '@/app/navigation';
import { openApp, press, shows } from '@/app/shell/testApp';
// The app loads it when it is first opened, which here may take longer than a test waits.
import '@/features/consultation';
import { localService } from '@/service/localService';

const service = localService();

test('a search that fails says so and can be repeated; nobody reads the whole list as its hits', async () => {
  await openApp({ auth: await service.signIn(), defaultLanguage: 'ja' });
  await shows('HomeTab');
  openRoute('Consultation', {});
  await press(/山田 太郎/);
  await screen.findByRole('button', { name: /^発熱/ });
  await service.fail({
    path: '/disease_metrics',
    times: 1,
    status: 200,
    body: { status: 0, message: '混雑' },
  });
  fireEvent.change(screen.getByRole('searchbox'), { target: { value: '咳' } });
  await screen.findByText('混雑');
  expect(screen.queryByRole('button', { name: /^発熱/ })).toBeNull();
  await press('Reload');
  await screen.findByRole('button', { name: /^せき/ });
});
