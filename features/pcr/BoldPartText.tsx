import { LinkedText } from '@/ui/LinkedText';
import { primaryTheme } from '@/ui/theme';
import type { ThemedTextProps } from '@/ui/ThemedText';

interface Props extends Omit<ThemedTextProps, 'children'> {
  /** The passage that stands out */
  bold: string;
  children: string;
}

export const boldFace = { fontFamily: primaryTheme.fontWeight.bold };

export function BoldPartText({ bold, color = 'gray2', ...textProps }: Props) {
  return <LinkedText {...textProps} color={color} parts={[{ pattern: bold, style: boldFace }]} />;
}
