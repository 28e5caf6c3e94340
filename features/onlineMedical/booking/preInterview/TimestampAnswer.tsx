import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AnswerOption } from '@/api/rails/diseases';
import { useScreenTexts, type ScreenTexts } from '@/i18n/useScreenTexts';
import { AnswerCard } from '@/ui/answers/AnswerCard';
import { DateCells } from '@/ui/answers/DateCells';
import { dateWheelTitles, measureTexts } from '@/ui/answers/texts';
import { useChatAnswer, type ChatAnswerProps } from '@/ui/answers/useChatAnswer';
import { SelectorField } from '@/ui/SelectorField';
import { WheelSheet } from '@/ui/WheelSheet';
import { timestampText, timestampWheel, toTimestamp, withPick, type Place } from './timestamp';

interface Props extends ChatAnswerProps {
  /** Handed back with the time, which is the answer's text. */
  choices: readonly AnswerOption[];
}

const hourTitles: ScreenTexts<string> = {
  ja: measureTexts.ja.titleTime,
  en: 'Time selection',
  vi: measureTexts.vi.titleTime,
  hi: measureTexts.hi.titleTime,
  pt: measureTexts.pt.titleTime,
  zh: measureTexts.zh.titleTime,
  ar: measureTexts.ar.titleTime,
};

/** A day and its hour, from a wheel each for year, month, day and hour. */
export function TimestampAnswer({ choices, ...chat }: Props) {
  const dayTitles = useScreenTexts(dateWheelTitles);
  const hourTitle = useScreenTexts(hourTitles);
  const { freeText, change, submit, card } = useChatAnswer(chat);
  const [asked, setAsked] = useState<Place>();
  const time = toTimestamp(freeText);
  const hour = {
    labelInline: true,
    label: '時間',
    value: [{ label: time.hour, value: time.hour }],
    mode: 'picker',
  } as const;
  return (
    <>
      <AnswerCard
        {...card}
        canAnswer
        onAnswer={() => submit({ choices: [...choices], freeText: timestampText(time) })}
        summary={
          <View style={styles.cells}>
            <DateCells parts={time.day} />
            <SelectorField {...hour} disabled hideArrow style={styles.answered} />
          </View>
        }
      >
        <View style={styles.cells}>
          <DateCells parts={time.day} onPress={setAsked} />
          <SelectorField {...hour} onPress={() => setAsked(3)} />
        </View>
      </AnswerCard>
      {asked !== undefined && (
        <WheelSheet
          title={asked === 3 ? hourTitle : dayTitles[asked]}
          {...timestampWheel(time, asked)}
          isShowFuri={chat.isShowFuri}
          onAnswer={({ value }) => {
            change({ freeText: timestampText(withPick(time, asked, value)) });
            setAsked(undefined);
          }}
          onCancel={() => setAsked(undefined)}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({ cells: { gap: 8 }, answered: { opacity: 1 } });
