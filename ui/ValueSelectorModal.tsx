import { useState } from 'react';
import type { SelectorItem } from '@/app/selectorItem';
import { useScreenTexts, type ScreenTexts } from '@/i18n/useScreenTexts';
import { WheelSheet } from './WheelSheet';

interface Props<Item extends SelectorItem> {
  content?: { items: readonly Item[]; defaultValue?: Item };
  visible: boolean;
  onSubmit: (result: { items: [Item] }) => void;
  onCancel: () => void;
}

const titles: ScreenTexts<string> = {
  ja: '値の選択',
  en: 'Value selection',
  vi: 'Chọn giá trị',
  hi: 'मान चुनें',
  pt: 'Seleção do valor',
  zh: '选择数值',
  ar: 'اختيار القيمة',
};

/** A wheel with the values of a question; it opens again where it was left, also after a cancel. */
export function ValueSelectorModal<Item extends SelectorItem>({
  content,
  visible,
  onSubmit,
  onCancel,
}: Props<Item>) {
  const title = useScreenTexts(titles);
  const [turned, setTurned] = useState<Item>();
  if (!content || !visible) return null;
  return (
    <WheelSheet
      title={title}
      items={content.items}
      defaultValue={turned ?? content.defaultValue}
      onTurn={setTurned}
      onAnswer={(item) => onSubmit({ items: [item] })}
      onCancel={onCancel}
    />
  );
}
