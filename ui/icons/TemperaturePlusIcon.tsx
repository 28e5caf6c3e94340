import { Path } from 'react-native-svg';
import { IconFrame, type IconProps } from './IconFrame';

interface Props extends IconProps {
  /** Draws the figure a little further right. */
  isTranslateX?: boolean;
}

export function TemperaturePlusIcon({ isTranslateX = false, ...props }: Props) {
  return (
    <IconFrame {...props} viewBox={isTranslateX ? '-3 0 24 24' : undefined}>
      <Path
        fillRule="evenodd"
        d="M4.72 16.44q.19-2.06 1.68-3.41v-7.43q0-1.49 1.05-2.55q1.06-1.05 2.55-1.05q1.49 0 2.55 1.05q1.05 1.06 1.05 2.55v7.43q1.49 1.35 1.68 3.41q.21 2.33-1.37 4.06q-1.57 1.72-3.91 1.72q-2.34 0-3.91-1.72q-1.58-1.73-1.37-4.06zM18.5 4v1.4h1.4a.9.9 0 0 1 .9.9a.9.9 0 0 1 -.9.9h-1.4v1.4a.9.9 0 0 1 -.9.9a.9.9 0 0 1 -.9-.9v-1.4h-1.4a.9.9 0 0 1 -.9-.9a.9.9 0 0 1 .9-.9h1.4v-1.4a.9.9 0 0 1 .9-.9a.9.9 0 0 1 .9.9zM8.4 13.5a1 1 0 0 1 -.4.8q-1.15.88-1.29 2.33q-.13 1.45.85 2.52q.98 1.07 2.44 1.07q1.46 0 2.44-1.07q.98-1.07.85-2.52q-.14-1.45-1.29-2.33a1.01 1.01 0 0 1 -.4-.8v-7.9q0-.66-.47-1.13q-.47-.47-1.13-.47q-.66 0-1.13.47q-.47.47-.47 1.13v7.9zM8.66 15.56a1.9 1.9 0 0 1 .54-.38v-5.68a.8.8 0 0 1 .8-.8a.8.8 0 0 1 .8.8v5.68a1.89 1.89 0 0 1 .54.38a1.9 1.9 0 0 1 .56 1.34a1.9 1.9 0 0 1 -.56 1.34a1.9 1.9 0 0 1 -1.34.56a1.9 1.9 0 0 1 -1.34-.56a1.9 1.9 0 0 1 -.56-1.34a1.9 1.9 0 0 1 .56-1.34z"
      />
    </IconFrame>
  );
}
