import { createStack } from '@/ui/createStack';
import { CouponNotificationDetail } from './CouponNotificationDetail';
import { Inbox } from './Inbox';
import { MentalCheckNotify } from './MentalCheckNotify';
import { MessageDetail } from './MessageDetail';
import { NotificationSettingScreen } from './NotificationSettingScreen';
import { SpecialTermNotify } from './SpecialTermNotify';
import { TemperatureDocument } from './TemperatureDocument';

/** The inbox and the notices that it opens. */
export default createStack<'Message'>({
  Inbox,
  Setting: NotificationSettingScreen,
  MessageDetail,
  TemperatureDocument,
  MentalCheckNotify,
  CouponNotificationDetail,
  SpecialTermNotify: {
    component: SpecialTermNotify,
    options: { presentation: 'transparentModal', animation: 'fade' },
  },
});
