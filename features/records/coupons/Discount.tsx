import type { ColorToken } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';

/** What a coupon takes off the price. */
export const Discount = ({ amount, color = 'green2' }: { amount: number; color?: ColorToken }) => (
  <ThemedText weight="bold" color={color}>
    <ThemedText size="l6" weight="bold" color={color}>
      {amount}
    </ThemedText>
    円割引
  </ThemedText>
);
