import { StyleSheet, View } from 'react-native';
import { goBack, type ScreenProps } from '@/app/navigation';
import { FloatingHeader } from '@/ui/FloatingHeader';
import { GradientButton } from '@/ui/GradientButton';
import { CouponUsedIcon } from '@/ui/icons/CouponIcon';
import { Screen } from '@/ui/Screen';
import { ScrollContainer } from '@/ui/ScrollContainer';
import { primaryTheme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import { Discount } from './Discount';

/** Tells that a store has taken the coupon. */
export function CouponUsedDetail({ route }: ScreenProps<'Consultation/CouponUsedDetail'>) {
  const { coupon } = route.params;
  return (
    <Screen background="gray9" header={<FloatingHeader back statusBarColor="gray9" />}>
      <ScrollContainer>
        <View style={styles.page}>
          <View style={styles.card}>
            <CouponUsedIcon />
            <View style={styles.discount}>
              <Discount amount={coupon.discount_amount} />
            </View>
          </View>
          <ThemedText size="l1" weight="bold" color="green2" align="center" accessibilityRole="header">
            クーポンを使用しました。
          </ThemedText>
          <GradientButton size="l" color="white" onPress={goBack}>
            クーポン一覧へ戻る
          </GradientButton>
        </View>
      </ScrollContainer>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { gap: 32, padding: 8 },
  card: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    padding: 16,
    borderRadius: primaryTheme.cornerRadius.l,
    backgroundColor: '#fff',
  },
  discount: { borderBottomWidth: 3, borderBottomColor: primaryTheme.color.green2 },
});
