import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import type { DiseaseItem } from '@/api/rails/diseases';
import { buildStressCheckList } from '@/app/consultation/stressCheckList';
import { openRoute } from '@/app/navigation';
import { useConsultation, type DiseaseType } from '@/app/stores/consultation';
import { IMLocalized } from '@/i18n/IMLocalized';
import { avatarImage } from '@/ui/avatarImage';
import { SectionTitle } from '@/ui/SectionTitle';
import { DiseasePicker } from './DiseasePicker';
import { DiseaseRow } from './DiseaseRow';
import { diseaseSections } from './diseaseSections';
import { useDiseaseLists } from './useDiseaseLists';

const screenName = 'DiseaseSelect';

/** The checks that this list leads to. */
const checks: DiseaseType[] = ['BodyTemperatureCheck', 'StressCheck', 'MiniStressCheck'];

/** What is the consultation about? */
export function DiseaseSelect() {
  const { state, dispatch } = useConsultation();
  const navigation = useNavigation();
  const { lists, ...loading } = useDiseaseLists();
  const { diseaseType } = state;

  useEffect(
    () =>
      navigation.addListener('focus', () => {
        // Whoever comes back from a check consults a doctor next.
        if (checks.includes(diseaseType))
          dispatch({ type: 'UPDATE_DISEASE_TYPE', diseaseType: 'Consultation' });
      }),
    [navigation, diseaseType, dispatch],
  );

  const onPick = (entry: DiseaseItem, isFromSearchDisease: boolean) => {
    const choice = {
      type: 'UPDATE_PARENT_DISEASE_ID',
      id: entry.id,
      disease_pic: entry.avatar,
      diseaseName: entry.name,
      diseaseList: lists?.disease_list ?? [],
      screenName,
    } as const;

    dispatch({ type: 'UPDATE_ANSWER_INDEX', screenName });
    if (entry.diseases_type === 'master_disease') {
      dispatch(choice);
      openRoute('Consultation/BodySectionSelect');
    } else if (entry.name === '体温チェック') {
      dispatch({ type: 'UPDATE_DISEASE_TYPE', diseaseType: 'BodyTemperatureCheck' });
      openRoute('Consultation/Question', { diseaseType: 'BodyTemperatureCheck' });
    } else if (entry.name === 'ストレスチェック') {
      // Without the list the questions stand under the check's own name, not the last condition's.
      dispatch({ ...choice, diseaseList: undefined });
      openRoute('Consultation/StressCheckSelect', buildStressCheckList(lists ?? {}));
    } else if (entry.sub_diseases?.length) {
      // The questionnaire finds the condition's full name in the list.
      dispatch(choice);
      openRoute('Consultation/SubDiseaseSelect', entry.sub_diseases);
    } else {
      dispatch({ ...choice, diseaseItem: entry });
      openRoute('Consultation/Question', { isFromSearchDisease });
    }
  };

  return (
    <DiseasePicker
      title={<SectionTitle hasSquare={false}>{IMLocalized('txt_medical_condition')}</SectionTitle>}
      sections={lists && diseaseSections(lists)}
      loading={loading}
      row={({ name, avatar, sub_diseases }) => (
        <DiseaseRow icon={avatarImage(avatar, 'others')} hasArrow={Boolean(sub_diseases?.length)}>
          {name}
        </DiseaseRow>
      )}
      onPick={onPick}
    />
  );
}
