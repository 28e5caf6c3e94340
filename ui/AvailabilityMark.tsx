import { Path } from 'react-native-svg';
import type { SlotAvailability } from '@/app/helpers/slotAvailability';
import { IconFrame } from './icons/IconFrame';
import type { ColorToken } from './theme';

export const availabilityColor: Record<SlotAvailability, ColorToken> = {
  open: 'green1',
  filling: 'yellow1',
  almostFull: 'red1',
  full: 'gray10',
};

// A circle, a triangle in outline, a full triangle and a cross: told apart without their colours too.
const shapes: Record<SlotAvailability, string> = {
  open: 'M12 1a11 11 0 1 0 0 22a11 11 0 0 0 0-22zM12 5a7 7 0 1 1 0 14a7 7 0 0 1 0-14z',
  filling: 'M12 1L24 22H0zM12 9L6.9 18H17.1z',
  almostFull: 'M12 1L24 22H0z',
  full: 'M4 1L12 9L20 1L23 4L15 12L23 20L20 23L12 15L4 23L1 20L9 12L1 4z',
};

export function AvailabilityMark({ availability }: { availability: SlotAvailability }) {
  return (
    <IconFrame size={10} color={availabilityColor[availability]}>
      <Path fillRule="evenodd" d={shapes[availability]} />
    </IconFrame>
  );
}
