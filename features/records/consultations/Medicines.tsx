import { StyleSheet } from 'react-native';
import type { ConsultationDetail, RecommendedMedicine } from '@/api/rails/consultationDetail';
import { openRoute } from '@/app/navigation';
import { openOutside } from '@/app/openPage';
import { showAlert, type AlertButton } from '@/platform/alert';
import { SectionTitle } from '@/ui/SectionTitle';
import { ThemedText } from '@/ui/ThemedText';
import { CouponRow } from '../coupons/CouponRow';
import { OtcMedicineRow } from './OtcMedicineRow';
import { Recommendation } from './Recommendation';

/** The medicines that the doctor recommends to buy, with the coupon for them. */
export function Medicines({ record }: { record: ConsultationDetail }) {
  const medicines = record.doctor_response?.medicine ?? [];
  if (!medicines.length) return null;
  return (
    <>
      <SectionTitle hasSquare={false} color="gray3">
        おすすめの市販薬
      </SectionTitle>
      <Recommendation record={record}>ドラッグストアで購入できる市販薬</Recommendation>
      <ThemedText size="s3" color="gray3" style={styles.notice}>
        ※あくまでも一例です。医師が効能・効果を保証するものではありません。実際の服用に関しては薬剤師等に相談の上ご自身の責任で判断してください。
        <ThemedText size="s3" color="red">
          小児の市販薬については対象年齢を確認の上ご購入ください。
        </ThemedText>
      </ThemedText>
      {record.coupon && <CouponRow coupon={record.coupon} stores={record.drug_store_coupons} />}
      {medicines.map((medicine) => (
        <OtcMedicineRow key={medicine.id} content={medicine} onPress={() => offerPurchase(medicine)} />
      ))}
      <ThemedText size="s3" weight="bold" color="gray3" style={styles.notice}>
        ※第一類は薬剤師不在の場合はご購入いただくことができません。
      </ThemedText>
    </>
  );
}

function offerPurchase({ name, rakuten_link, amazon_link }: RecommendedMedicine) {
  const shop = (text: string, link?: string): AlertButton[] =>
    link ? [{ text, onPress: () => void openOutside(link) }] : [];
  showAlert(`${name}を購入`, undefined, [
    ...shop('楽天市場で購入する', rakuten_link),
    ...shop('Amazonで購入する', amazon_link),
    {
      text: 'お近くのドラッグストアで探す',
      onPress: () => openRoute('Location/SearchResult', { facilityType: 'drugstore' }),
    },
    { text: '閉じる', style: 'cancel' },
  ]);
}

const styles = StyleSheet.create({ notice: { marginBottom: 16 } });
