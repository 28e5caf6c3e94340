import { useEffect, useEffectEvent } from 'react';
import { tavroRailsApi } from '@/api/rails';
import { load } from '@/app/load';
import { cameraPermission } from '@/app/media/cameraPermission';
import { openRoute } from '@/app/navigation';
import { useAuth } from '@/app/stores/auth';
import { usePatients } from '@/app/stores/patients';

/** After a sign-up for a school or company, leads to the screens that link the account to it. They end the step. */
export function useOrganisationStep() {
  const { state, dispatch } = useAuth();
  const { token, companyType, company_id, companyCode } = state;
  const isPending =
    state.fromAuthFlow && state.flagAuthIsProcessing && !state.flagNeedDisplayNotificationScreen;
  const [owner] = usePatients().state.patients;
  const ownerId = owner?.id;
  const registerSchool = useEffectEvent(() => openRoute('Member/SchoolQrModal', { member: owner }));

  useEffect(() => {
    if (!isPending || !ownerId) return;
    return load(async (whileWanted) => {
      if (companyType === 'school') {
        const goesOn = await whileWanted(
          cameraPermission.explain('txt_camera_permission_organization_qrcode'),
        );
        if (goesOn) await whileWanted(cameraPermission.obtain());
        // The school's ID can be typed there, too.
        registerSchool();
      } else if (companyType === 'company') {
        const code = company_id ? companyCode : undefined;
        const reply =
          code && (await whileWanted(tavroRailsApi.company.postGetLabel(token, { code })).catch(() => null));
        if (reply && reply.data.status === 1) {
          openRoute('CompanyNameDisplayScreen', { designation: reply.data, code, isFromLoginSSO: true });
        } else {
          openRoute('CompanyLinkScreen', { isFromLoginSSO: true });
        }
      } else {
        dispatch({ type: 'UPDATE_AUTH_PROCESSING', flagAuthIsProcessing: false });
      }
    });
    // Not the whole session nor the owner's record: what else loads or is saved meanwhile must not ask anew.
  }, [isPending, token, companyType, company_id, companyCode, ownerId, dispatch]);
}
