import { StyleSheet, View } from 'react-native';
import { tavroRailsApi } from '@/api/rails';
import type { ConsultationDetail } from '@/api/rails/consultationDetail';
import { fullName } from '@/api/rails/patientModel';
import { ask } from '@/app/ask';
import { useFollowUps } from '@/app/consultation/useFollowUps';
import { goBack, type ScreenProps } from '@/app/navigation';
import { accepted } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { useBusy } from '@/app/useBusy';
import { avatarImage } from '@/ui/avatarImage';
import { FloatingHeader } from '@/ui/FloatingHeader';
import { Gradient } from '@/ui/Gradient';
import { Loading } from '@/ui/Loading';
import { MenuRow } from '@/ui/MenuRow';
import { Screen } from '@/ui/Screen';
import { ScrollContainer } from '@/ui/ScrollContainer';
import { ShadowAvatar } from '@/ui/ShadowAvatar';
import { primaryTheme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import { Touchable } from '@/ui/Touchable';
import { Joint } from './Joint';
import { useConsultationRecord } from './useConsultationRecord';

/** A consultation that waits for its answer, or that was cancelled. */
export function ConsultationWaitRecordScreen({
  route,
}: ScreenProps<'MedicalRecord/ConsultationWaitRecordScreen'>) {
  const { id } = route.params;
  const { record, ...loading } = useConsultationRecord(id, 'waiting');
  return (
    <Screen header={<FloatingHeader back statusBarColor="white" />}>
      <ScrollContainer>
        {record ? <WaitingRecord key={id} record={record} /> : <Loading {...loading} />}
      </ScrollContainer>
    </Screen>
  );
}

function WaitingRecord({ record }: { record: ConsultationDetail }) {
  const { patient, disease, created_at, is_cancel } = record;
  const { review } = useFollowUps();
  const [isCancelling, cancel] = useCancel(record);
  return (
    <View style={styles.card}>
      <MenuRow
        name={fullName(patient)}
        image={avatarImage(patient.profile_pic)}
        title={disease?.name}
        subtitle={created_at}
        onPress={() => review(record)}
      />
      <Joint />
      <ShadowAvatar size={90} image="user" style={styles.doctor} />
      <Joint />
      <Gradient color="gray4" style={styles.state}>
        <ThemedText color="white" weight="bold" align="center">
          {is_cancel ? '相談がキャンセルされました' : '医師の回答待ちです。'}
        </ThemedText>
      </Gradient>
      {!is_cancel && (
        <Touchable
          disabled={isCancelling}
          onPress={cancel}
          style={[styles.cancel, isCancelling && styles.busy]}
        >
          <ThemedText color="red" weight="bold" align="center">
            相談のキャンセル
          </ThemedText>
        </Touchable>
      )}
    </View>
  );
}

function useCancel({ id, patient }: ConsultationDetail) {
  const { token } = useAuth().state;
  const [isCancelling, run] = useBusy();

  const cancel = () =>
    run(
      async () => {
        const isSure = await ask('TAVRO', '相談をキャンセルしますか？\n（相談ポイントは、返還されます）', [
          { text: 'はい', value: true },
          { text: 'いいえ', style: 'cancel' },
        ]);
        if (!isSure) return false;
        const { message } = accepted(
          await tavroRailsApi.consultation.cancelConsultation(token, patient.id, id),
        );
        await ask('TAVRO', message, [{ text: 'はい' }]);
        return true;
      },
      (isCancelled) => isCancelled && goBack(),
    );
  return [isCancelling, cancel] as const;
}

const styles = StyleSheet.create({
  card: {
    margin: 8,
    padding: 16,
    borderRadius: primaryTheme.cornerRadius.l,
    backgroundColor: '#fff',
    boxShadow: '0 1px 8px rgba(0, 0, 0, 0.15)',
  },
  doctor: { alignSelf: 'center' },
  state: { padding: 16, borderRadius: primaryTheme.cornerRadius.m },
  cancel: {
    marginTop: 48,
    padding: 14,
    borderWidth: 2,
    borderRadius: 26,
    borderColor: primaryTheme.color.red,
    backgroundColor: '#fff',
  },
  busy: { opacity: 0.5 },
});
