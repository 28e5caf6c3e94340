import { useIsFocused } from '@react-navigation/native';
import { useContext, useState, type ReactNode } from 'react';
import { ConsultationContext } from '@/app/stores/consultation';

/**
 * Every answer changes the consultation. A screen that others cover sees the change once it is back: to draw them all
 * anew takes a slow phone longer than the next card.
 */
export function KeptConsultation({ children }: { children: ReactNode }) {
  const isFocused = useIsFocused();
  const current = useContext(ConsultationContext);
  const [kept, setKept] = useState(current);
  if (isFocused && kept !== current) setKept(current);
  return <ConsultationContext value={isFocused ? current : kept}>{children}</ConsultationContext>;
}
