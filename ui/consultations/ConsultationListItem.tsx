import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ConsultationDetail, DoctorResponse } from '@/api/rails/consultationDetail';
import { fullName } from '@/api/rails/patientModel';
import { hasActivity, isAnswered, isSuspicion, makeTitleDiagnosis } from '@/app/consultation/doctorResponse';
import { openRoute } from '@/app/navigation';
import { avatarImage } from '@/ui/avatarImage';
import { CardSurface } from '@/ui/CardSurface';
import { DashedLine } from '@/ui/DashedLine';
import { CommentsIcon } from '@/ui/icons/CommentsIcon';
import { UserCommentIcon } from '@/ui/icons/UserCommentIcon';
import { ShadowAvatar } from '@/ui/ShadowAvatar';
import { StatusBadge } from '@/ui/StatusBadge';
import { primaryTheme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';

/** Opens the answer, or what waits for one. */
export const openConsultation = (record: ConsultationDetail) =>
  openRoute(
    isAnswered(record) ? 'MedicalRecord/ConsultationRecord' : 'MedicalRecord/ConsultationWaitRecordScreen',
    {
      id: record.id,
    },
  );

interface Props {
  record: ConsultationDetail;
  onPress: () => void;
  isShowAvatar?: boolean;
}

/** Who asked a doctor about what, and the answer in short. */
export function ConsultationListItem({ record, onPress, isShowAvatar = true }: Props) {
  const { patient, disease, created_at, is_cancel, doctor_response } = record;
  const notice = noticeOf(record);
  return (
    <CardSurface onPress={onPress} disabled={!doctor_response} style={styles.card}>
      <View style={styles.panel}>
        <Half
          picture={patient.profile_pic}
          isShowAvatar={isShowAvatar}
          mark={<CommentsIcon size={50} color="#4f4f4f" />}
        >
          <ThemedText size="s3" color="gray4">
            {fullName(patient)}
          </ThemedText>
          <ThemedText size="m1" weight="bold">
            {disease?.name}
          </ThemedText>
          <ThemedText size="s3" color="gray4">
            {created_at}
          </ThemedText>
        </Half>
        {doctor_response && isAnswered(record) ? (
          <>
            <DashedLine dashColor={primaryTheme.color.gray5} dashThickness={1} style={styles.divider} />
            <Answer response={doctor_response} isShowAvatar={isShowAvatar} />
          </>
        ) : (
          <View style={styles.state}>
            <ThemedText color="white" weight="bold" align="center">
              {is_cancel ? '相談キャンセル' : '回答待ち'}
            </ThemedText>
          </View>
        )}
        {notice && <StatusBadge color="red">{notice}</StatusBadge>}
      </View>
    </CardSurface>
  );
}

function noticeOf(record: ConsultationDetail) {
  if (!isAnswered(record)) return undefined;
  const { is_read, activity_present } = record.doctor_response!;
  if (!is_read) return '医師からの回答があります';
  return !hasActivity(record) && activity_present !== false ? 'アフターチェックがあります' : undefined;
}

function Answer({ response, isShowAvatar }: { response: Partial<DoctorResponse>; isShowAvatar: boolean }) {
  const { doctor, is_deleted_doctor } = response;
  const diagnosis = makeTitleDiagnosis(response);
  return (
    <Half
      picture={doctor?.profile_image}
      isShowAvatar={isShowAvatar}
      mark={<UserCommentIcon size={50} color="gradient" />}
    >
      {doctor && !is_deleted_doctor && (
        <ThemedText size="s3" color="gray4">
          {fullName(doctor)}
        </ThemedText>
      )}
      <ThemedText weight="bold" color="primary" style={styles.diagnosis}>
        {diagnosis || '疑われる病名はありません'}
      </ThemedText>
      <ThemedText size="s3" color="primary">
        {isSuspicion(diagnosis) ? 'の疑いがあります' : 'お大事になさってください'}
      </ThemedText>
    </Half>
  );
}

interface HalfProps {
  picture?: string | null;
  isShowAvatar: boolean;
  /** Stands faintly in the corner. */
  mark: ReactNode;
  children: ReactNode;
}

const Half = ({ picture, isShowAvatar, mark, children }: HalfProps) => (
  <View style={styles.half}>
    <View style={styles.mark}>{mark}</View>
    {isShowAvatar && <ShadowAvatar size={32} image={avatarImage(picture)} />}
    <View style={styles.texts}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  card: { boxShadow: '0 1px 8px rgba(0, 0, 0, 0.15)' },
  panel: { borderRadius: primaryTheme.cornerRadius.m, overflow: 'hidden' },
  half: { flexDirection: 'row', gap: 12, padding: 16 },
  mark: { position: 'absolute', top: 8, end: 8, opacity: 0.2 },
  texts: { flex: 1 },
  divider: { marginHorizontal: 16, overflow: 'hidden' },
  diagnosis: { paddingEnd: 64 },
  state: { padding: 8, backgroundColor: '#d5d5d5' },
});
