import { useState } from 'react';
import { View } from 'react-native';
import type { ScreenProps } from '@/app/navigation';
import { ChatPage } from '@/ui/answers/ChatPage';
import { DiseaseTitle } from '@/ui/answers/DiseaseTitle';
import { useChatScroll } from '@/ui/answers/useChatScroll';
import { Loading } from '@/ui/Loading';
import { useKeyboardShown } from '@/ui/useKeyboardShown';
import { ButtonStrip, nextLabel } from '../../ButtonStrip';
import { MemberScreen } from '../../MemberScreen';
import { QuestionCardDispatcher } from './QuestionCardDispatcher';
import { usePreInterview } from './usePreInterview';

/** What the clinic wants to know before the visit: new questions one by one, an earlier interview as a whole. */
export function OnlineMedicalQuestion({ route }: ScreenProps<'OnlineMedicalQuestion'>) {
  const { questions, loading, answers, isEditing, isSaving, answer, save } = usePreInterview(
    route.params?.isEditAppointment === true,
  );
  const { scrollView, onNewCardLayout, scrollToNewCard } = useChatScroll();
  const isKeyboardShown = useKeyboardShown();
  /** The id of the answered question that stands open again, or -1. */
  const [reopened, setReopened] = useState(-1);
  const index = answers.length;
  const isDone = questions && (isEditing || index >= questions.length);

  return (
    <ChatPage answered={index}>
      <MemberScreen
        refScrollView={scrollView}
        footer={
          isDone &&
          reopened === -1 &&
          !isKeyboardShown && (
            <ButtonStrip isLoading={isSaving} onPress={() => void save()}>
              {nextLabel}
            </ButtonStrip>
          )
        }
      >
        {!questions ? (
          <Loading {...loading} />
        ) : (
          <>
            <DiseaseTitle icon="others">事前問診</DiseaseTitle>
            {(isEditing ? questions : questions.slice(0, index + 1)).map((question, place) => {
              const held = answers.find(({ id }) => id === question.id);
              return (
                <View key={question.id} onLayout={place === index ? onNewCardLayout : undefined}>
                  <QuestionCardDispatcher
                    question={question}
                    defaultAnswer={held}
                    isOpen={!held || reopened === question.id}
                    onClickIsSentStatus={setReopened}
                    onSubmit={(given) => {
                      answer(given);
                      if (!held && !isEditing) scrollToNewCard();
                    }}
                  />
                </View>
              );
            })}
          </>
        )}
      </MemberScreen>
    </ChatPage>
  );
}
