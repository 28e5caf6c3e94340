import type { ComponentProps, ReactElement } from 'react';
// @ts-expect-error -- only react-native-web has it
import { unstable_createElement } from 'react-native';
import type { Svg as PhoneSvg } from 'react-native-svg';

// A browser draws by itself, and knows the shapes by these names. Its build takes this file for the phones' library.
const createElement = unstable_createElement as (name: string, props: object) => ReactElement;
const Svg = (props: ComponentProps<typeof PhoneSvg>) => createElement('svg', props);
export default Svg;

export const Circle = 'circle';
export const Defs = 'defs';
export const Ellipse = 'ellipse';
export const G = 'g';
export const Line = 'line';
export const LinearGradient = 'linearGradient';
export const Path = 'path';
export const Rect = 'rect';
export const Stop = 'stop';
export const Text = 'text';
