import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { AuthContext } from '@/app/stores/auth';
import { FavoriteProvider } from '@/app/stores/favorites';
import { AlertHost } from '@/platform/alert';
import { localService } from '@/service/localService';
import { DoctorCard } from './DoctorCard';

const service = localService();

test('all hearts of a doctor turn over once the server has taken it, and not when it refuses', async () => {
  const { token } = await service.signIn();
  const doctor = (id: number) => ({ id, last_name: '佐藤', first_name: '健', fav_count: 343, is_fav: true });
  const cards = (...doctors: ReturnType<typeof doctor>[]) => (
    <AuthContext value={{ state: { initialized: true, token }, dispatch: () => {} }}>
      <FavoriteProvider>
        {doctors.map((content, index) => (
          <DoctorCard key={index} content={content} index={index} />
        ))}
        <AlertHost />
      </FavoriteProvider>
    </AuthContext>
  );
  const hearts = () =>
    screen.getAllByRole('switch').map((heart) => [heart.getAttribute('aria-checked'), heart.textContent]);
  const tapHeart = () => fireEvent.click(screen.getAllByRole('switch')[0]!);
  const loaded = [doctor(51), doctor(51)];
  const { rerender } = render(cards(...loaded));
  expect(screen.getByText('1位')).toBeTruthy();
  // Another phone has taken it back already.
  tapHeart();
  await waitFor(() =>
    expect(hearts()).toEqual([
      ['false', '342'],
      ['false', '342'],
    ]),
  );
  tapHeart();
  await waitFor(() =>
    expect(hearts()).toEqual([
      ['true', '343'],
      ['true', '343'],
    ]),
  );
  tapHeart();
  await waitFor(() =>
    expect(hearts()).toEqual([
      ['false', '342'],
      ['false', '342'],
    ]),
  );
  // What a list brings later is newer.
  rerender(cards(...loaded, doctor(51)));
  await waitFor(() => expect(hearts().at(0)).toEqual(['true', '343']));

  rerender(cards(doctor(99999)));
  tapHeart();
  expect(await screen.findByText('医師が見つかりません。')).toBeTruthy();
  expect(hearts()).toEqual([['true', '343']]);
});
