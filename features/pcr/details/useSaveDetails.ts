import { useState } from 'react';
import { tavroRailsApi } from '@/api/rails';
import { toFormData } from '@/app/formParts';
import { goBack } from '@/app/navigation';
import { useOverLatest } from '@/app/overLatest';
import { accepted, resultOf } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { useCheckPCR } from '@/app/stores/checkPCR';
import { usePatients } from '@/app/stores/patients';
import { useBusy } from '@/app/useBusy';
import { useLatestMembers } from '@/app/useLatestMember';
import { detailParts, detailsOf, readingsOf, recordOf, tidied, type Details } from './detailParts';

/** Sends the details and closes the screen; what they say of the member shows in the whole app. */
export function useSaveDetails() {
  const { token } = useAuth().state;
  const { state, dispatch } = useCheckPCR();
  const { state: account, dispatch: patients } = usePatients();
  const [opened] = useState(account.patients);
  const latestMembers = useLatestMembers();
  const overLatest = useOverLatest<Details>([['postCode', 'state', 'address']]);
  const [isBusy, run, isUnknown] = useBusy();

  const save = (typed: Details, began: Details) =>
    run(async () => {
      const { checkPCR } = tavroRailsApi;
      const { id } = state.selectedPatientInfo!;
      const latest = detailsOf(resultOf(await checkPCR.getPatientInfo(token, { patient_id: id })));
      const details = tidied(overLatest(began, tidied(typed), latest));
      // Both for the readings: a name may have been changed on another phone, or be corrected back here.
      const records = [...(await latestMembers()), ...opened].filter((one) => one.id === id);
      const [member] = records;
      accepted(
        await checkPCR.updatePatientInformation(token, await toFormData(detailParts(id, details, records))),
      );
      // The list of tests reads them anew, but what was saved shows also where that fails.
      const saved = recordOf(id, details);
      dispatch({ type: 'UPDATE_PATIENT_DETAILS', details: saved });
      const { first_name, last_name, gender, date_of_birth } = saved;
      const person = { first_name, last_name, gender, date_of_birth, ...readingsOf(details, records) };
      if (member) patients({ type: 'UPDATE', patients: [{ ...member, ...person }] });
    }, goBack);
  return { isBusy, isUnknown, save };
}
