import type { UserNotification } from '@/api/rails/notifications';

/** The notice as the inbox held it at the tap */
interface Notice {
  notificationDetail: UserNotification;
}

declare module '@/app/routes' {
  interface Routes {
    /** Whoever comes for a notice that has just arrived finds it on the first page. */
    'Message/Inbox': { hasNew?: boolean } | undefined;
    'Message/Setting': undefined;
    'Message/MessageDetail': Notice;
    'Message/TemperatureDocument': Notice;
    'Message/MentalCheckNotify': Notice;
    'Message/CouponNotificationDetail': Notice;
    'Message/SpecialTermNotify': Notice;
  }
}
