import { StyleSheet, View } from 'react-native';
import type { DrugstoreCoupon } from '@/api/rails/coupons';
import { DashedLine } from '@/ui/DashedLine';
import { CouponIcon, CouponInactiveIcon } from '@/ui/icons/CouponIcon';
import { primaryTheme, type ColorToken } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import { Touchable } from '@/ui/Touchable';
import { classOf, endOf, openCoupon, type CouponClass } from './coupon';
import { Discount } from './Discount';

/** A coupon on the list; the card names the first medicines that it is for. */
export function CouponCard({ couponItem }: { couponItem: DrugstoreCoupon }) {
  const { discount_amount, drug_store_coupon, medicines = [] } = couponItem;
  const couponClass = classOf(couponItem);
  const look = looks[couponClass];
  const isUsable = couponClass === 'usable';
  return (
    <Touchable
      activeOpacity={0.86}
      onPress={() => openCoupon(couponItem)}
      style={[styles.card, isUsable && styles.usable]}
    >
      <View style={styles.side}>
        {isUsable ? <CouponIcon /> : <CouponInactiveIcon />}
        <View style={[styles.chip, isUsable && styles.usable]}>
          <ThemedText size="s3" weight="bold" color={isUsable ? 'green2' : 'gray4'}>
            {look.state}
          </ThemedText>
        </View>
        <ThemedText size="s3" color="gray10" align="center">
          使用場所
        </ThemedText>
        <ThemedText size="s3" color="gray10" align="center">
          {drug_store_coupon?.name ?? '---'}
        </ThemedText>
      </View>
      <DashedLine axis="vertical" dashColor="#BDBDBD" dashThickness={1} style={styles.divider} />
      <View style={styles.main}>
        <ThemedText size="s3" weight="bold" color={look.date}>
          {couponClass === 'expired' ? '有効期限切れ' : endOf(couponItem)}
        </ThemedText>
        <View style={styles.discount}>
          <Discount amount={discount_amount} color={isUsable ? 'green2' : 'gray4'} />
        </View>
        {medicines.slice(0, 3).map(({ id, name }) => (
          <ThemedText key={id} size="s3" weight="bold" color="gray2" numberOfLines={1}>
            ・{name}
          </ThemedText>
        ))}
      </View>
    </Touchable>
  );
}

const looks: Record<CouponClass, { state: string; date: ColorToken }> = {
  usable: { state: '未使用', date: 'red3' },
  used: { state: '使用済', date: 'gray4' },
  expired: { state: '未使用', date: 'gray2' },
};

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    marginBottom: 16,
    padding: 12,
    borderWidth: 1,
    borderStartWidth: 6,
    borderColor: '#BDBDBD',
    borderRadius: primaryTheme.cornerRadius.m,
    backgroundColor: '#fff',
  },
  usable: { borderColor: primaryTheme.color.green2 },
  side: { width: 84, alignItems: 'center' },
  chip: {
    marginTop: -12,
    marginBottom: 8,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderColor: '#BDBDBD',
    borderRadius: 10,
    backgroundColor: '#fff',
  },
  divider: { marginHorizontal: 10, overflow: 'hidden' },
  main: { flex: 1 },
  discount: { alignItems: 'flex-end' },
});
