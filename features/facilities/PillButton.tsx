import type { ComponentType } from 'react';
import { StyleSheet } from 'react-native';
import type { IconColor, IconProps } from '@/ui/icons/IconFrame';
import type { ColorToken } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import { Touchable } from '@/ui/Touchable';

interface Props {
  icon: ComponentType<IconProps>;
  iconColor?: IconColor;
  color?: ColorToken;
  disabled?: boolean;
  onPress: () => void;
  children: string;
}

/** One of several white buttons that share the width of their row. */
export function PillButton({
  icon: Icon,
  iconColor = 'gradient',
  color = 'primary',
  disabled,
  onPress,
  children,
}: Props) {
  return (
    <Touchable
      accessibilityLabel={children}
      activeOpacity={0.9}
      disabled={disabled}
      onPress={onPress}
      style={styles.pill}
    >
      <Icon size={20} color={disabled ? 'gray4' : iconColor} />
      <ThemedText weight="bold" size="m1" color={disabled ? 'gray4' : color} style={styles.label}>
        {children}
      </ThemedText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  pill: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 44,
    paddingHorizontal: 4,
    borderRadius: 22,
    backgroundColor: '#fff',
    boxShadow: '0 3px 5px rgba(0, 0, 0, 0.1)',
  },
  label: { flexShrink: 1 },
});
