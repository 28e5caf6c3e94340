import { StyleSheet, View } from 'react-native';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { FuriText } from '@/ui/FuriText';
import { primaryTheme } from '@/ui/theme';
import { gradeTexts } from './texts';

/** One category's grade of two. */
export function ScoreBar({ isGood, isShowFuri }: { isGood: boolean; isShowFuri: boolean }) {
  const texts = useScreenTexts(gradeTexts, 'en');
  const halves = [
    { text: texts.favorable, isReached: isGood, color: primaryTheme.color.green },
    { text: texts.attention, isReached: !isGood, color: primaryTheme.color.yellow },
  ];
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={isGood ? texts.favorable : texts.attention}
      style={styles.bar}
    >
      {halves.map(({ text, isReached, color }) => (
        <View key={text} style={[styles.half, isReached && { backgroundColor: color }]}>
          <FuriText
            text={text}
            size="m1"
            weight="bold"
            color={isReached ? 'white' : 'gray4'}
            align="center"
            showFuri={isShowFuri}
          />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    borderRadius: primaryTheme.cornerRadius.s,
    backgroundColor: primaryTheme.color.gray6,
  },
  half: {
    flex: 1,
    justifyContent: 'center',
    padding: 8,
    borderRadius: primaryTheme.cornerRadius.s,
  },
});
