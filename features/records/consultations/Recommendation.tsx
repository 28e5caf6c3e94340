import type { ConsultationDetail } from '@/api/rails/consultationDetail';
import { fullName } from '@/api/rails/patientModel';
import { DescriptionText } from '@/ui/DescriptionText';
import { Touchable } from '@/ui/Touchable';
import { openDoctor } from './openDoctor';

interface Props {
  record: ConsultationDetail;
  /** What the doctor recommends */
  children: string;
}

/** Names the doctor who recommends something, as long as the doctor is with the service. */
export function Recommendation({ record, children }: Props) {
  const { doctor, is_deleted_doctor } = record.doctor_response ?? {};
  if (!doctor || is_deleted_doctor) return null;
  return (
    <Touchable onPress={() => openDoctor(record)}>
      <DescriptionText>{`**${fullName(doctor)} 先生** がおすすめする${children}`}</DescriptionText>
    </Touchable>
  );
}
