import type { DrugstoreCoupon, UsableDrugstore } from '@/api/rails/coupons';
import { daysAgo } from './time';

export type Coupon = DrugstoreCoupon & { patientId: number };

const coupon = (
  id: number,
  patientId: number,
  discount_amount: number,
  daysLeft: number,
  status = false,
) => ({
  id,
  patientId,
  coupon_code: `TAVRO-COUPON-${id}`,
  discount_amount,
  end_time: daysAgo(-daysLeft).toISOString(),
  status,
});

const cream = {
  drug_store_coupon: { name: 'みどり薬局' },
  medicines: [
    {
      id: 4101,
      name: 'アレルギー用かゆみ止めクリーム',
      medicine_company_name: 'みどり製薬',
      medicine_image: '/pictures/medicine.png',
      similar_medicine: '抗ヒスタミン外用薬',
    },
  ],
};

/** One that can be used, a used one and one that has expired. */
export const seedCoupons = (): Coupon[] => [
  { ...coupon(31, 601, 500, 30), ...cream },
  { ...coupon(32, 601, 300, 12, true), ...cream },
  coupon(33, 601, 200, -8),
];

export const couponStores: UsableDrugstore[] = [
  { id: 731, name: 'みどり薬局 三軒茶屋店', address_link: 'https://midori-yakkyoku.example/sangenjaya' },
  { id: 732, name: 'すみれ薬局' },
];
