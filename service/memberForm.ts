import type { Nested } from './nestedForm';
import type { Patient } from './seeds/accounts';
import { allActivities, companyWith } from './seeds/companies';
import { professions } from './seeds/lists';
import { allergies, medicines } from './seeds/medical';

type Form = Record<string, Nested>;

const texts = [
  'email',
  'date_of_birth',
  'last_name',
  'furi_last_name',
  'first_name',
  'furi_first_name',
  'contact_no',
  'postal_code',
  'address_1',
  'address_2',
  'insurance_number',
  'smoking_frequency',
  'smoking_history',
  'number_to_smoke_in_day',
] as const;
const numbers = ['gender', 'height', 'weight', 'relation_ship_id', 'profession_id'] as const;
const pictures = ['profile_pic', 'hicr_pic', 'id_card', 'subsidy_receipt_1', 'subsidy_receipt_2'] as const;

/**
 * What a member's form says. A field that was not sent stays as it is, an empty one is cleared, a list
 * takes the place of the former one.
 */
export function memberOf(form: Form, keepPicture: (file: File) => string, nextId: () => number) {
  const member: Partial<Patient> = {};
  for (const name of texts) if (typeof form[name] === 'string') member[name] = form[name];
  for (const name of numbers) {
    if (typeof form[name] === 'string') member[name] = form[name] === '' ? undefined : Number(form[name]);
  }
  for (const name of pictures) {
    const sent = form[name];
    if (sent !== undefined) member[name] = sent instanceof File ? keepPicture(sent) : '';
  }
  if (member.hicr_pic) member.update_insurance_at = new Date().toISOString();
  if (form.is_intention !== undefined) member.is_intention = form.is_intention === 'true';
  if (form.sub_profession_id !== undefined) {
    member.sub_profession = withIds(
      professions.flatMap(({ sub_professions }) => sub_professions ?? []),
      form.sub_profession_id,
    )[0];
  }
  if (form.alergy_ids !== undefined) member.alergy = withIds(allergies, form.alergy_ids);
  if (form.patient_medicine_ids !== undefined) {
    member.patient_medicine = withIds(medicines, form.patient_medicine_ids);
  }
  if (form.alcohols_attributes !== undefined) {
    member.alcohols = rows(form.alcohols_attributes).map((row) => ({
      id: nextId(),
      alcohol_type: String(row.alcohol_type ?? ''),
      quantity: String(row.quantity ?? ''),
      drinking_frequency: String(row.drinking_frequency ?? ''),
    }));
  }
  if (form.p_illnesses_attributes !== undefined) {
    member.p_illnesses = rows(form.p_illnesses_attributes).map((row) => ({
      id: nextId(),
      dis_name: String(row.dis_name ?? ''),
      year: Number(row.year),
      month: Number(row.month),
      current_situation: String(row.current_situation ?? ''),
    }));
  }
  return { ...member, ...affiliationOf(form) };
}

/** The entries of a list; an empty one is sent as an empty text. */
const rows = (value: Nested) => Object.values(typeof value === 'string' ? [] : value) as Form[];

/** The known records with the ids that were sent, one or a list, in the order of the form. */
function withIds<Row extends { id: number }>(known: Row[], sent: Nested): Row[] {
  const ids = typeof sent === 'string' ? [sent] : Object.values(sent);
  return ids.flatMap((id) => known.find((row) => row.id === Number(id)) ?? []);
}

/** What the form says about the school; nothing for a form without one. */
function affiliationOf(form: Form): Partial<Patient> {
  if (form.company_id === undefined) return {};
  const school = companyWith(String(form.company_id));
  const grade = school?.departments.find(({ id }) => id === Number(form.parent_department_id));
  const schoolClass = grade?.sub_departments?.find(({ id }) => id === Number(form.c_department_id));
  const groups = Object.values(form.company_sub_department_id ?? {});
  return {
    company_id: school?.id,
    company_name: school?.name,
    parent_department_id: grade?.id,
    parent_department_name: grade?.name,
    c_department_id: schoolClass?.id,
    sub_department_name: schoolClass?.name,
    ...(form.roll_number !== undefined && { roll_number: school && String(form.roll_number) }),
    company_sub_department_detail: allActivities(school?.activities ?? [])
      .filter(({ id }) => groups.includes(String(id)))
      .map(({ id, name }) => ({ id, name })),
  };
}
