import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { tavroRailsApi } from '@/api/rails';
import { useFreshFlow } from '@/app/consultation/useFreshFlow';
import { openNested, openRoute, type ScreenProps } from '@/app/navigation';
import { resultOf } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { useLoaded } from '@/app/useLoaded';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { PatientDropdown } from '@/ui/members/PatientDropdown';
import { Screen } from '@/ui/Screen';
import { ScrollContainer } from '@/ui/ScrollContainer';
import { TitleHeader } from '@/ui/TitleHeader';
import { RecentRecords } from '../RecentRecords';
import { TemperatureCard } from '../TemperatureCard';
import { sharedTexts } from '../texts';
import { useCheckLanguage } from '../useCheckLanguage';
import { useShownMember } from '../useShownMember';
import { observationTexts } from './texts';

const SHOWN = 5;

/** What a member who recovers at home has reported. */
export function HealthConditionRecord({ route }: ScreenProps<'HealthConditionRecord'>) {
  const texts = useScreenTexts(observationTexts);
  const { chooseMember } = useScreenTexts(sharedTexts);
  const { token } = useAuth().state;
  const patient = useShownMember(route.params?.patientId);
  const [shownWhole, setShownWhole] = useState<number>();
  const limit = shownWhole === patient?.id ? undefined : SHOWN;
  const readLanguage = useCheckLanguage();
  const wanted = useIsFocused() && token && patient ? { token, patientId: patient.id, limit } : undefined;
  const { value: entries, ...loading } = useLoaded(wanted, async ({ token, patientId, limit }) => {
    const { healthConditionCheck } = tavroRailsApi;
    const language = await readLanguage();
    return resultOf(
      await healthConditionCheck.getHealthConditionTemperatures(token, patientId, language, limit),
    );
  });
  useFreshFlow('HealthConditionCheck');

  return (
    <Screen
      background="gray6"
      header={<TitleHeader back={() => openNested('Tab', 'MedicalRecordTab')}>{texts.title}</TitleHeader>}
    >
      <ScrollContainer header>
        <View style={styles.body}>
          <PatientDropdown
            modal={{ title: chooseMember, description: texts.chooseMember }}
            patient={patient}
          />
          <RecentRecords
            title={texts.history}
            empty={texts.empty}
            loading={loading}
            onShowAll={limit && (() => setShownWhole(patient?.id))}
          >
            {entries?.map(
              (entry) =>
                entry.temperature && (
                  <TemperatureCard
                    key={entry.id}
                    entry={entry}
                    onPress={() => openRoute('HealthConditionDetailScreen', { healthConditionId: entry.id })}
                  />
                ),
            )}
          </RecentRecords>
        </View>
      </ScrollContainer>
    </Screen>
  );
}

const styles = StyleSheet.create({ body: { gap: 24, padding: 8 } });
