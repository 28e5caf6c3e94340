import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AnswerOption } from '@/api/rails/diseases';
import type { AnswerChoice } from '@/app/stores/consultation';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { SelectorField } from '@/ui/SelectorField';
import { WheelSheet } from '@/ui/WheelSheet';
import { AnswerCard } from './AnswerCard';
import { chatWheelOf, type ChatbotType } from './chatWheels';
import { measureTexts } from './texts';
import { useChatAnswer, type ChatAnswerProps } from './useChatAnswer';
import type { ValueItem } from './valueItems';

interface Props extends ChatAnswerProps {
  /** The rows, a value each */
  choices: readonly AnswerOption[];
  chatbotType: ChatbotType;
  /** Stands there before the first answer. */
  preset?: AnswerChoice[];
}

/** Measured values, from a wheel each. A picked value is the answer: there is no need for "OK". */
export function ChatPickerAnswer({ choices: rows, chatbotType, preset = [], ...chat }: Props) {
  const texts = useScreenTexts(measureTexts);
  const { choices, submit, card } = useChatAnswer(chat, { choices: preset });
  const [asked, setAsked] = useState<AnswerOption>();
  const wheel = asked && chatWheelOf(asked, chatbotType, texts.time);

  const labels: Partial<Record<number, string>> = { 1: texts.bodyTemperature, 2: texts.time };
  const wheelTitles: typeof labels = { 1: texts.titleTemperature, 2: texts.titleTime };
  const valueOf = (row: AnswerOption) =>
    choices.filter(({ id }) => id === row.id).map(({ title }) => ({ label: title, value: title }));
  const pick = (row: AnswerOption, { value, id: tempId }: ValueItem) => {
    setAsked(undefined);
    submit({ choices: [...choices.filter(({ id }) => id !== row.id), { ...row, title: value, tempId }] });
  };
  return (
    <>
      <AnswerCard
        {...card}
        canAnswer={choices.length > 0}
        summary={
          <View style={styles.values}>
            {rows
              .filter((row) => valueOf(row).length > 0)
              .map((row) => (
                <SelectorField
                  key={row.id}
                  labelInline
                  label={row.title}
                  value={valueOf(row)}
                  mode="picker"
                  screenName="parameterAnswer"
                  disabled
                  hideArrow
                  style={styles.value}
                />
              ))}
          </View>
        }
      >
        {rows.map((row) => (
          <SelectorField
            key={row.id}
            labelInline
            label={labels[row.id] ?? row.title}
            placeholder={`-${row.unit ?? ''}`}
            value={valueOf(row)}
            mode="picker"
            screenName="parameterAnswer"
            onPress={() => setAsked(row)}
          />
        ))}
      </AnswerCard>
      {wheel && (
        <WheelSheet
          {...wheel}
          title={wheelTitles[asked.id] ?? asked.title}
          isShowFuri={chat.isShowFuri}
          onAnswer={(item) => pick(asked, item)}
          onCancel={() => setAsked(undefined)}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  // A field leaves room below itself for the next one.
  values: { marginBottom: -12 },
  value: { opacity: 1, paddingHorizontal: 12 },
});
