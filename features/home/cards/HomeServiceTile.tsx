import { StyleSheet, View } from 'react-native';
import { Gradient, type GradientPreset } from '@/ui/Gradient';
import { ChevronRightIcon } from '@/ui/icons/ChevronRightIcon';
import { IconSelector, type IconType } from '@/ui/IconSelector';
import { primaryTheme, type FontSizeToken } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import { Touchable } from '@/ui/Touchable';

interface Props {
  title: string;
  subtitle?: string;
  description?: string;
  color: GradientPreset;
  picture: IconType;
  lineHeight?: number;
  /** Wider margins at the sides */
  isStretch?: boolean;
  titleFontSize?: FontSizeToken;
  onPress: () => void;
}

/** Shares its row with the tiles beside it. */
export const HomeServiceTile = ({
  title,
  subtitle,
  description,
  color,
  picture,
  lineHeight = 16,
  isStretch = false,
  titleFontSize = 'm3',
  onPress,
}: Props) => (
  <Touchable
    accessibilityLabel={[title, subtitle, description].filter(Boolean).join(' ')}
    activeOpacity={0.86}
    onPress={onPress}
    style={styles.tile}
  >
    <Gradient color={color} style={[styles.face, isStretch && styles.wide]}>
      <View style={styles.picture}>
        <IconSelector type={picture} size={96} color="white" />
      </View>
      <View style={styles.texts}>
        <ThemedText color="white" weight="bold" size={titleFontSize}>
          {title}
        </ThemedText>
        {!!subtitle && (
          <ThemedText color="white" size="m1" lineHeight={lineHeight}>
            {subtitle}
          </ThemedText>
        )}
        {!!description && (
          <ThemedText color="white" weight="bold" size="m1" lineHeight={18}>
            {description}
          </ThemedText>
        )}
      </View>
      <View style={styles.chevron}>
        <ChevronRightIcon size={26} color="white" />
      </View>
    </Gradient>
  </Touchable>
);

const styles = StyleSheet.create({
  tile: { flex: 1, minHeight: 128 },
  face: {
    flexGrow: 1,
    flexDirection: 'row',
    paddingVertical: 16,
    paddingStart: 12,
    paddingEnd: 4,
    borderRadius: primaryTheme.cornerRadius.l,
    overflow: 'hidden',
  },
  wide: { paddingStart: 20, paddingEnd: 12 },
  picture: { position: 'absolute', end: 8, bottom: 8, opacity: 0.14 },
  texts: { flex: 1, gap: 4 },
  chevron: { alignSelf: 'center' },
});
