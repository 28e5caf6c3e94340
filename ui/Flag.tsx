import { getEmojiFlag, type TCountryCode } from 'countries-list';
import { ThemedText } from './ThemedText';

/** A country's flag, which phones have in their emoji. */
export function Flag({ iso }: { iso: TCountryCode }) {
  return (
    <ThemedText size="l0" accessible={false}>
      {getEmojiFlag(iso)}
    </ThemedText>
  );
}
