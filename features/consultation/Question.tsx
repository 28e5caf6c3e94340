import { StyleSheet, View } from 'react-native';
import { QuestionTypeId } from '@/app/consultation/questions';
import type { ScreenProps } from '@/app/navigation';
import type { PlainRoute } from '@/app/routes';
import { useConsultation } from '@/app/stores/consultation';
import { useDayOfAnswers } from '@/app/useReturn';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { ChatCards } from '@/ui/answers/ChatCards';
import { ChatCounter, counterRoom } from '@/ui/answers/ChatCounter';
import { ChatPage } from '@/ui/answers/ChatPage';
import { ChatSendBar } from '@/ui/answers/ChatSendBar';
import { DiseaseTitle } from '@/ui/answers/DiseaseTitle';
import { consultTexts, submitTexts } from '@/ui/answers/texts';
import { noAnswer } from '@/ui/answers/useChatAnswer';
import { useChatCards } from '@/ui/answers/useChatCards';
import { avatarImage } from '@/ui/avatarImage';
import { ConsultationHeader } from '@/ui/ConsultationHeader';
import { GridCell } from '@/ui/GridCell';
import { Loading } from '@/ui/Loading';
import { ConsultationPatientChip } from '@/ui/members/ConsultationPatientChip';
import { ScrollContainer } from '@/ui/ScrollContainer';
import { SectionTitle } from '@/ui/SectionTitle';
import { Spinner } from '@/ui/Spinner';
import { convertDiseaseIdToDiseaseName } from './condition';
import { QuestionCard } from './QuestionCard';
import { isStressCheck } from './stressCheck';
import { announcedCards } from './temperatureCheck';
import { useFinish } from './useFinish';
import { isReview, useQuestionnaire } from './useQuestionnaire';

/** Questions that scroll on to "OK" when an option is tapped. */
const scrollingTypes: readonly number[] = [
  QuestionTypeId.oneOption,
  QuestionTypeId.severalDetails,
  QuestionTypeId.oneDetail,
];

const reopened = ['AskAgain', 'CheckDetail', '', undefined];

/** Asks a questionnaire card by card. */
export function Question(props: ScreenProps<'Consultation/Question'>) {
  const day = useDayOfAnswers();
  // A temperature that was left overnight isn't today's.
  const key = props.route.params.diseaseType === 'BodyTemperatureCheck' ? day : undefined;
  return <Questionnaire key={key} {...props} />;
}

function Questionnaire({ route }: ScreenProps<'Consultation/Question'>) {
  const { state } = useConsultation();
  const { previousScreenName, answers, disease_pic } = state;
  const { questionnaire, loading, index, isAnswered, updateChoices } = useQuestionnaire(route.params);
  const { isCheck, isSending, finish } = useFinish(questionnaire);
  const isReviewed = isReview(state);
  const chat = useChatCards(index, isReviewed ? 'none' : 'any');
  const back = reopened.includes(previousScreenName) || (`Consultation/${previousScreenName}` as PlainRoute);
  const cards = questionnaire?.shown ?? [];
  const kind = questionnaire?.kind;
  const sendLabel = useScreenTexts(isCheck ? submitTexts : consultTexts);
  const isDone = index >= cards.length;
  const isTemperatureCheck = kind === 'BodyTemperatureCheck';

  return (
    <ChatPage
      isAnswered={isAnswered}
      isBusy={isSending || state.isSending}
      header={
        <ConsultationHeader back={back} statusBarColor="gray9" backgroundColor="gray9">
          <ConsultationPatientChip icon="others" />
        </ConsultationHeader>
      }
    >
      {!questionnaire ? (
        <View style={styles.loading}>
          {loading.failure ? (
            <Loading failure={loading.failure} reload={loading.reload} />
          ) : (
            <Spinner size="large" color="#83BCE2" />
          )}
        </View>
      ) : (
        <>
          <ScrollContainer
            refScrollView={chat.scrollView}
            bottomButton={isDone && !isReviewed ? 'm' : undefined}
            bottomMargin={counterRoom}
          >
            <GridCell>
              <DiseaseTitle icon={avatarImage(disease_pic, 'others')}>
                {convertDiseaseIdToDiseaseName(state)}
              </DiseaseTitle>
              <ChatCards chat={chat} questions={cards} idOf={({ id }) => id} titleOf={({ title }) => title}>
                {(question, place, card) => (
                  <>
                    {!!question.header && (
                      <View style={styles.heading}>
                        <SectionTitle hasSquare={false} color="gray2" size="m3">
                          {question.header}
                        </SectionTitle>
                      </View>
                    )}
                    <QuestionCard
                      {...card}
                      // One that an earlier consultation left out can still be answered, unless that is only read.
                      isOpen={!isReviewed && (card.isOpen || !answers[place])}
                      answer={answers[place] ?? (isReviewed ? noAnswer : undefined)}
                      question={question}
                      isBodyTemperature={isTemperatureCheck}
                      isStressCheck={isStressCheck(kind)}
                      canSkip={!isCheck}
                      onSubmit={(answer) => updateChoices(place, answer)}
                      onTapOption={() => {
                        if (scrollingTypes.includes(question.question_type_id) && index <= place) {
                          chat.showOk(!isCheck);
                        }
                      }}
                    />
                  </>
                )}
              </ChatCards>
            </GridCell>
          </ScrollContainer>
          {!isReviewed &&
            (isDone ? (
              <ChatSendBar isLoading={isSending} onPress={finish}>
                {sendLabel}
              </ChatSendBar>
            ) : (
              <ChatCounter
                done={index + 1}
                of={isTemperatureCheck ? announcedCards(cards, questionnaire.all) : cards.length}
              />
            ))}
        </>
      )}
    </ChatPage>
  );
}

const styles = StyleSheet.create({
  loading: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  heading: { marginBottom: 8 },
});
