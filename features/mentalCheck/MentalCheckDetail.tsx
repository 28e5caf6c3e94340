import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { tavroRailsApi } from '@/api/rails';
import type { PatientModel } from '@/api/rails/patientModel';
import { goBack, openRoute, type ScreenProps } from '@/app/navigation';
import { accepted, resultOf } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { usePatients } from '@/app/stores/patients';
import { useBusy } from '@/app/useBusy';
import { useChanged } from '@/app/useChanged';
import { useLoaded } from '@/app/useLoaded';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { CustomAlert } from '@/ui/CustomAlert';
import { DescriptionText } from '@/ui/DescriptionText';
import { Divider } from '@/ui/Divider';
import { FuriText } from '@/ui/FuriText';
import { GradientButton } from '@/ui/GradientButton';
import { Loading } from '@/ui/Loading';
import { Screen } from '@/ui/Screen';
import { ScrollContainer } from '@/ui/ScrollContainer';
import { ConsultationRequestButtons } from '@/ui/staffRequests/ConsultationRequests';
import { primaryTheme } from '@/ui/theme';
import { TitleHeader } from '@/ui/TitleHeader';
import { ScoreBar } from './ScoreBar';
import { detailTexts } from './texts';

/** How a member's answers about their mind were graded, and the way to somebody at school to talk to. */
export function MentalCheckDetail({ route }: ScreenProps<'Consultation/MentalCheckDetail'>) {
  const { mentalCheckId, isFromHistory } = route.params ?? {};
  const texts = useScreenTexts(detailTexts);
  const { token } = useAuth().state;
  const { patients } = usePatients().state;
  const { value: result, ...loading } = useLoaded(
    token && mentalCheckId ? { token, mentalCheckId } : undefined,
    [],
    async ({ token, mentalCheckId }) =>
      resultOf(await tavroRailsApi.mentalCheck.getMentalCheckDetail(token, mentalCheckId)),
  );
  // Not as outdated: a failure would take along what is being written to a teacher.
  useChanged(['staffRequest'], () => loading.reload());
  const patient = patients.find(({ id }) => id === result?.patient_id);
  const isShowFuri = patient?.company_detail?.is_ruby_mental_health_observation === true;
  const isSent = result?.is_counsel_done === true;
  const isOffered = isSent || (result?.consult_flag === true && patient?.is_request_review === true);

  return (
    <Screen
      background="gray6"
      header={
        <TitleHeader
          back={() => (isFromHistory ? goBack() : openRoute('Consultation/MentalCheck'))}
          isShowFuri={isShowFuri}
        >
          {texts.title}
        </TitleHeader>
      }
    >
      <ScrollContainer>
        {!result || !mentalCheckId ? (
          <Loading {...loading} />
        ) : (
          <View style={styles.body}>
            {isOffered && !offersStaff(patient) && (
              <CounsellorWish
                key={mentalCheckId}
                mentalCheckId={mentalCheckId}
                isSent={isSent}
                isShowFuri={isShowFuri}
              />
            )}
            {patient && <ConsultationRequestButtons patient={patient} />}
            <View style={styles.card}>
              {result.details?.map(({ category_name, detail, is_high_mental_check_stress }, place) => (
                <View key={place} style={styles.category}>
                  <FuriText text={category_name} size="l0" weight="bold" showFuri={isShowFuri} />
                  <DescriptionText isShowFuri={isShowFuri}>{detail ?? ''}</DescriptionText>
                  <ScoreBar isGood={!is_high_mental_check_stress} isShowFuri={isShowFuri} />
                  <Divider />
                </View>
              ))}
            </View>
          </View>
        )}
      </ScrollContainer>
    </Screen>
  );
}

/** Whether the member's school takes requests for a talk, which then stand in place of the wish. */
function offersStaff({ company_detail, consultation_request_setting: setting }: Partial<PatientModel> = {}) {
  return (
    company_detail?.is_consultation_request === true &&
    (setting?.teacher_exchange_flag === true || setting?.teacher_consult_flag === true)
  );
}

interface WishProps {
  mentalCheckId: number;
  isSent: boolean;
  isShowFuri: boolean;
}

/** The wish for an appointment with the school's counsellor, sent once it has been confirmed. */
function CounsellorWish({ mentalCheckId, isSent: wasSent, isShowFuri }: WishProps) {
  const texts = useScreenTexts(detailTexts);
  const { token } = useAuth().state;
  const [isAsking, setAsking] = useState(false);
  const [isSending, run] = useBusy();
  // Holds until the result has been read back.
  const [isTaken, setTaken] = useState(false);
  const isSent = wasSent || isTaken;
  const send = () =>
    run(async () => {
      const reply = await tavroRailsApi.mentalCheck.sendMentalCheckConsultations(token, mentalCheckId, 1);
      // This reply calls its status `main_status`.
      accepted({ ...reply, data: { status: reply.data?.main_status } }, 200);
      setTaken(true);
    });

  return (
    <>
      <GradientButton
        size="xl"
        textSize="m2"
        color={isSent ? 'disabled' : 'primary'}
        disabled={isSent}
        isLoading={isSending}
        isShowFuri={isShowFuri}
        onPress={() => setAsking(true)}
      >
        {isSent ? texts.sentDisableBtn : texts.schoolCounselorBtn}
      </GradientButton>
      <CustomAlert
        modalVisible={isAsking}
        setModalVisible={setAsking}
        title={texts.dialogTitle}
        message={texts.dialogDescription}
        buttons={[{ text: texts.txtCancel }, { text: texts.txtSend, func: send }]}
        showFuri={isShowFuri}
      />
    </>
  );
}

const styles = StyleSheet.create({
  body: { gap: 16, padding: 8 },
  card: { padding: 16, borderRadius: primaryTheme.cornerRadius.m, backgroundColor: '#fff' },
  category: { gap: 12, paddingVertical: 12 },
});
