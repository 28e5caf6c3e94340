import { answerOpener, type ScreenProps } from '@/app/navigation';
import { ItemPickerCard } from './ItemPickerCard';
import { pickerTexts } from './pickerTexts';

/** Offers companies; its buttons are Japanese in every display language. */
export function CompanySelectorModal({ route: { params } }: ScreenProps<'CompanySelectorModal'>) {
  const isList = params.mode === 'company';
  return (
    <ItemPickerCard
      params={params}
      texts={pickerTexts.ja}
      single={isList}
      wheel={!isList}
      onAnswer={(selection) => answerOpener(params.backTo, { [params.paramKey]: selection })}
    />
  );
}
