import { StyleSheet, View } from 'react-native';
import { REGULAR_STATUS, type VaccineEntry } from '@/api/rails/vaccine';
import { openRoute } from '@/app/navigation';
import { useAuth } from '@/app/stores/auth';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { CardSurface } from '@/ui/CardSurface';
import { ChevronRightIcon } from '@/ui/icons/ChevronRightIcon';
import { SectionTitle } from '@/ui/SectionTitle';
import { primaryTheme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import { VaccineProgress } from '../VaccineProgress';
import { registeredTexts } from './texts';

/** The vaccines of the notebook, each with what it waits for. */
export function RegisteredVaccines({ vaccines }: { vaccines: readonly VaccineEntry[] }) {
  const texts = useScreenTexts(registeredTexts);
  const { isVeltoUser } = useAuth().state;
  const noticeOf = ({ regular_check_status }: VaccineEntry) => {
    if (isVeltoUser) return undefined;
    if (regular_check_status === REGULAR_STATUS.REGISTER) return texts.registerMessage;
    if (regular_check_status === REGULAR_STATUS.HAS_ARRIVED) return texts.notification;
  };
  return (
    <View style={styles.list}>
      <SectionTitle hasSquare={false} size="m3">
        {texts.title}
      </SectionTitle>
      {vaccines.map((vaccine) => {
        const notice = noticeOf(vaccine);
        return (
          <CardSurface
            key={vaccine.vaccine_id}
            onPress={() => openRoute('Vaccine/VaccineDetail', { vaccineId: vaccine.vaccine_id })}
          >
            <View style={styles.row}>
              <View style={styles.text}>
                <ThemedText weight="bold" color="primary">
                  {vaccine.vaccine_name_text}
                </ThemedText>
                <VaccineProgress vaccine={vaccine} />
              </View>
              <ChevronRightIcon size={24} color="gray2" />
            </View>
            {notice && (
              <View style={styles.notice}>
                <ThemedText size="m1" weight="bold" color="white" align="center">
                  {notice}
                </ThemedText>
              </View>
            )}
          </CardSurface>
        );
      })}
    </View>
  );
}

const radius = primaryTheme.cornerRadius.m;

const styles = StyleSheet.create({
  list: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 16 },
  text: { flex: 1 },
  notice: {
    paddingVertical: 6,
    paddingHorizontal: 16,
    borderBottomStartRadius: radius,
    borderBottomEndRadius: radius,
    backgroundColor: '#e8743b',
  },
});
