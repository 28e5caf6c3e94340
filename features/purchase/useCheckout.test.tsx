import { act, renderHook } from '@testing-library/react';
import { toConsultationPatient } from '@/app/consultation/consultationPatient';
import { AuthContext } from '@/app/stores/auth';
import { ConsultationContext, initialConsultation } from '@/app/stores/consultation';
import { PointContext } from '@/app/stores/points';
import { localService } from '@/service/localService';
import { useCheckout } from './useCheckout';

const service = localService();

test('who is refused before sending reads why, and not to check the network', async () => {
  const patient = toConsultationPatient({ id: 101 });
  const tier = { id: 4, total_fee: 300, doctor_minimum_rating: 0, priority: 1 };
  const { token } = await service.signIn();
  const { result } = renderHook(() => useCheckout({ choice: 'none', isMunicipal: false, tier }), {
    wrapper: ({ children }) => (
      <AuthContext value={{ state: { initialized: true, token }, dispatch: () => {} }}>
        <PointContext value={{ state: { points: 500, status: 'init' }, dispatch: () => {} }}>
          <ConsultationContext value={{ state: { ...initialConsultation, patient }, dispatch: () => {} }}>
            {children}
          </ConsultationContext>
        </PointContext>
      </AuthContext>
    ),
  });
  const message = 'ログインし直してください。';
  await service.fail({ path: '/check_user_status', status: 401, body: { status: 0, message } });
  await act(async () => void (await result.current.handlePurchase()));
  expect(result.current.failure).toBe(message);
  expect(await service.requests('/consultations')).toEqual([]);
});
