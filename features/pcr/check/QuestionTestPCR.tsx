import { StyleSheet, View } from 'react-native';
import { goBack, type ScreenProps } from '@/app/navigation';
import { IMLocalized } from '@/i18n/IMLocalized';
import { ChatPage } from '@/ui/answers/ChatPage';
import { ChatQuestion, useThread } from '@/ui/answers/ChatQuestion';
import { ChatSendBar } from '@/ui/answers/ChatSendBar';
import { useChatScroll } from '@/ui/answers/useChatScroll';
import { Loading } from '@/ui/Loading';
import { ScrollContainer } from '@/ui/ScrollContainer';
import { TitleHeader } from '@/ui/TitleHeader';
import { TestPatient } from '../TestPatient';
import { AnswerInput } from './AnswerInput';
import { AnswerMultipleChoice } from './AnswerMultipleChoice';
import { AnswerSelectBox } from './AnswerSelectBox';
import { AnswerSelectDate } from './AnswerSelectDate';
import { AnswerSelectDateNumberDay } from './AnswerSelectDateNumberDay';
import { AnswerSelection } from './AnswerSelection';
import { isAnswering, type CheckAnswerProps } from './CheckCard';
import type { PickedDates } from './dateAnswers';
import { setShowEdit } from './questionOrder';
import { useQuestionPCR } from './useQuestionPCR';

/** How the patient is before a test. */
export function QuestionTestPCR({ route: { params } }: ScreenProps<'PCRCheck/QuestionTestPCR'>) {
  const { test_record_id, ...picked } = params;
  const check = useQuestionPCR(test_record_id);
  const { scrollView, scrollToEnd } = useChatScroll();
  const { questions, shown, canSubmit, isBusy } = check;
  const reopened = shown.filter(({ isReopened }) => isReopened);
  const asked = reopened[0] ?? shown.at(-1);
  const thread = useThread(
    asked?.question_number ?? 0,
    reopened.length,
    !!asked && isAnswering(asked),
    asked?.question_text,
  );
  return (
    <ChatPage
      isAnswered={check.isAnswered}
      isBusy={isBusy}
      inlineHeader
      header={
        <TitleHeader right={{ icon: 'multiply', label: IMLocalized('txt_close'), onPress: goBack }}>
          {IMLocalized('txt_question_check_title')}
        </TitleHeader>
      }
    >
      <ScrollContainer bottomButton="m" refScrollView={scrollView}>
        <View style={styles.page}>
          <TestPatient />
          {!questions && <Loading {...check.loading} />}
          {shown.map((question, place) => (
            <ChatQuestion
              key={question.id}
              title={question.question_text}
              ref={question === asked ? thread : undefined}
              // What is being changed may lead elsewhere. Out of sight, not left out: what was typed there stays.
              style={shown.slice(0, place).some(({ isReopened }) => isReopened) && { display: 'none' }}
            >
              <Answer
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
              />
            </ChatQuestion>
          ))}
        </View>
      </ScrollContainer>
      <ChatSendBar hasIcon={false} disable={!canSubmit} isLoading={isBusy} onPress={check.submit}>
        {IMLocalized('txt_question_submit')}
      </ChatSendBar>
    </ChatPage>
  );
}

interface AnswerProps extends CheckAnswerProps {
  picked: PickedDates;
}

function Answer({ picked, ...props }: AnswerProps) {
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
      return <AnswerInput {...props} />;
    default:
      return null;
  }
}

const styles = StyleSheet.create({ page: { padding: 8 } });
