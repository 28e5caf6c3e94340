import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { openNested, type ScreenProps } from '@/app/navigation';
import { ChatBubble } from '@/ui/answers/ChatBubble';
import { ChatPage } from '@/ui/answers/ChatPage';
import { useChatScroll } from '@/ui/answers/useChatScroll';
import { avatarImage } from '@/ui/avatarImage';
import { BottomButtonBar } from '@/ui/BottomButtonBar';
import { BusyOverlay } from '@/ui/BusyOverlay';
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
export function QuestionnaireChatbot({ route }: ScreenProps<'QuestionnaireChatbot'>) {
  const item = route.params.questionnaire;
  const { questionnaire, answered, loading, questions, answers, updateChoices, isSending, send } =
    useQuestionnaireChat(item);
  const { scrollView, onNewCardLayout, scrollToNewCard } = useChatScroll();
  /** The id of the answered question that stands open again, or -1. */
  const [reopened, setReopened] = useState(-1);
  const isDone = !answered && questions.length > 0 && answers.length >= questions.length;
  const isEmpty = answered ? !answered.length : !questions.length;

  return (
    <ChatPage answered={answers.length}>
      <ConsultationHeader back close statusBarColor="gray9" backgroundColor="gray9">
        <PatientChip
          icon={avatarImage(item.patient_profile_pic, 'others')}
        >{` ${item.patient_name}`}</PatientChip>
      </ConsultationHeader>
      <ScrollContainer
        key={answered ? 'answered' : 'open'}
        header
        refScrollView={scrollView}
        bottomButton={isDone ? 'm' : undefined}
      >
        {!questionnaire ? (
          <Loading {...loading} />
        ) : (
          <GridCell>
            <ThemedText weight="bold" size="m3" align="center" style={styles.title}>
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
            {answered
              ? answered.map(({ question, detail }) => (
                  <QuestionResult key={question.id} question={question} detail={detail} />
                ))
              : questions.slice(0, answers.length + 1).map((question, place) => (
                  <View key={question.id} onLayout={place === answers.length ? onNewCardLayout : undefined}>
                    <QuestionnaireQuestionCard
                      question={question}
                      answer={answers[place]}
                      isOpen={place === answers.length || reopened === question.id}
                      isEditButtonDisable={place + 1 < answers.length}
                      onClickIsSentStatus={setReopened}
                      updateChoices={(answer) => {
                        updateChoices(place, answer);
                        if (place === answers.length) scrollToNewCard();
                      }}
                    />
                  </View>
                ))}
          </GridCell>
        )}
      </ScrollContainer>
      {isDone && (
        <BottomButtonBar
          color="red"
          icon="comments"
          isActive
          animationEnabled={false}
          disable={reopened !== -1}
          isLoading={isSending}
          onPress={send}
        >
          この内容で送信する
        </BottomButtonBar>
      )}
      {answered && (
        <GradientButton
          size="l"
          color="primary"
          style={styles.home}
          onPress={() => openNested('Tab', 'HomeTab')}
        >
          ホーム画面に戻る
        </GradientButton>
      )}
      {(isSending || (questionnaire && loading.isLoading)) && <BusyOverlay />}
    </ChatPage>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: 12 },
  home: { margin: 16 },
});
