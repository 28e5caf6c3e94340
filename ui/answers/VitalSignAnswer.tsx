import { useState } from 'react';
import type { AnswerOption } from '@/api/rails/diseases';
import type { SelectorItem } from '@/app/selectorItem';
import { SelectorField } from '@/ui/SelectorField';
import { WheelSheet, wheelSheetTexts } from '@/ui/WheelSheet';
import { AnswerCard } from './AnswerCard';
import { AnsweredComment } from './AnsweredComment';
import { FreeCommentInput } from './FreeCommentInput';
import { useChatAnswer, type ChatAnswerProps } from './useChatAnswer';

interface Props extends ChatAnswerProps {
  /** The values of all five signs; `answer_type` tells which sign each belongs to. */
  choices: readonly AnswerOption[];
}

/** By `answer_type`, with the place among a sign's values at which its wheel opens. */
const vitalSigns = [
  { title: '体温', start: 20 },
  { title: '血圧(高)', start: 106 },
  { title: '血圧(低)', start: 71 },
  { title: '脈拍', start: 55 },
  { title: '酸素飽和度', start: 40 },
];

const asItem = (option: AnswerOption): SelectorItem => ({ label: option.title, value: String(option.id) });

/** Up to five vital signs, each from a wheel with the values that the question brings. */
export function VitalSignAnswer({ choices, ...chat }: Props) {
  const { choices: chosen, freeText: comment, change, card } = useChatAnswer(chat);
  const optionsOf = (sign?: number) => choices.filter(({ answer_type }) => Number(answer_type) === sign);
  const picks = vitalSigns.map((_, sign) =>
    optionsOf(sign).find((option) => chosen.some(({ id }) => id === option.id)),
  );
  const [asked, setAsked] = useState<number>();

  const updateSelected = (sign: number, { value }: SelectorItem) => {
    const picked = choices.find(({ id }) => String(id) === value);
    const changed = picks.map((pick, place) => (place === sign ? picked : pick));
    change({ choices: changed.filter((pick) => pick !== undefined) });
    setAsked(undefined);
  };
  const rows = (isOpen: boolean) =>
    vitalSigns.map((sign, place) => {
      const pick = picks[place];
      return (
        <SelectorField
          key={sign.title}
          labelInline
          label={sign.title}
          value={pick ? [asItem(pick)] : []}
          mode="picker"
          {...(isOpen
            ? { screenName: 'parameterAnswer', onPress: () => setAsked(place) }
            : { disabled: true })}
        />
      );
    });

  const items = optionsOf(asked);
  const sign = asked !== undefined && vitalSigns[asked];
  const start = sign ? (picks[asked] ?? items[sign.start]) : undefined;
  return (
    <>
      <AnswerCard
        {...card}
        canAnswer={chosen.length > 0 || comment !== ''}
        pencil="below"
        summary={
          <>
            {rows(false)}
            <AnsweredComment>{comment}</AnsweredComment>
          </>
        }
      >
        {rows(true)}
        <FreeCommentInput
          disableLabel
          placeholder="その他コメントはこちら"
          defaultValue={comment}
          onChangeText={(text) => change({ freeText: text })}
        />
      </AnswerCard>
      {sign && (
        <WheelSheet
          title={`${sign.title}の選択`}
          texts={wheelSheetTexts.ja}
          items={items.map(asItem)}
          defaultValue={start && asItem(start)}
          onAnswer={(item) => updateSelected(asked, item)}
          onCancel={() => setAsked(undefined)}
        />
      )}
    </>
  );
}
