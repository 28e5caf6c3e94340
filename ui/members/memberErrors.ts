import type { TempPatient } from '@/app/stores/schoolDept';
import type { TextKey } from '@/i18n/IMLocalized';
import { isEmailValid } from '@/ui/textTests';

type ErrorField =
  | 'firstName'
  | 'furiFirstName'
  | 'lastName'
  | 'furiLastName'
  | 'birthDate'
  | 'gender'
  | 'organization'
  | 'password'
  | 'confirmPassword'
  | 'email'
  | 'insuranceNumber'
  | 'insuranceImage';

export type MemberErrors = Partial<Record<ErrorField, TextKey>>;

interface Demands {
  /** Members of a tablet that a company shares sign in there, and have no school. */
  isSharedTablet?: boolean;
  hasSchool?: boolean;
  needsInsurance?: boolean;
}

/** What is missing or wrong, in the order in which the user is told. */
export function memberErrors(member: TempPatient, demands: Demands = {}): MemberErrors {
  const errors: MemberErrors = {};
  const check = (field: ErrorField, error: TextKey | false | undefined) => {
    if (error) errors[field] = error;
  };
  const name = (text: string | undefined, missing: TextKey) =>
    !text?.trim() ? missing : text.length > 20 && 'txt_nameValidation';

  check('firstName', name(member.first_name, 'txt_enterName'));
  check('furiFirstName', name(member.furi_first_name, 'txt_lastNameFuri'));
  check('lastName', name(member.last_name, 'txt_lastName'));
  check('furiLastName', name(member.furi_last_name, 'txt_enterNameFuri'));
  check('birthDate', !member.date_of_birth && 'txt_selectBirthday');
  check('gender', ![0, 1, 2].includes(member.gender ?? -1) && 'txt_selectGender');
  if (demands.isSharedTablet) {
    const { password = '', confirmPassword, email } = member;
    const isLong = password.length >= 5 && password.length <= 48;
    check('password', !password ? 'str_enterPassword' : !isLong && 'str_passwordValid');
    check(
      'confirmPassword',
      !confirmPassword ? 'str_confirmPass' : confirmPassword !== password && 'str_passNotMatch',
    );
    check('email', !email ? 'str_enterEmail' : !isEmailValid(email) && 'str_emailValid');
  } else {
    check('organization', member.isChild && !demands.hasSchool && 'txt_QRCodeRequired');
  }
  if (demands.needsInsurance) {
    check('insuranceNumber', !member.insurance_number && 'txt_enterInsurance');
    check('insuranceImage', !member.hicr_pic && 'txt_enterInsuranceImage');
  }
  return errors;
}
