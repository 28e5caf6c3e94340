import { LayoutAnimation, StyleSheet, View } from 'react-native';
import { useIntentionAnswers, useIntentionQuestions } from '@/app/useIntentions';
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
  const questions = useIntentionQuestions();
  const answers = useIntentionAnswers(memberId);
  const [isOn, change] = useIntentionSwitch(memberId, isSaved);

  const tap = (value: boolean) => {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    change(value);
    // Once the answers stand there
    if (value) setTimeout(showEnd, 300);
  };
  const reload = () => {
    if (questions.hasFailed) questions.reload();
    if (answers.hasFailed) answers.reload();
  };
  return (
    <View>
      <View style={styles.switch}>
        <ToggleSwitch label={IMLocalized('txt_preparing')} value={isOn} onChange={tap} />
      </View>
      <Divider />
      {isOn &&
        (questions.questions && answers.answers ? (
          <ProfileIntentionHistoryView questions={questions.questions} questionAnswered={answers.answers} />
        ) : (
          <Loading hasFailed={questions.hasFailed || answers.hasFailed} reload={reload} />
        ))}
    </View>
  );
}

const styles = StyleSheet.create({ switch: { marginBottom: 12 } });
