import { LayoutAnimation, StyleSheet, View } from 'react-native';
import { useIntentions } from '@/app/useIntentions';
import { IMLocalized } from '@/i18n/IMLocalized';
import { Divider } from '@/ui/Divider';
import { Loading } from '@/ui/Loading';
import { ToggleSwitch } from '@/ui/ToggleSwitch';
import { ProfileIntentionHistoryView } from './ProfileIntentionHistoryView';
import { useIntentionSwitch } from './useIntentionSwitch';

interface Props {
  memberId: number;
  isOn: boolean;
  showEnd: () => void;
}

/** Whether the member has wishes for the care in old age, and which. */
export function IntentionSection({ memberId, isOn: isSaved, showEnd }: Props) {
  const { questions, answers, loading } = useIntentions(memberId);
  const [isOn, change] = useIntentionSwitch(memberId, isSaved);

  const tap = (value: boolean) => {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    change(value);
    // Once the answers stand there
    if (value) setTimeout(showEnd, 300);
  };
  return (
    <View>
      <View style={styles.switch}>
        <ToggleSwitch label={IMLocalized('txt_preparing')} value={isOn} onChange={tap} />
      </View>
      <Divider />
      {isOn &&
        (questions && answers ? (
          <ProfileIntentionHistoryView questions={questions} questionAnswered={answers} />
        ) : (
          <Loading {...loading} />
        ))}
    </View>
  );
}

const styles = StyleSheet.create({ switch: { marginBottom: 12 } });
