import { StyleSheet } from 'react-native';
import type { TestConsent } from '@/api/rails/checkPCR';
import { openPage } from '@/app/openPage';
import { LinkedText, type LinkedPart } from '@/ui/LinkedText';
import { boldFace } from '../BoldPartText';

/** An empty text may be left out. */
const filled = (option: TestConsent['options'][number]) => ({ title: '', content: '', ...option });
type Option = ReturnType<typeof filled>;

interface Props {
  consents: readonly TestConsent[];
  /** The first place stands in a card, small and with red asterisks; from the second on there are links. */
  place: 1 | 2 | 3 | 4;
}

/** The texts of one place of the consent form. */
export function ConsentTexts({ consents, place }: Props) {
  const options = consents
    .filter(({ position }) => position === place)
    .sort((a, b) => a.position_order - b.position_order)
    .flatMap((consent) => consent.options.map(filled));
  const text =
    place === 1 ? ({ size: 'm1', lineHeight: 19 } as const) : ({ size: 'm2', lineHeight: 24 } as const);
  return options.map((option, index) => (
    <LinkedText key={index} {...text} color="gray2" parts={place === 1 ? cardParts(option) : partsOf(option)}>
      {option.title + option.content}
    </LinkedText>
  ));
}

const isEmphasised = ({ title_style }: Option) => title_style !== 'normal';

function cardParts(option: Option): LinkedPart[] {
  const title = option.title.replace(/[*?.]/g, '');
  return [
    ...(title && isEmphasised(option) ? [{ pattern: title, style: [boldFace, styles.title] }] : []),
    { pattern: /\*/g, style: styles.asterisk },
  ];
}

/** The server's search key as a pattern, or as plain text where it is no valid pattern or finds nothing. */
function patternIn(text: string, key: string) {
  try {
    const pattern = new RegExp(key, 'g');
    if (text.search(pattern) >= 0) return pattern;
  } catch {
    // No pattern
  }
  return key;
}

function partsOf(option: Option): LinkedPart[] {
  const { title, content, link_key, link, link_style } = option;
  return [
    ...(title && isEmphasised(option) ? [{ pattern: title, style: boldFace }] : []),
    ...(link_key
      ? [
          {
            pattern: patternIn(title + content, link_key),
            style: [boldFace, link_style === 'underline' && styles.link],
            onPress: link ? () => void openPage(link) : undefined,
          },
        ]
      : []),
  ];
}

const styles = StyleSheet.create({
  title: { fontSize: 16 },
  asterisk: { color: '#eb5757' },
  link: { color: '#54A1C5', textDecorationLine: 'underline' },
});
