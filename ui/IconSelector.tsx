import type { ComponentType } from 'react';
import { CapsuleIcon } from '@/ui/icons/CapsuleIcon';
import { CircleIcon } from '@/ui/icons/CircleIcon';
import { CloseIcon } from '@/ui/icons/CloseIcon';
import { CommentsIcon } from '@/ui/icons/CommentsIcon';
import { CoronavirusIcon } from '@/ui/icons/CoronavirusIcon';
import { DiseaseChartIcon } from '@/ui/icons/DiseaseChartIcon';
import { DizzyMehIcon } from '@/ui/icons/DizzyMehIcon';
import { FileIcon } from '@/ui/icons/FileIcon';
import { FireIcon } from '@/ui/icons/FireIcon';
import { HealthCheckIcon } from '@/ui/icons/HealthCheckIcon';
import { HeartbeatIcon } from '@/ui/icons/HeartbeatIcon';
import { HeartIcon } from '@/ui/icons/HeartIcon';
import { HomeCareIcon } from '@/ui/icons/HomeCareIcon';
import { HospitalIcon } from '@/ui/icons/HospitalIcon';
import type { IconProps } from '@/ui/icons/IconFrame';
import { InformationIcon } from '@/ui/icons/InformationIcon';
import { LockIcon } from '@/ui/icons/LockIcon';
import { MentalCheckIcon } from '@/ui/icons/MentalCheckIcon';
import { NeedleIcon } from '@/ui/icons/NeedleIcon';
import { NoteIcon } from '@/ui/icons/NoteIcon';
import { OnlineMedicalIcon } from '@/ui/icons/OnlineMedicalIcon';
import { OthersIcon } from '@/ui/icons/OthersIcon';
import { PlusGreenIcon } from '@/ui/icons/PlusGreenIcon';
import { PlusIcon } from '@/ui/icons/PlusIcon';
import { PointIcon } from '@/ui/icons/PointIcon';
import { QrcodeScanIcon } from '@/ui/icons/QrcodeScanIcon';
import { QuestionnaireIcon } from '@/ui/icons/QuestionnaireIcon';
import { SadSquintIcon } from '@/ui/icons/SadSquintIcon';
import { ScarIcon } from '@/ui/icons/ScarIcon';
import { ScheduleDisabledIcon } from '@/ui/icons/ScheduleDisabledIcon';
import { SearchIcon } from '@/ui/icons/SearchIcon';
import { SickIcon } from '@/ui/icons/SickIcon';
import { SlidersIcon } from '@/ui/icons/SlidersIcon';
import { StethoscopeIcon } from '@/ui/icons/StethoscopeIcon';
import { SwellingIcon } from '@/ui/icons/SwellingIcon';
import { TemperaturePlusIcon } from '@/ui/icons/TemperaturePlusIcon';
import { TrashCloseIcon } from '@/ui/icons/TrashCloseIcon';
import { TrashOpenIcon } from '@/ui/icons/TrashOpenIcon';
import { ArrowDownIcon, ArrowForwardIcon, ArrowUpIcon } from '@/ui/icons/TrendIcons';
import { TwoUsersIcon } from '@/ui/icons/TwoUsersIcon';
import { UserIcon } from '@/ui/icons/UserIcon';

export const icons = {
  comments: CommentsIcon,
  hospital: HospitalIcon,
  user: UserIcon,
  capsule: CapsuleIcon,
  fire: FireIcon,
  circle: CircleIcon,
  qrcodeScan: QrcodeScanIcon,
  plus: PlusIcon,
  plusGreen: PlusGreenIcon,
  file: FileIcon,
  heartbeat: HeartbeatIcon,
  heart: HeartIcon,
  temperaturePlus: TemperaturePlusIcon,
  healthCheck: HealthCheckIcon,
  point: PointIcon,
  slidersVAlt: SlidersIcon,
  others: OthersIcon,
  swelling: SwellingIcon,
  scar: ScarIcon,
  coronavirus: CoronavirusIcon,
  sadSquint: SadSquintIcon,
  dizzyMeh: DizzyMehIcon,
  sick: SickIcon,
  lock: LockIcon,
  multiply: CloseIcon,
  stethoscope: StethoscopeIcon,
  Search: SearchIcon,
  injectionNeedle: SearchIcon,
  needle: NeedleIcon,
  // Drawn at one unit per px, so only its upper left shows below 50 px.
  twoUsers: (props: IconProps) => <TwoUsersIcon {...props} viewBox="" />,
  trashClose: TrashCloseIcon,
  trashOpen: TrashOpenIcon,
  note: NoteIcon,
  questionnaire: QuestionnaireIcon,
  mentalCheck: MentalCheckIcon,
  homeCare: HomeCareIcon,
  arrowUp: ArrowUpIcon,
  arrowDown: ArrowDownIcon,
  arrowForward: ArrowForwardIcon,
  deseaseChart: DiseaseChartIcon,
  information: InformationIcon,
  onlineMedical: OnlineMedicalIcon,
  onlineMedicalScheduleDisable: ScheduleDisabledIcon,
} satisfies Record<string, ComponentType<IconProps>>;

export type IconType = keyof typeof icons;

interface Props extends IconProps {
  type?: IconType;
}

/** The icon of that name; nothing for a name that the set lacks. */
export function IconSelector({ type, color, size }: Props) {
  if (!type || !Object.hasOwn(icons, type)) return null;
  const Icon: ComponentType<IconProps> = icons[type];
  return <Icon color={color} size={size} />;
}
