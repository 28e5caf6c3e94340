import { tavroRailsApi } from '@/api/rails';
import { digitsOf } from '@/app/helpers/digitsOf';
import { cameraPermission } from '@/app/media/cameraPermission';
import { openRoute } from '@/app/navigation';
import { failureText } from '@/app/showRequestError';
import { useAuth } from '@/app/stores/auth';
import { useSchoolDept, type TempPatient } from '@/app/stores/schoolDept';
import { useBusy } from '@/app/useBusy';
import { IMLocalized } from '@/i18n/IMLocalized';
import { showAlert } from '@/platform/alert';

const openScanner = () =>
  cameraPermission.ifGranted('txt_camera_permission_organization_qrcode', () => openRoute('SchoolQrModal'));

/** What the user can do with the affiliation that the store holds. */
export function useSchoolAffiliation(compulsoryGroup: string) {
  const { token } = useAuth().state;
  const { state, dispatch } = useSchoolDept();
  const { schoolData, tempPatient, department, activity = [] } = state;
  const [isBusy, run] = useBusy();

  const changePatient = (change: TempPatient) => dispatch({ type: 'CHANGE_TEMP_PATIENT', change });
  /** Without this the editor would send the activity groups on record again. */
  const forgetActivities = () => {
    if (!activity.length) changePatient({ company_sub_department_detail: [] });
  };
  const refuse = (reason: string) => showAlert(IMLocalized('txt_app_name'), reason);

  /** Whether the school accepts the chosen activity groups. */
  const areActivitiesValid = async () => {
    try {
      const { data } = await tavroRailsApi.patient.getPatientActivitiesValidations(token, {
        company_id: schoolData?.company_id,
        selected_group: activity.map(({ id }) => id),
      });
      if (data.status === 1 && data.result?.status) return true;
      refuse(
        data.status === 1
          ? compulsoryGroup + IMLocalized('txt_activitySelect')
          : data.message || IMLocalized('txt_server_title'),
      );
    } catch (error) {
      refuse(failureText(error));
    }
    return false;
  };

  const handleSubmit = () => {
    if (!department?.dept_name) return refuse(IMLocalized('txt_departmentSelect'));
    return run(async () => {
      if (compulsoryGroup) {
        if (!(await areActivitiesValid())) return;
      } else if (schoolData?.company_name === tempPatient?.company_name) {
        forgetActivities();
      }
      openRoute('PatientAddModal');
    });
  };

  const leave = () => {
    forgetActivities();
    openRoute('PatientAddModal');
  };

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
          openRoute('PatientAddModal');
        },
      },
      { text: IMLocalized('txt_cancel'), style: 'cancel' },
    ]);

  return {
    isBusy,
    handleSubmit,
    leave,
    updateNewSchool,
    unlinkFromSchool,
    changeRollNumber: (text: string) => changePatient({ roll_number: digitsOf(text) }),
    removeActivity: (place: number) =>
      dispatch({
        type: 'UPDATE_SCHOOL_ACTIVITY',
        activity: activity.filter((_, index) => index !== place),
      }),
  };
}
