import { useNavigationState } from '@react-navigation/native';
import { useState } from 'react';
import { tavroRailsApi } from '@/api/rails';
import type { CompanyDepartment } from '@/api/rails/organisations';
import { ask } from '@/app/ask';
import { leaveScreens, returnToRoute } from '@/app/navigation';
import { accepted } from '@/app/reply';
import type { RouteName, ShortName } from '@/app/routes';
import { useFinishAuthProcessing } from '@/app/session/useFinishAuthProcessing';
import { useAuth } from '@/app/stores/auth';
import { usePatients } from '@/app/stores/patients';
import { useBusy } from '@/app/useBusy';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { departmentTexts } from './texts';

/** The steps that lead to a department. Once it is joined they are done with: the membership takes their place. */
const forms: string[] = [
  'CompanyConnectScreen',
  'CompanyLinkScreen',
  'CompanyNameDisplayScreen',
  'DesignationSelectScreen',
  'SubDesignationSelectScreen',
] satisfies ShortName<RouteName>[];

/** The department that the user picks on a screen, and the way to join the company there. */
export function useDepartmentChoice(code: string | undefined) {
  const { token, flagAuthIsProcessing } = useAuth().state;
  const { state, dispatch } = usePatients();
  const [owner] = state.patients;
  const finishAuthProcessing = useFinishAuthProcessing();
  const texts = useScreenTexts(departmentTexts, 'en');
  const [chosen, choose] = useState<CompanyDepartment>();
  const [isBusy, run] = useBusy();
  const openForms = useNavigationState(
    ({ routes }) => routes.length - 1 - routes.findLastIndex(({ name }) => !forms.includes(name)),
  );

  const connect = () => {
    if (!chosen || !owner) return;
    const { id, name } = chosen;
    return run(
      async () => {
        accepted(
          await tavroRailsApi.companiesUsers.postConnectByCode(token, {
            designation: name,
            c_department_id: id,
            company_code: code,
            uniq_code: '',
          }),
        );
        // It stands there at once, as requested, until the server tells more. A shared tablet stays one meanwhile: by
        // that it asks for its members' passwords.
        const company_ipad_user = owner.organization?.company_ipad_user;
        const organization = { company_code: code, departmentName: name, status: 1, company_ipad_user };
        dispatch({ type: 'UPDATE', patients: [{ ...owner, organization }] });
        await ask(texts.txtSentRequest, texts.txtSendRequestConfirm, [{ text: texts.txtOK }]);
      },
      () => {
        if (flagAuthIsProcessing) return finishAuthProcessing();
        leaveScreens(openForms - 1);
        returnToRoute('Status');
      },
    );
  };
  return { texts, hasOwner: Boolean(owner), chosen, choose, isBusy, connect };
}
