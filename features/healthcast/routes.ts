import type { ForecastExtractionItem } from '@/api/rails/healthForecast';

declare module '@/app/routes' {
  interface Routes {
    /** `params`: none until they have arrived */
    HealthForCaastDetailsModal: { params?: ForecastExtractionItem[] } | undefined;
  }
}
