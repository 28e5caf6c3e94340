import { useState } from 'react';
import { tavroRailsApi } from '@/api/rails';
import type { PatientModel } from '@/api/rails/patientModel';
import { ask } from '@/app/ask';
import { goBack } from '@/app/navigation';
import { onlineCareParts } from '@/app/patientForm';
import { accepted } from '@/app/reply';
import { showRequestError } from '@/app/showRequestError';
import { useAuth } from '@/app/stores/auth';
import { usePatientDispatch } from '@/app/stores/patients';
import { useSchoolDept } from '@/app/stores/schoolDept';
import { useBusy } from '@/app/useBusy';
import { useLatestMember } from '@/app/useLatestMember';
import { useSavePatient } from '@/app/useSavePatient';
import { useSharedTablet } from '@/app/useSharedTablet';
import { useIsChanged, useUnsavedQuestion } from '@/app/useUnsavedQuestion';
import { IMLocalized } from '@/i18n/IMLocalized';
import { showAlert } from '@/platform/alert';
import { memberErrors, type MemberErrors } from '@/ui/members/memberErrors';

/** Saves the member in the editor; one who is new joins the municipal service of the account. */
export function useOnlineCareEditor() {
  const { token, super_city } = useAuth().state;
  const { tempPatient: member = {}, began = {} } = useSchoolDept().state;
  const patients = usePatientDispatch();
  const savePatient = useSavePatient();
  const latestMember = useLatestMember();
  const [isBusy, run, isUnknown] = useBusy();
  const [errors, setErrors] = useState<MemberErrors>({});
  /** On a shared tablet members are opened by their password: a new one needs one. */
  const signsIn = useSharedTablet() && !member.id;
  useUnsavedQuestion(useIsChanged(onlineCareParts(member, signsIn), isUnknown), isBusy);

  const tellSaved = () =>
    ask(IMLocalized('txt_saveChanges'), IMLocalized('txt_userInfoUpdate'), [{ text: IMLocalized('txt_OK') }]);

  /** The member exists by now: whatever comes of this, the list shows them and offers it again. */
  async function subscribe(saved: PatientModel) {
    try {
      accepted(await tavroRailsApi.superCity.subscribeSuperCityForPatient(token, saved.id));
      // The list offers online care to those whose record says so, and this one is older than the membership.
      const enrolled = { ...saved, super_city_online_medical_available: true };
      patients({ type: 'UPDATE', patients: [super_city ? { ...enrolled, super_city } : enrolled] });
      await tellSaved();
    } catch (error) {
      showRequestError(error);
    }
  }
  const save = () =>
    run(async () => {
      const latest = await latestMember(began, member);
      const saved = await savePatient(onlineCareParts(latest.member, signsIn), latest.member);
      await (member.id ? tellSaved() : subscribe(saved));
    }, goBack);

  const submit = () => {
    const found = memberErrors(member, { isSharedTablet: signsIn });
    delete found.organization;
    setErrors(found);
    const messages = Object.values(found).map((key) => `・${IMLocalized(key)}`);
    if (!messages.length) return void save();
    showAlert(IMLocalized('txt_input_error_title'), messages.join('\n'), [
      { text: IMLocalized('txt_close'), style: 'cancel' },
    ]);
  };
  return { errors, isBusy, signsIn, submit };
}
