import type { PCRPatientInfo } from '@/api/rails/checkPCR';
import type { PatientModel } from '@/api/rails/patientModel';
import { pictureParts, type FormPart } from '@/app/formParts';
import { plainText } from '@/app/helpers/typed';
import { needsGuardian } from '../needsGuardian';
import { phoneNumberOf, type PhoneNumber } from './phoneNumber';

/** What the user has typed and chosen for the test provider. */
export interface Details {
  lastName: string;
  firstName: string;
  gender: string;
  birthday: string;
  parentName: string;
  postCode: string;
  state: string;
  address: string;
  phone: PhoneNumber;
  passPost: string;
  /** From the server or the device */
  insuranceCard?: string | null;
  subsidyCertificate?: string | null;
}

export const detailsOf = (patient?: PCRPatientInfo): Details => ({
  lastName: patient?.last_name ?? '',
  firstName: patient?.first_name ?? '',
  gender: String(patient?.gender ?? ''),
  birthday: patient?.date_of_birth ?? '',
  parentName: patient?.parent_name ?? '',
  postCode: patient?.postal_code ?? '',
  state: patient?.address_1 ?? '',
  address: patient?.address_2 ?? '',
  phone: patient ? phoneNumberOf(patient) : { national: '' },
  passPost: patient?.passport_number ?? '',
  insuranceCard: patient?.hicr_pic,
  subsidyCertificate: patient?.renewal_certificate_pic,
});

/** The same as the provider's record, which the form begins with. */
export const recordOf = (id: number, details: Details): PCRPatientInfo => ({
  id,
  first_name: details.firstName,
  last_name: details.lastName,
  gender: Number(details.gender),
  date_of_birth: details.birthday,
  parent_name: details.parentName,
  postal_code: details.postCode,
  address_1: details.state,
  address_2: details.address,
  contact_no: details.phone.national,
  country_code: details.phone.code && `+${details.phone.code}`,
  passport_number: details.passPost,
  hicr_pic: details.insuranceCard,
  renewal_certificate_pic: details.subsidyCertificate,
});

/** The details as they are kept: no blanks around names and addresses, none at all in numbers. */
export const tidied = (details: Details): Details => ({
  ...details,
  lastName: details.lastName.trim(),
  firstName: details.firstName.trim(),
  parentName: needsGuardian(details.birthday) ? details.parentName.trim() : '',
  address: details.address.trim(),
  passPost: plainText(details.passPost),
});

export const isComplete = (details: Details) => {
  const { lastName, firstName, gender, birthday, parentName, postCode, state, address, phone } =
    tidied(details);
  return (
    [lastName, firstName, gender, birthday, postCode, state, address, phone.national].every(Boolean) &&
    !(needsGuardian(birthday) && !parentName)
  );
};

/**
 * The readings of the names, for which the form has no fields: each from the first record with the same name, else the
 * name itself.
 */
export const readingsOf = ({ lastName, firstName }: Details, records: readonly PatientModel[]) => ({
  furi_first_name: records.find(({ first_name }) => first_name === firstName)?.furi_first_name || firstName,
  furi_last_name: records.find(({ last_name }) => last_name === lastName)?.furi_last_name || lastName,
});

export function detailParts(id: number, details: Details, records: readonly PatientModel[]): FormPart[] {
  const { phone } = details;
  const { furi_first_name, furi_last_name } = readingsOf(details, records);
  return [
    ['id', id],
    ['first_name', details.firstName],
    ['furi_first_name', furi_first_name],
    ['last_name', details.lastName],
    ['furi_last_name', furi_last_name],
    ['gender', details.gender],
    ['date_of_birth', details.birthday],
    ['postal_code', details.postCode],
    ['address_1', details.state],
    ['address_2', details.address],
    ['parent_name', details.parentName],
    ['contact_no', phone.national],
    ...(phone.code ? [['country_code', `+${phone.code}`] satisfies FormPart] : []),
    ['passport_number', details.passPost],
    ...pictureParts('hicr_pic', details.insuranceCard),
    ...pictureParts('renewal_certificate_pic', details.subsidyCertificate),
  ];
}
