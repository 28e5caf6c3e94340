import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useScreenTexts, type ScreenTexts } from '@/i18n/useScreenTexts';
import { BackArrowIcon } from './icons/BackArrowIcon';
import { ChevronRightIcon } from './icons/ChevronRightIcon';
import { primaryTheme } from './theme';
import { ThemedText } from './ThemedText';
import { Touchable } from './Touchable';

interface Props {
  /** The places of the rows in sight, and how many there are in all */
  range?: { first: number; last: number; total: number };
  /** Absent on the first page */
  showPrevious?: () => void;
  /** Absent on the last page */
  showNext?: () => void;
  /** A list of one page has no buttons, and not two that do nothing. */
  hidesIdle?: boolean;
}

const labels: ScreenTexts<{ previous: string; next: string }> = {
  ja: { previous: '前のページ', next: '次のページ' },
  en: { previous: 'Previous page', next: 'Next page' },
  vi: { previous: 'Trang trước', next: 'Trang sau' },
  hi: { previous: 'पिछला पृष्ठ', next: 'अगला पृष्ठ' },
  pt: { previous: 'Página anterior', next: 'Próxima página' },
  zh: { previous: '上一页', next: '下一页' },
  ar: { previous: 'الصفحة السابقة', next: 'الصفحة التالية' },
};

/** Turns the pages of a list. */
export function PageTurner({ range, showPrevious, showNext, hidesIdle = false }: Props) {
  const { previous, next } = useScreenTexts(labels);
  return (
    <View style={styles.row}>
      <ThemedText size="m1" color="gray3" style={styles.range}>
        {range && `${range.first} - ${range.last} | ${range.total}`}
      </ThemedText>
      {(!hidesIdle || showPrevious || showNext) && (
        <>
          <Turn label={previous} onPress={showPrevious}>
            <BackArrowIcon size={24} color={colorOf(showPrevious)} />
          </Turn>
          <Turn label={next} onPress={showNext}>
            <ChevronRightIcon size={30} color={colorOf(showNext)} />
          </Turn>
        </>
      )}
    </View>
  );
}

const colorOf = (isEnabled: unknown) => (isEnabled ? 'gradient' : '#bdbdbd');

interface TurnProps {
  label: string;
  onPress?: () => void;
  children: ReactNode;
}

const Turn = ({ label, onPress, children }: TurnProps) => (
  <Touchable accessibilityLabel={label} disabled={!onPress} onPress={onPress} style={styles.target}>
    <View style={[styles.disc, !onPress && styles.disabled]}>{children}</View>
  </Touchable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  range: { flex: 1 },
  target: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  disc: {
    width: 32,
    height: 32,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: primaryTheme.color.white,
  },
  disabled: { backgroundColor: primaryTheme.color.gray5 },
});
