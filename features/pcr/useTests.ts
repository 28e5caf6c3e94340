import { tavroRailsApi } from '@/api/rails';
import { load } from '@/app/load';
import { resultOf } from '@/app/reply';
import type { RouteTarget } from '@/app/routes';
import { useAuth } from '@/app/stores/auth';
import { useCheckPCR } from '@/app/stores/checkPCR';
import { useChanged } from '@/app/useChanged';
import { useLoaded } from '@/app/useLoaded';

/** The tests of the same member in a flow of their own, which leaves what is being done here as it is. */
export function useTestsApart(): RouteTarget {
  const { selectedPatientInfo: tested } = useCheckPCR().state;
  return { screen: 'Consultation', params: { diseaseType: 'PCRCheck', screen: 'PCRCheck', tested } };
}

/** The tests of the member whom the PCR screens are about; none until they have been loaded for this member. */
export function useTests() {
  const { token } = useAuth().state;
  const { state, dispatch } = useCheckPCR();
  const { selectedPatientInfo, testRecords } = state;
  const patient_id = selectedPatientInfo?.id;

  const { latest: loadedFor, ...loading } = useLoaded(
    token && patient_id ? { patient_id } : undefined,
    ['booking', 'bookingCancellation', 'check'],
    async ({ patient_id }, whileWanted) => {
      const reply = await whileWanted(tavroRailsApi.checkPCR.getTestRecords(token, { patient_id }));
      // The cards change single tests of the list, so it lives in the store.
      dispatch({ type: 'UPDATE_TEST_RECORDS', testRecords: resultOf(reply).test_records ?? [] });
      return patient_id;
    },
  );

  // Without the details nothing can be booked, and they may have been entered elsewhere.
  useChanged(['member'], () => {
    if (!patient_id) return;
    load(async () => {
      const details = resultOf(await tavroRailsApi.checkPCR.getPatientInfo(token, { patient_id }));
      dispatch({ type: 'UPDATE_PATIENT_DETAILS', details });
    });
  });
  return { tests: loadedFor === patient_id ? testRecords : undefined, ...loading };
}
