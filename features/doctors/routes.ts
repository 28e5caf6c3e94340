declare module '@/app/routes' {
  interface Routes {
    /** `backTo`: the checkout that looks for a doctor */
    SearchCondition: { backTo?: string } | undefined;
    'Doctor/Profile': { id: number; isFavorite?: boolean };
  }
}

export {};
