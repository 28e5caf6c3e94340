import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { FacilityInfo } from './FacilityInfo';

test('a page that stays open tells when the place opens', () => {
  jest.useFakeTimers({ now: new Date('2026-12-28T08:59:30+09:00') });
  render(<FacilityInfo name="" hours={['09:00:00', '18:00:00']} />);
  screen.getByText('営業終了');
  act(() => void jest.advanceTimersByTime(60_000));
  screen.getByText('営業中');
  jest.useRealTimers();
});

test.each([
  ['www.hinata.example', 'https://www.hinata.example'],
  ['clinic.example:8080/#/71', 'https://clinic.example:8080/#/71'],
  [' http://hinata.example/', 'http://hinata.example/'],
])('the page "%s" opens', async (website, address) => {
  const open = jest.spyOn(window, 'open').mockReturnValue(window);
  render(<FacilityInfo name="" website={website} hours={[]} />);
  fireEvent.click(screen.getByRole('link', { name: website.trim() }));
  await waitFor(() => expect(open).toHaveBeenCalledWith(address, '_blank'));
  open.mockRestore();
});
