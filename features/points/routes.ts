declare module '@/app/routes' {
  interface Routes {
    'Profile/PointPurchase': undefined;
    'Purchase/PointPurchase': undefined;
    'Profile/PointHistory': undefined;
  }
}

export {};
