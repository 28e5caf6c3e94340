declare module '@/app/routes' {
  interface Routes {
    'Purchase/PointCashier': {
      /** The chosen price tier. */
      consultationPriceId?: number;
      designatedDoctorId?: number;
      /** The route that opened the checkout. */
      backTo?: string;
    };
  }
}

export {};
