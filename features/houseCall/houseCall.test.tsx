import { screen, waitFor } from '@testing-library/react';
import { openRoute } from '@/app/navigation';
import { openApp, press, shows } from '@/app/shell/testApp';
// The app loads it when it is first opened, which here may take longer than a test waits.
import '@/features/houseCall';
import { browser } from '@/platform/browser';
import { localService } from '@/service/localService';

const service = localService();
const miho = { login: '+819055557777', password: 'Miho12345' };

beforeEach(async () => {
  await openApp({ auth: await service.signIn(miho), defaultLanguage: 'ja' });
  await shows('HomeTab');
});

test("the booking page opens, though its address can't be had at first", async () => {
  const openInApp = jest.spyOn(browser, 'openInApp').mockResolvedValue();
  await service.fail({ path: '/rafen_url', status: 500, times: 3 });
  openRoute('HouseCall');
  await waitFor(async () => {
    await press('往診を依頼する');
    expect(openInApp).toHaveBeenCalledWith(expect.stringMatching(/\/house-call$/));
  });
});

test.each([
  [0, /10分程度/],
  [2, /医師の到着まで/],
  [3, undefined],
  [4, undefined],
])('a request with the status %i', async (status, message) => {
  const result = {
    patient_name: '田中 美穂',
    status,
    reservation_code: 'H-1',
    patient_address: '世田谷区',
    patient_sub_address: null,
  };
  await service.fail({ path: '/home_visit_requests', status: 200, body: { status: 1, result } });
  openRoute('HouseCallConfirmation');
  await screen.findByText('H-1');
  screen.getByText('世田谷区');
  const shown = screen.queryByText(/お待ちください。$/);
  if (message) expect(shown?.textContent).toMatch(message);
  else expect(shown).toBeNull();
});
