import type { AnswerOption } from '@/api/rails/diseases';
import type { AnswerChoice } from '@/app/stores/consultation';
import type { FontSizeToken } from '@/ui/theme';
import { AnswerChoiceRow } from './AnswerChoiceRow';
import { ChoiceOptionList } from './ChoiceOptionList';
import { CommentedAnswerCard } from './CommentedAnswerCard';
import { useChatAnswer, type ChatAnswerProps } from './useChatAnswer';

export interface ListAnswerProps extends ChatAnswerProps {
  choices: readonly AnswerOption[];
  /** One option, or one sub-answer, at a time */
  single?: boolean;
  /** Shows the comment box. */
  freeText?: boolean;
  placeholderComment?: string;
  /** Of the answered card */
  size?: FontSizeToken;
  /**
   * Whether these options must be explained, which is asked only where there is a comment box. With this rule an
   * option must be chosen; without it a comment alone is an answer too.
   */
  needsComment?: (choices: readonly AnswerChoice[]) => boolean;
  scrollToBottomOnSingleClick?: () => void;
}

function useListAnswer(props: ListAnswerProps) {
  const { freeText = false, placeholderComment, size, needsComment, scrollToBottomOnSingleClick } = props;
  const answer = useChatAnswer(props);
  const { choices, freeText: comment, change } = answer;
  const isCommentCompulsary = freeText && Boolean(needsComment?.(choices));
  const isEnough = choices.length > 0 || (!needsComment && comment !== '');
  return {
    choices,
    updateSelected: (selection: AnswerChoice[]) => {
      change({ choices: selection });
      scrollToBottomOnSingleClick?.();
    },
    card: {
      answer,
      canAnswer: isEnough && !(isCommentCompulsary && comment === ''),
      freeText,
      placeholderComment,
      isCommentCompulsary,
      size,
    },
  };
}

/** A list of which one option is chosen, each unfolding its sub-answers. */
export function ChatChoiceListAnswer(props: ListAnswerProps) {
  const { choices, updateSelected, card } = useListAnswer(props);
  return (
    <CommentedAnswerCard {...card}>
      <ChoiceOptionList
        choices={props.choices}
        single={props.single}
        chosen={choices}
        onChange={updateSelected}
        isShowFuri={props.isShowFuri}
      />
    </CommentedAnswerCard>
  );
}

/** The temperature check's "nothing of these", which excludes every other option. */
const NONE_OPTION = 166;

/** Chosen options after a tap on one. */
export function choose(
  selection: readonly AnswerChoice[],
  option: AnswerOption,
  { single = false, isBodyTemperature = false } = {},
): AnswerChoice[] {
  if (single) return [option];
  const rest = selection.filter(({ id }) => id !== option.id);
  const isChosen = rest.length < selection.length;
  if (isBodyTemperature) {
    if (option.id === NONE_OPTION && option.position === NONE_OPTION) return isChosen ? [] : [option];
    if (selection[0]?.id === NONE_OPTION) return [...selection];
  }
  return isChosen ? rest : [...selection, option];
}

/** A list of which one or several options are ticked. */
export function ChatCheckListAnswer({
  isBodyTemperature = false,
  ...props
}: ListAnswerProps & { isBodyTemperature?: boolean }) {
  const { single = false, isShowFuri } = props;
  const { choices, updateSelected, card } = useListAnswer(props);
  return (
    <CommentedAnswerCard {...card}>
      {props.choices.map((option) => (
        <AnswerChoiceRow
          key={option.id}
          isActive={choices.some(({ id }) => id === option.id)}
          hasCheckbox={!single}
          isShowFuri={isShowFuri}
          onPress={() => updateSelected(choose(choices, option, { single, isBodyTemperature }))}
        >
          {option.title}
        </AnswerChoiceRow>
      ))}
    </CommentedAnswerCard>
  );
}
