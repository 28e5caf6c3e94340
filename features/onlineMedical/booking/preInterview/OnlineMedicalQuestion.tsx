import type { ScreenProps } from '@/app/navigation';
import { ChatCards } from '@/ui/answers/ChatCards';
import { DiseaseTitle } from '@/ui/answers/DiseaseTitle';
import { useSendButton, WithDrafts } from '@/ui/answers/drafts';
import { useChatCards } from '@/ui/answers/useChatCards';
import { Loading } from '@/ui/Loading';
import { useKeyboardShown } from '@/ui/useKeyboardHeight';
import { ButtonStrip, nextLabel } from '../../ButtonStrip';
import { MemberScreen } from '../../MemberScreen';
import { QuestionCardDispatcher } from './QuestionCardDispatcher';
import { usePreInterview } from './usePreInterview';

/** What the clinic wants to know before the visit: new questions one by one, an earlier interview as a whole. */
export function OnlineMedicalQuestion({ route }: ScreenProps<'OnlineMedical/OnlineMedicalQuestion'>) {
  const { questions, loading, answers, isEditing, isUnsaved, isSaving, answer, save } = usePreInterview(
    route.params?.isEditAppointment === true,
  );
  const isKeyboardShown = useKeyboardShown();
  const index = isEditing && questions ? questions.length : answers.length;
  const chat = useChatCards(index, 'any');
  const isDone = questions && index >= questions.length;

  return (
    <WithDrafts isAnswered={isUnsaved} isSending={isSaving}>
      <MemberScreen
        // An earlier interview is read from its start.
        refScrollView={isEditing ? undefined : chat.scrollView}
        isBusy={isSaving}
        footer={isDone && !isKeyboardShown && <NextStrip onPress={save} />}
      >
        {!questions ? (
          <Loading {...loading} />
        ) : (
          <>
            <DiseaseTitle icon="others">事前問診</DiseaseTitle>
            <ChatCards
              chat={chat}
              questions={questions}
              idOf={({ id }) => id}
              titleOf={({ question_text }) => question_text}
            >
              {(question, _, card) => {
                const { id, option_type: questionOptionType } = question;
                const held = answers.find((one) => one.id === id);
                return (
                  <QuestionCardDispatcher
                    {...card}
                    question={question}
                    answer={held}
                    isOpen={card.isOpen || !held}
                    onSubmit={(given) => answer({ ...given, id, questionOptionType })}
                  />
                );
              }}
            </ChatCards>
          </>
        )}
      </MemberScreen>
    </WithDrafts>
  );
}

function NextStrip({ onPress }: { onPress: () => unknown }) {
  const { isWaiting, ...button } = useSendButton(onPress);
  return (
    <ButtonStrip color={isWaiting ? 'disabled' : undefined} disabled={isWaiting} {...button}>
      {nextLabel}
    </ButtonStrip>
  );
}
