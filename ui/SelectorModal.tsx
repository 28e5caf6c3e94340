import type { ScreenProps } from '@/app/navigation';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { ItemPickerCard } from './ItemPickerCard';
import { pickerTexts } from './pickerTexts';
import { usePickerAnswer } from './usePickerAnswer';

export function SelectorModal({ route: { params } }: ScreenProps<'SelectorModal'>) {
  const texts = useScreenTexts(pickerTexts, 'en');
  const { mode } = params;
  return (
    <ItemPickerCard
      params={params}
      texts={texts}
      single={mode === 'single' || mode === 'picker'}
      wheel={mode !== 'single' && mode !== 'multiple'}
      onAnswer={usePickerAnswer(params)}
    />
  );
}
