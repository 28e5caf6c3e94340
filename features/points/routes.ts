declare module '@/app/routes' {
  interface Routes {
    PointPurchase: undefined;
    PointHistory: undefined;
  }
}

export {};
