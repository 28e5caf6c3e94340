import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { tavroRailsApi } from '@/api/rails';
import { openRoute, type ScreenProps } from '@/app/navigation';
import { listOf } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { useLoaded } from '@/app/useLoaded';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { Loading } from '@/ui/Loading';
import { MemberRecordsPage } from '@/ui/members/MemberRecordsPage';
import { RecentRecords } from '../RecentRecords';
import { TemperatureCard } from '../TemperatureCard';
import { sharedTexts } from '../texts';
import { useCheckLanguage } from '../useCheckLanguage';
import { useShownMember } from '../useShownMember';
import { observationTexts } from './texts';

const SHOWN = 5;

/** What a member who recovers at home has reported. */
export function HealthConditionRecord({ route }: ScreenProps<'MedicalRecord/HealthConditionRecord'>) {
  const texts = useScreenTexts(observationTexts);
  const { chooseMember } = useScreenTexts(sharedTexts);
  const patient = useShownMember(route.params?.patientId);
  return (
    <MemberRecordsPage
      title={texts.title}
      modal={{ title: chooseMember, description: texts.chooseMember }}
      patient={patient}
    >
      {patient ? <HealthConditionRecordList key={patient.id} patientId={patient.id} /> : <Loading />}
    </MemberRecordsPage>
  );
}

/** The latest reports, until all of them are asked for. */
function HealthConditionRecordList({ patientId }: { patientId: number }) {
  const texts = useScreenTexts(observationTexts);
  const { token } = useAuth().state;
  const [isWhole, setWhole] = useState(false);
  const limit = isWhole ? undefined : SHOWN;
  const language = useCheckLanguage();
  const wanted = useIsFocused() && token ? { token, patientId, limit } : undefined;
  const { value: entries, ...loading } = useLoaded(wanted, ['check'], async ({ token, patientId, limit }) => {
    const { healthConditionCheck } = tavroRailsApi;
    return listOf(
      await healthConditionCheck.getHealthConditionTemperatures(token, patientId, language, limit),
    );
  });

  return (
    <RecentRecords
      title={texts.history}
      empty={texts.empty}
      loading={loading}
      onShowAll={limit && (() => setWhole(true))}
    >
      {entries?.map(
        (entry) =>
          !!entry.temperature && (
            <TemperatureCard
              key={entry.id}
              entry={entry}
              onPress={() =>
                openRoute('MedicalRecord/HealthConditionDetailScreen', { healthConditionId: entry.id })
              }
            />
          ),
      )}
    </RecentRecords>
  );
}
