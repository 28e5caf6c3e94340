import type {
  DiseaseKeywordCount,
  ForecastExtractionItem,
  HealthForecastData,
} from '@/api/rails/healthForecast';
import { daysAgo } from './time';

const names = `
北海道=Hokkaido 青森県=Aomori 岩手県=Iwate 宮城県=Miyagi 秋田県=Akita 山形県=Yamagata 福島県=Fukushima 茨城県=Ibaraki
栃木県=Tochigi 群馬県=Gunma 埼玉県=Saitama 千葉県=Chiba 東京都=Tokyo 神奈川県=Kanagawa 新潟県=Niigata 富山県=Toyama
石川県=Ishikawa 福井県=Fukui 山梨県=Yamanashi 長野県=Nagano 岐阜県=Gifu 静岡県=Shizuoka 愛知県=Aichi 三重県=Mie
滋賀県=Shiga 京都府=Kyoto 大阪府=Osaka 兵庫県=Hyogo 奈良県=Nara 和歌山県=Wakayama 鳥取県=Tottori 島根県=Shimane
岡山県=Okayama 広島県=Hiroshima 山口県=Yamaguchi 徳島県=Tokushima 香川県=Kagawa 愛媛県=Ehime 高知県=Kochi 福岡県=Fukuoka
佐賀県=Saga 長崎県=Nagasaki 熊本県=Kumamoto 大分県=Oita 宮崎県=Miyazaki 鹿児島県=Kagoshima 沖縄県=Okinawa
`;

export const prefectures = names
  .trim()
  .split(/\s+/)
  .map((entry, index) => {
    const [local_name = '', global_name] = entry.split('=');
    return { id: index + 1, local_name, global_name };
  });

const shares = [1.2, 1.6, 1.4, 2.1, 2.4, 2.2, 2.9];

/** Of a prefecture only the demo family's has pupils who report their temperature. */
export const forecastOf = (prefecture: number, days: number): HealthForecastData => ({
  top_consultations: ['風邪・発熱', '湿疹', '頭痛'],
  ...(prefecture === 13 && {
    school_data: {
      city_name: '世田谷区',
      daily_temperature_average: shares.slice(-days).map((percentage, index, shown) => ({
        temperature_date: daysAgo(shown.length - index)
          .toISOString()
          .slice(0, 10),
        percentage,
      })),
    },
    covid19_infection: { prefecture_id: 13, prefecture_name: '東京都' },
  }),
});

/** Reports by the number of the disease. Up to five are shown as "a few". */
export const nationwide: DiseaseKeywordCount = {
  country_id: 1,
  local_name: '全国',
  today: { 1: 214, 2: 96, 3: 71, 5: 38, 8: 22, 13: 6 },
  daybefore: { 1: 198, 2: 103, 3: 71, 5: 31, 8: 25, 13: 5 },
};

export const reportsOf = (local_name: string): DiseaseKeywordCount => ({
  country_id: null,
  local_name,
  today: { 1: 18, 2: 6, 3: 5, 8: 2 },
  daybefore: { 1: 14, 2: 9, 3: 5, 8: 1 },
});

export const extractionDetails: ForecastExtractionItem[] = [
  {
    id: 1,
    title: '学校の発熱者の割合',
    contents:
      '学校から報告された児童・生徒の体温をもとに集計しています。詳しくは https://forecast.example/ をご覧ください。',
    content_type: '1',
  },
  {
    id: 2,
    title: '感染流行クラウド',
    contents: '毎日の健康観察から病名を抽出し、報告の多い順に並べています。',
    content_type: '0',
  },
];
