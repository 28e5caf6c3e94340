import { hospitalInfo } from '@/app/facility';
import type { ScreenProps } from '@/app/navigation';
import { avatarImage } from '@/ui/avatarImage';
import { FacilityInfo } from '@/ui/FacilityInfo';
import { ShadowAvatar } from '@/ui/ShadowAvatar';
import { FacilityPage } from './FacilityPage';

export function HospitalDetail({ route }: ScreenProps<'Location/HospitalDetail'>) {
  const { hospital } = route.params;
  return (
    <FacilityPage
      picture={<ShadowAvatar size={106} image={avatarImage(hospital.hospital_img, 'hospital')} />}
      name={hospital.hospital_name}
    >
      <FacilityInfo {...hospitalInfo(hospital)} />
    </FacilityPage>
  );
}
