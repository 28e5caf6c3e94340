import { useEffect, useState } from 'react';
import { tavroRailsApi } from '@/api/rails';
import type { ActivityGroup } from '@/api/rails/patients';
import { load } from '@/app/load';
import { openRoute, pushRoute, type ScreenProps } from '@/app/navigation';
import { failureText } from '@/app/showRequestError';
import { useAuth } from '@/app/stores/auth';
import { useSchoolDept } from '@/app/stores/schoolDept';
import { IMLocalized } from '@/i18n/IMLocalized';
import { showAlert } from '@/platform/alert';
import { Screen } from '@/ui/Screen';
import { TitleHeader } from '@/ui/TitleHeader';
import { NameList } from './NameList';

/** One level of the school's activity groups. */
export function SelectActivityScreen({ route }: ScreenProps<'SelectActivityScreen'>) {
  const { token } = useAuth().state;
  const { state, dispatch } = useSchoolDept();
  const { schoolData, activity = [] } = state;
  const schoolId = schoolData?.company_id ?? 0;
  const given = route.params?.activities;
  const [groups, setGroups] = useState<ActivityGroup[]>();

  useEffect(
    () =>
      load(async (whileWanted) => {
        try {
          const { data } = await whileWanted(tavroRailsApi.patient.getPatientActivities(token, schoolId));
          if (data.status !== 1) return showAlert(IMLocalized('txt_app_name'), data.message);
          setGroups(
            given?.length
              ? given
              : data.result?.group_list?.map((group) => ({ ...group, label: group.name })),
          );
        } catch (error) {
          showAlert(IMLocalized('txt_app_name'), failureText(error));
        }
      }),
    [token, schoolId, given],
  );

  const choose = (group: ActivityGroup) => {
    if (group.children?.length) {
      const activities = group.children.map((child) => ({
        ...child,
        label: group.label ? `${group.label} ${child.name}` : child.name,
      }));
      return pushRoute('SelectActivityScreen', { activities });
    }
    if (activity.some(({ id }) => id === group.id)) {
      return showAlert(IMLocalized('txt_already_selected_error'));
    }
    dispatch({ type: 'UPDATE_SCHOOL_ACTIVITY', activity: [...activity, group] });
    openRoute('SchoolDeptScreen');
  };

  return (
    <Screen header={<TitleHeader back>{IMLocalized('txt_select')}</TitleHeader>}>
      <NameList items={groups} nameOf={({ name }) => name} onPress={choose} />
    </Screen>
  );
}
