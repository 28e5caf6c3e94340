import { get, post } from '../client/call';
import { factory } from '../client/factory';
import { tokenAlways, tokenIfGiven, tokenIfSet, type ApiEnvelope, type Token } from './rows';

export interface PointPackage {
  id: number;
  point: number;
  /** Yen on Android. */
  price: number;
  price_ios: number;
  product_id_android: string;
  /** The product in the iOS store. */
  uniq: string;
}

export interface PointHistoryDay {
  date: string;
  history: {
    id: number;
    created_at: string;
    /** Above 0 added, otherwise used. */
    referral_point: number;
    referral_text: string;
  }[];
}

export const PointPurchaseApiFactory = factory({
  /** On iOS the receipt goes along: the server has the store confirm it. */
  postPointPurchase: (token: Token, purchase: { point_id: number; receipt?: string }) =>
    post<ApiEnvelope & { total_points?: number }>('/point_purchases/point_purchase_iap', {
      headers: tokenAlways(token),
      body: { json: purchase },
      once: 'purchase',
    }),
  pointPurchaseList: (token: Token) =>
    get<ApiEnvelope<PointPackage[]>>('/point_lists', { headers: tokenIfSet(token) }),
  patientGetPointHistories: (token: Token) =>
    get<ApiEnvelope<PointHistoryDay[]>>('/user_referrals/point_histories', { headers: tokenIfSet(token) }),
});

export const UserReferralsApiFactory = factory({
  getPointHistories: (token: Token) =>
    get('/user_referrals/point_histories', { headers: tokenIfGiven(token) }),
  getUserReferrals: (token: Token) => get('/user_referrals', { headers: tokenIfGiven(token) }),
});
