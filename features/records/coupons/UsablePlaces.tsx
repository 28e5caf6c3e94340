import type { UsableDrugstore } from '@/api/rails/coupons';
import { openPage } from '@/app/openPage';
import { link } from '@/ui/LinkedText';
import { ThemedText } from '@/ui/ThemedText';

interface Props {
  label: string;
  stores?: UsableDrugstore[];
}

/** The stores that take a coupon, each with its page. */
export const UsablePlaces = ({ label, stores = [] }: Props) => (
  <ThemedText size="s3" color="gray10">
    {label}
    {stores.flatMap(({ id, name, address_link }, index) => [
      index > 0 && ' 、 ',
      <ThemedText
        key={id}
        size="s3"
        color="primary"
        underline
        {...(address_link && link(() => void openPage(address_link)))}
      >
        {name}
      </ThemedText>,
    ])}
  </ThemedText>
);
