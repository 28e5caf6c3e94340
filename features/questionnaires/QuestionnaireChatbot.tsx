import { StyleSheet } from 'react-native';
import { openRoute, type ScreenProps } from '@/app/navigation';
import { ChatBubble } from '@/ui/answers/ChatBubble';
import { ChatCards } from '@/ui/answers/ChatCards';
import { ChatPage } from '@/ui/answers/ChatPage';
import { ChatSendBar } from '@/ui/answers/ChatSendBar';
import { useChatCards } from '@/ui/answers/useChatCards';
import { avatarImage } from '@/ui/avatarImage';
import { ConsultationHeader } from '@/ui/ConsultationHeader';
import { GradientButton } from '@/ui/GradientButton';
import { GridCell } from '@/ui/GridCell';
import { Loading } from '@/ui/Loading';
import { PatientChip } from '@/ui/PatientChip';
import { ScrollContainer } from '@/ui/ScrollContainer';
import { ThemedText } from '@/ui/ThemedText';
import { QuestionnaireQuestionCard } from './QuestionnaireQuestionCard';
import { QuestionResult } from './QuestionResult';
import { useQuestionnaireChat } from './useQuestionnaireChat';

/** One questionnaire: asked question by question, or with the answers that were given. */
export function QuestionnaireChatbot({ route }: ScreenProps<'MedicalRecord/QuestionnaireChatbot'>) {
  const item = route.params.questionnaire;
  const { questionnaire, answered, loading, questions, answers, updateChoices, isSending, send } =
    useQuestionnaireChat(item);
  const chat = useChatCards(answers.length);
  const isDone = !answered && questions.length > 0 && answers.length >= questions.length;
  const isEmpty = answered ? !answered.length : !questions.length;

  return (
    <ChatPage
      isAnswered={answers.length > 0}
      isBusy={isSending}
      header={
        <ConsultationHeader back close statusBarColor="gray9" backgroundColor="gray9">
          <PatientChip icon={avatarImage(item.patient_profile_pic, 'others')}>
            {item.patient_name}
          </PatientChip>
        </ConsultationHeader>
      }
    >
      <ScrollContainer
        key={answered ? 'answered' : 'open'}
        refScrollView={chat.scrollView}
        bottomButton={isDone ? 'm' : undefined}
      >
        {!questionnaire ? (
          <Loading {...loading} />
        ) : (
          <GridCell>
            <ThemedText
              weight="bold"
              size="m3"
              align="center"
              style={styles.title}
              accessibilityRole="header"
            >
              {questionnaire.title}
            </ThemedText>
            {!!questionnaire.explanation && (
              <ChatBubble color="white" chatPosition="center">
                <ThemedText>{questionnaire.explanation}</ThemedText>
              </ChatBubble>
            )}
            {isEmpty && (
              <ThemedText align="center">
                {answered
                  ? 'アンケート詳細のデータに\n不備があります。'
                  : 'アンケートの質問と回答が\n 用意されていません。'}
              </ThemedText>
            )}
            {answered ? (
              answered.map(({ question, detail }) => (
                <QuestionResult key={question.id} question={question} detail={detail} />
              ))
            ) : (
              <ChatCards
                chat={chat}
                questions={questions}
                idOf={({ id }) => id}
                titleOf={({ question_content }) => question_content}
              >
                {(question, place, card) => (
                  <QuestionnaireQuestionCard
                    {...card}
                    question={question}
                    answer={answers[place]}
                    onSubmit={(answer) => updateChoices(place, answer)}
                  />
                )}
              </ChatCards>
            )}
          </GridCell>
        )}
      </ScrollContainer>
      {isDone && (
        <ChatSendBar isLoading={isSending} onPress={send}>
          この内容で送信する
        </ChatSendBar>
      )}
      {answered && (
        <GradientButton size="l" color="primary" style={styles.home} onPress={() => openRoute('Tab/HomeTab')}>
          ホーム画面に戻る
        </GradientButton>
      )}
    </ChatPage>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: 12 },
  home: { margin: 16 },
});
