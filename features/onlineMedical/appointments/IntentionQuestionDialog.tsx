import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ask } from '@/app/ask';
import { useBusy } from '@/app/useBusy';
import { useIntentions } from '@/app/useIntentions';
import { useUnsavedQuestion } from '@/app/useUnsavedQuestion';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { CloseButton } from '@/ui/CloseButton';
import { IntentionQuestionField } from '@/ui/intentions/IntentionQuestionField';
import {
  hasContent,
  isChangedWish,
  lacksComment,
  toEntry,
  type ChangedWish,
} from '@/ui/intentions/intentionRules';
import { useSaveWishes } from '@/ui/intentions/useSaveWishes';
import { Loading } from '@/ui/Loading';
import { ThemedText } from '@/ui/ThemedText';
import { DialogCard } from '../DialogCard';
import { intentionTexts } from './texts';
import { useMarkMember } from './useMarkMember';

interface Props {
  /** Of the member whose appointment it is */
  patientId: number;
  onClose: () => void;
}

/** Where somebody wishes to spend the end of life is asked elsewhere. */
const askedElsewhere = 1;

/** Asks for a member's wishes for the care in old age. It is open while it is drawn. */
export function IntentionQuestionDialog({ patientId, onClose }: Props) {
  const texts = useScreenTexts(intentionTexts, 'lookup');
  const { questions: all, answers, loading } = useIntentions(patientId);
  const questions = answers && all?.filter(({ id }) => id !== askedElsewhere);
  const [changed, setChanged] = useState<Record<number, ChangedWish>>({});
  const [isBusy, run, isUnknown] = useBusy();
  const saveWishes = useSaveWishes();
  const markMember = useMarkMember(patientId);

  const answerTo = ({ id }: ChangedWish['question']) =>
    answers?.find(({ intention_question_id }) => intention_question_id === id);
  /** The others may have been changed elsewhere meanwhile. */
  const given = Object.values(changed).filter((wish) =>
    isChangedWish(wish, isUnknown ? undefined : toEntry(wish.question, answerTo(wish.question))),
  );
  const isChanged = given.length > 0;
  useUnsavedQuestion(isChanged, isBusy);
  const canSave = isChanged && !given.some(({ question, entry }) => lacksComment(question, entry));

  const save = () =>
    run(async () => {
      await saveWishes(patientId, given);
      if (given.some(({ entry }) => hasContent(entry))) void markMember();
      await ask(texts.successTitle, texts.successMsg, [{ text: texts.ok }]);
      onClose();
    });
  const close = async () => {
    const isSure =
      !isChanged ||
      (await ask(texts.cancelConfirmTitle, texts.cancelConfirmMsg, [
        { text: texts.no, style: 'cancel' },
        { text: texts.yes, style: 'destructive', value: true },
      ]));
    if (isSure) onClose();
  };
  return (
    <DialogCard
      visible
      label={heading}
      texts={texts}
      onCancel={() => void close()}
      onNext={canSave ? () => void save() : undefined}
      onClose={() => void close()}
      isBusy={isBusy}
      above={
        <View style={styles.close}>
          <CloseButton onPress={() => void close()} />
        </View>
      }
    >
      <ThemedText weight="bold" color="gray2">
        {heading}
      </ThemedText>
      <ThemedText size="s3" color="gray10" style={styles.note}>
        ※登録した「心肺蘇生の希望」「治療への希望」「人工的な水分・栄養補給」は、アプリ右上のメニュー→ユーザー管理→ユーザー選択→詳細プロフィール内の「心づもり」で、いつでも更新できます。
      </ThemedText>
      {questions ? (
        questions.map((question) => (
          <IntentionQuestionField
            key={question.id}
            question={question}
            entry={changed[question.id]?.entry ?? toEntry(question, answerTo(question))}
            savedAt={answerTo(question)?.created_at}
            onChange={(entry) => setChanged((before) => ({ ...before, [question.id]: { question, entry } }))}
          />
        ))
      ) : (
        <Loading {...loading} />
      )}
    </DialogCard>
  );
}

const heading = '以下の情報も可能であれば登録・更新をお願いします。';

const styles = StyleSheet.create({
  close: { alignSelf: 'flex-end', marginBottom: 12 },
  note: { marginTop: 8, marginBottom: 24 },
});
