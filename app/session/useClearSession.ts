import { useCallback } from 'react';
import { useAuth } from '@/app/stores/auth';
import { useCheckPCR } from '@/app/stores/checkPCR';
import { usePatients } from '@/app/stores/patients';
import { usePoints } from '@/app/stores/points';
import { session } from './session';

/**
 * Gives `clearSession`, which clears all that the device stores and signs the account out of the app. The main
 * stack then shows the log-in screens by itself.
 */
export function useClearSession() {
  const { dispatch: auth } = useAuth();
  const { dispatch: patients } = usePatients();
  const { dispatch: points } = usePoints();
  const { dispatch: checkPCR } = useCheckPCR();

  return useCallback(
    async function clearSession() {
      // Whatever the device's store answers, nobody stays signed in who was told otherwise.
      await session.clearDevice().catch((error) => console.warn(error));
      auth({ type: 'LOG_OUT' });
      patients({ type: 'LOG_OUT' });
      points({ type: 'RESET' });
      checkPCR({ type: 'UPDATE_TEST_RECORDS', testRecords: [] });
    },
    [auth, patients, points, checkPCR],
  );
}
