import type { ReactNode, Ref } from 'react';
import { StyleSheet, View, type ScrollViewInstance } from 'react-native';
import { useOnlineMedical } from '@/app/stores/onlineMedical';
import { usePatients } from '@/app/stores/patients';
import type { BackTarget } from '@/ui/BackButton';
import { BusyOverlay } from '@/ui/BusyOverlay';
import { ConsultationHeader } from '@/ui/ConsultationHeader';
import { MemberChip } from '@/ui/members/MemberChip';
import { Screen } from '@/ui/Screen';
import { ScrollContainer } from '@/ui/ScrollContainer';

/** Whose care the screen is about. */
export function OnlineMedicalHeader({ back = true, close }: { back?: BackTarget | false; close?: boolean }) {
  const { patient } = useOnlineMedical().state;
  const { patients } = usePatients().state;
  return (
    <ConsultationHeader back={back} close={close} statusBarColor="gray9" backgroundColor="gray9">
      <MemberChip member={patients.find(({ id }) => id === patient?.id) ?? patient} icon="others" />
    </ConsultationHeader>
  );
}

interface Props {
  back?: BackTarget | false;
  close?: boolean;
  /** Something runs: nothing below the header can be pressed. */
  isBusy?: boolean;
  /** Stays below the content, which scrolls. */
  footer?: ReactNode;
  refScrollView?: Ref<ScrollViewInstance>;
  children?: ReactNode;
}

/** The frame of the screens about one member's online care. */
export function MemberScreen({ back, close, isBusy, footer, refScrollView, children }: Props) {
  return (
    <Screen background="gray6" header={<OnlineMedicalHeader back={back} close={close} />}>
      {/* Below the header: who doesn't want to wait may go back. */}
      <View style={styles.body}>
        <ScrollContainer refScrollView={refScrollView}>
          <View style={styles.content}>{children}</View>
        </ScrollContainer>
        {footer}
        {isBusy && <BusyOverlay />}
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({ body: { flex: 1 }, content: { padding: 8 } });
