import type { DiseaseItem } from '@/api/rails/diseases';
import type { PatientOrganization } from '@/api/rails/patientModel';
import { openRoute } from '@/app/navigation';
import { PictureCard } from './PictureCard';
import { homeCarePicture } from './useStartFlow';

interface Props {
  texts: { healthConditionForHomeCareTitle: string; medicalConsultationForHomeCareTitle: string };
  organization: PatientOrganization;
  /** What the daily observation is about */
  diseaseList: DiseaseItem[];
  /** What people who are ill at home consult about; absent until it is loaded */
  homeCareList?: DiseaseItem[];
}

/** For people whom their organisation looks after while they are ill at home. */
export function HomeCareCards({ texts, organization, diseaseList, homeCareList }: Props) {
  const observe = () =>
    openRoute('Consultation', {
      diseaseType: 'HealthConditionCheck',
      parentDiseaseId: 0,
      disease_pic: '',
      diseaseName: texts.healthConditionForHomeCareTitle,
      diseaseList,
    });
  const consult = () =>
    openRoute('Consultation', {
      diseaseType: 'SubDiseaseSelect',
      parentDiseaseId: 0,
      disease_pic: homeCarePicture,
      diseaseName: 'コロナで自宅療養中',
      diseaseList: homeCareList,
    });

  return (
    <>
      {organization.home_patient_consultation && (
        <PictureCard
          title={texts.healthConditionForHomeCareTitle}
          color="red"
          picture="homeCare"
          onPress={observe}
        />
      )}
      {homeCareList && (
        <PictureCard
          title={texts.medicalConsultationForHomeCareTitle}
          color="primary"
          picture="comments"
          onPress={consult}
        />
      )}
    </>
  );
}
