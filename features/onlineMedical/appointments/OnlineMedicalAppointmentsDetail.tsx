import { useIsFocused } from '@react-navigation/native';
import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { getAgeFromBirthday } from '@/app/helpers/localeDates';
import { pushRoute, type ScreenProps } from '@/app/navigation';
import { useOnlineMedical } from '@/app/stores/onlineMedical';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { showAlert } from '@/platform/alert';
import { CustomAlert } from '@/ui/CustomAlert';
import { GradientButton } from '@/ui/GradientButton';
import { Loading } from '@/ui/Loading';
import { ThemedText } from '@/ui/ThemedText';
import { openAddress } from '../insurance/openAddress';
import { PortalNote } from '../insurance/PortalNote';
import { useInsuranceUpdate } from '../insurance/useInsuranceUpdate';
import { MemberScreen } from '../MemberScreen';
import { appointmentView } from './appointmentView';
import { CustomToast } from './CustomToast';
import { CopyIcon, EmptyBoxIcon, RightArrowIcon, TickedBoxIcon } from './icons';
import { IntentionQuestionDialog } from './IntentionQuestionDialog';
import { MeetingCard } from './MeetingCard';
import { detailTexts } from './texts';
import { useAppointment } from './useAppointment';
import { useFirstOpening } from './useFirstOpening';

/** A booked appointment: when it is, how to enter the call, and what can still be changed. */
export function OnlineMedicalAppointmentsDetail({
  route,
}: ScreenProps<'OnlineMedical/OnlineMedicalAppointmentsDetail'>) {
  const { appointmentId } = route.params;
  const texts = useScreenTexts(detailTexts, 'en');
  const { patient } = useOnlineMedical().state;
  const { appointment, loading, isCancelling, deleteAppointment } = useAppointment(appointmentId);
  const { member, isBusy, isInsuranceOpen, openInsurance, insuranceModal } = useInsuranceUpdate();
  const [open, setOpen] = useState<'cancel' | 'wishes' | 'copied'>();
  const close = () => setOpen(undefined);
  const view = appointmentView(appointment);
  const { myNumberUrl } = view;

  const isUndisturbed = useIsFocused() && !open && !isInsuranceOpen;
  const isAdult = getAgeFromBirthday(member?.date_of_birth) >= 18;
  const isAsked = patient?.super_city?.for_elderly === true && isAdult;
  // Nothing covers the way into the call once it is time.
  const asksForWishes = isAsked && isUndisturbed && !view.isTimeToEnter;
  useFirstOpening(appointment?.id, asksForWishes, () => setOpen('wishes'));

  const handleRenewOrDeleteInsurance = () => {
    if (!view.hasMyNumber || !myNumberUrl) return openInsurance();
    if (!openAddress(myNumberUrl)) {
      showAlert('mynumber_url is invalid, please check again nowwwww.');
    }
  };
  // Whoever is writing in a dialog over it finishes that first.
  if (loading.failure && !appointment && !open && !isInsuranceOpen) {
    return (
      <MemberScreen back="OnlineMedical/OnlineMedicalPatientList">
        <Loading {...loading} />
      </MemberScreen>
    );
  }
  return (
    <>
      <MemberScreen
        back="OnlineMedical/OnlineMedicalPatientList"
        isBusy={(loading.isLoading && !appointment) || isBusy || isCancelling}
      >
        <ThemedText
          weight="bold"
          color="gray2"
          align="center"
          style={styles.title}
          accessibilityRole="header"
        >
          {texts.txt_title}
        </ThemedText>
        <View style={styles.card}>
          <ThemedText weight="bold" color="gray2">
            {texts.txt_datetime_title}
          </ThemedText>
          <ThemedText color="gray2">{texts.txt_stt + view.id}</ThemedText>
          <ThemedText weight="bold" color="darkblue">
            {view.date}
          </ThemedText>
          <ThemedText weight="bold" size="l1" color="gray2">
            {view.times}
          </ThemedText>
          <ThemedText size="s3" color="gray2">
            {texts.txt_datetime_note}
          </ThemedText>
        </View>
        <MeetingCard
          texts={texts}
          isBooked={appointment !== undefined}
          url={view.meetingUrl}
          entry={view.entry}
          onCopied={() => setOpen('copied')}
        />
        {view.offersMyNumber && myNumberUrl && (
          <View style={[styles.card, styles.myNumber]}>
            <ThemedText color="gray2">{texts.txt_registerNumberTitle}</ThemedText>
            <GradientButton
              size="x"
              color="red4"
              onPress={() =>
                pushRoute('OnlineMedical/OnlineMedicalNoteRegisterInsurance', { appointmentId, myNumberUrl })
              }
            >
              {texts.txt_register}
            </GradientButton>
            <PortalNote highlight={texts.txt_registerNumberDescHighlight}>
              {texts.txt_registerNumberDesc}
            </PortalNote>
          </View>
        )}
        <StateRow icon={<TickedBoxIcon />}>{texts.txt_onlineMedicalConsented}</StateRow>
        <StateRow icon={<TickedBoxIcon />}>
          {view.hasMyNumber ? texts.txt_myNumberCardRegister : texts.txt_insuranceCardRegisterd}
        </StateRow>
        <StateRow icon={<RightArrowIcon />} onPress={handleRenewOrDeleteInsurance}>
          {view.renewsInsurance ? texts.txt_renewOrDeleteInsurance : texts.txt_updateOrWithdrawConsent}
        </StateRow>
        {view.offersMyNumber && (
          <StateRow icon={<EmptyBoxIcon />} isFaint>
            {texts.txt_myNumberCardRegister}
          </StateRow>
        )}
        <ThemedText size="m1" color="gray2" style={styles.description}>
          {texts.txt_description}
        </ThemedText>
        <ThemedText
          align="center"
          underline
          color="darkblue"
          onPress={() => pushRoute('OnlineMedical/OnlineMedicalConsultationGuideline', { appointmentId })}
          style={styles.link}
        >
          {texts.txt_guideline_view}
        </ThemedText>
        <ThemedText
          align="center"
          underline
          color="red2"
          onPress={() => setOpen('cancel')}
          style={styles.link}
        >
          {texts.txt_cancel_reservation}
        </ThemedText>
      </MemberScreen>
      {insuranceModal}
      <CustomAlert
        modalVisible={open === 'cancel'}
        setModalVisible={close}
        title={texts.txt_cancel_reservation_title}
        message={texts.txt_cancel_reservation_mesg.replace('{time}', () => view.times)}
        ios={{ title: { color: 'red2' } }}
        android={{ title: { color: 'red2' } }}
        buttons={[
          { text: texts.txt_no },
          {
            text: texts.txt_ok,
            styles: { color: '#FB4E4E', fontWeight: '700' },
            func: () => void deleteAppointment(texts.txt_error),
          },
        ]}
      />
      {open === 'wishes' && patient && <IntentionQuestionDialog patientId={patient.id} onClose={close} />}
      <CustomToast
        visible={open === 'copied'}
        timeout={1500}
        backgroundColor="#4F4F4F"
        onHide={close}
        customContent={
          <View style={styles.copied}>
            <CopyIcon size={20} />
            <ThemedText color="white">{texts.txt_copie}</ThemedText>
          </View>
        }
      />
    </>
  );
}

interface StateRowProps {
  icon: ReactNode;
  isFaint?: boolean;
  onPress?: () => void;
  children: string;
}

const StateRow = ({ icon, isFaint = false, onPress, children }: StateRowProps) => (
  <View style={styles.state}>
    <View>{icon}</View>
    <ThemedText
      underline={Boolean(onPress)}
      color={onPress ? 'darkblue' : isFaint ? 'gray4' : 'gray2'}
      onPress={onPress}
      style={styles.stateText}
    >
      {children}
    </ThemedText>
  </View>
);

const styles = StyleSheet.create({
  title: { marginBottom: 16 },
  card: { gap: 8, marginBottom: 16, padding: 16, borderRadius: 24, backgroundColor: '#fff' },
  myNumber: { gap: 16, backgroundColor: '#E0E0E0' },
  state: { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 36 },
  stateText: { flexShrink: 1, paddingVertical: 6 },
  description: { marginVertical: 16 },
  link: { paddingVertical: 12 },
  copied: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
