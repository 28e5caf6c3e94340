import { joinWithin } from '@/app/helpers/joinWithin';
import type { SelectorItem } from '@/app/selectorItem';

/** The labels of a choice, shortened to what a field has room for. */
export function formatSelectedItems(items: readonly SelectorItem[]): string {
  return joinWithin(
    items.map(({ label }) => label),
    10,
    ' ...',
  );
}
