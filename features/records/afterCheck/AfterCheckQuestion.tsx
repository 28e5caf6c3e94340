import { useState } from 'react';
import { tavroRailsApi } from '@/api/rails';
import { goBack, type ScreenProps } from '@/app/navigation';
import { notRefused } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { useBusy } from '@/app/useBusy';
import { showAlert } from '@/platform/alert';
import { AnswerCard } from '@/ui/answers/AnswerCard';
import { ChatCards } from '@/ui/answers/ChatCards';
import { ChatPage } from '@/ui/answers/ChatPage';
import { ChatSendBar } from '@/ui/answers/ChatSendBar';
import { DiseaseTitle } from '@/ui/answers/DiseaseTitle';
import { FreeCommentInput } from '@/ui/answers/FreeCommentInput';
import { QuestionRow } from '@/ui/answers/QuestionRow';
import { noAnswer, useChatAnswer, type ChatAnswerProps } from '@/ui/answers/useChatAnswer';
import { useChatCards } from '@/ui/answers/useChatCards';
import { avatarImage } from '@/ui/avatarImage';
import { ConsultationHeader } from '@/ui/ConsultationHeader';
import { GridCell } from '@/ui/GridCell';
import { MemberChip } from '@/ui/members/MemberChip';
import { RadioRow } from '@/ui/RadioRow';
import { ScrollContainer } from '@/ui/ScrollContainer';
import { ThemedText } from '@/ui/ThemedText';
import { activityOf, itemsFor, type AfterCheckAnswers } from './afterCheck';

/** Asks how things went after a doctor's answer. */
export function AfterCheckQuestion({ route }: ScreenProps<'MedicalRecord/AfterCheckQuestion'>) {
  return <AfterCheck key={route.params.consultationId} {...route.params} />;
}

function AfterCheck({
  consultationId,
  patient,
  disease_pic,
}: ScreenProps<'MedicalRecord/AfterCheckQuestion'>['route']['params']) {
  const [answers, setAnswers] = useState<AfterCheckAnswers>({});
  const [isSending, send] = useSend(consultationId, answers);
  const index = Object.keys(answers).length;
  const chat = useChatCards(index, 'none');
  const items = itemsFor(answers);
  const isLast = index >= items.length - 1;

  return (
    <ChatPage
      isAnswered={index > 0}
      isBusy={isSending}
      header={
        <ConsultationHeader back statusBarColor="gray9" backgroundColor="gray9">
          <MemberChip member={patient} icon="others" />
        </ConsultationHeader>
      }
    >
      <ScrollContainer refScrollView={chat.scrollView} bottomButton={isLast ? 'm' : undefined}>
        <GridCell>
          <DiseaseTitle icon={avatarImage(disease_pic, 'others')}>アフターチェック</DiseaseTitle>
          <ChatCards chat={chat} questions={items} idOf={({ key }) => key} titleOf={({ text }) => text}>
            {({ key, text, ...question }, _, card) => (
              <>
                <QuestionRow>{text}</QuestionRow>
                <TextAnswer
                  {...card}
                  {...question}
                  color="primary"
                  answer={answers[key] ? { ...noAnswer, freeText: answers[key] } : undefined}
                  onSubmit={({ freeText }) => setAnswers((held) => ({ ...held, [key]: freeText }))}
                />
              </>
            )}
          </ChatCards>
        </GridCell>
      </ScrollContainer>
      {isLast && (
        <ChatSendBar isLoading={isSending} onPress={send}>
          この内容で送信する
        </ChatSendBar>
      )}
    </ChatPage>
  );
}

interface TextAnswerProps extends ChatAnswerProps {
  options?: string[];
  placeholder?: string;
}

/** One of some texts, or what is typed */
function TextAnswer({ options, placeholder, ...chat }: TextAnswerProps) {
  const { freeText, change, card } = useChatAnswer(chat);
  return (
    <AnswerCard
      {...card}
      canAnswer={freeText !== ''}
      summary={
        <ThemedText color="white" weight={options ? 'bold' : 'normal'}>
          {freeText}
        </ThemedText>
      }
    >
      {options ? (
        options.map((option) => (
          <RadioRow key={option} isActive={option === freeText} onPress={() => change({ freeText: option })}>
            {option}
          </RadioRow>
        ))
      ) : (
        <FreeCommentInput
          disableLabel
          placeholder={placeholder}
          onChangeText={(text) => change({ freeText: text.trim() && text })}
        />
      )}
    </AnswerCard>
  );
}

function useSend(consultationId: number, answers: AfterCheckAnswers) {
  const { token } = useAuth().state;
  const [isSending, run] = useBusy({
    screen: 'MedicalRecord/ConsultationRecord',
    params: { id: consultationId },
  });
  const send = () =>
    run(async () => {
      const activity = activityOf(consultationId, answers);
      notRefused(await tavroRailsApi.consultationActivity.postConsultationActivity(token, activity));
      showAlert(
        'TAVRO',
        'アフターチェックのご協力ありがとうございました。\nTAVROが健康の不安解消に、お役立て出来ていたら幸いです。',
      );
    }, goBack);
  return [isSending, send] as const;
}
