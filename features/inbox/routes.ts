import type { UserNotification } from '@/api/rails/notifications';

/** The notice as the inbox held it at the tap */
interface Notice {
  notificationDetail: UserNotification;
}

declare module '@/app/routes' {
  interface Routes {
    Inbox: undefined;
    'Message/Setting': undefined;
    MessageDetail: Notice;
    TemperatureDocument: Notice;
    MentalCheckNotify: Notice;
    CouponNotificationDetail: Notice;
    SpecialTermNotify: Notice;
  }
}
