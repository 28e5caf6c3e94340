import { digitsOf } from '@/app/helpers/typed';
import { cameraPermission } from '@/app/media/cameraPermission';
import { openRoute } from '@/app/navigation';
import { useSchoolDept, type TempPatient } from '@/app/stores/schoolDept';
import { useBusy } from '@/app/useBusy';
import { useSchoolCheck } from '@/app/useSchoolCheck';
import { IMLocalized } from '@/i18n/IMLocalized';
import { showAlert } from '@/platform/alert';

const openScanner = () =>
  cameraPermission.ifGranted('txt_camera_permission_organization_qrcode', () =>
    openRoute('Member/SchoolQrModal'),
  );

/** What the user can do with the affiliation that the store holds. */
export function useSchoolAffiliation() {
  const { state, dispatch } = useSchoolDept();
  const { activity = [] } = state;
  const [isBusy, run] = useBusy();
  const findMissing = useSchoolCheck();

  const changePatient = (change: TempPatient) => dispatch({ type: 'CHANGE_TEMP_PATIENT', change });
  const handleSubmit = () =>
    run(findMissing, (missing) => {
      if (missing) return showAlert(IMLocalized('txt_app_name'), missing);
      openRoute('Member/PatientAddModal');
    });

  const updateNewSchool = () =>
    showAlert(IMLocalized('txt_NewEducation'), IMLocalized('txt_Educationvalidation'), [
      { text: IMLocalized('txt_newSchool'), onPress: () => void openScanner() },
      { text: IMLocalized('txt_cancel'), style: 'cancel' },
    ]);

  const unlinkFromSchool = () =>
    showAlert(IMLocalized('txt_unregister'), IMLocalized('txt_unregisterAlert'), [
      {
        text: IMLocalized('txt_unregisterText'),
        onPress: () => {
          dispatch({ type: 'UNLINK_SCHOOL', unlinkSchool: true });
          changePatient({ company_name: IMLocalized('txt_unregisterTiming') });
          openRoute('Member/PatientAddModal');
        },
      },
      { text: IMLocalized('txt_cancel'), style: 'cancel' },
    ]);

  return {
    isBusy,
    handleSubmit,
    updateNewSchool,
    unlinkFromSchool,
    changeRollNumber: (text: string) => changePatient({ roll_number: digitsOf(text) }),
    removeActivity: (place: number) => {
      const others = activity.filter((_, index) => index !== place);
      dispatch({ type: 'UPDATE_SCHOOL_ACTIVITY', activity: others });
      // Without this the editor would send the groups on record again.
      if (!others.length) changePatient({ company_sub_department_detail: [] });
    },
  };
}
