import { IMLocalized } from '@/i18n/IMLocalized';
import { TextInputField } from '@/ui/TextInputField';
import { useEditedMember } from './useEditedMember';

/** Height and weight; 0 counts as not given. */
export function BodyFields() {
  const { member, change } = useEditedMember();
  return (
    <>
      <TextInputField
        label={IMLocalized('txt_height')}
        placeholder={IMLocalized('txt_heightPlaceholder')}
        keyboardType="numeric"
        value={String(member.height || '')}
        onChangeText={(height) => change({ height })}
      />
      <TextInputField
        label={IMLocalized('txt_weight')}
        placeholder={IMLocalized('txt_weightPlaceholder')}
        keyboardType="numeric"
        value={String(member.weight || '')}
        onChangeText={(weight) => change({ weight })}
      />
    </>
  );
}
