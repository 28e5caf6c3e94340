import { tavroRailsApi } from '@/api/rails';
import type { SchoolData } from '@/api/rails/patients';
import { answerOpener, openRoute } from '@/app/navigation';
import { Refusal, resultOf, wasAnswered } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { notChosen, useSchoolDept } from '@/app/stores/schoolDept';
import { useBusy } from '@/app/useBusy';
import { IMLocalized } from '@/i18n/IMLocalized';
import { showAlert } from '@/platform/alert';

/** Asks the server for the school that a code or an ID stands for, and goes on to the place in it. */
export function useSchoolVerification(backTo: string | undefined) {
  const { token } = useAuth().state;
  const { dispatch } = useSchoolDept();
  const [isBusy, run] = useBusy();

  const open = (schoolData: SchoolData) => {
    // Nothing of the member's former school may be loaded or sent again.
    const change = {
      company_id: undefined,
      company_name: undefined,
      parent_department_id: undefined,
      c_department_id: undefined,
      company_sub_department_detail: undefined,
      roll_number: '',
    };
    dispatch({ type: 'CHANGE_TEMP_PATIENT', change });
    dispatch({ type: 'UPDATE_DEPARTMENT', department: notChosen });
    dispatch({ type: 'UPDATE_SUB_DEPARTMENT', subDepartment: notChosen });
    dispatch({ type: 'UPDATE_SCHOOL_ACTIVITY', activity: [] });
    dispatch({ type: 'UPDATE_SCHOOL_QR_DATA', schoolData });
    openRoute('SchoolDeptScreen');
  };

  const verify = (id: string, code: string) =>
    run(
      async () => {
        try {
          return resultOf(await tavroRailsApi.patient.postPatientQRCodeVerification(token, id, code));
        } catch (error) {
          // Without an answer nobody knows whether the code is a good one.
          if (error instanceof Refusal || !wasAnswered(error)) throw error;
          return undefined;
        }
      },
      (school) => {
        if (school) return open(school);
        if (backTo) answerOpener(backTo);
        showAlert(
          IMLocalized(code ? 'txt_invalidQR' : 'txt_idValidation'),
          IMLocalized(code ? 'txt_QRValidation' : 'txt_pleaseAddID'),
          [{ text: IMLocalized('txt_OK') }],
          { cancelable: false },
        );
      },
    );

  return {
    isBusy,
    verifyCode: (code: string) => verify('', code),
    verifyId: (id: string) => (id ? verify(id, '') : showAlert('IDを入力してください')),
  };
}
