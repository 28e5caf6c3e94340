import { useState } from 'react';
import { ValueSelectorModal } from '@/ui/ValueSelectorModal';
import { CheckCard, isAnswering, type CheckAnswerProps } from './CheckCard';
import { PickerField } from './PickerField';

/** One option from a wheel; the question may come with a choice. */
export function AnswerSelection(props: CheckAnswerProps) {
  const { question } = props;
  const isDefault = ({ option_type }: (typeof question.options)[number]) => option_type === 'default';
  const [chosen, setChosen] = useState(() => question.options.filter(isDefault).map(({ id }) => id));
  const [isOpen, setOpen] = useState(false);
  const [content] = useState(() => {
    const items = question.options.map((option) => ({
      id: option.id,
      label: option.answer_text,
      value: option.answer_text,
    }));
    return { items, defaultValue: items.find(({ id }) => id === chosen[0]) };
  });
  return (
    <>
      <CheckCard {...props} canAnswer={chosen.length > 0} answer={{ answer_id: chosen }}>
        <PickerField
          label={question.question_text}
          value={content.items.find(({ id }) => id === chosen[0])?.label ?? ''}
          disabled={!isAnswering(question)}
          onPress={() => setOpen(true)}
        />
      </CheckCard>
      <ValueSelectorModal
        content={content}
        visible={isOpen}
        onSubmit={({ items: [item] }) => {
          setChosen([item.id]);
          setOpen(false);
        }}
        onCancel={() => setOpen(false)}
      />
    </>
  );
}
