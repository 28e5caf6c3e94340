import { tavroRailsApi } from '@/api/rails';
import type { ActivityGroup } from '@/api/rails/patients';
import { openRoute, pushRoute, type ScreenProps } from '@/app/navigation';
import { accepted } from '@/app/reply';
import { failureText } from '@/app/showRequestError';
import { useAuth } from '@/app/stores/auth';
import { useSchoolDept } from '@/app/stores/schoolDept';
import { useLoaded } from '@/app/useLoaded';
import { IMLocalized } from '@/i18n/IMLocalized';
import { showAlert } from '@/platform/alert';
import { Screen } from '@/ui/Screen';
import { TitleHeader } from '@/ui/TitleHeader';
import { NameList } from './NameList';

/** One level of the school's activity groups. */
export function SelectActivityScreen({ route }: ScreenProps<'Member/SelectActivityScreen'>) {
  const { token } = useAuth().state;
  const { state, dispatch } = useSchoolDept();
  const { schoolData, activity = [] } = state;
  const schoolId = schoolData?.company_id ?? 0;
  const given = route.params?.activities;
  const { value, ...loading } = useLoaded(
    schoolId,
    [],
    async () => accepted(await tavroRailsApi.patient.getPatientActivities(token, schoolId)).result ?? {},
    (error) => showAlert(IMLocalized('txt_app_name'), failureText(error)),
  );
  const top = value && (value.group_list ?? []).map((group) => ({ ...group, label: group.name }));

  const choose = (group: ActivityGroup) => {
    if (group.children?.length) {
      const activities = group.children.map((child) => ({
        ...child,
        label: group.label ? `${group.label} ${child.name}` : child.name,
      }));
      return pushRoute('Member/SelectActivityScreen', { activities });
    }
    if (activity.some(({ id }) => id === group.id)) {
      return showAlert(IMLocalized('txt_already_selected_error'));
    }
    dispatch({ type: 'UPDATE_SCHOOL_ACTIVITY', activity: [...activity, group] });
    openRoute('Member/SchoolDeptScreen');
  };

  return (
    <Screen header={<TitleHeader back>{IMLocalized('txt_select')}</TitleHeader>}>
      <NameList
        items={given?.length ? given : top}
        loading={loading}
        nameOf={({ name }) => name}
        onPress={choose}
      />
    </Screen>
  );
}
