import { createStack } from '@/ui/createStack';
import { Placeholder } from '@/ui/Placeholder';

/** The inbox and the notices that it opens. */
export default createStack({
  Inbox: Placeholder,
  Setting: Placeholder,
  MessageDetail: Placeholder,
  TemperatureDocument: Placeholder,
  MentalCheckNotify: Placeholder,
  CouponNotificationDetail: Placeholder,
  SpecialTermNotify: Placeholder,
});
