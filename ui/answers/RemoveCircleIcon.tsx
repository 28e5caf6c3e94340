import { Circle, Path } from 'react-native-svg';
import { IconFrame, type IconProps } from '@/ui/icons/IconFrame';

export function RemoveCircleIcon(props: IconProps) {
  return (
    <IconFrame {...props}>
      <Circle cx={12} cy={12} r={11} fill="#4F4F4F" stroke="#fff" strokeWidth={2} />
      <Path d="M8 8l8 8M16 8l-8 8" stroke="#fff" strokeWidth={2} strokeLinecap="round" />
    </IconFrame>
  );
}
