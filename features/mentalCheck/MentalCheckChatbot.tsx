import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/app/navigation';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { ChatCards } from '@/ui/answers/ChatCards';
import { ChatPage } from '@/ui/answers/ChatPage';
import { ChatSendBar } from '@/ui/answers/ChatSendBar';
import { useChatCards } from '@/ui/answers/useChatCards';
import { ConsultationHeader } from '@/ui/ConsultationHeader';
import { FuriText } from '@/ui/FuriText';
import { GridCell } from '@/ui/GridCell';
import { heading } from '@/ui/heading';
import { Loading } from '@/ui/Loading';
import { ConsultationPatientChip } from '@/ui/members/ConsultationPatientChip';
import { ScrollContainer } from '@/ui/ScrollContainer';
import { QuestionAnswer } from './QuestionAnswer';
import { chatTexts } from './texts';
import { useMentalCheckChat } from './useMentalCheckChat';

/** Asks the questions of one request, one after the other. */
export function MentalCheckChatbot({ route }: ScreenProps<'Consultation/MentalCheckChatbot'>) {
  const { mentalCheck, isShowFuri = false } = route.params;
  const texts = useScreenTexts(chatTexts, 'en');
  const { questions, loading, answers, answer, isSending, send } = useMentalCheckChat(
    mentalCheck,
    isShowFuri,
  );
  const chat = useChatCards(answers.length, 'any');
  const isDone = Boolean(questions?.length) && answers.length >= questions!.length;

  const title = mentalCheck.mental_request_title + texts.txt_pls_play;
  return (
    <ChatPage
      isAnswered={answers.length > 0}
      isBusy={isSending}
      header={
        <ConsultationHeader back close statusBarColor="gray9" backgroundColor="gray9">
          <ConsultationPatientChip icon="others" />
        </ConsultationHeader>
      }
    >
      <ScrollContainer refScrollView={chat.scrollView} bottomButton={isDone ? 'm' : undefined}>
        {!questions ? (
          <Loading {...loading} />
        ) : (
          <GridCell>
            <View style={styles.title} {...heading(title)}>
              <FuriText text={title} weight="bold" align="center" showFuri={isShowFuri} />
            </View>
            {!questions.length && (
              <FuriText text={texts.txt_empty} weight="bold" align="center" showFuri={isShowFuri} />
            )}
            <ChatCards
              chat={chat}
              questions={questions}
              idOf={({ question_id }) => question_id}
              titleOf={({ question_title }) => question_title}
            >
              {(question, place, card) => (
                <QuestionAnswer
                  {...card}
                  question={question}
                  answer={answers[place]}
                  isShowFuri={isShowFuri}
                  onSubmit={(given) => answer(place, given)}
                />
              )}
            </ChatCards>
          </GridCell>
        )}
      </ScrollContainer>
      {isDone && (
        <ChatSendBar isLoading={isSending} isShowFuri={isShowFuri} onPress={send}>
          {texts.txt_send_button}
        </ChatSendBar>
      )}
    </ChatPage>
  );
}

const styles = StyleSheet.create({ title: { marginBottom: 12 } });
