import type { DiseaseItem } from '@/api/rails/diseases';
import { openRoute, type ScreenProps } from '@/app/navigation';
import { useConsultation } from '@/app/stores/consultation';
import { DiseasePicker } from './DiseasePicker';
import { DiseaseRow } from './DiseaseRow';

const screenName = 'SubDiseaseSelect';

/** The conditions under one entry of the list. */
export function SubDiseaseSelect({ route }: ScreenProps<'Consultation/SubDiseaseSelect'>) {
  const { state, dispatch } = useConsultation();

  const onPick = (entry: DiseaseItem, isFromSearchDisease: boolean) => {
    const isOnBody = entry.master_disease_id === 4;
    const choice = {
      // Past the body figure nobody knows any more that the entry was a search hit, whose own id no questionnaire has.
      id: (isOnBody && isFromSearchDisease && entry.disease_id) || entry.id,
      disease_pic: entry.avatar,
      diseaseName: entry.name,
      screenName,
    };
    dispatch({
      type: 'UPDATE_PARENT_DISEASE_ID',
      ...choice,
      diseaseList: state.diseaseList,
      diseaseItem: entry,
    });
    dispatch({ type: 'UPDATE_SUB_DISEASE_ID', ...choice });
    dispatch({ type: 'UPDATE_ANSWER_INDEX', screenName });
    if (isOnBody) openRoute('Consultation/BodySectionSelect', entry);
    else openRoute('Consultation/Question', { isFromSearchDisease });
  };

  return (
    <DiseasePicker
      sections={[{ label: '', data: route.params ?? [] }]}
      row={({ name }) => <DiseaseRow subDisease>{name}</DiseaseRow>}
      onPick={onPick}
    />
  );
}
