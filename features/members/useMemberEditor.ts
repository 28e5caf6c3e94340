import { useState } from 'react';
import { tavroRailsApi } from '@/api/rails';
import type { PatientModel } from '@/api/rails/patientModel';
import { withAffiliation } from '@/app/affiliationFields';
import { ask } from '@/app/ask';
import { goBack, leaveScreens, openRoute, replaceRoute, type ScreenProps } from '@/app/navigation';
import { overLatest } from '@/app/overLatest';
import { editorParts } from '@/app/patientForm';
import { accepted } from '@/app/reply';
import { useFinishAuthProcessing } from '@/app/session/useFinishAuthProcessing';
import { useAuth } from '@/app/stores/auth';
import { usePatients } from '@/app/stores/patients';
import { useSchoolDept } from '@/app/stores/schoolDept';
import { useSelectors } from '@/app/stores/selectors';
import { useBusy } from '@/app/useBusy';
import { useLatestMember, type LatestMember } from '@/app/useLatestMember';
import { useOwnerEvent } from '@/app/useOwnerEvent';
import { useSavePatient } from '@/app/useSavePatient';
import { useSchoolCheck } from '@/app/useSchoolCheck';
import { leaveUnsaved, useIsChanged, useUnsavedQuestion } from '@/app/useUnsavedQuestion';
import { IMLocalized } from '@/i18n/IMLocalized';
import { showAlert } from '@/platform/alert';
import { memberErrors, type MemberErrors } from '@/ui/members/memberErrors';

/** Saves, deletes and leaves the member in the editor. */
export function useMemberEditor(
  { params = {} }: ScreenProps<'Member/PatientAddModal'>['route'],
  hasOwnersAddress: boolean,
) {
  const { token, flagAuthIsProcessing } = useAuth().state;
  const { state: account, dispatch: patients } = usePatients();
  const { state: school, dispatch: setSchool } = useSchoolDept();
  const { relationships, profession } = useSelectors().state;
  const savePatient = useSavePatient();
  const latestMember = useLatestMember();
  const reportOwner = useOwnerEvent();
  const finishAuthProcessing = useFinishAuthProcessing();
  const findMissing = useSchoolCheck();
  const [isBusy, run, isUnknown] = useBusy();
  const [, runTelling] = useBusy();
  const [errors, setErrors] = useState<MemberErrors>({});

  const { tempPatient: member = {}, began = {}, schoolData } = school;
  const owner = account.patients.at(0);
  const edited = withAffiliation(school);
  const form = (latest: LatestMember) =>
    editorParts(
      { ...school, tempPatient: latest.member },
      { owner: latest.owner, relationships, profession },
      { hasOwnersAddress },
    );
  // As it would be saved: a list keeps the order that it has on record.
  const unsaved = form({ member: overLatest([began], edited, began), owner });
  useUnsavedQuestion(useIsChanged(unsaved, isUnknown), isBusy);
  const { isFromSelectPatientScreen, isFromSuperCity, isFromFamilyDoctorOnline, isFromOnlineMedical } =
    params;
  const openFamily = () => openRoute('Profile/Family', { isFromSelectPatientScreen });

  const close = () => {
    if (flagAuthIsProcessing) leaveUnsaved(finishAuthProcessing);
    // The list of the family is the second.
    else if (isFromSelectPatientScreen) leaveScreens(2);
    else openFamily();
  };

  const leaveWith = (saved: PatientModel) => {
    if (flagAuthIsProcessing) finishAuthProcessing();
    else if (!member.id && saved.company_id == null) goBack();
    else if (member.id && isFromSuperCity) {
      // Without family doctors there is none to choose: back to the list, for the next member.
      if (!member.super_city?.is_private_doctor) return goBack();
      replaceRoute('FamilyDoctor/FamilyDoctorManagement');
    } else if (member.id && isFromFamilyDoctorOnline) {
      replaceRoute('FamilyDoctor/FamilyDoctorOnlineApprove');
    } else if (member.id && isFromOnlineMedical) {
      goBack();
    } else openFamily();
  };

  /** Whoever turned back on the page of the school may have left something out that it demands. */
  const hasNewPlace =
    Boolean(schoolData?.company_id) &&
    !school.unlinkSchool &&
    (!member.company_id || edited.company_sub_department_detail !== began.company_sub_department_detail);
  const tellSaved = () => {
    const message = IMLocalized(member.id ? 'txt_userInfoUpdate' : 'txt_newUserAdd');
    return ask(IMLocalized('txt_saveChanges'), message, [{ text: IMLocalized('txt_OK') }]);
  };
  const save = () =>
    run(
      async () => {
        const missing = hasNewPlace && (await findMissing());
        if (missing) return void showAlert(IMLocalized('txt_app_name'), missing);
        const { postal_code, address_1, address_2 } = owner ?? {};
        // After a save without an answer the member may live with the owner: an own address is a change again.
        const home = hasOwnersAddress && { postal_code, address_1, address_2 };
        const latest = await latestMember(began, { ...edited, ...home });
        const saved = await savePatient(form(latest), latest.member);
        reportOwner(member.id ? '_PatientInfoUpdated' : '_NewPatientCreated');
        return saved;
      },
      // Whoever has closed the editor may be editing somebody else, about whom this would seem to be.
      (saved) => saved && runTelling(tellSaved, () => leaveWith(saved)),
    );
  const submit = () => {
    const found = memberErrors(member, {
      isSharedTablet: owner?.organization?.company_ipad_user,
      hasSchool: Boolean(schoolData?.company_id),
      needsInsurance: isFromOnlineMedical,
    });
    setErrors(found);
    const messages = Object.values(found).map((key) => `・${IMLocalized(key)}`);
    if (!messages.length) return save();
    const addWithoutSchool = () => {
      setSchool({ type: 'CHANGE_TEMP_PATIENT', change: { isChild: false } });
      setErrors({ ...found, organization: undefined });
    };
    showAlert(IMLocalized('txt_input_error_title'), messages.join('\n'), [
      ...(found.organization ? [{ text: IMLocalized('txt_addUser'), onPress: addWithoutSchool }] : []),
      { text: IMLocalized('txt_close'), style: 'cancel' },
    ]);
  };

  const remove = (id: number) =>
    run(async () => {
      accepted(await tavroRailsApi.patient.deletePatinet(token, id));
      patients({ type: 'DELETE', patients: { id } });
      showAlert('ユーザーの削除が完了しました');
    }, openFamily);
  const askToRemove = (id: number) =>
    showAlert(IMLocalized('txt_deleteUser'), IMLocalized('txt_alertDelete'), [
      { text: IMLocalized('txt_userDelete'), onPress: () => void remove(id) },
      { text: IMLocalized('txt_cancel'), style: 'cancel' },
    ]);

  return { errors, isBusy, submit, askToRemove, close };
}
