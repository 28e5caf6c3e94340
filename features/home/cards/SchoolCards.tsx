import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import type { DiseaseItem } from '@/api/rails/diseases';
import { usePatients } from '@/app/stores/patients';
import { useSchoolChecks } from '@/app/stores/schoolChecks';
import { atEachMoment } from '@/app/useReturn';
import { HeartAndHealthCard } from './HeartAndHealthCard';
import { HomeCard } from './HomeCard';
import { joinSchoolChecks, schoolChecksNow } from './schoolCards';
import type { homeTexts } from './texts';

interface Props {
  texts: (typeof homeTexts)['ja'];
  diseaseList: DiseaseItem[];
}

/** The daily checks of the members' schools; grey outside their hours. */
export function SchoolCards({ texts, diseaseList }: Props) {
  const { patients } = usePatients().state;
  const { operationSettings } = useSchoolChecks().state;
  const [{ contact, heartAndHealth }, setChecks] = useState(() => schoolChecksNow([]));

  // The hours begin while the app is open.
  useFocusEffect(
    useCallback(() => {
      const look = () => {
        const now = schoolChecksNow(patients, operationSettings);
        setChecks((before) => joinSchoolChecks(before, now));
      };
      look();
      return atEachMoment(look);
    }, [patients, operationSettings]),
  );

  return (
    <>
      {contact.isShown && (
        <HomeCard
          title={texts.txtSchoolTitle1}
          description={contact.isOpen ? texts.txtSchoolMessage1 : texts.txtSchoolDisableMessage}
          color={contact.isOpen ? 'red1' : 'gray3'}
          picture="note"
          disable={!contact.isOpen}
          isShowFuri={patients.some(({ company_detail }) => company_detail?.is_ruby_health_check)}
          goTo={{ screen: 'Consultation', params: { diseaseType: 'StudentCheck' } }}
          diseaseList={diseaseList}
        />
      )}
      {heartAndHealth.isShown && (
        <HeartAndHealthCard
          title={texts.txtHeartAndHealthTitle}
          description={texts.txtHeartAndHealthMessage}
          disableTip={texts.txtHeartAndHealthDisableTip}
          color="red1"
          picture="heartbeat"
          disable={!heartAndHealth.isOpen}
          isShowFuri={patients.some(
            ({ company_detail }) => company_detail?.is_ruby_communication_from_students,
          )}
          goTo={{ screen: 'Consultation', params: { diseaseType: 'StudentHeartAndHealth' } }}
          diseaseList={diseaseList}
        />
      )}
    </>
  );
}
