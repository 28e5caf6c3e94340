import { Path } from 'react-native-svg';
import { IconFrame, type IconProps } from './IconFrame';

/** The star of ratings. */
export function StarIcon({ isOutline = false, ...props }: IconProps & { isOutline?: boolean }) {
  return (
    <IconFrame {...props}>
      <Path
        {...(isOutline && { fill: 'none', stroke: props.color, strokeWidth: 1.5 })}
        d="M11.14 2.39Q12 0.4 12.86 2.39L15.29 8.07L21.44 8.63Q23.6 8.83 21.97 10.26L17.33 14.33L18.69 20.35Q19.17 22.47 17.31 21.36L12 18.2L6.69 21.36Q4.83 22.47 5.31 20.35L6.67 14.33L2.03 10.26Q0.4 8.83 2.56 8.63L8.71 8.07Z"
      />
    </IconFrame>
  );
}
