import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FuriText } from '@/ui/FuriText';
import { Gradient, type GradientPreset } from '@/ui/Gradient';
import { ChevronRightIcon } from '@/ui/icons/ChevronRightIcon';
import { IconSelector, type IconType } from '@/ui/IconSelector';
import { primaryTheme, type FontSizeToken } from '@/ui/theme';
import { Touchable } from '@/ui/Touchable';

export interface PictureCardProps {
  title: string;
  description?: string;
  color: GradientPreset;
  /** Shimmers through the colour. */
  picture: IconType;
  /** Without a tap */
  disable?: boolean;
  isShowFuri?: boolean;
}

interface Props extends PictureCardProps {
  titleSize?: FontSizeToken;
  /** The description is as large as the title. */
  isEven?: boolean;
  /** What `children` say, for people who can't see the card */
  hint?: string;
  onPress: () => void;
  /** Under the description */
  children?: ReactNode;
}

/** A coloured card of the home that leads to a feature. */
export function PictureCard({
  title,
  description,
  color,
  picture,
  disable = false,
  isShowFuri = false,
  titleSize = 'l0',
  isEven = false,
  hint,
  onPress,
  children,
}: Props) {
  return (
    <Touchable
      accessibilityLabel={[title, description, hint].filter(Boolean).join(' ')}
      activeOpacity={0.86}
      disabled={disable}
      onPress={onPress}
    >
      <Gradient color={color} style={styles.card}>
        <View style={styles.picture}>
          <IconSelector type={picture} size={120} color="white" />
        </View>
        <View style={styles.texts}>
          <FuriText text={title} color="white" size={titleSize} weight="bold" showFuri={isShowFuri} />
          {!!description && (
            <FuriText
              text={description}
              color="white"
              size={isEven ? titleSize : 'm1'}
              weight={isEven ? 'bold' : 'normal'}
              showFuri={isShowFuri}
            />
          )}
          {children}
        </View>
        <ChevronRightIcon size={26} color="white" />
      </Gradient>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 128,
    padding: 20,
    paddingEnd: 12,
    borderRadius: primaryTheme.cornerRadius.l,
    overflow: 'hidden',
  },
  picture: { position: 'absolute', end: 28, opacity: 0.1 },
  texts: { flex: 1, gap: 8 },
});
