import { StyleSheet, View } from 'react-native';
import type { DrugstoreCoupon, UsableDrugstore } from '@/api/rails/coupons';
import { ChevronRightIcon } from '@/ui/icons/ChevronRightIcon';
import { CouponIcon, CouponInactiveIcon } from '@/ui/icons/CouponIcon';
import { primaryTheme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import { Touchable } from '@/ui/Touchable';
import { classOf, openCoupon } from './coupon';
import { UsablePlaces } from './UsablePlaces';

/** The coupon that came with a doctor's answer. */
export function CouponRow({ coupon, stores }: { coupon: DrugstoreCoupon; stores?: UsableDrugstore[] }) {
  const couponClass = classOf(coupon);
  const amount = coupon.discount_amount ?? 0;
  return (
    <View style={styles.card}>
      <Touchable onPress={() => openCoupon(coupon)} style={styles.row}>
        {couponClass === 'usable' ? <CouponIcon /> : <CouponInactiveIcon />}
        <ThemedText weight="bold" style={styles.text}>
          お近くの薬局で使用可能な{amount}円分のクーポンが発行されました。
        </ThemedText>
        {couponClass !== 'expired' && <ChevronRightIcon size={22} color="#4f4f4f" />}
      </Touchable>
      {/* Beside the row's own touchable: a link inside a button is none to a screen reader. */}
      <View style={styles.places}>
        <UsablePlaces label="使える場所： " stores={stores} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    marginBottom: 16,
    padding: 12,
    borderRadius: primaryTheme.cornerRadius.m,
    backgroundColor: '#fff',
    boxShadow: '0 1px 8px rgba(0, 0, 0, 0.15)',
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  text: { flex: 1 },
  places: { marginStart: 80 },
});
