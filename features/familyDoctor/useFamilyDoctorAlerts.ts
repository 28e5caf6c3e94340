import { tavroRailsApi } from '@/api/rails';
import type { HospitalRecord } from '@/api/rails/hospitals';
import type { PatientModel } from '@/api/rails/patientModel';
import { ask } from '@/app/ask';
import { useAuth } from '@/app/stores/auth';
import { useFamilyDoctorDispatch } from '@/app/stores/familyDoctor';
import { useBusy } from '@/app/useBusy';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { dialogTexts } from './texts';

/** Makes a hospital a member's family doctor, or ends that, once the user has confirmed it. */
export function useFamilyDoctorAlerts() {
  const texts = useScreenTexts(dialogTexts);
  const { token } = useAuth().state;
  const dispatch = useFamilyDoctorDispatch();
  const [isBusy, run] = useBusy();
  const { postPrivateDoctor, deletePrivateDoctor } = tavroRailsApi.familyDoctor;

  const confirm = (title: string, message: string, text: string) =>
    ask(title, message, [
      { text: texts.cancelBtn, style: 'cancel' },
      { text, value: true },
    ]);

  const registerAlert = async (
    privateDoctor: HospitalRecord,
    selectedPatient: PatientModel,
    onRegister: () => void,
  ) => {
    const { registTitle, registDescription, registBtn } = texts;
    if (!(await confirm(registTitle, privateDoctor.hospital_name + registDescription, registBtn))) return;
    await run(async () => {
      await postPrivateDoctor(token, selectedPatient.id, privateDoctor.id);
      dispatch({ type: 'ADD_PRIVATE_DOCTOR', privateDoctor, selectedPatient });
    }, onRegister);
  };
  const unregisterAlert = async (privateDoctor: HospitalRecord, selectedPatient: PatientModel) => {
    const { unregistTitle, unregistDescription, unregistBtn } = texts;
    if (!(await confirm(unregistTitle, privateDoctor.hospital_name + unregistDescription, unregistBtn)))
      return;
    await run(async () => {
      await deletePrivateDoctor(token, selectedPatient.id, privateDoctor.id);
      dispatch({ type: 'REMOVE_PRIVATE_DOCTOR', privateDoctor, selectedPatient });
    });
  };
  return { isBusy, registerAlert, unregisterAlert };
}
