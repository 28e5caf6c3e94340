import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/app/navigation';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { ChatPage } from '@/ui/answers/ChatPage';
import { useChatScroll } from '@/ui/answers/useChatScroll';
import { BottomButtonBar } from '@/ui/BottomButtonBar';
import { BusyOverlay } from '@/ui/BusyOverlay';
import { ConsultationHeader } from '@/ui/ConsultationHeader';
import { FuriText } from '@/ui/FuriText';
import { GridCell } from '@/ui/GridCell';
import { Loading } from '@/ui/Loading';
import { ConsultationPatientChip } from '@/ui/members/ConsultationPatientChip';
import { ScrollContainer } from '@/ui/ScrollContainer';
import { QuestionAnswer } from './QuestionAnswer';
import { chatTexts } from './texts';
import { useMentalCheckChat } from './useMentalCheckChat';

/** Asks the questions of one request, one after the other. */
export function MentalCheckChatbot({ route }: ScreenProps<'MentalCheckChatbot'>) {
  const { mentalCheck, isShowFuri = false } = route.params;
  const texts = useScreenTexts(chatTexts, { fallback: 'en' });
  const { questions, loading, answers, answer, isSending, send } = useMentalCheckChat(
    mentalCheck,
    isShowFuri,
  );
  const { scrollView, onNewCardLayout, scrollToNewCard } = useChatScroll();
  /** The id of the answered question that stands open again, or -1. */
  const [reopened, setReopened] = useState(-1);
  const isDone = Boolean(questions?.length) && answers.length >= questions!.length;

  return (
    <ChatPage answered={answers.length}>
      <ConsultationHeader back close statusBarColor="gray9" backgroundColor="gray9">
        <ConsultationPatientChip icon="others" />
      </ConsultationHeader>
      <ScrollContainer header refScrollView={scrollView} bottomButton={isDone ? 'm' : undefined}>
        {!questions ? (
          <Loading {...loading} />
        ) : (
          <GridCell>
            <View style={styles.title}>
              <FuriText
                text={mentalCheck.mental_request_title + texts.txt_pls_play}
                weight="bold"
                align="center"
                showFuri={isShowFuri}
              />
            </View>
            {!questions.length && (
              <FuriText text={texts.txt_empty} weight="bold" align="center" showFuri={isShowFuri} />
            )}
            {questions.slice(0, answers.length + 1).map((question, place) => (
              <View
                key={question.question_id}
                onLayout={place === answers.length ? onNewCardLayout : undefined}
              >
                <QuestionAnswer
                  question={question}
                  chosen={answers[place]}
                  isOpen={place === answers.length || reopened === question.question_id}
                  isShowFuri={isShowFuri}
                  onClickIsSentStatus={setReopened}
                  onSubmit={(chosen) => {
                    answer(place, chosen);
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
          isShowFuri={isShowFuri}
          onPress={send}
        >
          {texts.txt_send_button}
        </BottomButtonBar>
      )}
      {isSending && <BusyOverlay />}
    </ChatPage>
  );
}

const styles = StyleSheet.create({ title: { marginBottom: 12 } });
