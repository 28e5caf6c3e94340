import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { tavroRailsApi } from '@/api/rails';
import { fullName } from '@/api/rails/patientModel';
import { goBack } from '@/app/navigation';
import { accepted } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { useConsultation } from '@/app/stores/consultation';
import { useLoaded } from '@/app/useLoaded';
import { useToday } from '@/app/useReturn';
import { IMLocalized } from '@/i18n/IMLocalized';
import { AppLogo } from '@/ui/AppLogo';
import { CloseButton } from '@/ui/CloseButton';
import { Loading } from '@/ui/Loading';
import { ThemedText } from '@/ui/ThemedText';
import { birthDate } from './birthDate';
import { Clock } from './Clock';

/** Until the server says otherwise, the passport vouches for nobody. */
const UNKNOWN_COLOR = '#FF4242';

/** Shows how a member's health stands, in a colour that can be told from afar. */
export function HealthPassportScreen() {
  const { top, bottom } = useSafeAreaInsets();
  const { height } = useWindowDimensions();
  const { token } = useAuth().state;
  const { patient } = useConsultation().state;
  // It is shown at doors as today's proof.
  const today = useToday();
  const { value: color = UNKNOWN_COLOR, ...loading } = useLoaded(
    token && patient ? { token, patientId: patient.id, today } : undefined,
    ['check'],
    async (subject) => {
      const { getHealthPassport } = tavroRailsApi.healthPassportData;
      const reply = await getHealthPassport(subject.token, subject.patientId, 'ja');
      return accepted(reply).result?.patient_status_color;
    },
  );

  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={{ paddingBottom: bottom + 20 }}>
        <View
          style={[
            styles.hero,
            { minHeight: Math.round(height * 0.45) + top, paddingTop: top + 100, backgroundColor: color },
          ]}
        >
          <View style={[styles.bar, { top: top + 16 }]}>
            <ThemedText
              color="white"
              weight="bold"
              size="m3"
              align="center"
              accessibilityRole="header"
              // It stays above the heading.
              maxFontSizeMultiplier={1.5}
            >
              {IMLocalized('txt_title_health_passport')}
            </ThemedText>
          </View>
          <ThemedText color="white" weight="bold" size="l4" align="center">
            HEALTH PASSPORT
          </ThemedText>
          <Entry label={IMLocalized('txt_name_passport')}>{patient && fullName(patient)}</Entry>
          <Entry label={IMLocalized('txt_date_of_birth_passport')}>{birthDate(patient?.date_of_birth)}</Entry>
          <Clock />
        </View>
        <View style={styles.note}>
          {loading.failure && <Loading {...loading} />}
          <View style={styles.logo}>
            <AppLogo typo width={175} height={30} />
          </View>
          <ThemedText color="gray3">{IMLocalized('txt_description_health_passport')}</ThemedText>
        </View>
      </ScrollView>
      <View style={[styles.close, { top: top + 16 }]}>
        <CloseButton onPress={goBack} />
      </View>
    </View>
  );
}

function Entry({ label, children }: { label: string; children?: string }) {
  return (
    <View>
      <ThemedText color="white" weight="bold" size="s3" align="center">
        {label}
      </ThemedText>
      <ThemedText color="white" weight="bold" size="m3" align="center">
        {children}
      </ThemedText>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#fff' },
  hero: {
    justifyContent: 'space-around',
    gap: 12,
    paddingBottom: 24,
    paddingHorizontal: 16,
    borderBottomLeftRadius: 20,
    borderBottomRightRadius: 20,
  },
  note: { padding: 20 },
  logo: { alignItems: 'center', marginTop: 22, marginBottom: 32 },
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    minHeight: 42,
    justifyContent: 'center',
    // Beside the button
    paddingHorizontal: 64,
  },
  close: { position: 'absolute', right: 16 },
});
