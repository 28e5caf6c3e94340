import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { ChoiceItem } from '@/ui/ChoiceItem';
import { Divider } from '@/ui/Divider';
import { RequestCard } from './RequestCard';
import type { RequestTexts } from './texts';

export interface ChoiceRow {
  id: number;
  title: string;
}

interface Props {
  title: string;
  data: readonly ChoiceRow[];
  /** Any number of rows in place of one */
  multiple?: boolean;
  /** Whether a tapped row can be chosen; it tells why not. */
  validate?: (row: ChoiceRow) => Promise<boolean>;
  texts: RequestTexts;
  showFuri: boolean;
  onPress: (rows: [ChoiceRow, ...ChoiceRow[]]) => void;
  onCancel: () => void;
}

/** Takes one or several rows of a list, in the order in which they were ticked. */
export function RequestChoice({
  title,
  data,
  multiple = false,
  validate,
  texts,
  showFuri,
  onPress,
  onCancel,
}: Props) {
  const [chosen, setChosen] = useState<ChoiceRow[]>([]);
  const [first, ...more] = chosen;

  const choose = async (row: ChoiceRow) => {
    if (!multiple) return (!validate || (await validate(row))) && setChosen([row]);
    const others = chosen.filter(({ id }) => id !== row.id);
    setChosen(others.length < chosen.length ? others : [...chosen, row]);
  };
  return (
    <RequestCard
      title={title}
      buttons={[{ label: texts.submit, disabled: !first, onPress: () => first && onPress([first, ...more]) }]}
      cancel={{ label: texts.cancel, onPress: onCancel }}
      showFuri={showFuri}
    >
      {data.map((row, index) => [
        index > 0 && <Divider key={`line ${row.id}`} />,
        <ChoiceItem
          key={row.id}
          single={!multiple}
          isChosen={chosen.some(({ id }) => id === row.id)}
          onPress={() => void choose(row)}
          style={styles.row}
        >
          {row.title}
        </ChoiceItem>,
      ])}
    </RequestCard>
  );
}

const styles = StyleSheet.create({ row: { minHeight: 52 } });
