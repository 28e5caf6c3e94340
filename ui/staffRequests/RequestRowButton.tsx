import { StyleSheet, View } from 'react-native';
import { CardSurface } from '@/ui/CardSurface';
import { FuriText } from '@/ui/FuriText';
import { ChevronRightIcon } from '@/ui/icons/ChevronRightIcon';
import { primaryTheme, type ColorToken } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import { HeartSquareIcon } from './HeartSquareIcon';

interface Props {
  title: string;
  color: ColorToken;
  disable: boolean;
  disableTitle: string;
  isShowFuri: boolean;
  onPress: () => void;
}

export function RequestRowButton({ title, color, disable, disableTitle, isShowFuri, onPress }: Props) {
  const shown = disable ? 'gray10' : color;
  return (
    <CardSurface
      accessibilityLabel={disable ? `${title} ${disableTitle}` : title}
      aria-disabled={disable}
      onPress={disable ? undefined : onPress}
      style={styles.row}
    >
      <HeartSquareIcon size={24} color={shown} />
      <View style={styles.title}>
        <FuriText color={shown} weight="medium" showFuri={isShowFuri}>
          {title}
        </FuriText>
      </View>
      {disable ? (
        <View style={styles.closed}>
          <ThemedText size="s3" color="gray2" align="center">
            {disableTitle}
          </ThemedText>
        </View>
      ) : (
        <ChevronRightIcon size={26} color={shown} />
      )}
    </CardSurface>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 56,
    paddingStart: 16,
    paddingEnd: 8,
    overflow: 'hidden',
  },
  title: { flex: 1, paddingVertical: 8 },
  closed: {
    alignSelf: 'stretch',
    justifyContent: 'center',
    maxWidth: '45%',
    marginEnd: -8,
    paddingHorizontal: 12,
    borderTopEndRadius: primaryTheme.cornerRadius.m,
    borderBottomEndRadius: primaryTheme.cornerRadius.m,
    backgroundColor: '#F9F9FA',
  },
});
