declare module '@/app/routes' {
  interface Routes {
    SuperCityQrModal: undefined;
    SuperCityApproveModal: undefined;
  }
}

export {};
