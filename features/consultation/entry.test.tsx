import { screen } from '@testing-library/react';
import { goBack, openRoute } from '@/app/navigation';
import { openApp, press, shows } from '@/app/shell/testApp';
import '@/features/consultation';
import { localService } from '@/service/localService';

const service = localService();

test('a consultation stands unharmed under another one, each with its own member', async () => {
  await openApp({ auth: await service.signIn(), defaultLanguage: 'ja' });
  await shows('HomeTab');
  openRoute('Consultation', {});
  await press('山田 花子');
  await shows('DiseaseSelect');
  await press('発熱');
  await screen.findByText('熱はいつからありますか？');

  openRoute('Message/Inbox');
  await shows('Inbox');
  openRoute('Consultation', { designatedDoctorId: 51 });
  await press('山田 太郎');
  await shows('DiseaseSelect');
  for (const screen of ['PatientSelect', 'Inbox', 'Question']) {
    goBack();
    await shows(screen);
  }
  expect(screen.getByText('熱はいつからありますか？')).toBeTruthy();
  expect(screen.getAllByText('山田 花子').length).toBeGreaterThan(0);
});
