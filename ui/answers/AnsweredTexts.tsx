import { FuriText } from '@/ui/FuriText';
import type { ColorToken, FontSizeToken } from '@/ui/theme';
import { AnsweredComment } from './AnsweredComment';

interface Props {
  /** One a line */
  titles: readonly string[];
  comment?: string;
  color: ColorToken;
  size?: FontSizeToken;
  isShowFuri?: boolean;
}

/** What an answered card of a chat shows: the chosen options and the comment. */
export function AnsweredTexts({ titles, comment = '', color, size = 'm2', isShowFuri = false }: Props) {
  return (
    <>
      {titles.map((title) => (
        <FuriText key={title} text={title} weight="bold" color={color} size={size} showFuri={isShowFuri} />
      ))}
      <AnsweredComment color={color} size={size} isShowFuri={isShowFuri} hasRule={titles.length > 0}>
        {comment}
      </AnsweredComment>
    </>
  );
}
