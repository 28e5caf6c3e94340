import { Path } from 'react-native-svg';
import { IconFrame, type IconProps } from '@/ui/icons/IconFrame';

/** A ticket with a dashed line to tear it by */
export function TicketIcon(props: IconProps) {
  return (
    <IconFrame {...props}>
      <Path
        fillRule="evenodd"
        d="M4 5h16a2 2 0 0 1 2 2v3a2 2 0 0 0 0 4v3a2 2 0 0 1 -2 2h-16a2 2 0 0 1 -2-2v-3a2 2 0 0 0 0-4v-3a2 2 0 0 1 2-2zM4 7v1.54a4 4 0 0 1 0 6.92v1.54h10v-2h2v2h4v-1.54a4 4 0 0 1 0-6.92v-1.54h-4v2h-2v-2zM14 11h2v2h-2z"
      />
    </IconFrame>
  );
}
