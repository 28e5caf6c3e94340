import type { MentalCheckRequest } from '@/api/rails/mentalCheck';

declare module '@/app/routes' {
  interface Routes {
    MentalCheck: undefined;
    MentalCheckChatbot: { mentalCheck: MentalCheckRequest; isShowFuri?: boolean };
    MentalExpiration: { title?: string; isShowFuri?: boolean } | undefined;
  }
}
