import type { PatientModel } from '@/api/rails/patientModel';
import { affiliationFields, isUnknown } from './affiliationFields';
import { isStoredPicture, pictureParts, type FormPart } from './formParts';
import { notListed } from './modelConverter';
import type { SelectorItem } from './selectorItem';
import type { SchoolDeptState, TempPatient } from './stores/schoolDept';

export interface Household {
  owner?: PatientModel;
  relationships: readonly SelectorItem[];
  profession: readonly SelectorItem[];
}

const field = (name: string) => `patient[${name}]`;

const person = [
  'gender',
  'date_of_birth',
  'last_name',
  'furi_last_name',
  'first_name',
  'furi_first_name',
  'contact_no',
] as const;
const address = ['postal_code', 'address_1', 'address_2'] as const;
const insurance = ['insurance_number'] as const;
const body = ['height', 'weight'] as const;
const smoking = ['smoking_frequency', 'smoking_history', 'number_to_smoke_in_day'] as const;

type TextField = (typeof person | typeof address | typeof insurance | typeof body | typeof smoking)[number];

/** Sent by `choiceParts`, `photoParts` and `accountParts` */
type OtherField =
  'relationship' | 'profession' | 'sub_profession' | 'profile_pic' | 'email' | 'password' | 'confirmPassword';

/** Sent by `memberParts` */
type ListField = 'alcohols' | 'p_illnesses' | 'alergy' | 'patient_medicine';

/** What the editor's fields can change: only what is sent, or it would be lost. */
export type MemberChange = Pick<TempPatient, TextField | OtherField | ListField>;

/** Trimmed here alone: in its field, a blank waits for the next word. */
const texts = (member: TempPatient, ...names: TextField[]) =>
  names.map((name): [key: string, value: string] => [field(name), String(member[name] ?? '').trim()]);

/** All that the app knows of a member, as the member's editor sends it. */
export function editorParts(
  school: SchoolDeptState,
  household: Household,
  { hasOwnersAddress = false } = {},
): FormPart[] {
  const { tempPatient: member = {} } = school;
  const { owner } = household;
  return [
    ...accountParts(member, owner?.organization?.company_ipad_user),
    ...memberParts(school, household, (hasOwnersAddress && owner) || member),
  ];
}

/** The same for a member who exists already and is being corrected outside the editor, as with a new insurance card. */
export function updateParts(school: SchoolDeptState, household: Household): FormPart[] {
  const { tempPatient: member = {} } = school;
  return [
    ...accountParts(member, member.organization?.company_ipad_user),
    ...memberParts(school, household, member),
  ];
}

/** What online care asks of a member. */
export function onlineCareParts(member: TempPatient, signsIn?: boolean): FormPart[] {
  return [
    ...accountParts(member, signsIn),
    ...texts(member, ...person, ...insurance, ...body),
    ...photoParts(member),
    ...documentParts(member),
  ];
}

/** Whether the member has wishes for the care in old age. */
export const intentionParts = (hasIntention: boolean): FormPart[] => [
  [field('is_intention'), String(hasIntention)],
];

/** On a tablet that a company shares, each member signs in; an empty password would take the held one away. */
function accountParts({ email, password }: TempPatient, isSharedTablet?: boolean): FormPart[] {
  if (!isSharedTablet) return [];
  return [[field('email'), email], ...(password ? [[field('password'), password] satisfies FormPart] : [])];
}

function memberParts(school: SchoolDeptState, household: Household, home: TempPatient): FormPart[] {
  const { tempPatient: member = {} } = school;
  const { alcohols, p_illnesses, alergy, patient_medicine } = member;
  const known = <Item>(list: readonly Item[] | undefined, parts: (list: readonly Item[]) => FormPart[]) =>
    isUnknown(member, list) ? [] : parts(list ?? []);
  return [
    ...texts(member, ...person),
    ...texts(home, ...address),
    ...texts(member, ...insurance),
    ...choiceParts(member, household),
    ...texts(member, ...body),
    ...photoParts(member),
    ...documentParts(member),
    ...affiliationFields(school),
    ...known(alcohols, recordParts('alcohols_attributes', 'alcohol_type', 'quantity', 'drinking_frequency')),
    ...known(
      p_illnesses,
      recordParts('p_illnesses_attributes', 'dis_name', 'year', 'month', 'current_situation'),
    ),
    // The server may write "null" for nothing.
    ...texts(member, ...smoking).map(([name, value]): FormPart => [name, value === 'null' ? '' : value]),
    ...known(alergy, idParts('alergy_ids')),
    ...known(patient_medicine, idParts('patient_medicine_ids')),
  ];
}

/**
 * Relationship and profession go out as ids. What the lists don't know, or a list that has not come, must not wipe what
 * the server holds.
 */
function choiceParts(member: TempPatient, { owner, relationships, profession }: Household): FormPart[] {
  const { relationship, sub_profession } = member;
  const choice = (name: string, items: readonly SelectorItem[], label?: string): FormPart[] =>
    items.length && label && label !== notListed
      ? [[field(name), items.find((item) => item.label === label)?.value]]
      : [];
  return [
    ...(member.id && member.id === owner?.id
      ? []
      : choice('relation_ship_id', relationships, relationship?.name)),
    ...choice('profession_id', profession, member.profession?.name),
    ...(sub_profession?.id ? [[field('sub_profession_id'), sub_profession.id] satisfies FormPart] : []),
  ];
}

/** A photo can be replaced, not removed. */
const photoParts = ({ profile_pic }: TempPatient) =>
  profile_pic && !isStoredPicture(profile_pic) ? pictureParts(field('profile_pic'), profile_pic) : [];

const documentParts = (member: TempPatient) =>
  (['hicr_pic', 'id_card', 'subsidy_receipt_1', 'subsidy_receipt_2'] as const).flatMap((name) =>
    pictureParts(field(name), member[name]),
  );

/** An empty list goes out as its bare name. */
const listParts =
  <Item>(name: string, partsOf: (item: Item, place: string) => FormPart[]) =>
  (items: readonly Item[]): FormPart[] =>
    items.length
      ? items.flatMap((item, index) => partsOf(item, `${field(name)}[${index}]`))
      : [[field(name), '']];

const recordParts = <Key extends string>(name: string, ...keys: Key[]) =>
  listParts<{ [Name in Key]?: string | number | null }>(name, (record, place) =>
    // As text: an illness may have a list of names.
    keys.map((key) => [`${place}[${key}]`, String(record[key] ?? '')]),
  );

const idParts = (name: string) => listParts<{ id: number }>(name, ({ id }, place) => [[place, id]]);
