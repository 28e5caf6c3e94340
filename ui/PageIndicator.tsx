import { StyleSheet, View } from 'react-native';
import { primaryTheme, type ColorToken } from './theme';

interface Props {
  pages: number;
  /** Counting from 1 */
  currentPage?: number;
  colorDot?: ColorToken;
  colorCurrentDot?: ColorToken;
}

export function PageIndicator({
  pages,
  currentPage,
  colorDot = 'gray5',
  colorCurrentDot = 'primary',
}: Props) {
  return (
    <View style={styles.row}>
      {Array.from({ length: pages }, (_, index) => (
        <View
          key={index}
          style={[
            styles.dot,
            { backgroundColor: primaryTheme.color[index + 1 === currentPage ? colorCurrentDot : colorDot] },
          ]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  dot: { width: 8, height: 8, borderRadius: 4, marginHorizontal: 3 },
});
