import { StyleSheet, View } from 'react-native';
import { FuriText } from './FuriText';
import { heading } from './heading';
import type { ColorToken } from './theme';

interface Props {
  children: string;
  color?: ColorToken;
  isShowFuri?: boolean;
}

/** A title between the buttons of a floating header. */
export function ChatHeaderTitle({ children, color, isShowFuri = false }: Props) {
  return (
    <View {...heading(children)} style={styles.area}>
      <FuriText
        text={children}
        color={color}
        size="m3"
        weight="bold"
        align="center"
        numberOfLines={2}
        showFuri={isShowFuri}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  // As high as the buttons beside it
  area: { flex: 1, minHeight: 42, alignItems: 'center', justifyContent: 'center' },
});
