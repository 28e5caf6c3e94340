import Svg, { Circle, Path } from 'react-native-svg';

/** The doctor's side of the chat, beside each question. */
export function QuestionIcon({ size }: { size: number }) {
  return (
    <Svg width={size} height={size} viewBox="0 0 40 40">
      <Circle cx={20} cy={20} r={20} fill="#54a1c5" />
      <Path
        d="M20 8.5c-6.6 0-12 4.5-12 10.1 0 3.2 1.8 6.1 4.6 7.9l-.9 4.6 5-2.7c1 .2 2.1.3 3.3.3 6.6 0 12-4.5 12-10.1S26.6 8.5 20 8.5z"
        fill="#fff"
      />
      <Path
        d="M17.1 16.2a3 3 0 1 1 4.5 2.7c-1.1.6-1.6 1.1-1.6 2.1"
        fill="none"
        stroke="#54a1c5"
        strokeWidth={2.2}
        strokeLinecap="round"
      />
      <Circle cx={20} cy={24.2} r={1.4} fill="#54a1c5" />
    </Svg>
  );
}
