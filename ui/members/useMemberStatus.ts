import dayjs from 'dayjs';
import { useCallback, useEffect, useState } from 'react';
import { tavroRailsApi } from '@/api/rails';
import type { CouponStatusEntry } from '@/api/rails/coupons';
import type { LastAnswer } from '@/api/rails/schoolHealthCheck';
import { localeTime } from '@/app/helpers/localeDates';
import { load, type WhileWanted } from '@/app/load';
import { useAuth } from '@/app/stores/auth';
import { useConsultation } from '@/app/stores/consultation';
import { useReload } from '@/app/useReload';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { kv } from '@/platform/kv';
import { patientListTexts } from './patientTexts';

/** What the running flow tells about a member in the list; `calls` when there is something to do. */
export interface MemberStatus {
  text: string;
  calls: boolean;
}

/** `statusOf` tells a member's status; there is none until the statuses that the list waits for have been loaded. */
export function useMemberStatus() {
  const texts = useScreenTexts(patientListTexts);
  const { token } = useAuth().state;
  const { diseaseType, flagUpdateCouponList } = useConsultation().state;
  const [contacts, setContacts] = useState<LastAnswer[]>();
  const [coupons, setCoupons] = useState<CouponStatusEntry[]>();
  const isSchoolCheck = diseaseType === 'StudentCheck' || diseaseType === 'StudentHeartAndHealth';
  const isCouponList = diseaseType === 'CouponList';

  const loadContacts = useCallback(
    async (whileWanted: WhileWanted) => {
      const { status, data } = await whileWanted(tavroRailsApi.schoolHealthCheck.getHealthCheckStatus(token));
      setContacts((held = []) => (status === 200 ? (data.last_answered_at ?? []) : held));
    },
    [token],
  );
  const { hasFailed, reload } = useReload(loadContacts);

  useEffect(() => {
    if (!isSchoolCheck) return;
    // The home screen reminds of the check until then.
    kv.set('school_check_tapped', 'true').catch(() => {});
    return reload();
  }, [diseaseType, isSchoolCheck, reload]);

  useEffect(() => {
    if (!isCouponList) return;
    return load(async (whileWanted) => {
      const { status, data } = await whileWanted(tavroRailsApi.couponList.getCouponStatusPatientList(token));
      const isRead = status === 200 && data.status === 1;
      setCoupons((held = []) => (isRead ? (data.result?.patients ?? []) : held));
    });
  }, [token, isCouponList, flagUpdateCouponList]);

  const contactOf = (patientId: number): MemberStatus => {
    const at = contacts?.find((contact) => contact.patient_id === patientId)?.last_answered_at;
    return at && dayjs(at).isSame(dayjs(), 'day')
      ? { text: `${localeTime(at)} ${texts.txtContacted}`, calls: false }
      : { text: texts.txtNoContact, calls: true };
  };
  const couponsOf = (patientId: number): MemberStatus | undefined => {
    if (!isCouponList || !coupons) return undefined;
    const entry = coupons.find(({ id }) => id === patientId);
    const counts: [string, number][] = [
      [texts.txtUnused, entry?.coupon_unuse ?? 0],
      [texts.txtUsed, entry?.coupon_used ?? 0],
      [texts.txtExpired, entry?.coupon_expired ?? 0],
    ];
    return counts.some(([, count]) => count > 0)
      ? { text: counts.map((pair) => pair.join('：')).join(' / '), calls: true }
      : { text: texts.txtNoCoupon, calls: false };
  };
  const statusOf = isSchoolCheck ? contacts && contactOf : couponsOf;
  return { statusOf, hasFailed, reload };
}
