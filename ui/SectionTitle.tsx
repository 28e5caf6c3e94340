import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FuriText } from './FuriText';
import { Gradient } from './Gradient';
import { heading } from './heading';
import { textContent } from './textContent';
import type { ColorToken, FontSizeToken } from './theme';

interface Props {
  children?: ReactNode;
  /** The marker that reaches out to the container's left edge */
  hasSquare?: boolean;
  color?: ColorToken;
  size?: FontSizeToken;
  isShowFuri?: boolean;
}

export function SectionTitle({
  children,
  hasSquare = true,
  color = 'gray2',
  size = 'l1',
  isShowFuri = false,
}: Props) {
  const text = textContent(children);
  return (
    <View style={styles.row} {...heading(text)}>
      {hasSquare && <Gradient color="primary" style={styles.marker} />}
      <View style={styles.heading}>
        <FuriText text={text} weight="bold" color={color} size={size} showFuri={isShowFuri} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginBottom: 8 },
  marker: {
    width: 22,
    height: 32,
    borderTopEndRadius: 4,
    borderBottomEndRadius: 4,
    marginStart: -16,
    marginEnd: 11,
  },
  heading: { flex: 1 },
});
