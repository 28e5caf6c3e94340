import { Platform, StyleSheet } from 'react-native';
import { plainText } from '@/app/helpers/typed';
import { useSelectors } from '@/app/stores/selectors';
import { IMLocalized, type TextKey } from '@/i18n/IMLocalized';
import { avatarImage } from '@/ui/avatarImage';
import { PatientAvatar } from '@/ui/PatientAvatar';
import { SelectorField } from '@/ui/SelectorField';
import { TextInputField } from '@/ui/TextInputField';
import { ThemedText } from '@/ui/ThemedText';
import { useDigitsEntry } from '@/ui/useDigitsEntry';
import type { MemberParam } from '@/ui/usePickerAnswer';
import { FieldError } from './FieldError';
import type { MemberErrors } from './memberErrors';
import { useEditedMember } from './useEditedMember';

const names = [
  ['last_name', 'txt_surname', 'txt_surnameEnter', 'lastName'],
  ['furi_last_name', 'txt_surname_kana', 'txt_surnameKanaEnter', 'furiLastName'],
  ['first_name', 'txt_nameLable', 'txt_nameEnter', 'firstName'],
  ['furi_first_name', 'txt_nameKana', 'txt_nameKanaEnter', 'furiFirstName'],
] as const satisfies [string, TextKey, TextKey, keyof MemberErrors][];

interface Props {
  errors: MemberErrors;
  choosePhoto: () => void;
}

/** Who the member is. */
export function PersonFields({ errors, choosePhoto }: Props) {
  const { member, isOwner, isSharedTablet, change, text } = useEditedMember();
  const phone = useDigitsEntry(member.contact_no ?? '', (typed) => change({ contact_no: plainText(typed) }));
  const { genders } = useSelectors().state;
  return (
    <>
      <PatientAvatar size={80} icon={avatarImage(member.profile_pic)} onPress={choosePhoto} />
      {isSharedTablet && member.uniq_number && (
        <ThemedText align="center" style={styles.number}>
          ユーザID ：{member.uniq_number}
        </ThemedText>
      )}
      {names.map(([name, label, placeholder, error]) => (
        <FieldError key={name} error={errors[error]}>
          <TextInputField
            label={IMLocalized(label)}
            placeholder={IMLocalized(placeholder)}
            showRedRequirement
            // Browsers take a surname's reading for the surname, and fill in its kanji. Japan knows no middle names.
            autoComplete={Platform.OS === 'web' && name.startsWith('furi_') ? 'additional-name' : undefined}
            {...text(name)}
          />
        </FieldError>
      ))}
      {isOwner && (
        <TextInputField
          label={IMLocalized('txt_telephone')}
          placeholder={IMLocalized('txt_telephone')}
          showRedRequirement
          keyboardType="phone-pad"
          {...phone}
        />
      )}
      <FieldError error={errors.birthDate}>
        <SelectorField
          label={IMLocalized('txt_birthday')}
          showRedRequirement
          mode="date"
          paramKey={'birthday' satisfies MemberParam}
          maximumDate={new Date()}
          value={member.date_of_birth}
        />
      </FieldError>
      <FieldError error={errors.gender}>
        <SelectorField
          label={IMLocalized('txt_sex')}
          showRedRequirement
          mode="single"
          paramKey={'gender' satisfies MemberParam}
          items={genders}
          value={genders.filter(({ value }) => Number(value) === member.gender)}
        />
      </FieldError>
    </>
  );
}

const styles = StyleSheet.create({ number: { marginBottom: 16 } });
