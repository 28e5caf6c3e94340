import { StyleSheet, View } from 'react-native';
import { tavroRailsApi } from '@/api/rails';
import { HomeVisitStatus, type HomeVisitRequest } from '@/api/rails/houseCalls';
import { openRoute } from '@/app/navigation';
import { answerOf } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { useConsultation } from '@/app/stores/consultation';
import { useLoaded } from '@/app/useLoaded';
import { avatarImage } from '@/ui/avatarImage';
import { ChatPatientLabel } from '@/ui/ChatPatientLabel';
import { ConsultationHeader } from '@/ui/ConsultationHeader';
import { GradientButton } from '@/ui/GradientButton';
import { Loading } from '@/ui/Loading';
import { Screen } from '@/ui/Screen';
import { ScrollContainer } from '@/ui/ScrollContainer';
import { ThemedText } from '@/ui/ThemedText';
import { HouseCallClinicNote, HouseCallFlowSteps } from './HouseCallFlow';

const { reception, during_phone, during_housecall } = HomeVisitStatus;

const calling = '担当者より10分程度でご連絡差し上げます。電話に出られる状態で、安静にしてお待ちください。';

/** Nobody is to wait for a call or a doctor that won't come. */
const messages: Record<number, string | undefined> = {
  [reception]: calling,
  [during_phone]: calling,
  [during_housecall]: '医師の到着まで今しばらくお待ちください。',
};

/** The house call that was asked for, and what comes next. */
export function HouseCallConfirmation() {
  const { token } = useAuth().state;
  const { patient } = useConsultation().state;
  const { value: request, ...loading } = useLoaded(
    { token, patientId: patient?.id },
    ['booking'],
    async ({ token, patientId }) => {
      const reply = await tavroRailsApi.houseCall.getHomeVisitRequest(token, reception, patientId);
      return answerOf(reply).result ?? null;
    },
  );
  return (
    <Screen
      background="gray6"
      header={
        <ConsultationHeader close statusBarColor="gray9" backgroundColor="gray9">
          <ChatPatientLabel icon={avatarImage(request?.patient_profile_pic, 'others')}>
            {request?.patient_name ?? ''}
          </ChatPatientLabel>
        </ConsultationHeader>
      }
    >
      <ScrollContainer>
        <View style={styles.content}>
          {request === undefined && <Loading {...loading} />}
          {request && <Request request={request} />}
          <ThemedText
            weight="bold"
            size="m3"
            color="primaryDarkBlue"
            align="center"
            accessibilityRole="header"
          >
            今後の流れについて
          </ThemedText>
          <HouseCallClinicNote />
          <HouseCallFlowSteps />
          <GradientButton color="white" onPress={() => openRoute('Tab')}>
            戻る
          </GradientButton>
        </View>
      </ScrollContainer>
    </Screen>
  );
}

function Request({ request }: { request: HomeVisitRequest }) {
  const { status, reservation_code, disease_name, patient_address, patient_sub_address } = request;
  const message = messages[status];
  const facts = [
    ['受付番号', reservation_code],
    ['問診内容', disease_name],
    ['訪問先住所', `${patient_address ?? ''} ${patient_sub_address ?? ''}`],
  ];
  return (
    <>
      {message && (
        <View style={styles.message}>
          <ThemedText weight="bold" color="red">
            {message}
          </ThemedText>
        </View>
      )}
      <ThemedText weight="bold" size="m3" color="primary" align="center" accessibilityRole="header">
        往診依頼内容確認
      </ThemedText>
      {facts.map(([label, value]) => (
        <View key={label}>
          <ThemedText weight="bold" size="m1" color="gray3" align="center">
            {label}
          </ThemedText>
          <ThemedText size="l0" color="green2" align="center">
            {value}
          </ThemedText>
        </View>
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, padding: 8 },
  message: { padding: 16, borderWidth: 2, borderColor: '#eb5757', borderRadius: 12, backgroundColor: '#fff' },
});
