import type { ScreenProps } from '@/app/navigation';
import { avatarImage } from '@/ui/avatarImage';
import { ShadowAvatar } from '@/ui/ShadowAvatar';
import { FacilityInfo } from './FacilityInfo';
import { FacilityPage } from './FacilityPage';

export function HospitalDetail({ route }: ScreenProps<'HospitalDetail'>) {
  const { hospital } = route.params;
  return (
    <FacilityPage
      picture={<ShadowAvatar size={106} image={avatarImage(hospital.hospital_img, 'hospital')} />}
      name={hospital.hospital_name}
    >
      <FacilityInfo
        name={hospital.hospital_name}
        address={hospital.address}
        tel={hospital.contact_number}
        website={hospital.web_link}
        remarks={hospital.remarks ?? ''}
        hours={[hospital.businessday_start_time, hospital.businessday_end_time]}
      />
    </FacilityPage>
  );
}
