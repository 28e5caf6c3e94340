import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ConsultationDetail } from '@/api/rails/consultationDetail';
import { useConsultations } from '@/app/consultation/useConsultations';
import { useOnlineMedical } from '@/app/stores/onlineMedical';
import { CheckBox } from '@/ui/CheckBox';
import { ConsultationList } from '@/ui/consultations/ConsultationList';
import { ConsultationListItem, openConsultation } from '@/ui/consultations/ConsultationListItem';
import { Screen } from '@/ui/Screen';
import { ThemedText } from '@/ui/ThemedText';
import { Touchable } from '@/ui/Touchable';
import { ButtonStrip, nextLabel } from '../ButtonStrip';
import { OnlineMedicalHeader } from '../MemberScreen';
import { useSlotRoad } from './useSlotRoad';

/** The member may show the clinic's doctor one of their past consultations. */
export function ConsultationSharePicker() {
  const { state, dispatch } = useOnlineMedical();
  const list = useConsultations(state.patient?.id);
  const [chosen, setChosen] = useState<ConsultationDetail>();
  const [isBusy, goOn] = useSlotRoad();

  const next = () => {
    // Without a choice too: one that was made before may have been taken back.
    dispatch({ type: 'UPDATE_CONSULTATION_SELECTED', consultationSelected: chosen });
    void goOn();
  };
  return (
    <Screen background="gray6" header={<OnlineMedicalHeader />}>
      <ConsultationList
        list={list}
        heading={
          <ThemedText color="gray2" style={styles.heading} accessibilityRole="header">
            過去の医療相談の内容を医師に共有したい場合は、選択してください。
          </ThemedText>
        }
        renderRow={(record) => {
          const isChosen = record.id === chosen?.id;
          return (
            <View style={styles.row}>
              <Touchable
                accessibilityRole="radio"
                accessibilityLabel={`${record.disease?.name ?? ''} ${record.created_at}`}
                aria-checked={isChosen}
                onPress={() => setChosen(isChosen ? undefined : record)}
                style={styles.mark}
              >
                <CheckBox single isActive={isChosen} />
              </Touchable>
              <View style={styles.card}>
                <ConsultationListItem
                  record={record}
                  isShowAvatar={false}
                  onPress={() => openConsultation(record)}
                />
              </View>
            </View>
          );
        }}
      />
      <ButtonStrip isLoading={isBusy} onPress={next}>
        {nextLabel}
      </ButtonStrip>
    </Screen>
  );
}

const styles = StyleSheet.create({
  heading: { marginVertical: 16 },
  row: { flexDirection: 'row', alignItems: 'center', marginBottom: 16 },
  // 44 px to touch
  mark: { padding: 12, marginStart: -12 },
  card: { flex: 1 },
});
