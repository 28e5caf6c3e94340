import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SelectorItem } from '@/app/selectorItem';
import { useScreenTexts, type ScreenTexts } from '@/i18n/useScreenTexts';
import { ChoiceSheet } from '@/ui/ChoiceSheet';
import { Divider } from './Divider';
import { FuriText } from './FuriText';
import { Wheel } from './Wheel';

interface Props<Item extends SelectorItem> {
  title: string;
  items: readonly Item[];
  /** The entry at which the wheel opens and that counts as picked until it is turned. */
  defaultValue?: Item;
  isShowFuri?: boolean;
  /** In place of the texts of the display language. */
  texts?: SheetTexts;
  onTurn?: (item: Item) => void;
  /** Not called while nothing is picked. */
  onAnswer: (item: Item) => void;
  onCancel: () => void;
}

interface SheetTexts {
  answer: string;
  cancel: string;
}

export const wheelSheetTexts: ScreenTexts<SheetTexts> = {
  ja: { answer: '回答する', cancel: 'キャンセル' },
  en: { answer: 'Answer', cancel: 'Cancel' },
  vi: { answer: 'Trả lời', cancel: 'Hủy' },
  hi: { answer: 'उत्तर दें', cancel: 'रद्द करें' },
  pt: { answer: 'Responder', cancel: 'Cancelar' },
  zh: { answer: '回答', cancel: '取消' },
  ar: { answer: 'إجابة', cancel: 'إلغاء' },
};

/** A sheet at the bottom of the screen that asks for one value on a wheel. It is open while it is drawn. */
export function WheelSheet<Item extends SelectorItem>({
  title,
  items,
  defaultValue,
  isShowFuri = false,
  texts,
  onTurn,
  onAnswer,
  onCancel,
}: Props<Item>) {
  const [picked, setPicked] = useState(defaultValue);
  const [isTurning, setTurning] = useState(false);
  const languageTexts = useScreenTexts(wheelSheetTexts);
  return (
    <ChoiceSheet
      label={title}
      texts={texts ?? languageTexts}
      isShowFuri={isShowFuri}
      // Until the wheel rests, the entry picked before would be the answer.
      disabled={isTurning}
      onAnswer={() => picked && onAnswer(picked)}
      onCancel={onCancel}
    >
      <View style={styles.title}>
        <FuriText showFuri={isShowFuri} color="gray3" align="center">
          {title}
        </FuriText>
      </View>
      <Divider />
      <Wheel
        accessibilityLabel={title}
        items={items}
        defaultIndex={Math.max(
          0,
          items.findIndex(({ value }) => value === defaultValue?.value),
        )}
        onSettle={(item) => {
          setPicked(item);
          onTurn?.(item);
        }}
        onTurning={setTurning}
      />
    </ChoiceSheet>
  );
}

const styles = StyleSheet.create({ title: { padding: 16 } });
