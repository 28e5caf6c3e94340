import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconSelector, type IconType } from './IconSelector';
import { SizeBox } from './SizeBox';
import { textContent } from './textContent';
import type { ColorToken } from './theme';
import { ThemedText } from './ThemedText';
import { Touchable } from './Touchable';

interface Props {
  children?: ReactNode;
  color?: ColorToken;
  numberOfLines?: number;
  showRedRequirement?: boolean;
  trailingIcon?: IconType;
  onTrailingIconPress?: () => void;
}

/** The line above a form's input. */
export function FieldLabel({
  children,
  color = 'gray3',
  numberOfLines,
  showRedRequirement = false,
  trailingIcon,
  onTrailingIconPress,
}: Props) {
  return (
    <View style={[styles.row, trailingIcon && styles.bottom]}>
      <ThemedText size="m1" weight="bold" color={color} numberOfLines={numberOfLines} style={styles.text}>
        {children}
      </ThemedText>
      {trailingIcon && (
        <Touchable
          accessibilityLabel={textContent(children)}
          hitSlop={10}
          onPress={onTrailingIconPress}
          style={styles.icon}
        >
          <IconSelector type={trailingIcon} size={24} color="white" />
        </Touchable>
      )}
      <SizeBox width={4} />
      {showRedRequirement && <ThemedText color="red">*</ThemedText>}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginBottom: 8 },
  bottom: { alignItems: 'flex-end' },
  text: { flexShrink: 1 },
  icon: { marginStart: 4 },
});
