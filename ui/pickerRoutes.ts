import type { SelectorItem } from '@/app/selectorItem';
import type { DiseaseType } from '@/app/stores/consultation';

/**
 * What a screen gives a picker route. The answer comes back into the screen's own route parameters
 * under `paramKey`; its other parameters stay as they were.
 */
interface PickerParams {
  /** Heading of the card */
  title?: string;
  paramKey: string;
  /** Key of the route that opens the picker (`route.key`, not its name) */
  backTo: string;
}

export interface ListPickerParams extends PickerParams {
  items: readonly SelectorItem[];
  /** One choice, several, or one on a wheel */
  mode?: 'single' | 'multiple' | 'picker' | 'company';
  defaultValue?: readonly SelectorItem[] | '' | null;
}

interface DatePickerParams extends PickerParams {
  /** A day "YYYY-MM-DD", or a date-time text with its offset */
  defaultValue?: string | null;
  maximumDate?: Date | string;
}

interface DateTimePickerParams extends PickerParams {
  /** A date-time text with its offset */
  defaultValue?: string | null;
  maximumDate?: Date | string;
  minimumDate?: Date | string;
}

interface MemberPickerParams extends Required<PickerParams> {
  /** Stands under the heading */
  description: string;
  /** What the choice is for: some flows tell how each member stands. */
  diseaseType?: DiseaseType;
}

export type PickerModalParams = ListPickerParams | DatePickerParams | DateTimePickerParams;

declare module '@/app/routes' {
  interface Routes {
    SelectorModal: ListPickerParams;
    CompanySelectorModal: ListPickerParams;
    DatePickerModal: DatePickerParams;
    DateYMPickerModal: DatePickerParams & { minimumDate?: Date | string };
    DateTimePickerModal: DateTimePickerParams;
    PatientSelectModal: MemberPickerParams;
    WebviewFullModal: { uri: string };
    ImageDetailScreen: { uri: string };
  }
}
