import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { tavroRailsApi } from '@/api/rails';
import { openRoute } from '@/app/navigation';
import { accepted } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { useOnlineMedical } from '@/app/stores/onlineMedical';
import { useLoaded } from '@/app/useLoaded';
import { ChevronRightIcon } from '@/ui/icons/ChevronRightIcon';
import { ThemedText } from '@/ui/ThemedText';
import { Touchable } from '@/ui/Touchable';
import { MemberScreen } from '../MemberScreen';
import { useSlotRoad } from './useSlotRoad';

/** How the clinic's pre-interview shall be dealt with. */
export function OnlineMedicalAnswer() {
  const { token } = useAuth().state;
  const { state, dispatch } = useOnlineMedical();
  const { patient, hospitalSelected, pre_interview_id } = state;
  const { value: earlierId, isLoading } = useLoaded(patient?.id, [], async (id) => {
    const { result } = accepted(await tavroRailsApi.onlineMedical.getPreInterview(token, id), 200);
    return result?.id;
  });
  const keep = useEffectEvent((id: number) =>
    dispatch({ type: 'UPDATE_PRE_INTERVIEW_ID', pre_interview_id: id }),
  );
  useEffect(() => {
    if (earlierId) keep(earlierId);
  }, [earlierId]);
  const [isChecking, goOn] = useSlotRoad();

  const answer = (params?: { isEditAppointment: true }) => {
    dispatch({ type: 'UPDATE_SKIP_PRE_INTERVIEW', isSkipPreInterview: false });
    openRoute('OnlineMedical/OnlineMedicalQuestion', params ?? {});
  };
  const skip = () =>
    goOn(() => {
      dispatch({ type: 'UPDATE_SKIP_PRE_INTERVIEW', isSkipPreInterview: true });
      // It was chosen for the doctor who would have read the answers.
      dispatch({ type: 'UPDATE_CONSULTATION_SELECTED' });
    });
  return (
    <MemberScreen isBusy={isLoading || isChecking}>
      <ThemedText weight="bold" color="gray2" align="center" style={styles.title} accessibilityRole="header">
        事前問診に関して選択してください
      </ThemedText>
      <View style={styles.card}>
        <Choice text="新たに事前問診を実施する" onPress={() => answer()} />
        <Choice
          text="既存の事前問診を編集する"
          disabled={!pre_interview_id}
          onPress={() => answer({ isEditAppointment: true })}
        />
        <Choice
          text="事前問診をスキップ"
          note="※医療機関と連絡が取れていることが条件となります。"
          disabled={hospitalSelected?.is_pre_interview_required !== true}
          onPress={() => void skip()}
        />
      </View>
    </MemberScreen>
  );
}

interface ChoiceProps {
  text: string;
  note?: string;
  disabled?: boolean;
  onPress: () => void;
}

function Choice({ text, note, disabled = false, onPress }: ChoiceProps) {
  return (
    <Touchable disabled={disabled} onPress={onPress} style={styles.choice}>
      <View style={styles.texts}>
        <ThemedText weight="bold" color={disabled ? 'gray4' : 'gray2'}>
          {text}
        </ThemedText>
        {note && (
          <ThemedText size="s3" color="red4">
            {note}
          </ThemedText>
        )}
      </View>
      <ChevronRightIcon size={26} color={disabled ? 'gray4' : 'gray2'} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: 16 },
  card: { borderRadius: 12, backgroundColor: '#fff' },
  choice: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 64,
    paddingVertical: 12,
    paddingStart: 16,
    paddingEnd: 8,
    borderBottomWidth: 1,
    borderColor: '#f2f2f2',
  },
  texts: { flex: 1 },
});
