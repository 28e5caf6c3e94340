import { useState } from 'react';
import { Modal, StyleSheet, TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { SelectorItem } from '@/app/selectorItem';
import { useScreenTexts, type ScreenTexts } from '@/i18n/useScreenTexts';
import { Divider } from './Divider';
import { FuriText } from './FuriText';
import { primaryTheme } from './theme';
import { ThemedText } from './ThemedText';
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
  const { bottom } = useSafeAreaInsets();
  const [picked, setPicked] = useState(defaultValue);
  const [isTurning, setTurning] = useState(false);
  const languageTexts = useScreenTexts(wheelSheetTexts);
  const { answer, cancel } = texts ?? languageTexts;
  return (
    <Modal transparent animationType="fade" aria-label={title} onRequestClose={onCancel}>
      <View style={[styles.backdrop, { paddingBottom: bottom + 16 }]}>
        <View style={styles.card}>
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
            onSettle={(index) => {
              setPicked(items[index]);
              onTurn?.(items[index]);
            }}
            onTurning={setTurning}
          />
          <Divider />
          <TouchableOpacity
            style={styles.button}
            accessibilityRole="button"
            accessibilityLabel={answer}
            // Until the wheel rests, the entry picked before would be the answer.
            disabled={isTurning}
            onPress={() => picked && onAnswer(picked)}
          >
            <FuriText showFuri={isShowFuri} color="primary" align="center">
              {answer}
            </FuriText>
          </TouchableOpacity>
        </View>
        <TouchableOpacity
          style={[styles.card, styles.button]}
          accessibilityRole="button"
          onPress={() => onCancel()}
        >
          <ThemedText align="center">{cancel}</ThemedText>
        </TouchableOpacity>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    justifyContent: 'flex-end',
    gap: 8,
    padding: 16,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  card: { borderRadius: primaryTheme.cornerRadius.m, backgroundColor: primaryTheme.color.white },
  title: { padding: 16 },
  button: { height: 56, justifyContent: 'center' },
});
