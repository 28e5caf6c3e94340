import { useState } from 'react';
import { View } from 'react-native';
import { tavroRailsApi } from '@/api/rails';
import { goBack, type ScreenProps } from '@/app/navigation';
import { Refusal } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { ConsultationProvider } from '@/app/stores/consultation';
import { useBusy } from '@/app/useBusy';
import { showAlert } from '@/platform/alert';
import { AnswerCard } from '@/ui/answers/AnswerCard';
import { ChatPage } from '@/ui/answers/ChatPage';
import { DiseaseTitle } from '@/ui/answers/DiseaseTitle';
import { FreeCommentInput } from '@/ui/answers/FreeCommentInput';
import { QuestionRow } from '@/ui/answers/QuestionRow';
import { useChatScroll } from '@/ui/answers/useChatScroll';
import { avatarImage } from '@/ui/avatarImage';
import { BottomButtonBar } from '@/ui/BottomButtonBar';
import { ConsultationHeader } from '@/ui/ConsultationHeader';
import { GridCell } from '@/ui/GridCell';
import { MemberChip } from '@/ui/members/MemberChip';
import { RadioRow } from '@/ui/RadioRow';
import { ScrollContainer } from '@/ui/ScrollContainer';
import { ThemedText } from '@/ui/ThemedText';
import { activityOf, itemsFor, type AfterCheckAnswers } from './afterCheck';

/** Asks how things went after a doctor's answer. */
export function AfterCheckQuestion({ route }: ScreenProps<'AfterCheckQuestion'>) {
  return (
    // A notice may open this over a consultation, whose answers and member must stay as they are.
    <ConsultationProvider>
      <AfterCheck key={route.params.consultationId} {...route.params} />
    </ConsultationProvider>
  );
}

function AfterCheck({
  consultationId,
  patient,
  disease_pic,
}: ScreenProps<'AfterCheckQuestion'>['route']['params']) {
  const { scrollView, onNewCardLayout, scrollToNewCard } = useChatScroll();
  const [answers, setAnswers] = useState<AfterCheckAnswers>({});
  const [isSending, send] = useSend(consultationId, answers);
  const index = Object.keys(answers).length;
  const items = itemsFor(answers);
  const isLast = index >= items.length - 1;

  return (
    <ChatPage answered={index}>
      <ConsultationHeader back statusBarColor="gray9" backgroundColor="gray9">
        <MemberChip member={patient} icon="others" />
      </ConsultationHeader>
      <ScrollContainer header refScrollView={scrollView} bottomButton={isLast ? 'm' : undefined}>
        <GridCell>
          <DiseaseTitle icon={avatarImage(disease_pic, 'others')}>アフターチェック</DiseaseTitle>
          {items.slice(0, index + 1).map(({ key, text, ...answer }, place) => (
            <View key={key} onLayout={place === index ? onNewCardLayout : undefined}>
              <QuestionRow>{text}</QuestionRow>
              <Answer
                {...answer}
                onAnswer={(given) => {
                  setAnswers({ ...answers, [key]: given });
                  scrollToNewCard();
                }}
              />
            </View>
          ))}
        </GridCell>
      </ScrollContainer>
      {isLast && (
        <BottomButtonBar
          color="red"
          icon="comments"
          isActive
          animationEnabled={false}
          isLoading={isSending}
          onPress={send}
        >
          この内容で送信する
        </BottomButtonBar>
      )}
    </ChatPage>
  );
}

interface AnswerProps {
  options?: string[];
  placeholder?: string;
  onAnswer: (answer: string) => void;
}

/** Once given, an answer stays. */
function Answer({ options, placeholder, onAnswer }: AnswerProps) {
  const [answer, setAnswer] = useState('');
  return (
    <AnswerCard
      pencil="none"
      canAnswer={answer.trim() !== ''}
      onAnswer={() => onAnswer(answer)}
      summary={
        <ThemedText color="white" weight={options ? 'bold' : 'normal'}>
          {answer}
        </ThemedText>
      }
    >
      {options ? (
        options.map((option) => (
          <RadioRow key={option} isActive={option === answer} onPress={() => setAnswer(option)}>
            {option}
          </RadioRow>
        ))
      ) : (
        <FreeCommentInput disableLabel placeholder={placeholder} onChangeText={setAnswer} />
      )}
    </AnswerCard>
  );
}

function useSend(consultationId: number, answers: AfterCheckAnswers) {
  const { token } = useAuth().state;
  const [isSending, run] = useBusy();
  const send = () =>
    run(async () => {
      const activity = activityOf(consultationId, answers);
      const { data } = await tavroRailsApi.consultationActivity.postConsultationActivity(token, activity);
      if (data?.status === 0) throw new Refusal(data.message ?? '');
      showAlert(
        'TAVRO',
        'アフターチェックのご協力ありがとうございました。\nTAVROが健康の不安解消に、お役立て出来ていたら幸いです。',
      );
    }, goBack);
  return [isSending, send] as const;
}
