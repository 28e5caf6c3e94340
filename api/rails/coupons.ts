import { get } from '../client/call';
import { factory } from '../client/factory';
import { json, tokenIfGiven, type ApiEnvelope, type Id, type Token } from './rows';

export interface DrugstoreCoupon {
  id: number;
  /** Shown to the store as a QR code. */
  coupon_code: string;
  /** Yen. */
  discount_amount: number;
  end_time: string;
  /** Truthy once the coupon has been used. */
  status?: boolean | number | null;
  drug_store_coupon?: { name: string } | null;
  medicines?: CouponMedicine[];
}

export interface CouponMedicine {
  id: number;
  name: string;
  medicine_image?: string;
  medicine_company_name?: string;
  similar_medicine?: string;
}

export type UsableDrugstore = { id: number; name: string; address_link?: string };

/** How many coupons a member has in each state. */
export interface CouponStatusEntry {
  id: number;
  coupon_unuse: number;
  coupon_used: number;
  coupon_expired: number;
}

export const CouponListApiFactory = factory({
  getCouponList: (token: Token, patientId: Id | undefined, page: number, perPage: number) =>
    get<ApiEnvelope<{ coupons?: DrugstoreCoupon[]; drug_store_coupons?: UsableDrugstore[] }>>('/coupons', {
      query: [
        ['patient_id', patientId],
        ['page', page],
        ['per_page', perPage],
      ],
      headers: tokenIfGiven(token, json),
    }),
  getCouponStatusPatientList: (token: Token) =>
    get<ApiEnvelope<{ patients?: CouponStatusEntry[] }>>('/coupons/coupon_status_patient_list', {
      headers: tokenIfGiven(token, json),
    }),
});
