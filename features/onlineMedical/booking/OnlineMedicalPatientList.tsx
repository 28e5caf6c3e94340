import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PatientModel } from '@/api/rails/patientModel';
import { openRoute } from '@/app/navigation';
import { useOnlineMedicalDispatch } from '@/app/stores/onlineMedical';
import { useBusy } from '@/app/useBusy';
import { IMLocalized } from '@/i18n/IMLocalized';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { paymentSheet } from '@/platform/paymentSheet';
import { Loading } from '@/ui/Loading';
import { useMemberPassword } from '@/ui/members/useMemberPassword';
import { Screen } from '@/ui/Screen';
import { ScrollContainer } from '@/ui/ScrollContainer';
import { TitleHeader } from '@/ui/TitleHeader';
import { useKeyboardShown } from '@/ui/useKeyboardHeight';
import { ButtonStrip } from '../ButtonStrip';
import { memberSummary } from '../memberSummary';
import { AppointmentStatus } from './appointmentStatus';
import { CityTermsModal } from './CityTermsModal';
import { PatientStatusList } from './PatientStatusList';
import { memberListTexts } from './texts';
import { useAppointmentStatuses } from './useAppointmentStatuses';
import { useCityTerms } from './useCityTerms';
import { useMemberRegistration } from './useMemberRegistration';
import { usePaymentSheet } from './usePaymentSheet';

/** Where online care starts: who needs it, and how far each of them is. */
export function OnlineMedicalPatientList() {
  const texts = useScreenTexts(memberListTexts);
  const dispatch = useOnlineMedicalDispatch();
  const { entries, loading, hasCard } = useAppointmentStatuses();
  const { terms, withTerms } = useCityTerms();
  const { isBusy, navigateToInsurance, enrol, addMember } = useMemberRegistration();
  const isKeyboardShown = useKeyboardShown();
  const password = useMemberPassword();
  /** Who wants to join: a member, or somebody who has yet to become one. */
  const [joining, setJoining] = useState<PatientModel | 'new'>();

  const select = (member: PatientModel, status: AppointmentStatus, appointmentId?: number) => {
    if (status === AppointmentStatus.AGREE) return void withTerms(() => setJoining(member));
    password.guard(member, () => open(member, status, appointmentId));
  };
  const open = (member: PatientModel, status: AppointmentStatus, appointmentId?: number) => {
    if (status === AppointmentStatus.NEED_REGISTER_INSURANCE) return navigateToInsurance(member);
    dispatch({ type: 'UPDATE_PATIENT_SELECTED', patient: memberSummary(member) });
    if (appointmentId) openRoute('OnlineMedical/OnlineMedicalAppointmentsDetail', { appointmentId });
    else openRoute('OnlineMedical/OnlineHospitalSelect');
  };
  const join = () => {
    setJoining(undefined);
    if (joining === 'new') addMember();
    else if (joining) void enrol(joining);
  };
  return (
    <Screen
      isBusy={isBusy}
      header={
        <TitleHeader
          back="Tab"
          right={{
            icon: 'plusGreen',
            iconSize: 26,
            label: IMLocalized('txt_addUser'),
            onPress: () => void withTerms(() => setJoining('new')),
          }}
        >
          ユーザー選択
        </TitleHeader>
      }
    >
      <ScrollContainer>
        <View style={styles.content}>
          {entries ? (
            <PatientStatusList
              description="下記のリストからユーザーを選択してください。"
              appointmentStatuses={entries}
              onSelect={select}
            />
          ) : (
            <Loading {...loading} />
          )}
        </View>
      </ScrollContainer>
      {!isKeyboardShown && <CardButton hasCard={hasCard} texts={texts} />}
      {password.dialog}
      {joining && terms !== undefined && (
        <CityTermsModal
          member={joining === 'new' ? undefined : joining}
          content={terms}
          texts={texts}
          onAccept={join}
          onCancel={() => setJoining(undefined)}
        />
      )}
    </Screen>
  );
}

interface CardButtonProps {
  hasCard?: boolean;
  texts: Parameters<typeof usePaymentSheet>[0];
}

/** Tells by its colour whether a payment card is saved, and saves one. */
function CardButton({ hasCard, texts }: CardButtonProps) {
  const { prepare, tell } = usePaymentSheet(texts);
  const [isBusy, run] = useBusy();
  const isReady = hasCard !== undefined;

  const openPaymentSheet = () =>
    run(async () => {
      const prepared = await prepare();
      tell(prepared.type === 'done' ? await paymentSheet.present() : prepared);
    });
  return (
    <ButtonStrip
      color={!isReady ? 'disabled' : hasCard ? 'primary' : 'green2'}
      disabled={!isReady}
      isLoading={isBusy}
      onPress={() => void openPaymentSheet()}
    >
      支払い情報確認
    </ButtonStrip>
  );
}

const styles = StyleSheet.create({ content: { padding: 8 } });
