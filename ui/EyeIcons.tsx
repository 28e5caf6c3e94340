import Svg, { Circle, Path } from 'react-native-svg';

/** The typed password is readable. */
export function EyeOpenIcon() {
  return (
    <Svg width={24} height={16} viewBox="0 0 24 16">
      <Path
        d="M1.2 8C3.4 3.7 7.4 1 12 1s8.6 2.7 10.8 7c-2.2 4.3-6.2 7-10.8 7S3.4 12.3 1.2 8Z"
        fill="#fff"
        stroke="#2F8CAE"
        strokeWidth={1.8}
        strokeLinejoin="round"
      />
      <Circle cx={12} cy={8} r={3.6} fill="#2F8CAE" />
    </Svg>
  );
}

/** The typed password is hidden. */
export function EyeOffIcon() {
  return (
    <Svg width={24} height={24} viewBox="0 0 24 24">
      <Path
        d="M1.2 12C3.4 7.7 7.4 5 12 5s8.6 2.7 10.8 7c-2.2 4.3-6.2 7-10.8 7S3.4 16.3 1.2 12Z"
        fill="none"
        stroke="#828282"
        strokeWidth={1.8}
        strokeLinejoin="round"
      />
      <Circle cx={12} cy={12} r={3.6} fill="#828282" />
      <Path d="M20.8 4.9 5.3 20.4" stroke="#fff" strokeWidth={2.4} strokeLinecap="round" />
      <Path d="M19.6 3.4 4 19" stroke="#828282" strokeWidth={1.8} strokeLinecap="round" />
    </Svg>
  );
}
