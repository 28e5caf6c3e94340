import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { changed } from '@/api/client/changes';
import type { CouponMedicine } from '@/api/rails/coupons';
import { replaceRoute, type ScreenProps } from '@/app/navigation';
import { useCoupons } from '@/app/stores/coupons';
import { ConsultationHeader } from '@/ui/ConsultationHeader';
import { QrCode } from '@/ui/QrCode';
import { Screen } from '@/ui/Screen';
import { ScrollContainer } from '@/ui/ScrollContainer';
import { primaryTheme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import { MedicinePicture } from '../MedicinePicture';
import { endOf } from './coupon';
import { Discount } from './Discount';
import { similarMedicines } from './texts';

/** A coupon to hold up at the till; the store's scan turns the screen into the one that says so. */
export function CouponDetail({ route }: ScreenProps<'Consultation/CouponDetail'>) {
  const { coupon } = route.params;
  const { state, dispatch } = useCoupons();
  const isFocused = useIsFocused();
  const isScanned = state.scannedId === coupon.id;

  useEffect(() => {
    if (isScanned && isFocused) replaceRoute('Consultation/CouponUsedDetail', { coupon });
  }, [isScanned, isFocused, coupon]);

  // However it closes, the system's way back included, the lists underneath must not offer a used coupon.
  useEffect(
    () => () => {
      dispatch({ type: 'SCANNED' });
      void changed('coupon');
    },
    [dispatch],
  );

  return (
    <Screen
      background="gray9"
      header={
        <ConsultationHeader back statusBarColor="gray9" backgroundColor="gray9">
          <ThemedText weight="bold" accessibilityRole="header">
            クーポンが使用可能な店舗で、こちらの画面をお見せください。
          </ThemedText>
        </ConsultationHeader>
      }
    >
      <ScrollContainer>
        <View style={styles.page}>
          <View style={styles.card}>
            <ThemedText weight="bold" color="red3" align="center">
              {endOf(coupon)}
            </ThemedText>
            <QrCode value={coupon.coupon_code} size={141} label="クーポンのQRコード" />
          </View>
          <View style={styles.discount}>
            <Discount amount={coupon.discount_amount} />
          </View>
          <ThemedText color="red3" align="center" style={styles.notice}>
            {similarMedicines}
          </ThemedText>
          {coupon.medicines?.map((medicine) => (
            <CouponMedicineCard key={medicine.id} medicineItem={medicine} />
          ))}
        </View>
      </ScrollContainer>
    </Screen>
  );
}

function CouponMedicineCard({ medicineItem }: { medicineItem: CouponMedicine }) {
  const { name, medicine_image, medicine_company_name, similar_medicine } = medicineItem;
  return (
    <View style={styles.medicine}>
      <MedicinePicture picture={medicine_image} />
      <View style={styles.texts}>
        <ThemedText weight="bold" color="gray2">
          {name}
        </ThemedText>
        <ThemedText size="s3" color="gray4">
          {medicine_company_name}
        </ThemedText>
        <ThemedText size="s3" color="gray4">
          {similar_medicine}
        </ThemedText>
      </View>
    </View>
  );
}

const { l, m } = primaryTheme.cornerRadius;

const styles = StyleSheet.create({
  page: { padding: 8 },
  card: {
    alignItems: 'center',
    gap: 16,
    padding: 24,
    paddingBottom: 40,
    borderRadius: l,
    backgroundColor: '#fff',
  },
  discount: {
    alignSelf: 'center',
    marginTop: -24,
    paddingHorizontal: 32,
    borderTopLeftRadius: l,
    borderTopRightRadius: l,
    backgroundColor: '#F2F2F2',
  },
  notice: { marginVertical: 24 },
  medicine: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    marginBottom: 12,
    padding: 16,
    borderRadius: m,
    backgroundColor: '#fff',
  },
  texts: { flex: 1 },
});
