import { StyleSheet, View } from 'react-native';
import { fullName } from '@/api/rails/patientModel';
import type { ScreenProps } from '@/app/navigation';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { ChatCards } from '@/ui/answers/ChatCards';
import { ChatCounter, counterRoom } from '@/ui/answers/ChatCounter';
import { ChatPage } from '@/ui/answers/ChatPage';
import { ChatSendBar } from '@/ui/answers/ChatSendBar';
import { QuestionRow } from '@/ui/answers/QuestionRow';
import { useChatCards } from '@/ui/answers/useChatCards';
import { avatarImage } from '@/ui/avatarImage';
import { ConsultationHeader } from '@/ui/ConsultationHeader';
import { GridCell } from '@/ui/GridCell';
import { NeedleIcon } from '@/ui/icons/NeedleIcon';
import { Loading } from '@/ui/Loading';
import { PatientChip } from '@/ui/PatientChip';
import { ScrollContainer } from '@/ui/ScrollContainer';
import { primaryTheme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import { useNotebookMember } from '../useNotebook';
import { InterviewAnswer } from './InterviewAnswer';
import { interviewTexts } from './texts';
import { useInterview } from './useInterview';

/** How somebody has been since a dose. */
export function VaccineChatbot({ route }: ScreenProps<'Vaccine/VaccineChatbot'>) {
  const { title, sendAnswer } = useScreenTexts(interviewTexts);
  const member = useNotebookMember();
  const { asked, loading, given, step, answer, reopen, isSending, send } = useInterview(route.params);
  const chat = useChatCards(step);
  const isDone = asked !== undefined && step >= asked.length;

  return (
    <ChatPage
      isAnswered={given.length > 0}
      isBusy={isSending}
      header={
        <ConsultationHeader back statusBarColor="gray9" backgroundColor="gray9">
          {member && (
            <PatientChip icon={avatarImage(member.profile_pic, 'others')}>{fullName(member)}</PatientChip>
          )}
        </ConsultationHeader>
      }
    >
      <ScrollContainer
        refScrollView={chat.scrollView}
        bottomButton={isDone ? 'm' : undefined}
        bottomMargin={counterRoom}
      >
        {!asked ? (
          <Loading {...loading} />
        ) : (
          <GridCell>
            <View style={styles.title}>
              <View style={styles.icon}>
                <NeedleIcon size={26} color="white" />
              </View>
              <ThemedText size="m3" weight="bold" color="gray2" align="center" accessibilityRole="header">
                {title}
              </ThemedText>
            </View>
            <ChatCards
              chat={chat}
              questions={asked}
              idOf={({ question_id }) => question_id}
              titleOf={({ question_text }) => question_text}
            >
              {(question, place, card) => (
                <>
                  <QuestionRow>{question.question_text}</QuestionRow>
                  <InterviewAnswer
                    {...card}
                    question={question}
                    isMultiple={place > 1}
                    answer={given[place]}
                    color="primary"
                    onSubmit={(answered) => answer(place, answered)}
                    setOpen={(isOpen) => isOpen && reopen(place)}
                    onChoose={() => {
                      if (place < 2) chat.showOk();
                    }}
                  />
                </>
              )}
            </ChatCards>
          </GridCell>
        )}
      </ScrollContainer>
      {asked && !isDone && <ChatCounter done={step + 1} of={asked.length} />}
      {isDone && (
        <ChatSendBar isLoading={isSending} onPress={send}>
          {sendAnswer}
        </ChatSendBar>
      )}
    </ChatPage>
  );
}

const styles = StyleSheet.create({
  title: { alignItems: 'center', gap: 8, marginBottom: 24 },
  icon: { padding: 10, borderRadius: 12, backgroundColor: primaryTheme.color.gray5 },
});
