const colorMap = {
  primary: '#54a1c5',
  primaryDarkBlue: '#1A2F62',
  white: '#fff',
  red: '#eb5757',
  red1: '#FF6262',
  red2: '#FB4E4E',
  red3: '#E93C3C',
  red4: '#EC5A42',
  pink: '#F681A4',
  pink1: '#EB558F',
  yellow: '#f2c94c',
  yellow1: '#FFBC1F',
  blue: '#54A1C5',
  blueDark: '#065BDC',
  darkblue: '#2F8CAE',
  green: '#6fcf97',
  green1: '#40DD7F',
  green2: '#1AB759',
  green3: '#308CAE',
  green4: '#169E4D',
  green5: '#2AC769',
  gray1: '#232323',
  gray2: '#4f4f4f',
  gray3: '#838383',
  gray4: '#bdbdbd',
  gray5: '#e0e0e0',
  gray6: '#f2f2f2',
  gray7: '#8E8E8E',
  gray9: '#f8f8f8',
  gray10: '#828282',
  gray11: '#E0E0E0',
  gray12: '#3B3B3B',
  gray13: '#666666',
  transparent: 'transparent',
  black: '#000000',
  disabled: '#E3E3E3',
  brown: '#C7C7C7',
} as const;

/** Each weight is a font file of its own; no weight is synthesised. */
const fontWeightMap = {
  normal: 'Vododo-Veridez',
  bold: 'Ronoto-Bold',
  black: 'Ronoto-Black',
  medium: 'Ronoto-Medium',
} as const;

const fontSizeMap = {
  l6: 38,
  l5: 32,
  l3: 36,
  l4: 28,
  l2: 26,
  l1: 22,
  l0: 20,
  m3: 18,
  m25: 17,
  m2: 16,
  m1: 14,
  s35: 13,
  s3: 12,
  s2: 10,
  s1: 8,
  t3: 7,
  t2: 6,
  t1: 5,
} as const;

const cornerRadiusMap = { l: 24, m: 12, s: 8 } as const;

export const primaryTheme = {
  color: colorMap,
  fontWeight: fontWeightMap,
  fontSize: fontSizeMap,
  cornerRadius: cornerRadiusMap,
} as const;

export type ColorToken = keyof typeof colorMap;
export type FontWeightToken = keyof typeof fontWeightMap;
export type FontSizeToken = keyof typeof fontSizeMap;
