declare module '@/app/routes' {
  interface Routes {
    'HouseCall/HouseCall': undefined;
    /** Also over every other screen */
    HouseCallConfirmation: undefined;
  }
}

export {};
