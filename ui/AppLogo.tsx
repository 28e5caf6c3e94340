import { useId } from 'react';
import Svg, { Defs, G, LinearGradient, Path, Stop } from 'react-native-svg';
import { IconGradient } from '@/ui/icons/IconGradient';

interface Props {
  width: number;
  height: number;
  /** The word mark stands beside the mark. */
  typo?: boolean;
}

const word = [
  'M69 .5H87V5.3H80.5V29.3H75.5V5.3H69Z',
  'M83 29.3 91.5 .5H96.5L105 29.3H99.8L98 23H90L88.2 29.3ZM91.3 18.4H96.7L94 8.6Z',
  'M100.6 .5H105.8L111.6 21.4 117.4 .5H122.6L114.1 29.3H109.1Z',
  'M126.4 .5H135.2A9 9 0 0 1 138.5 17.9L143.9 29.3H138.3L133.4 18.5H131.4V29.3H126.4ZM131.4 5.2V13.8H134.9A4.3 4.3 0 0 0 134.9 5.2Z',
  'M160.6 .5A14.4 14.4 0 1 1 160.6 29.3 14.4 14.4 0 1 1 160.6 .5ZM160.6 5.4A9.5 9.5 0 1 0 160.6 24.4 9.5 9.5 0 1 0 160.6 5.4Z',
];

/** The product's mark, two leaves facing each other, alone or with the name beside it. */
export function AppLogo({ width, height, typo = false }: Props) {
  const id = useId();
  return (
    <Svg
      width={width}
      height={height}
      viewBox={typo ? '0 0 175 30' : '0 0 60 30'}
      accessibilityRole="image"
      accessibilityLabel="TAVRO"
    >
      <Defs>
        <LinearGradient id={`${id}left`} x1="1" y1="1" x2="0" y2="0">
          <Stop offset="0" stopColor="#E8381B" />
          <Stop offset="1" stopColor="#EC5A42" />
        </LinearGradient>
      </Defs>
      <IconGradient id={`${id}right`} gradientUnits="objectBoundingBox" x1={0} y1={0} x2={1} y2={1} />
      <Path
        fill={`url(#${id}left)`}
        d="M14.25 0H14.25A14.25 14.25 0 0 1 28.5 14.25V26A4 4 0 0 1 24.5 30H14.25A14.25 14.25 0 0 1 0 15.75V14.25A14.25 14.25 0 0 1 14.25 0Z"
      />
      <Path
        fill={`url(#${id}right)`}
        d="M35.5 0H45.75A14.25 14.25 0 0 1 60 14.25V15.75A14.25 14.25 0 0 1 45.75 30H45.75A14.25 14.25 0 0 1 31.5 15.75V4A4 4 0 0 1 35.5 0Z"
      />
      {typo && (
        <G fill="#1A2F62" fillRule="evenodd">
          {word.map((letter) => (
            <Path key={letter} d={letter} />
          ))}
        </G>
      )}
    </Svg>
  );
}
