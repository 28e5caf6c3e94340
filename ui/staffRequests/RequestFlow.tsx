import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { tavroRailsApi } from '@/api/rails';
import { fullName, type PatientModel } from '@/api/rails/patientModel';
import { accepted, Refusal, wordOf } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { useBusy } from '@/app/useBusy';
import { useSharedTablet } from '@/app/useSharedTablet';
import { useUnsavedQuestion } from '@/app/useUnsavedQuestion';
import { BusyOverlay } from '@/ui/BusyOverlay';
import { AlertCard, type AlertButton } from '@/ui/CustomAlert';
import { DialogWindow } from '@/ui/DialogWindow';
import { PatientPasswordModal } from '@/ui/members/PatientPasswordModal';
import { RequestChoice, type ChoiceRow } from './RequestChoice';
import { RequestContent } from './RequestContent';
import type { RequestTexts } from './texts';

interface Props {
  /** Teachers are chosen and told something; the counsellor only learns who wants to talk. */
  isToTeachers: boolean;
  /** The members who can ask */
  patients: readonly PatientModel[];
  texts: RequestTexts;
  showFuri: boolean;
}

type Step =
  'patient' | 'password' | 'teachers' | 'content' | 'confirm' | 'sending' | 'sent' | 'closed' | 'ended';

const { consultation } = tavroRailsApi;
const strong: AlertButton['styles'] = { color: '#EB558F', fontWeight: 'bold' };

/**
 * The steps of one request to a school's staff, from the member who asks to the word that it was sent. They share a
 * window, their notices too: iOS opens no second one while the first still closes, and doesn't close both at once.
 */
export function RequestFlow({ isToTeachers, patients, texts, showFuri }: Props) {
  const { token } = useAuth().state;
  const isSharedTablet = useSharedTablet();
  const [step, setStep] = useState<Step>('patient');
  const [patientId, setPatientId] = useState(0);
  const [teachers, setTeachers] = useState<ChoiceRow[]>([]);
  const [content, setContent] = useState('');
  const [isDiscarding, setDiscarding] = useState(false);
  /** Why the chosen member can't ask now */
  const [refusal, setRefusal] = useState<string>();
  const [isBusy, run] = useBusy();
  const type = isToTeachers ? 0 : 1;
  const asking = patients.find(({ id }) => id === patientId);
  const first: Step = isToTeachers ? 'teachers' : 'confirm';
  useUnsavedQuestion(content !== '' && step !== 'sent' && step !== 'ended', step === 'sending');
  const end = () => setStep('ended');
  /** What was written to the teachers stays until they have it, or until its writer drops it. */
  const returnToContent = () => (isToTeachers ? setStep('content') : end());

  const canAsk = async ({ id }: Pick<ChoiceRow, 'id'>) => {
    let isAllowed = false;
    await run(async () => {
      const { status, message } = wordOf(await consultation.getRequestConsultationValidate(token, id, type));
      isAllowed = status === 1;
      if (!isAllowed) setRefusal(message || texts.requestConsultInvalidRequestTitle);
    });
    return isAllowed;
  };

  const send = () =>
    run(async () => {
      setStep('sending');
      const teacher_ids = teachers.map(({ id }) => id);
      const request = { patient_id: patientId, teacher_ids, content, type };
      try {
        accepted(await consultation.postRequestConsultation(token, request));
        setStep('sent');
      } catch (error) {
        if (error instanceof Refusal && error.message === 'Time is not valid') return setStep('closed');
        // With all that was chosen and written
        setStep('confirm');
        throw error;
      }
    });

  const cancelContent = () => (content ? setDiscarding(true) : end());
  const closeRefusal = () => {
    setRefusal(undefined);
    if (step === 'password') setStep('patient');
  };
  const goBack = () => {
    if (refusal) closeRefusal();
    else if (isDiscarding) setDiscarding(false);
    else if (step === 'content') cancelContent();
    else if (step === 'confirm' || step === 'closed') returnToContent();
    else if (step !== 'sending') end();
  };

  const names = teachers.map(({ title }) => title).join(', ');
  const withNames = (text: string) => text.replace('doctor_name', () => names);
  const ok = { text: 'OK', styles: strong };
  const yes = { text: texts.requestConsultConfirmSend, styles: strong, func: () => void send() };
  const no = { text: texts.requestConsultConfirmCancel };
  const shared = { texts, showFuri };
  // It closes before its button does anything, so the button has the last word on the step.
  const notice = { setModalVisible: end, showFuri };

  if (step === 'ended') return null;
  return (
    <DialogWindow transparent animationType="fade" visible onRequestClose={goBack}>
      <View style={styles.card} aria-hidden={Boolean(refusal) || isDiscarding}>
        {step === 'patient' && (
          <RequestChoice
            {...shared}
            title={texts.requestConsultChoicePatientTitle}
            data={patients.map((patient) => ({ id: patient.id, title: fullName(patient) }))}
            // It may answer that this member has asked before: on a shared tablet the password comes first.
            validate={isSharedTablet ? undefined : canAsk}
            onPress={([{ id }]) => {
              setPatientId(id);
              // On a shared tablet nobody asks in another one's name.
              setStep(isSharedTablet ? 'password' : first);
            }}
            onCancel={end}
          />
        )}
        {step === 'password' && (
          <PatientPasswordModal
            selectedPatientId={patientId}
            selectedPatientEmail={asking?.email}
            onSubmit={async (_keepOpen, verified) => {
              if (!verified) return end();
              // Who has closed it meanwhile is done.
              if (await canAsk({ id: patientId })) setStep((now) => (now === 'password' ? first : now));
            }}
          />
        )}
        {step === 'teachers' && (
          <RequestChoice
            {...shared}
            key="teachers"
            title={texts.requestConsultChoiceTeacherTitle}
            data={teachersOf(asking)}
            multiple
            onPress={(chosen) => {
              setTeachers(chosen);
              setStep('content');
            }}
            onCancel={end}
          />
        )}
        {step === 'content' && (
          <RequestContent
            {...shared}
            text={content}
            onChangeText={setContent}
            onNext={() => setStep('confirm')}
            onSkip={() => {
              setContent('');
              setStep('confirm');
            }}
            onCancel={cancelContent}
          />
        )}
      </View>
      {step === 'confirm' && isToTeachers && (
        <AlertCard
          {...notice}
          setModalVisible={returnToContent}
          title={withNames(texts.requestConsultConfirmExchangeTitle)}
          message={withNames(texts.requestConsultConfirmExchangeMsg)}
          buttons={[no, yes]}
        />
      )}
      {step === 'confirm' && !isToTeachers && (
        <AlertCard
          {...notice}
          title={texts.requestConsultConfirmCounselorTitle}
          message={texts.requestConsultConfirmCounselorMsg}
          buttons={[no, yes]}
        />
      )}
      {step === 'sent' && <AlertCard {...notice} title={texts.requestConsultSuccessTitle} buttons={[ok]} />}
      {step === 'closed' && (
        <AlertCard
          {...notice}
          setModalVisible={returnToContent}
          title={texts.requestInvalidTimeTitle}
          message={texts.requestInvalidTimeMesg}
          buttons={[ok]}
        />
      )}
      {refusal && <AlertCard {...notice} setModalVisible={closeRefusal} title={refusal} buttons={[ok]} />}
      {isDiscarding && (
        <AlertCard
          {...notice}
          setModalVisible={setDiscarding}
          title={texts.cancelConfirmMsg}
          buttons={[{ text: texts.stop }, { text: texts.yes, styles: strong, func: end }]}
        />
      )}
      {isBusy && <BusyOverlay />}
    </DialogWindow>
  );
}

const teachersOf = (patient?: PatientModel): ChoiceRow[] =>
  (patient?.consultation_request_setting?.consultation_request_teachers ?? []).map(({ id, name }) => ({
    id,
    title: name,
  }));

const styles = StyleSheet.create({ card: { flex: 1 } });
