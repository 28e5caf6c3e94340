import { Defs, LinearGradient, Stop } from 'react-native-svg';

/** The brand's blue for icons, in the units of the drawing that holds it. */
export function IconGradient({ id }: { id: string }) {
  return (
    <Defs>
      <LinearGradient
        id={id}
        gradientUnits="userSpaceOnUse"
        x1={6.4098}
        y1={3.38779}
        x2={22.5359}
        y2={16.6714}
      >
        <Stop offset={0} stopColor="#83BCE2" />
        <Stop offset={0.4343} stopColor="#6EB0D5" />
        <Stop offset={0.7054} stopColor="#54A1C5" />
        <Stop offset={1} stopColor="#2F8CAE" />
      </LinearGradient>
    </Defs>
  );
}
