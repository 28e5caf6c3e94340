import { useAuth } from '@/app/stores/auth';
import { usePatients } from '@/app/stores/patients';
import { useToday } from '@/app/useReturn';
import { IMLocalized } from '@/i18n/IMLocalized';
import type { Position } from '@/platform/MapView';
import { ConsultationRequestCard } from './cards/ConsultationRequestCard';
import { HealthForecastCard } from './cards/HealthForecastCard';
import { HomeCard } from './cards/HomeCard';
import { HomeCouponCard } from './cards/HomeCouponCard';
import { NearbyHospitalsCard } from './cards/NearbyHospitalsCard';
import { OnlineMedicalConsultationCard } from './cards/OnlineMedicalConsultationCard';
import { PushPromptCard } from './cards/PushPromptCard';
import { SchoolCards } from './cards/SchoolCards';
import { PassportCard, PCRCard, TemperatureCard, VaccineCard, type CardsProps } from './cards/sharedCards';
import { SuperCityBannerCardNeruka, SuperCityBannerCardTowara } from './cards/SuperCityBannerCard';
import { useAllowsNotifications } from './useAllowsNotifications';

interface Props extends CardsProps {
  position?: Position | null;
  joinCity: (code: string) => void;
}

/** What the members of an ordinary account may use. */
export function FamilyCards({ position, joinCity, ...cards }: Props) {
  const { texts, diseaseList } = cards;
  const { super_city: city } = useAuth().state;
  const { patients } = usePatients().state;
  const allowsNotifications = useAllowsNotifications();
  const today = useToday();
  const partnerCities = patients.map(({ company_detail }) => company_detail?.neruka_towara_setting);
  const neruka = partnerCities.find((setting) => setting?.is_neruka)?.neruka_code;
  const towara = partnerCities.find((setting) => setting?.is_towara)?.towara_code;

  return (
    <>
      {allowsNotifications === false && (
        <PushPromptCard title={texts.noti_title_turn_on} description={texts.noti_msg_turn_on} />
      )}
      {city?.is_coupon && <HomeCouponCard title={texts.couponTitle} />}
      <ConsultationRequestCard />
      <SchoolCards key={today} {...cards} />
      {city && <OnlineMedicalConsultationCard />}
      {!city && neruka && <SuperCityBannerCardNeruka onSubscribe={() => joinCity(neruka)} />}
      {!city && towara && <SuperCityBannerCardTowara onSubscribe={() => joinCity(towara)} />}
      {patients.some(({ is_big_check }) => is_big_check) && (
        <HomeCard
          title={texts.mentalHealthTitle}
          description={texts.mentalHealthMessage}
          color="pink"
          picture="heart"
          isShowFuri={patients.some(
            ({ company_detail }) => company_detail?.is_ruby_mental_health_observation,
          )}
          goTo={{ screen: 'Consultation', params: { diseaseType: 'MentalCheck' } }}
          diseaseList={diseaseList}
        />
      )}
      {(city?.is_private_doctor || patients.some(({ is_private_doctor }) => is_private_doctor)) && (
        <HomeCard
          title={texts.familyDoctorTitle}
          description={texts.familyDoctorMessage}
          color="green2"
          picture="stethoscope"
          goTo={{ screen: 'FamilyDoctor/FamilyDoctorOnlineApprove' }}
          diseaseList={diseaseList}
        />
      )}
      <TemperatureCard {...cards} />
      {patients.some(({ is_home_visit }) => is_home_visit) && (
        <HomeCard
          title={texts.houseCallTitle}
          description={texts.houseCallTitleMessage}
          color={position ? 'primary' : 'gray3'}
          picture="homeCare"
          goTo={{ screen: 'HouseCall' }}
          diseaseList={diseaseList}
        />
      )}
      <HealthForecastCard position={position} />
      <VaccineCard {...cards} />
      <PCRCard />
      <PassportCard {...cards} />
      {diseaseList.length > 0 && (
        <HomeCard
          title={IMLocalized('txt_stressCheck')}
          description={IMLocalized('txt_stressCheckDescription')}
          color="primary"
          picture="heartbeat"
          goTo={{ screen: 'Consultation', params: { diseaseType: 'StressCheck' } }}
          diseaseList={diseaseList}
        />
      )}
      <NearbyHospitalsCard currentLocation={position} />
    </>
  );
}
