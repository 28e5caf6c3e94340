import type { MentalCheckRequest } from '@/api/rails/mentalCheck';

declare module '@/app/routes' {
  interface Routes {
    'Consultation/MentalCheck': undefined;
    'Consultation/MentalCheckChatbot': { mentalCheck: MentalCheckRequest; isShowFuri?: boolean };
    'Consultation/MentalExpiration': { title?: string; isShowFuri?: boolean } | undefined;
  }
}
