import { useSelectors } from '@/app/stores/selectors';
import { IMLocalized, type TextKey } from '@/i18n/IMLocalized';
import { SelectorField } from '@/ui/SelectorField';
import { TextInputField } from '@/ui/TextInputField';
import { FieldError } from './FieldError';
import type { MemberErrors } from './memberErrors';
import { useEditedMember } from './useEditedMember';

const names = [
  ['last_name', 'txt_surname', 'txt_surnameEnter', 'lastName'],
  ['furi_last_name', 'txt_surname_kana', 'txt_surnameKanaEnter', 'furiLastName'],
  ['first_name', 'txt_nameLable', 'txt_nameEnter', 'firstName'],
  ['furi_first_name', 'txt_nameKana', 'txt_nameKanaEnter', 'furiFirstName'],
] as const satisfies [string, TextKey, TextKey, keyof MemberErrors][];

/** Who the member is. */
export function PersonFields({ errors }: { errors: MemberErrors }) {
  const { member, isOwner, text } = useEditedMember();
  const { genders } = useSelectors().state;
  return (
    <>
      {names.map(([name, label, placeholder, error]) => (
        <FieldError key={name} error={errors[error]}>
          <TextInputField
            label={IMLocalized(label)}
            placeholder={IMLocalized(placeholder)}
            showRedRequirement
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
          {...text('contact_no')}
        />
      )}
      <FieldError error={errors.birthDate}>
        <SelectorField
          label={IMLocalized('txt_birthday')}
          showRedRequirement
          mode="date"
          paramKey="birthday"
          value={member.date_of_birth}
        />
      </FieldError>
      <FieldError error={errors.gender}>
        <SelectorField
          label={IMLocalized('txt_sex')}
          showRedRequirement
          mode="single"
          paramKey="gender"
          items={genders}
          value={genders.filter(({ value }) => Number(value) === member.gender)}
        />
      </FieldError>
    </>
  );
}
