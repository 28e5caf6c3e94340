declare module '@/app/routes' {
  interface Routes {
    Inbox: undefined;
    'Message/Setting': undefined;
    MessageDetail: object | undefined;
    TemperatureDocument: object | undefined;
    MentalCheckNotify: object | undefined;
    CouponNotificationDetail: object | undefined;
    SpecialTermNotify: object | undefined;
  }
}

export {};
