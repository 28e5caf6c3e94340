declare module '@/app/routes' {
  interface Routes {
    'Profile/PointPurchase': undefined;
    'Consultation/PointPurchase': undefined;
    'Profile/PointHistory': undefined;
  }
}

export {};
