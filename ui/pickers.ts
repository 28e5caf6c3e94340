import { overScreen } from '@/app/screenOptions';
import type { StackTable } from './createStack';
import { lazyScreen } from './lazyScreen';

const over = <Picker>(component: Picker) => ({ component, options: overScreen });

/** What a field opens to be filled in. A member's editor has them in its own stack, where they change the member. */
export const pickers = {
  SelectorModal: over(lazyScreen(() => import('./SelectorModal'), 'SelectorModal')),
  CompanySelectorModal: over(lazyScreen(() => import('./CompanySelectorModal'), 'CompanySelectorModal')),
  DatePickerModal: over(lazyScreen(() => import('./DatePickerModal'), 'DatePickerModal')),
  DateYMPickerModal: over(lazyScreen(() => import('./DateYMPickerModal'), 'DateYMPickerModal')),
  DateTimePickerModal: over(lazyScreen(() => import('./DateTimePickerModal'), 'DateTimePickerModal')),
} satisfies StackTable;
