import { useState } from 'react';
import { tavroRailsApi } from '@/api/rails';
import { stressCheckLanguages, type StressCheckLanguage } from '@/app/consultation/stressCheckList';
import { returnToRoute, type ScreenProps } from '@/app/navigation';
import { Refusal, resultOf } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { useLoaded } from '@/app/useLoaded';
import { Loading } from '@/ui/Loading';
import { Screen } from '@/ui/Screen';
import { ScrollContainer } from '@/ui/ScrollContainer';
import { StressCheckLanguageHeader } from '@/ui/StressCheckLanguageHeader';
import { StressCheckReport } from './StressCheckReport';

/** The result of one stress check, in any of the check's languages. */
export function StressCheckRecord({ route }: ScreenProps<'MedicalRecord/StressCheckRecord'>) {
  const { id, lang, sectionType, patientId, isJustSent } = route.params;
  const { token } = useAuth().state;
  const [language, setLanguage] = useState<StressCheckLanguage>(
    () => stressCheckLanguages.find(({ code }) => code === lang)?.code ?? 'jp',
  );
  const { value: report, ...loading } = useLoaded(
    token && id ? { token, id, language } : undefined,
    [],
    async ({ token, id, language }) => {
      const reply = await tavroRailsApi.stressCheck.getStressCheck(token, id, language);
      const { stress_check_list_data } = resultOf(reply);
      if (!stress_check_list_data) throw new Refusal(reply.data.message);
      return stress_check_list_data;
    },
  );

  return (
    <Screen
      background="gray6"
      header={
        <StressCheckLanguageHeader
          back={() =>
            returnToRoute('MedicalRecord/StressCheckRecordList', patientId ? { patientId } : undefined)
          }
          selectedLang={language}
          right={{ onPress: setLanguage }}
          backgroundColor="gray9"
          statusBarColor="gray9"
        >
          結果報告
        </StressCheckLanguageHeader>
      }
    >
      <ScrollContainer>
        {report ? (
          <StressCheckReport content={report} sectionType={sectionType} wasJustSent={isJustSent} />
        ) : (
          <Loading {...loading} />
        )}
      </ScrollContainer>
    </Screen>
  );
}
