import { StyleSheet, View } from 'react-native';
import { goBack, type ScreenProps } from '@/app/navigation';
import { IMLocalized } from '@/i18n/IMLocalized';
import { useChatScroll } from '@/ui/answers/useChatScroll';
import { BottomButtonBar } from '@/ui/BottomButtonBar';
import { Loading } from '@/ui/Loading';
import { Screen } from '@/ui/Screen';
import { ScrollContainer } from '@/ui/ScrollContainer';
import { TitleHeader } from '@/ui/TitleHeader';
import { TestPatient } from '../TestPatient';
import { AnswerInput } from './AnswerInput';
import { AnswerMultipleChoice } from './AnswerMultipleChoice';
import { AnswerSelectBox } from './AnswerSelectBox';
import { AnswerSelectDate } from './AnswerSelectDate';
import { AnswerSelectDateNumberDay } from './AnswerSelectDateNumberDay';
import { AnswerSelection } from './AnswerSelection';
import type { CheckAnswerProps } from './CheckCard';
import type { PickedDates } from './dateAnswers';
import { LAST_QUESTION, setShowEdit } from './questionOrder';
import { useQuestionPCR } from './useQuestionPCR';

/** How the patient is before a test. */
export function QuestionTestPCR({ route: { params } }: ScreenProps<'QuestionTestPCR'>) {
  const { test_record_id, ...picked } = params;
  const check = useQuestionPCR(test_record_id);
  const { scrollView, scrollToEnd } = useChatScroll();
  const { questions, shown, canSubmit, isBusy } = check;
  return (
    <Screen
      background="gray6"
      header={
        <TitleHeader inline right={{ icon: 'multiply', label: IMLocalized('txt_close'), onPress: goBack }}>
          {IMLocalized('txt_question_check_title')}
        </TitleHeader>
      }
    >
      <ScrollContainer useSafeAreTop={false} bottomButton="m" refScrollView={scrollView}>
        <View style={styles.page}>
          <TestPatient />
          {!questions && <Loading {...check.loading} />}
          {shown.map((question) => (
            <Answer
              key={question.id}
              question={question}
              picked={picked}
              showEdit={setShowEdit({
                currentQuestionNumber: question.question_number,
                showQuestions: shown,
              })}
              changeSelected={(answer) => {
                check.answer(answer);
                scrollToEnd();
              }}
              onReopen={() => check.reopen(question.id)}
              onChangeText={question.question_number === LAST_QUESTION ? check.setLastComment : undefined}
            />
          ))}
        </View>
      </ScrollContainer>
      <BottomButtonBar
        animationEnabled={false}
        color={canSubmit ? 'red' : 'disabled'}
        disable={!canSubmit}
        isLoading={isBusy}
        onPress={() => void check.submit()}
      >
        {IMLocalized('txt_question_submit')}
      </BottomButtonBar>
    </Screen>
  );
}

interface AnswerProps extends CheckAnswerProps {
  picked: PickedDates;
  onChangeText?: (text: string) => void;
}

function Answer({ picked, onChangeText, ...props }: AnswerProps) {
  const { option_type, question_number } = props.question;
  switch (option_type) {
    case 'select_box':
      return <AnswerSelectBox {...props} />;
    case 'multiple_choice':
      return <AnswerMultipleChoice {...props} />;
    case 'selection':
      return <AnswerSelection {...props} />;
    case 'select_date':
    case 'select_month_year':
      return <AnswerSelectDate {...props} picked={picked} showFromDate={question_number === 5} />;
    case 'select_date_number_of_day':
      return <AnswerSelectDateNumberDay {...props} picked={picked} />;
    case 'input':
      return <AnswerInput {...props} onChangeText={onChangeText} />;
    default:
      return null;
  }
}

const styles = StyleSheet.create({ page: { padding: 8 } });
