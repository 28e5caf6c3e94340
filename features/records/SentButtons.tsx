import { useState } from 'react';
import { openRoute, replaceRoute } from '@/app/navigation';
import type { DiseaseType } from '@/app/stores/consultation';
import { usePatients } from '@/app/stores/patients';
import { useSchoolChecks } from '@/app/stores/schoolChecks';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { GradientButton } from '@/ui/GradientButton';
import { listedPatients } from '@/ui/members/listedPatients';
import { sharedTexts } from './texts';

interface Props {
  diseaseType: DiseaseType;
  /** Who was checked, where not every member can be */
  patientId?: number;
  isShowFuri?: boolean;
  children: string;
}

/** Where to go after a check: home, or on to another one, if the member could be checked when the screen opened. */
export function SentButtons({ diseaseType, patientId, isShowFuri, children }: Props) {
  const { toHome } = useScreenTexts(sharedTexts);
  const { patients } = usePatients().state;
  const { operationSettings } = useSchoolChecks().state;
  const [canGoOn] = useState(() => {
    const member = patients.filter(({ id }) => id === patientId);
    return !patientId || listedPatients(member, diseaseType, operationSettings).length > 0;
  });
  return (
    <>
      <GradientButton size="l" isShowFuri={isShowFuri} onPress={() => openRoute('Tab/HomeTab')}>
        {toHome}
      </GradientButton>
      {canGoOn && (
        <GradientButton
          size="l"
          color="white"
          isShowFuri={isShowFuri}
          onPress={() => replaceRoute('Consultation', { diseaseType })}
        >
          {children}
        </GradientButton>
      )}
    </>
  );
}
