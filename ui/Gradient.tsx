import { LinearGradient, type LinearGradientProps } from 'expo-linear-gradient';
import { View } from 'react-native';

type Preset = Pick<LinearGradientProps, 'colors' | 'locations' | 'start' | 'end'>;

const fromTopLeft = { x: 0, y: 0 };
const toBottomRight = { x: 1, y: 1 };

function diagonal(
  colors: LinearGradientProps['colors'],
  locations: LinearGradientProps['locations'] = [0, 1],
): Preset {
  return { colors, locations, start: fromTopLeft, end: toBottomRight };
}

const fourStops = [0.22, 0.52, 0.7, 0.9] as const;

export const gradientPresets = {
  primary: diagonal(['#83bce2', '#6eb0d5', '#54a1c5', '#2f8cae'], fourStops),
  red: diagonal(['#EB8952', '#E46854']),
  red1: diagonal(['#E77453', '#D15936']),
  red4: diagonal(['#EC5A42', '#E8381B']),
  pink: diagonal(['#FC9AB8', '#EB6A90']),
  green: diagonal(['#6FCF97', '#6FCF97']),
  yellow: diagonal(['#E5BF00', '#E5BF00']),
  green2: diagonal(['#1AB759', '#1AB759']),
  green3: diagonal(['#169E4D', '#308CAE']),
  green4: diagonal(['#1AB759', '#169E4D']),
  gray2: diagonal(['#4f4f4f', '#4f4f4f']),
  gray3: diagonal(['#838383', '#838383']),
  gray4: diagonal(['#bdbdbd', '#bdbdbd']),
  gray5: diagonal(['#e0e0e0', '#e0e0e0']),
  gray6: diagonal(['#f2f2f2', '#f2f2f2']),
  gray9: diagonal(['#f8f8f8', '#f8f8f8']),
  white: diagonal(['#fff', '#fff']),
  disabled: diagonal(['#DBDBDB', '#E0E0E0', '#E3E3E3', '#EBEBEB'], fourStops),
  transparent: {
    ...diagonal(['rgba(255, 255, 255, 0)', '#ffffff']),
    end: { x: 0.6, y: 0.6 },
  },
  brown: diagonal(['#C7C7C7', '#B0B0B0', '#999999', '#8F8F8F'], fourStops),
} satisfies Record<string, Preset>;

export type GradientPreset = keyof typeof gradientPresets;

export interface GradientProps extends Omit<LinearGradientProps, 'colors'> {
  color: GradientPreset;
  colors?: LinearGradientProps['colors'];
  // Bubbles and cards hand on their own props whole; these describe them, not the box.
  size?: unknown;
  height?: unknown;
  chatPosition?: unknown;
}

/** A box filled by a preset; the caller's own colors, locations, start or end win. */
export function Gradient({ color, size, height, chatPosition, ...boxProps }: GradientProps) {
  if (!Object.hasOwn(gradientPresets, color)) throw new Error('Unsupported type received.');
  const preset = gradientPresets[color];
  const [first, second] = preset.colors;
  // One colour needs no gradient, which a browser measures and then draws again.
  if (first === second && !boxProps.colors) {
    return <View {...boxProps} style={[{ backgroundColor: first }, boxProps.style]} />;
  }
  return <LinearGradient {...preset} {...boxProps} />;
}
