import { useState } from 'react';
import type { DiseaseItem } from '@/api/rails/diseases';
import { stressCheckName, type StressCheckLanguage } from '@/app/consultation/stressCheckList';
import { openRoute, type ScreenProps } from '@/app/navigation';
import { useConsultation } from '@/app/stores/consultation';
import { showAlert } from '@/platform/alert';
import { Divider } from '@/ui/Divider';
import { ConsultationPatientChip } from '@/ui/members/ConsultationPatientChip';
import { PageList } from '@/ui/PageList';
import { PressableRow } from '@/ui/PressableRow';
import { Screen } from '@/ui/Screen';
import { StressCheckLanguageHeader } from '@/ui/StressCheckLanguageHeader';
import { DiseaseRow } from './DiseaseRow';

/** The short or the full stress check, and the language of its questions. */
export function StressCheckSelect({ route }: ScreenProps<'Consultation/StressCheckSelect'>) {
  const { state, dispatch } = useConsultation();
  /** Until one is chosen the entries keep the names they came with. */
  const [language, setLanguage] = useState<StressCheckLanguage>();
  const selectedLanguage = language ?? 'jp';

  const onPick = ({ id, diseases_types }: DiseaseItem) => {
    dispatch({
      type: 'UPDATE_SUB_DISEASE_ID',
      id,
      screenName: 'StressCheckSelect',
      disease_pic: state.disease_pic,
      diseaseName: diseases_types === 'stress_check' ? 'ストレスチェック' : 'ミニストレスチェック',
      selectedLanguage,
    });
    if (!diseases_types) return showAlert('Something went wrong,please try again..');
    const diseaseType = diseases_types === 'stress_check' ? 'StressCheck' : 'MiniStressCheck';
    dispatch({ type: 'UPDATE_DISEASE_TYPE', diseaseType });
    openRoute('Consultation/Question', { diseaseType });
  };

  return (
    <Screen
      header={
        <StressCheckLanguageHeader
          back
          selectedLang={selectedLanguage}
          right={{ onPress: setLanguage }}
          backgroundColor="white"
          statusBarColor="white"
        >
          <ConsultationPatientChip />
        </StressCheckLanguageHeader>
      }
    >
      {route.params && (
        <PageList
          data={route.params}
          renderItem={({ item }) => (
            <>
              <PressableRow narrow onPress={() => onPick(item)}>
                <DiseaseRow subDisease>
                  {language && item.diseases_types
                    ? stressCheckName(item.diseases_types, language)
                    : item.name}
                </DiseaseRow>
              </PressableRow>
              <Divider />
            </>
          )}
        />
      )}
    </Screen>
  );
}
