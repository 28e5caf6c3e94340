import type { DiseaseLists } from '@/api/rails/diseases';
import { buildStressCheckList } from '@/app/consultation/stressCheckList';
import { useAuth } from '@/app/stores/auth';
import { usePatients } from '@/app/stores/patients';
import type { Position } from '@/platform/MapView';
import { HealthForecastCard } from './cards/HealthForecastCard';
import { HomeCareCards } from './cards/HomeCareCards';
import { NearbyHospitalsCard } from './cards/NearbyHospitalsCard';
import { PassportCard, PCRCard, TemperatureCard, VaccineCard } from './cards/sharedCards';
import type { homeTexts } from './cards/texts';
import { FamilyCards } from './FamilyCards';

interface Props {
  texts: (typeof homeTexts)['ja'];
  /** Absent until they are loaded: a card that offers them waits */
  diseaseLists?: DiseaseLists;
  /** Unknown at first, null when it can't be known */
  position?: Position | null;
  joinCity: (code: string) => void;
}

/** The home's cards in their order, which follows the organisation of the account's owner. */
export function HomeCards({ texts, diseaseLists, position, joinCity }: Props) {
  const { isVeltoUser } = useAuth().state;
  const organization = usePatients().state.patients[0]?.organization;
  const cards = { texts, diseaseList: buildStressCheckList(diseaseLists ?? {}) };

  if (isVeltoUser) {
    return (
      <>
        <TemperatureCard {...cards} />
        <VaccineCard {...cards} description={texts.vaccine_content_for_velto} />
      </>
    );
  }
  if (!organization?.health_check) {
    return <FamilyCards {...cards} position={position} joinCity={joinCity} />;
  }
  return (
    <>
      <HomeCareCards
        {...cards}
        organization={organization}
        homeCareList={
          diseaseLists &&
          (diseaseLists.general_disease_list?.find(({ id }) => id === 311)?.sub_diseases ?? [])
        }
      />
      <HealthForecastCard position={position} />
      <TemperatureCard {...cards} />
      <VaccineCard {...cards} />
      <PCRCard />
      <PassportCard {...cards} />
      <NearbyHospitalsCard currentLocation={position} />
    </>
  );
}
