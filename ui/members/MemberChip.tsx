import { fullName, type PatientModel } from '@/api/rails/patientModel';
import { avatarImage } from '@/ui/avatarImage';
import type { IconType } from '@/ui/IconSelector';
import { PatientChip } from '@/ui/PatientChip';

interface Props {
  member?: Pick<PatientModel, 'profile_pic' | 'last_name' | 'first_name'>;
  /** Stands in for a missing picture. */
  icon?: IconType;
}

/** A member's picture and name, as the title of a screen. */
export function MemberChip({ member, icon = 'user' }: Props) {
  return (
    <PatientChip icon={avatarImage(member?.profile_pic, icon)}>
      {member ? ` ${fullName(member)}` : null}
    </PatientChip>
  );
}
