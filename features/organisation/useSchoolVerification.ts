import { tavroRailsApi } from '@/api/rails';
import type { SchoolData } from '@/api/rails/patients';
import { answerOpener, openRoute } from '@/app/navigation';
import { Refusal, resultOf, wasAnswered } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { useSchoolDeptDispatch } from '@/app/stores/schoolDept';
import { useBusy } from '@/app/useBusy';
import { IMLocalized } from '@/i18n/IMLocalized';
import { showAlert } from '@/platform/alert';

/** Asks the server for the school that a code or an ID stands for, and goes on to the place in it. */
export function useSchoolVerification(backTo: string | undefined) {
  const { token } = useAuth().state;
  const dispatch = useSchoolDeptDispatch();
  const [isBusy, run] = useBusy();

  const open = (schoolData: SchoolData) => {
    dispatch({ type: 'REGISTER_SCHOOL', schoolData });
    openRoute('Member/SchoolDeptScreen');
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
        );
      },
    );

  return {
    isBusy,
    verifyCode: (code: string) => verify('', code),
    verifyId: (id: string) => (id ? verify(id, '') : showAlert('IDを入力してください')),
  };
}
