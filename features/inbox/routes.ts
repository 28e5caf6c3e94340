import type { UserNotification } from '@/api/rails/notifications';

/** The notice as the inbox held it at the tap */
interface Notice {
  notificationDetail: UserNotification;
}

declare module '@/app/routes' {
  interface Routes {
    'Message/Inbox': undefined;
    'Message/Setting': undefined;
    'Message/MessageDetail': Notice;
    'Message/TemperatureDocument': Notice;
    'Message/MentalCheckNotify': Notice;
    'Message/CouponNotificationDetail': Notice;
    'Message/SpecialTermNotify': Notice;
  }
}
