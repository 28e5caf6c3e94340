import { useIsFocused } from '@react-navigation/native';
import { useContext, useState, type ReactNode } from 'react';
import { ConsultationContext, type ConsultationState } from '@/app/stores/consultation';

/** What has a screen load anew, so that it is up to date when it is back. */
const news: (keyof ConsultationState)[] = [
  'flagUpdateSchoolHealthStatus',
  'flagUpdateCouponList',
  'couponIdScanned',
  'operationSettings',
];

/**
 * Every answer changes the consultation. A screen that others cover sees the change once it is back: to draw them all
 * anew takes a slow phone longer than the next card.
 */
export function KeptConsultation({ children }: { children: ReactNode }) {
  const isFocused = useIsFocused();
  const current = useContext(ConsultationContext);
  const [kept, setKept] = useState(current);
  const isFollowed = isFocused || news.some((key) => kept.state[key] !== current.state[key]);
  if (isFollowed && kept !== current) setKept(current);
  return <ConsultationContext value={isFollowed ? current : kept}>{children}</ConsultationContext>;
}
