import type { PatientModel } from '@/api/rails/patientModel';
import type { FormPart } from './formParts';
import { editorParts, onlineCareParts, updateParts, type Household } from './patientForm';
import type { TempPatient } from './stores/schoolDept';

const owner: PatientModel = { id: 101, postal_code: '1540024', address_1: '世田谷区', address_2: '2丁目' };
const household: Household = {
  owner,
  relationships: [
    { label: '本人', value: '1' },
    { label: '父', value: '4' },
  ],
  profession: [{ label: '会社員', value: '7' }],
};

const written = (parts: FormPart[]) =>
  Object.fromEntries(parts.map(([name, value]) => [name.replace(/^patient\[(\w+)\]/, '$1'), value ?? '']));
const edited = (member: TempPatient, change: Partial<Household> = {}, options = {}) =>
  written(editorParts({ tempPatient: member }, { ...household, ...change }, options));

test('a new member goes out with every field, in the order that the server knows', () => {
  const parts = editorParts({ tempPatient: { last_name: '山田', gender: 0 } }, household);
  expect(parts.map(([name, value]) => `${name.slice(8).replace(']', '')}=${value ?? ''}`)).toEqual([
    'gender=0',
    'date_of_birth=',
    'last_name=山田',
    ...['furi_last_name=', 'first_name=', 'furi_first_name=', 'contact_no='],
    ...['postal_code=', 'address_1=', 'address_2=', 'insurance_number=', 'height=', 'weight='],
    ...['hicr_pic=', 'id_card=', 'subsidy_receipt_1=', 'subsidy_receipt_2='],
    ...['company_sub_department_id[]=', 'company_id=', 'c_department_id=', 'parent_department_id='],
    ...['alcohols_attributes=', 'p_illnesses_attributes='],
    ...['smoking_frequency=', 'smoking_history=', 'number_to_smoke_in_day='],
    ...['alergy_ids=', 'patient_medicine_ids='],
  ]);
});

test('the medical history goes out record by record', () => {
  const illness = { id: 5, dis_name: '喘息', year: 2020, month: 0, current_situation: '治療中' };
  const together = { ...illness, dis_name: ['喘息', '花粉症'] as unknown as string };
  expect(
    edited({ id: 102, p_illnesses: [illness, together], alergy: [{ id: 8, name: '卵' }] }),
  ).toMatchObject({
    'p_illnesses_attributes[0][dis_name]': '喘息',
    'p_illnesses_attributes[0][month]': '0',
    'p_illnesses_attributes[1][dis_name]': '喘息,花粉症',
    'alergy_ids[0]': 8,
  });
});

test('an emptied list is deleted at the server, one that no reply has named is not', () => {
  const parts = edited({ id: 102, alergy: [] });
  expect(parts).toMatchObject({ alergy_ids: '' });
  for (const unknown of ['patient_medicine_ids', 'p_illnesses_attributes', 'alcohols_attributes']) {
    expect(parts).not.toHaveProperty([unknown]);
  }
});

test.each<[string, TempPatient, Partial<Household>, unknown]>([
  ['chosen', { relationship: { name: '父' } }, {}, '4'],
  ['of the account owner', { ...owner, relationship: { name: '本人' } }, {}, undefined],
  ['unknown', { id: 102, relationship: { name: '本人' } }, {}, undefined],
  ['without its list', { id: 102, relationship: { name: '父' } }, { relationships: [] }, undefined],
])('a relationship %s', (_case, member, change, value) => {
  expect(edited(member, change).relation_ship_id).toBe(value);
});

test.each([
  ['/pictures/card.png', undefined],
  ['http://localhost:4010/card.png', undefined],
  ['/assets/patient.png', ''],
  [undefined, ''],
  ['file:///cache/IMG_1.PNG', { uri: 'file:///cache/IMG_1.PNG', name: 'IMG_1.PNG', type: 'image/PNG' }],
])('the insurance card %s', (hicr_pic, value) => {
  expect(edited({ id: 102, hicr_pic }).hicr_pic).toEqual(value);
  expect(written(onlineCareParts({ hicr_pic })).hicr_pic).toEqual(value);
});

test("a member may live at the owner's address; only the editor knows of it", () => {
  const member = { id: 102, postal_code: '1000001' };
  expect(edited(member, {}, { hasOwnersAddress: true })).toMatchObject({ postal_code: '1540024' });
  expect(written(updateParts({ tempPatient: member }, household))).toMatchObject({ postal_code: '1000001' });
});

test('on a shared tablet the account of the member comes first', () => {
  const organization = { company_ipad_user: true };
  const member = { ...owner, organization, email: 'a@b.example' };
  const parts = editorParts(
    { tempPatient: { ...member, password: 'Abcde12345' } },
    { ...household, owner: member },
  );
  expect(parts.slice(0, 2)).toEqual([
    ['patient[email]', 'a@b.example'],
    ['patient[password]', 'Abcde12345'],
  ]);
  expect(written(updateParts({ tempPatient: member }, household))).not.toHaveProperty('password');
});
