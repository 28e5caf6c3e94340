import { StyleSheet, View } from 'react-native';
import type { RecommendedMedicine } from '@/api/rails/consultationDetail';
import { CardSurface } from '@/ui/CardSurface';
import { StatusBadge } from '@/ui/StatusBadge';
import { primaryTheme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import { MedicinePicture } from '../MedicinePicture';

/** The legal classes of medicines that need no prescription */
const classes: Partial<Record<number, string>> = { 1: '第一類医薬品', 2: '第二類医薬品', 3: '第三類医薬品' };

interface Props {
  content: RecommendedMedicine;
  onPress: () => void;
}

/** A medicine that the doctor recommends to buy. */
export function OtcMedicineRow({ content, onPress }: Props) {
  const { name, medicine_company_name, medicine_image, risk_factor = 0 } = content;
  return (
    <CardSurface activeOpacity={0.8} onPress={onPress} style={styles.card}>
      <View style={styles.panel}>
        <View style={styles.row}>
          <View style={styles.side}>
            <MedicinePicture picture={medicine_image} />
          </View>
          <View style={styles.texts}>
            <ThemedText weight="bold">{name}</ThemedText>
            <ThemedText size="s3" color="gray4">
              {medicine_company_name}
            </ThemedText>
            <ThemedText size="s3" color="gray4">
              {classes[risk_factor]}
            </ThemedText>
          </View>
        </View>
        <StatusBadge color="primary">薬局やネットで購入できます→</StatusBadge>
      </View>
    </CardSurface>
  );
}

const styles = StyleSheet.create({
  card: { marginBottom: 16, boxShadow: '0 1px 8px rgba(0, 0, 0, 0.15)' },
  panel: { borderRadius: primaryTheme.cornerRadius.m, overflow: 'hidden' },
  row: { flexDirection: 'row', paddingVertical: 16, paddingEnd: 16 },
  side: { width: 120, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1 },
});
