import { useIsFocused } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { tavroRailsApi } from '@/api/rails';
import { inJapan } from '@/app/helpers/japanTime';
import { openRoute, pushRoute, type ScreenProps } from '@/app/navigation';
import { listOf } from '@/app/reply';
import { showRequestError } from '@/app/showRequestError';
import { useAuth } from '@/app/stores/auth';
import { useLoaded } from '@/app/useLoaded';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { DescriptionText } from '@/ui/DescriptionText';
import { GradientButton } from '@/ui/GradientButton';
import { listedPatients } from '@/ui/members/listedPatients';
import { MemberRecordsPage } from '@/ui/members/MemberRecordsPage';
import { SectionTitle } from '@/ui/SectionTitle';
import { RecentRecords } from '../RecentRecords';
import { sharedTexts } from '../texts';
import { useCheckLanguage } from '../useCheckLanguage';
import { useShownMember } from '../useShownMember';
import { TemperatureAverageChart } from './TemperatureAverageChart';
import { TemperatureRecordRow } from './TemperatureRecordRow';
import { temperatureTexts } from './texts';

const SHOWN = 4;

/** One member's temperatures: the past weeks in a chart, and the newest ones. */
export function BodyTemperatureRecord({ route }: ScreenProps<'MedicalRecord/BodyTemperatureRecord'>) {
  const texts = useScreenTexts(temperatureTexts);
  const shared = useScreenTexts(sharedTexts);
  const { isVeltoUser } = useAuth().state;
  const patient = useShownMember(route.params?.patientId);
  const { readings, entries, loading } = useTemperatures(patient?.id);

  return (
    <MemberRecordsPage
      title={texts.title}
      modal={{ title: shared.chooseMember, description: shared.whoseTemperatures }}
      patient={patient}
    >
      <TemperatureAverageChart pages={3} data={readings} />
      {listedPatients(patient ? [patient] : [], 'BodyTemperatureCheck').length > 0 && (
        <GradientButton
          icon="plus"
          style={styles.add}
          onPress={() => pushRoute('Consultation', { diseaseType: 'BodyTemperatureCheck' })}
        >
          {texts.add}
        </GradientButton>
      )}
      <RecentRecords
        title={texts.history}
        empty={texts.empty}
        loading={loading}
        onShowAll={() =>
          patient && openRoute('MedicalRecord/BodyTemperatureSeeMoreRecord', { patientId: patient.id })
        }
      >
        {entries?.slice(0, SHOWN).map((entry) => (
          <TemperatureRecordRow key={entry.id} entry={entry} patientId={patient?.id} />
        ))}
      </RecentRecords>
      {!isVeltoUser && (
        <View>
          <SectionTitle>{texts.aboutTitle}</SectionTitle>
          <DescriptionText>{texts.about}</DescriptionText>
        </View>
      )}
    </MemberRecordsPage>
  );
}

/** Both lists, asked for anew at each return to the screen. */
function useTemperatures(patientId?: number) {
  const { token } = useAuth().state;
  const language = useCheckLanguage();
  const wanted = useIsFocused() && token && patientId ? { token, patientId } : undefined;
  const { temperatures } = tavroRailsApi;

  const { value: entries, ...loading } = useLoaded(wanted, ['check'], async ({ token, patientId }) =>
    listOf(await temperatures.getTemperatures(token, 1, patientId, language)),
  );
  const { value: readings, ...chart } = useLoaded(
    wanted,
    ['check'],
    async ({ token, patientId }) => {
      const dayIn = (days: number) => inJapan().add(days, 'day').format('YYYY-MM-DD');
      const reply = await temperatures.getPatientTemperatureData(
        token,
        dayIn(-34),
        dayIn(1),
        true,
        patientId,
      );
      // A day's check may have come without a temperature.
      return listOf(reply).filter(({ temperature }) => temperature);
    },
    showRequestError,
  );
  const reload = () => {
    void loading.reload();
    void chart.reload();
  };
  return { entries, readings, loading: { ...loading, reload } };
}

const styles = StyleSheet.create({
  add: { alignSelf: 'center' },
});
