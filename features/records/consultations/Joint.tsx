import { DashedLine } from '@/ui/DashedLine';
import { primaryTheme } from '@/ui/theme';

/** The gap between a consultation and what has come of it: two dashes, in its middle. */
export const Joint = () => (
  <DashedLine
    axis="vertical"
    dashColor={primaryTheme.color.gray5}
    width={18}
    style={{ alignSelf: 'center', height: 18, marginVertical: 3 }}
  />
);
