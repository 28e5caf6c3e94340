import { useState } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

interface Props {
  axis?: 'horizontal' | 'vertical';
  dashGap?: number;
  dashLength?: number;
  dashThickness?: number;
  dashColor?: string;
  /** The length until the line has been laid out */
  width?: number;
  dashStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
}

export function DashedLine({
  axis = 'horizontal',
  dashGap = 6,
  dashLength = 6,
  dashThickness = 3,
  dashColor = 'white',
  width = 0,
  dashStyle,
  style,
}: Props) {
  const [length, setLength] = useState(width);
  const isHorizontal = axis === 'horizontal';
  const dash: ViewStyle = isHorizontal
    ? { width: dashLength, height: dashThickness, marginEnd: dashGap }
    : { width: dashThickness, height: dashLength, marginBottom: dashGap };
  return (
    <View
      style={[{ flexDirection: isHorizontal ? 'row' : 'column' }, style]}
      onLayout={({ nativeEvent: { layout } }) => setLength(isHorizontal ? layout.width : layout.height)}
    >
      {Array.from({ length: Math.ceil(length / (dashGap + dashLength)) }, (_, index) => (
        <View key={index} style={[dash, { flexShrink: 0, backgroundColor: dashColor }, dashStyle]} />
      ))}
    </View>
  );
}
