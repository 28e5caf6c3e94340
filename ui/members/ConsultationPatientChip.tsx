import { useConsultation } from '@/app/stores/consultation';
import type { IconType } from '@/ui/IconSelector';
import { MemberChip } from './MemberChip';

/** The title of a flow's screens: who it is for. */
export function ConsultationPatientChip({ icon }: { icon?: IconType }) {
  return <MemberChip member={useConsultation().state.patient} icon={icon} />;
}
