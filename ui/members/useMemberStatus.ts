import { useEffect } from 'react';
import { tavroRailsApi } from '@/api/rails';
import { isTodayInJapan } from '@/app/helpers/japanTime';
import { localeTime } from '@/app/helpers/localeDates';
import { answerOf, resultOf } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import type { DiseaseType } from '@/app/stores/consultation';
import { useNeeded } from '@/app/useNeeded';
import { useSharedTablet } from '@/app/useSharedTablet';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { kv } from '@/platform/kv';
import { patientListTexts } from './patientTexts';

/** What the running flow tells about a member in the list; `calls` when there is something to do. */
export interface MemberStatus {
  text: string;
  calls: boolean;
}

/** Gives the function that tells a member's status, once that is known: nobody has to wait for it to be chosen. */
export function useMemberStatus(diseaseType?: DiseaseType) {
  const texts = useScreenTexts(patientListTexts);
  const { token } = useAuth().state;
  const isSharedTablet = useSharedTablet();
  const isSchoolCheck = diseaseType === 'StudentCheck' || diseaseType === 'StudentHeartAndHealth';
  const isCouponList = diseaseType === 'CouponList';
  const { value: contacts } = useNeeded(
    isSchoolCheck ? diseaseType : undefined,
    ['check'],
    async () =>
      answerOf(await tavroRailsApi.schoolHealthCheck.getHealthCheckStatus(token)).last_answered_at ?? [],
  );
  const { value: coupons } = useNeeded(isCouponList || undefined, ['coupon'], async () => {
    const reply = await tavroRailsApi.couponList.getCouponStatusPatientList(token);
    return resultOf(reply).patients ?? [];
  });

  useEffect(() => {
    // Notes that the family has found the school's checks; nothing asks for it yet.
    if (isSchoolCheck) kv.set('school_check_tapped', 'true').catch(() => {});
  }, [isSchoolCheck]);

  const contactOf = (patientId: number): MemberStatus | undefined => {
    if (!contacts) return undefined;
    const at = contacts.find((contact) => contact.patient_id === patientId)?.last_answered_at;
    return at && isTodayInJapan(at)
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
  // There, nothing is told of a colleague before their password.
  if (isSharedTablet) return () => undefined;
  return isSchoolCheck ? contactOf : couponsOf;
}
