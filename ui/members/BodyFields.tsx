import { withPoint } from '@/app/helpers/typed';
import { IMLocalized } from '@/i18n/IMLocalized';
import { TextInputField } from '@/ui/TextInputField';
import { useDigitsEntry } from '@/ui/useDigitsEntry';
import { useEditedMember } from './useEditedMember';

/** The number alone, as the server reads it: some people add the unit. */
const measureOf = (typed: string) => withPoint(typed).replace(/[^\d.]/g, '');

/** Height and weight; 0 counts as not given. */
export function BodyFields() {
  const { member, change } = useEditedMember();
  const height = useDigitsEntry(String(member.height || ''), (typed) => change({ height: measureOf(typed) }));
  const weight = useDigitsEntry(String(member.weight || ''), (typed) => change({ weight: measureOf(typed) }));
  return (
    <>
      <TextInputField
        label={IMLocalized('txt_height')}
        placeholder={IMLocalized('txt_heightPlaceholder')}
        keyboardType="numeric"
        {...height}
      />
      <TextInputField
        label={IMLocalized('txt_weight')}
        placeholder={IMLocalized('txt_weightPlaceholder')}
        keyboardType="numeric"
        {...weight}
      />
    </>
  );
}
