import { ScrollView, StyleSheet, View } from 'react-native';
import Svg, { G, Rect, Text } from 'react-native-svg';
import { CloseButton } from './CloseButton';
import { DialogWindow } from './DialogWindow';
import { primaryTheme } from './theme';
import { ThemedText } from './ThemedText';

/** Shows where on an insurance card the insurer's number stands. */
export function InsuranceNumberHelpModal({ onClose }: { onClose: () => void }) {
  return (
    <DialogWindow transparent animationType="slide" onRequestClose={onClose}>
      <ScrollView style={styles.backdrop} contentContainerStyle={styles.page}>
        <View style={styles.close}>
          <CloseButton onPress={onClose} />
        </View>
        <View style={styles.card}>
          <ThemedText size="m1" color="gray2">
            下の図の赤枠の番号を記載してください。加入されている保険の種類により、6桁か8桁の番号になります。
          </ThemedText>
          <SampleCard />
        </View>
      </ScrollView>
    </DialogWindow>
  );
}

const lines: [y: number, text: string][] = [
  [46, '記号　12345678　　番号　123'],
  [66, '氏名　　　　見本　太郎'],
  [84, '生年月日　　昭和60年4月1日'],
  [102, '資格取得　　平成20年4月1日'],
  [124, '事業所名称　見本株式会社'],
];

/** Beside a text from right to left, the drawing's words would run out of it. */
const leftToRight = { direction: 'ltr' } as const;

function SampleCard() {
  return (
    <Svg viewBox="0 0 311 197" style={[styles.sample, leftToRight]} aria-hidden>
      <Rect x={1} y={1} width={309} height={195} rx={10} fill="#fdf3e7" stroke="#e0c9a8" />
      <G fill="#4f4f4f" fontSize={11}>
        <Text x={16} y={22} fontSize={13} fontWeight="bold">
          健康保険被保険者証
        </Text>
        {lines.map(([y, text]) => (
          <Text key={y} x={16} y={y}>
            {text}
          </Text>
        ))}
        <Text x={16} y={152}>
          保険者番号
        </Text>
        {[...'01130012'].map((digit, index) => (
          <G key={index}>
            <Rect x={92 + index * 18} y={138} width={18} height={20} fill="#fff" stroke="#bdbdbd" />
            <Text x={101 + index * 18} y={152} textAnchor="middle">
              {digit}
            </Text>
          </G>
        ))}
        <Text x={16} y={178}>
          保険者名称　見本健康保険組合
        </Text>
      </G>
      <Rect x={88} y={134} width={152} height={28} rx={3} fill="none" stroke="#e8381b" strokeWidth={3} />
    </Svg>
  );
}

const styles = StyleSheet.create({
  backdrop: { backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  page: {
    flexGrow: 1,
    justifyContent: 'center',
    alignSelf: 'center',
    width: '100%',
    maxWidth: 512,
    gap: 8,
    padding: 16,
  },
  close: { alignSelf: 'flex-end' },
  card: { gap: 16, padding: 16, borderRadius: primaryTheme.cornerRadius.m, backgroundColor: '#fff' },
  sample: { width: '100%', aspectRatio: 311 / 197 },
});
