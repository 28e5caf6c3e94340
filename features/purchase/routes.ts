declare module '@/app/routes' {
  interface Routes {
    'Consultation/PointCashier': {
      /** The chosen price tier. */
      consultationPriceId?: number;
      designatedDoctorId?: number;
    };
  }
}

export {};
