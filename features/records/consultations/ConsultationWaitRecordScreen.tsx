import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { tavroRailsApi } from '@/api/rails';
import type { ConsultationDetail } from '@/api/rails/consultationDetail';
import { fullName } from '@/api/rails/patientModel';
import { ask } from '@/app/ask';
import { useFollowUps } from '@/app/consultation/useFollowUps';
import { goBack, type ScreenProps } from '@/app/navigation';
import { accepted, resultOf } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { usePointDispatch } from '@/app/stores/points';
import { useBusy } from '@/app/useBusy';
import { useLostReply } from '@/app/useLostReply';
import { avatarImage } from '@/ui/avatarImage';
import { DashedLine } from '@/ui/DashedLine';
import { FloatingHeader } from '@/ui/FloatingHeader';
import { Gradient } from '@/ui/Gradient';
import { Loading } from '@/ui/Loading';
import { MenuRow } from '@/ui/MenuRow';
import { Screen } from '@/ui/Screen';
import { ScrollContainer } from '@/ui/ScrollContainer';
import { ShadowAvatar } from '@/ui/ShadowAvatar';
import { primaryTheme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import { useConsultationRecord } from './useConsultationRecord';

/** A consultation that waits for its answer, or that was cancelled. */
export function ConsultationWaitRecordScreen({
  route,
}: ScreenProps<'MedicalRecord/ConsultationWaitRecordScreen'>) {
  const { id } = route.params;
  const { record, ...loading } = useConsultationRecord(id, 'waiting');
  useLostReply(['cancellation'], loading.reload);
  return (
    <Screen header={<FloatingHeader back statusBarColor="white" />}>
      <ScrollContainer>
        {record ? (
          <WaitingRecord key={id} record={record} onRefused={loading.reload} />
        ) : (
          <Loading {...loading} />
        )}
      </ScrollContainer>
    </Screen>
  );
}

interface Props {
  record: ConsultationDetail;
  /** The server didn't cancel it: there may be an answer. */
  onRefused: () => void;
}

function WaitingRecord({ record, onRefused }: Props) {
  const { patient, disease, created_at, is_cancel } = record;
  const { review } = useFollowUps();
  const [isCancelling, cancel] = useCancel(record, onRefused);
  return (
    <View style={styles.card}>
      <DashedLine axis="vertical" dashColor={primaryTheme.color.gray5} style={styles.line} />
      <MenuRow
        name={fullName(patient)}
        image={avatarImage(patient.profile_pic)}
        title={disease?.name}
        subtitle={created_at}
        onPress={() => review(record)}
      />
      <ShadowAvatar size={90} image="user" style={styles.doctor} />
      <Gradient color="gray4" style={styles.state}>
        <ThemedText color="white" weight="bold" align="center">
          {is_cancel ? '相談がキャンセルされました' : '医師の回答待ちです。'}
        </ThemedText>
      </Gradient>
      {!is_cancel && (
        <TouchableOpacity
          accessibilityRole="button"
          disabled={isCancelling}
          onPress={cancel}
          style={[styles.cancel, isCancelling && styles.busy]}
        >
          <ThemedText color="red" weight="bold" align="center">
            相談のキャンセル
          </ThemedText>
        </TouchableOpacity>
      )}
    </View>
  );
}

function useCancel({ id, patient }: ConsultationDetail, onRefused: () => void) {
  const { token } = useAuth().state;
  const points = usePointDispatch();
  const [isCancelling, run] = useBusy();

  async function refreshPoints() {
    const status = resultOf(await tavroRailsApi.users.checkUserStatus(token));
    points({ type: 'INIT', points: status.available_referral_points_new });
  }
  const cancel = () =>
    run(
      async () => {
        const isSure = await ask('TAVRO', '相談をキャンセルしますか？\n（相談ポイントは、返還されます）', [
          { text: 'はい', value: true },
          { text: 'いいえ', style: 'cancel' },
        ]);
        if (!isSure) return false;
        const reply = await tavroRailsApi.consultation.cancelConsultation(token, patient.id, id);
        if (reply.data.status !== 1) onRefused();
        const { message } = accepted(reply);
        refreshPoints().catch((error) => console.debug('points:', String(error)));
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
  line: { position: 'absolute', top: 16, height: 240, start: '50%' },
  doctor: { alignSelf: 'center', marginVertical: 24 },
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
