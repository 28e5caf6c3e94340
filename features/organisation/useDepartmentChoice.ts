import { useState } from 'react';
import { lookAnew } from '@/api/client/lostReplies';
import { tavroRailsApi } from '@/api/rails';
import type { CompanyDepartment } from '@/api/rails/organisations';
import { ask } from '@/app/ask';
import { openRoute } from '@/app/navigation';
import { accepted } from '@/app/reply';
import { organizationOf } from '@/app/session/organizationOf';
import { useFinishAuthProcessing } from '@/app/session/useFinishAuthProcessing';
import { useAuth } from '@/app/stores/auth';
import { usePatients } from '@/app/stores/patients';
import { useBusy } from '@/app/useBusy';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { departmentTexts } from './texts';

/** The department that the user picks on a screen, and the way to join the company there. */
export function useDepartmentChoice(code: string | undefined) {
  const { token, flagAuthIsProcessing } = useAuth().state;
  const { state, dispatch } = usePatients();
  const [owner] = state.patients;
  const finishAuthProcessing = useFinishAuthProcessing();
  const texts = useScreenTexts(departmentTexts, 'en');
  const [chosen, choose] = useState<CompanyDepartment>();
  const [isBusy, run] = useBusy();

  const showMembership = async () => {
    const { data } = await tavroRailsApi.users.checkUserStatus(token);
    if (!data.result?.company?.id) return;
    const organization = organizationOf(data.result);
    dispatch({ type: 'UPDATE', patients: [{ ...owner, organization }] });
    if (organization.status === 1 || organization.status === 2) {
      dispatch({ type: 'COMPANY_UPDATE', organization });
    }
  };

  const connect = () =>
    run(async () => {
      if (!chosen) return;
      const reply = await tavroRailsApi.companiesUsers.postConnectByCode(token, {
        designation: chosen.name,
        c_department_id: chosen.id,
        company_code: code,
        uniq_code: '',
      });
      accepted(reply);
      await ask(texts.txtSentRequest, texts.txtSendRequestConfirm, [{ text: texts.txtOK }]);
      // The account belongs to the company by now, whether or not the app can show it yet.
      await showMembership().catch((error: unknown) => console.warn('membership', String(error)));
      void lookAnew('member');
      if (flagAuthIsProcessing) finishAuthProcessing();
      else openRoute('Status');
    });

  return { texts, hasOwner: Boolean(owner), chosen, choose, isBusy, connect };
}
