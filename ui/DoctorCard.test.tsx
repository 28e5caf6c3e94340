import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { AuthContext } from '@/app/stores/auth';
import { AlertHost } from '@/platform/alert';
import { localService } from '@/service/localService';
import { DoctorCard } from './DoctorCard';

const service = localService();

test('the heart turns over once the server has taken it, and not when it refuses', async () => {
  const { token } = await service.signIn();
  const card = (id: number) => (
    <AuthContext value={{ state: { initialized: true, token }, dispatch: () => {} }}>
      <DoctorCard
        key={id}
        content={{ id, last_name: '佐藤', first_name: '健', fav_count: 343, is_fav: true }}
        index={0}
      />
      <AlertHost />
    </AuthContext>
  );
  const { rerender } = render(card(51));
  const tapHeart = () => fireEvent.click(screen.getByRole('switch'));
  expect(screen.getByText('1位')).toBeTruthy();
  // Another phone has taken it back already.
  tapHeart();
  await waitFor(() => expect(screen.getByRole('switch', { checked: false }).textContent).toBe('342'));
  tapHeart();
  await waitFor(() => expect(screen.getByRole('switch', { checked: true }).textContent).toBe('343'));

  rerender(card(99999));
  tapHeart();
  expect(await screen.findByText('医師が見つかりません。')).toBeTruthy();
  expect(screen.getByRole('switch', { checked: true }).textContent).toBe('343');
});
