import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { findAddress } from '@/app/findAddress';
import { useLatestLoad } from '@/app/useLatestLoad';
import { IMLocalized } from '@/i18n/IMLocalized';
import { CheckBox } from '@/ui/CheckBox';
import { FieldLabel } from '@/ui/FieldLabel';
import { useEditedMember } from '@/ui/members/useEditedMember';
import { PostalCodeInput } from '@/ui/PostalCodeInput';
import { TextInputField } from '@/ui/TextInputField';
import { ThemedText } from '@/ui/ThemedText';
import { Touchable } from '@/ui/Touchable';
import { useAnnounced } from '@/ui/useAnnounced';

interface Props {
  hasOwnAddress: boolean;
  setOwnAddress: (hasOwnAddress: boolean) => void;
}

/** Where the member lives: with the account's owner, or elsewhere. */
export function AddressFields({ hasOwnAddress, setOwnAddress }: Props) {
  const { member, isOwner, change, text } = useEditedMember();
  const postal_code = member.postal_code ?? '';
  const load = useLatestLoad(`${postal_code} ${member.address_1}`);
  const [unknownCode, setUnknownCode] = useState('');
  const refusal = unknownCode && IMLocalized('txt_post_code_invalid').replace('post_code', () => unknownCode);
  useAnnounced(refusal);
  const isEditable = isOwner || hasOwnAddress;

  const lookUp = () => {
    if (postal_code.length !== 7) return setUnknownCode(postal_code);
    load(async (whileWanted) => {
      const address_1 = await whileWanted(findAddress(postal_code).catch(() => undefined));
      if (address_1) change({ address_1 });
      setUnknownCode(address_1 ? '' : postal_code);
    });
  };
  return (
    <>
      <View style={styles.heading}>
        <FieldLabel>{IMLocalized('txt_pcr_post_code_register')}</FieldLabel>
        {!isOwner && (
          <Touchable
            accessibilityRole="checkbox"
            accessibilityLabel={IMLocalized('txt_postal_code_checkbox')}
            aria-checked={hasOwnAddress}
            hitSlop={{ top: 12, bottom: 12 }}
            onPress={() => setOwnAddress(!hasOwnAddress)}
            style={styles.option}
          >
            <CheckBox isActive={hasOwnAddress} size={14} />
            <ThemedText size="s3" color="gray2" style={styles.optionText}>
              {IMLocalized('txt_postal_code_checkbox')}
            </ThemedText>
          </Touchable>
        )}
      </View>
      <PostalCodeInput
        value={postal_code}
        onChangeText={(code) => change({ postal_code: code })}
        onLookUp={lookUp}
        editable={isEditable}
      />
      {!!refusal && (
        <ThemedText size="m1" weight="medium" color="red" accessibilityRole="alert" style={styles.unknown}>
          {refusal}
        </ThemedText>
      )}
      <TextInputField
        label={IMLocalized('txt_pcr_state_register')}
        editable={isEditable}
        {...text('address_1')}
      />
      <TextInputField
        label={IMLocalized('txt_pcr_address_register')}
        editable={isEditable}
        {...text('address_2')}
      />
    </>
  );
}

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', justifyContent: 'space-between', gap: 8 },
  option: { flexDirection: 'row', alignItems: 'center', gap: 4, flexShrink: 1, marginBottom: 8 },
  optionText: { flexShrink: 1 },
  unknown: { marginTop: -8, marginBottom: 12 },
});
