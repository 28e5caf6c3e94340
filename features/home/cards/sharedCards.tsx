import type { DiseaseItem } from '@/api/rails/diseases';
import { IMLocalized } from '@/i18n/IMLocalized';
import { HomeCard } from './HomeCard';
import { LinkCard } from './LinkCard';
import type { homeTexts } from './texts';

export interface CardsProps {
  texts: (typeof homeTexts)['ja'];
  /** The stress checks */
  diseaseList: DiseaseItem[];
}

export const TemperatureCard = ({ texts, diseaseList }: CardsProps) => (
  <HomeCard
    title={texts.temperatureTitle}
    description={texts.temperatureMessage}
    color="primary"
    picture="temperaturePlus"
    goTo={{ screen: 'Consultation', params: { diseaseType: 'BodyTemperatureCheck' } }}
    diseaseList={diseaseList}
  />
);

export const VaccineCard = ({
  texts,
  diseaseList,
  description = texts.vaccineDescription,
}: CardsProps & { description?: string }) => (
  <HomeCard
    title={texts.vaccineTitle}
    description={description}
    color="primary"
    picture="needle"
    goTo={{ screen: 'Consultation', params: { diseaseType: 'VaccineRecord' } }}
    diseaseList={diseaseList}
  />
);

export const PCRCard = () => (
  <LinkCard
    title={IMLocalized('txt_corona_inspection')}
    description={IMLocalized('txt_corona_pcr_test')}
    color="primary"
    picture="coronavirus"
    goTo={{ screen: 'Consultation', params: { diseaseType: 'PCRCheck' } }}
  />
);

export const PassportCard = ({ texts, diseaseList }: CardsProps) => (
  <HomeCard
    title={texts.healthPassportTitle}
    description={texts.healthPassportMessage}
    color="primary"
    picture="file"
    goTo={{ screen: 'Consultation', params: { diseaseType: 'HealthPassportScreen' } }}
    diseaseList={diseaseList}
  />
);
