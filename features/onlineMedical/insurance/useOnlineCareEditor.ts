import { useState } from 'react';
import { tavroRailsApi } from '@/api/rails';
import type { PatientModel } from '@/api/rails/patientModel';
import { goBack } from '@/app/navigation';
import { onlineCareParts } from '@/app/patientForm';
import { accepted } from '@/app/reply';
import { showRequestError } from '@/app/showRequestError';
import { useAuth } from '@/app/stores/auth';
import { useOnlineMedicalDispatch } from '@/app/stores/onlineMedical';
import { usePatientDispatch } from '@/app/stores/patients';
import { useSchoolDept } from '@/app/stores/schoolDept';
import { useBusy } from '@/app/useBusy';
import { useEditMember } from '@/app/useEditMember';
import { useSavePatient } from '@/app/useSavePatient';
import { useWhileOpen } from '@/app/useWhileOpen';
import { IMLocalized } from '@/i18n/IMLocalized';
import { showAlert } from '@/platform/alert';
import { memberErrors, type MemberErrors } from '@/ui/members/memberErrors';

/** Saves the member in the editor; one who is new joins the municipal service of the account. */
export function useOnlineCareEditor() {
  const { token, super_city } = useAuth().state;
  const { tempPatient: member = {} } = useSchoolDept().state;
  const patients = usePatientDispatch();
  const onlineMedical = useOnlineMedicalDispatch();
  const editMember = useEditMember();
  const savePatient = useSavePatient();
  const whileOpen = useWhileOpen();
  const [isBusy, run] = useBusy();
  const [errors, setErrors] = useState<MemberErrors>({});

  const leave = () => {
    editMember();
    goBack();
  };
  const tellSaved = (onPress?: () => void) =>
    showAlert(
      IMLocalized('txt_saveChanges'),
      IMLocalized('txt_userInfoUpdate'),
      [{ text: IMLocalized('txt_OK'), onPress }],
      { cancelable: false },
    );

  /** The member exists by now: whatever comes of this, the list shows them and offers it again. */
  async function subscribe(saved: PatientModel) {
    try {
      accepted(await tavroRailsApi.superCity.subscribeSuperCityForPatient(token, saved.id));
      if (super_city) patients({ type: 'UPDATE', patients: [{ ...saved, super_city }] });
      onlineMedical({ type: 'UPDATE_PATIENT_APPOINTMENT_STATUS' });
      tellSaved();
    } catch (error) {
      showRequestError(error);
    }
  }
  const save = () =>
    run(async () => {
      const saving = savePatient(onlineCareParts(member), member.id);
      if (member.id) {
        await whileOpen(saving);
        tellSaved(() => {
          onlineMedical({ type: 'UPDATE_PATIENT_APPOINTMENT_STATUS' });
          leave();
        });
      } else {
        await whileOpen(subscribe(await saving));
        leave();
      }
    });

  const submit = () => {
    const found = memberErrors(member);
    delete found.organization;
    setErrors(found);
    const messages = Object.values(found).map((key) => `・${IMLocalized(key)}`);
    if (!messages.length) return void save();
    showAlert(IMLocalized('txt_input_error_title'), messages.join('\n'), [
      { text: IMLocalized('txt_close'), style: 'cancel' },
    ]);
  };
  return { errors, isBusy, submit };
}
