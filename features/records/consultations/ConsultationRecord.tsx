import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ConsultationDetail, DoctorResponse } from '@/api/rails/consultationDetail';
import { fullName } from '@/api/rails/patientModel';
import { ask } from '@/app/ask';
import {
  hasActivity,
  makeComment,
  makeDiagnosisType,
  makeTitleDiagnosis,
} from '@/app/consultation/doctorResponse';
import { useFollowUps } from '@/app/consultation/useFollowUps';
import { openRoute, type ScreenProps } from '@/app/navigation';
import { avatarImage } from '@/ui/avatarImage';
import { makeSpecialtySubtitle } from '@/ui/DoctorCard';
import { CommentsIcon } from '@/ui/icons/CommentsIcon';
import { UserCommentIcon } from '@/ui/icons/UserCommentIcon';
import { Loading } from '@/ui/Loading';
import { MenuRow } from '@/ui/MenuRow';
import { Screen } from '@/ui/Screen';
import { ScrollContainer } from '@/ui/ScrollContainer';
import { SectionTitle } from '@/ui/SectionTitle';
import { ShadowAvatar } from '@/ui/ShadowAvatar';
import { primaryTheme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import { TitleHeader } from '@/ui/TitleHeader';
import { Touchable } from '@/ui/Touchable';
import { Joint } from './Joint';
import { Medicines } from './Medicines';
import { openDoctor } from './openDoctor';
import { PartnerHospitals } from './PartnerHospitals';
import { Recommendation } from './Recommendation';
import { RichCommentText } from './RichCommentText';
import { SuspectedDiseaseBadge } from './SuspectedDiseaseBadge';
import { useConsultationRecord } from './useConsultationRecord';

/** A doctor's answer, with what the patient can do next. */
export function ConsultationRecord({ route }: ScreenProps<'MedicalRecord/ConsultationRecord'>) {
  const { id } = route.params;
  const { record, ...loading } = useConsultationRecord(id, 'answered');
  return (
    <Screen header={<TitleHeader back>相談履歴詳細</TitleHeader>}>
      <ScrollContainer>
        {record?.doctor_response ? (
          <Answer key={id} record={record} response={record.doctor_response} />
        ) : (
          <Loading {...loading} />
        )}
      </ScrollContainer>
    </Screen>
  );
}

function Answer({ record, response }: { record: ConsultationDetail; response: Partial<DoctorResponse> }) {
  const { patient, disease, created_at } = record;
  const { doctor, is_deleted_doctor, activity_present, diagnosis_types } = response;
  const { askAgain, openAfterCheck } = useFollowUps();
  const diagnosis = makeTitleDiagnosis(response);
  const picture = avatarImage(patient.profile_pic);
  const doctorName = doctor && !is_deleted_doctor ? fullName(doctor) : undefined;

  return (
    <View style={styles.page}>
      <View style={styles.joined}>
        <MenuRow
          name={fullName(patient)}
          image={picture}
          title={disease?.name}
          subtitle={created_at}
          onPress={() => askAgain(record)}
        />
        <Joint />
        <Touchable
          accessibilityLabel={doctorName ? undefined : '医師'}
          onPress={() => openDoctor(record)}
          style={styles.doctor}
        >
          <ShadowAvatar size={90} image={avatarImage(doctor?.profile_image)} />
          {doctorName && <ThemedText weight="bold">{doctorName}</ThemedText>}
          <ThemedText size="s3" color="gray4">
            {makeSpecialtySubtitle(doctor?.specialities, 15)}
          </ThemedText>
        </Touchable>
        {!!diagnosis && (
          <>
            <Joint />
            <SuspectedDiseaseBadge>{diagnosis}</SuspectedDiseaseBadge>
          </>
        )}
        {(activity_present || hasActivity(record)) && (
          <>
            <Joint />
            <MenuRow
              image={picture}
              title="アフターチェック"
              subtitle={hasActivity(record) ? created_at : undefined}
              notification={activity_present ? '相談後の対応をログとして残しましょう' : undefined}
              onPress={() => openAfterCheck(record)}
            />
          </>
        )}
      </View>

      <SectionTitle hasSquare={false} color="gray3">
        医師のコメント
      </SectionTitle>
      <RichCommentText>{makeComment(response)}</RichCommentText>

      <SectionTitle hasSquare={false} color="gray3">
        おすすめの診療科
      </SectionTitle>
      <Recommendation record={record}>診療科</Recommendation>
      <View style={styles.rows}>
        <MenuRow
          icon="stethoscope"
          title={makeDiagnosisType(response).join('、')}
          notification="お近くの医療機関を探します"
          onPress={() =>
            openRoute('Location/SearchResult', {
              specialties: diagnosis_types?.map(({ id, name }) => ({ label: name, value: String(id) })),
            })
          }
        />
        {!!record.super_city_hospitals?.length && (
          <PartnerHospitals record={record} hospitals={record.super_city_hospitals} />
        )}
      </View>

      <Medicines record={record} />

      <View style={styles.rows}>
        <ActionButton
          icon={<UserCommentIcon size={20} color="primary" />}
          onPress={async () => {
            const isSure = await ask('医師評価', '医師の評価を行いますか？', [
              { text: 'はい', value: true },
              { text: 'いいえ', style: 'cancel' },
            ]);
            if (isSure) openDoctor(record, true);
          }}
        >
          医師を評価する
        </ActionButton>
        <ActionButton
          isFilled
          icon={<CommentsIcon size={20} color="white" />}
          onPress={() => askAgain(record)}
        >
          他の医師に相談する
        </ActionButton>
      </View>
      <ThemedText size="s3" color="gray3">
        ※当サービスは医療相談であり、診断を伝えるものではありません。医師の回答に関してはあくまでもアドバイスとしてセルフメディケーションの一助としてください。
      </ThemedText>
    </View>
  );
}

interface ActionProps {
  icon: ReactNode;
  isFilled?: boolean;
  onPress: () => void;
  children: string;
}

const ActionButton = ({ icon, isFilled = false, onPress, children }: ActionProps) => (
  <Touchable onPress={onPress} style={[styles.action, isFilled && styles.filled]}>
    {icon}
    <ThemedText weight="bold" size="m1" color={isFilled ? 'white' : 'primary'}>
      {children}
    </ThemedText>
  </Touchable>
);

const { white, primary } = primaryTheme.color;

const styles = StyleSheet.create({
  page: { padding: 8 },
  joined: { marginBottom: 32 },
  doctor: { alignItems: 'center', alignSelf: 'center', gap: 4 },
  rows: { gap: 16, marginBottom: 32 },
  action: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 52,
    paddingHorizontal: 16,
    borderWidth: 2,
    borderColor: primary,
    borderRadius: 26,
    backgroundColor: white,
  },
  filled: { backgroundColor: primary },
});
