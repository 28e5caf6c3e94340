import type { UserNotification } from '@/api/rails/notifications';

/** The notice as the inbox held it at the tap */
interface Notice {
  notificationDetail: UserNotification;
}

declare module '@/app/routes' {
  interface Routes {
    'Message/Inbox':
      | {
          /** Whoever comes for a notice that has just arrived finds it on the first page. */
          hasNew?: boolean;
          /** The member who answers the offer of an interview on a shared tablet */
          answeringId?: number;
        }
      | undefined;
    'Message/Setting': undefined;
    'Message/MessageDetail': Notice;
    'Message/TemperatureDocument': Notice;
    'Message/MentalCheckNotify': Notice;
    'Message/CouponNotificationDetail': Notice;
    'Message/SpecialTermNotify': Notice;
  }
}
