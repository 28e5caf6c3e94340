import { StyleSheet, View } from 'react-native';
import { tavroRailsApi } from '@/api/rails';
import { returnToRoute, type ScreenProps } from '@/app/navigation';
import { accepted } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { usePages } from '@/app/usePages';
import { knownLanguage } from '@/i18n/language';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { Screen } from '@/ui/Screen';
import { SectionTitle } from '@/ui/SectionTitle';
import { TitleHeader } from '@/ui/TitleHeader';
import { RecordPages } from '../RecordPages';
import { HealthCheckListItem } from './HealthCheckListItem';
import { contactTexts } from './texts';

/** All that a member has told their school or company. */
export function HealthCheckSeeMoreRecord({ route }: ScreenProps<'MedicalRecord/HealthCheckSeeMoreRecord'>) {
  const { patientId, isShowFuri = false } = route.params;
  const texts = useScreenTexts(contactTexts);
  const { token } = useAuth().state;
  const pages = usePages({ token, patientId }, ['check'], async ({ token, patientId }, page) => {
    const language = knownLanguage() || 'jp';
    const { schoolHealthCheck } = tavroRailsApi;
    const reply = await schoolHealthCheck.getHealthCheckRecord(token, page, patientId, language);
    const { answer = [], next_page = 0 } = accepted(reply, 200);
    return { rows: answer, next_page };
  });

  return (
    <Screen
      background="gray6"
      inlineHeader
      header={
        <TitleHeader back={() => returnToRoute('MedicalRecord/HealthCheckRecord')}>{texts.title}</TitleHeader>
      }
    >
      <RecordPages
        pages={pages}
        empty={texts.noRecords}
        heading={
          <View style={styles.heading}>
            <SectionTitle isShowFuri={isShowFuri}>{texts.history}</SectionTitle>
          </View>
        }
        renderRow={(entry) => (
          <HealthCheckListItem healthCheck={entry} patientId={patientId} isShowFuri={isShowFuri} />
        )}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({ heading: { paddingVertical: 8 } });
