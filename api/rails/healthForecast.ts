import { get, path } from '../client/call';
import { factory } from '../client/factory';
import { json, tokenAlways, type ApiEnvelope, type Id, type Token } from './rows';

export interface HealthForecastData {
  school_data?: {
    city_name: string;
    /** One entry a day, oldest first: the share of pupils with a fever. */
    daily_temperature_average: { temperature_date: string; percentage: number | string }[];
  };
  top_consultations?: string[];
  covid19_infection?: { prefecture_id: number; prefecture_name: string };
}

/** Reports of one area, counted by the number of the disease. */
export interface DiseaseKeywordCount {
  today?: Record<number, number | undefined>;
  daybefore?: Record<number, number | undefined> | null;
  /** Set on the entry of the whole country. */
  country_id?: number | null;
  local_name: string;
}

export interface Prefecture {
  id: number;
  local_name: string;
  /** In English */
  global_name?: string;
}

export interface ForecastExtractionItem {
  id: number;
  title: string;
  contents: string;
  /** 1 on an item whose addresses lead to the source; some servers send it as text. */
  content_type: number | string;
}

/** "forcasts" and "Desease" are the server's spellings. */
export const HealthForcastApiFactory = factory({
  getPrefecture: (token: Token) =>
    get<ApiEnvelope<{ prefecture_list?: Prefecture[] }>>('/prefectures', {
      headers: tokenAlways(token, json),
    }),
  /** Prefecture 0 is the whole country. */
  getHealthForecastData: (token: Token, prefectureId: Id, numberOfDays: number, location: string) =>
    get<ApiEnvelope<HealthForecastData>>(
      prefectureId === 0 ? '/health_forcasts' : path`/health_forcasts/${prefectureId}`,
      {
        query: [
          ['location', location],
          ['number_of_days', numberOfDays],
        ],
        headers: tokenAlways(token, json),
      },
    ),
  /** The day as "YYYY/MM/DD". */
  getDeseaseCharts: (token: Token, prefectureIds: Id[], date: string, prefectureName: string) =>
    get<ApiEnvelope<DiseaseKeywordCount[]>>('/keyword_counts', {
      query: [
        ['prefecture_ids', prefectureIds.join(',')],
        ['current_prefecture_name', prefectureName],
        ['date', date],
      ],
      headers: tokenAlways(token, json),
    }),
  getModalExtractionDetails: (token: Token) =>
    get<ApiEnvelope<ForecastExtractionItem[]>>('health_forcasts/covid19_data_extraction_detail', {
      headers: tokenAlways(token, json),
    }),
});
