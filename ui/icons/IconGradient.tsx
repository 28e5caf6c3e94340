import { Defs, LinearGradient, Stop, type LinearGradientProps } from 'react-native-svg';

/** The brand's blue for icons. Its way from light to dark suits a drawing of 24 units. */
export function IconGradient(place: LinearGradientProps) {
  return (
    <Defs>
      <LinearGradient
        gradientUnits="userSpaceOnUse"
        x1={6.4098}
        y1={3.38779}
        x2={22.5359}
        y2={16.6714}
        {...place}
      >
        <Stop offset={0} stopColor="#83BCE2" />
        <Stop offset={0.4343} stopColor="#6EB0D5" />
        <Stop offset={0.7054} stopColor="#54A1C5" />
        <Stop offset={1} stopColor="#2F8CAE" />
      </LinearGradient>
    </Defs>
  );
}
