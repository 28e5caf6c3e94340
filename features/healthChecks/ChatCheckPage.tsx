import { StyleSheet, View } from 'react-native';
import { fullName } from '@/api/rails/patientModel';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { ChatCards } from '@/ui/answers/ChatCards';
import { ChatCounter, counterRoom } from '@/ui/answers/ChatCounter';
import { ChatPage } from '@/ui/answers/ChatPage';
import { ChatSendBar } from '@/ui/answers/ChatSendBar';
import { QuestionRow } from '@/ui/answers/QuestionRow';
import { useChatCards } from '@/ui/answers/useChatCards';
import { avatarImage } from '@/ui/avatarImage';
import { ChatHeaderTitle } from '@/ui/ChatHeaderTitle';
import { ChatLabelPill } from '@/ui/ChatLabelPill';
import { ChatPatientLabel } from '@/ui/ChatPatientLabel';
import { ConsultationHeader } from '@/ui/ConsultationHeader';
import { GridCell } from '@/ui/GridCell';
import { Loading } from '@/ui/Loading';
import { ScrollContainer } from '@/ui/ScrollContainer';
import type { ChatCheck } from './chatCheck';
import { ChatQuestionCard } from './ChatQuestionCard';
import { useChatCheck } from './useChatCheck';

interface Props {
  check: ChatCheck;
  /** Said before the first question */
  greeting?: string;
  isShowFuri?: boolean;
}

/** A check that asks its questions one by one. */
export function ChatCheckPage({ check, greeting, isShowFuri = false }: Props) {
  const title = useScreenTexts(check.title);
  const submit = useScreenTexts(check.submit);
  const { cards, loading, answers, patient, updateChoices, isSending, send } = useChatCheck(check);
  const index = answers.length;
  const chat = useChatCards(index);
  const total = cards?.length ?? 0;
  const isDone = total > 0 && index >= total;

  return (
    <ChatPage
      isAnswered={index > 0}
      isBusy={isSending}
      header={
        <ConsultationHeader back statusBarColor="gray9" backgroundColor="gray9">
          <ChatHeaderTitle color="primary" isShowFuri={isShowFuri}>
            {title}
          </ChatHeaderTitle>
        </ConsultationHeader>
      }
    >
      {!cards ? (
        <View style={styles.loading}>
          <Loading {...loading} />
        </View>
      ) : (
        <ScrollContainer
          refScrollView={chat.scrollView}
          bottomButton={isDone ? 'm' : undefined}
          bottomMargin={counterRoom}
        >
          <GridCell>
            <View style={styles.patient}>
              <ChatLabelPill backgroundColor="white">
                <ChatPatientLabel icon={avatarImage(patient?.profile_pic, 'others')}>
                  {patient && fullName(patient)}
                </ChatPatientLabel>
              </ChatLabelPill>
            </View>
            {greeting && <QuestionRow isShowFuri={isShowFuri}>{greeting}</QuestionRow>}
            <ChatCards chat={chat} questions={cards} idOf={({ id }) => id} titleOf={({ title }) => title}>
              {(question, place, card) => (
                <ChatQuestionCard
                  {...card}
                  question={question}
                  chatbotType={check.chatbotType}
                  answer={answers[place]}
                  isShowFuri={isShowFuri}
                  onSubmit={(answer) => updateChoices(place, answer)}
                  onTapOption={() => {
                    if (check.scrolls(question) && place === index) chat.showOk();
                  }}
                />
              )}
            </ChatCards>
          </GridCell>
        </ScrollContainer>
      )}
      {index < total && <ChatCounter done={index + 1} of={total} />}
      {isDone && !chat.reopened && (
        <ChatSendBar isLoading={isSending} isShowFuri={isShowFuri} onPress={send}>
          {submit}
        </ChatSendBar>
      )}
    </ChatPage>
  );
}

const styles = StyleSheet.create({
  loading: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  patient: { marginBottom: 40 },
});
