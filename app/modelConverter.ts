import type { DoctorReview } from '@/api/rails/doctors';
import type { PatientModel, PatientRecord } from '@/api/rails/patientModel';
import { joinWithin } from '@/app/helpers/joinWithin';
import type { SelectorItem } from './selectorItem';

// Written as a record so that a field added to the model and forgotten here does not compile.
const modelFields: Record<keyof PatientModel, true> = {
  id: true,
  first_name: true,
  furi_first_name: true,
  last_name: true,
  furi_last_name: true,
  contact_no: true,
  address_1: true,
  address_2: true,
  insurance_number: true,
  update_insurance_at: true,
  postal_code: true,
  hicr_pic: true,
  id_card: true,
  subsidy_receipt_1: true,
  subsidy_receipt_2: true,
  profile_pic: true,
  date_of_birth: true,
  gender: true,
  mobile_number: true,
  email: true,
  height: true,
  weight: true,
  parent_department_name: true,
  sub_department_name: true,
  c_department_id: true,
  company_name: true,
  company_id: true,
  parent_department_id: true,
  uniq_number: true,
  organization: true,
  family_condition_setting: true,
  attendence_setting: true,
  pool_setting: true,
  schoolUniqueCode: true,
  qr_code: true,
  company_type: true,
  relationship: true,
  profession: true,
  sub_profession: true,
  p_illnesses: true,
  alcohols: true,
  patient_medicine: true,
  alergy: true,
  smoking_frequency: true,
  smoking_history: true,
  number_to_smoke_in_day: true,
  company_sub_department_detail: true,
  roll_number: true,
  is_home_visit: true,
  is_big_check: true,
  is_private_doctor: true,
  is_request_review: true,
  is_disease_outbreak_graph_display_for_patients: true,
  prefecture_id: true,
  super_city: true,
  company_detail: true,
  consultation_request_setting: true,
  is_intention: true,
  super_city_online_medical_available: true,
  super_city_consultation_available: true,
};

const weekdays = ['sunday', 'monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday'];

/** The label for an id that the lists don't know: "oneself", which is right for the account's owner. */
export const notListed = '本人';

function labelOf(items: readonly SelectorItem[] | null | undefined, id: unknown): string {
  return items?.find((item) => item.value === String(id))?.label || notListed;
}

type OrganizationType = 'School' | 'Company' | 'Local';

/** Turns server records into what the app holds and shows, and search choices into query values. */
export const modelConverter = {
  convertPatientModel(
    relationships: readonly SelectorItem[] | null | undefined,
    professions: readonly SelectorItem[] | null | undefined,
    patient: PatientRecord,
  ): PatientModel {
    const source: Partial<PatientModel> = {
      ...patient,
      schoolUniqueCode: patient.unique_code,
      relationship: { name: modelConverter.convertRelationShips(relationships, patient.relation_ship_id) },
      profession: { name: modelConverter.convertProfessions(professions, patient.profession_id) },
    };
    const fields = Object.keys(modelFields) as (keyof PatientModel)[];
    return Object.fromEntries(
      fields.filter((field) => source[field] !== undefined).map((field) => [field, source[field]]),
    ) as unknown as PatientModel;
  },

  convertRelationShips: labelOf,
  convertProfessions: labelOf,

  getOrganizationType(code?: string | null): OrganizationType {
    if (code === '3' || code === '4') return 'School';
    return code === '2' ? 'Local' : 'Company';
  },

  /** The hospital search takes one weekday: the first chosen. */
  convertSingleWeekday(items?: readonly SelectorItem[] | null): string | undefined {
    return weekdays[['1', '2', '3', '4', '5', '6', '7'].indexOf(items?.[0]?.value ?? '')];
  },

  convertSpeciality(items?: readonly SelectorItem[] | null): string | undefined {
    return items?.length ? items.map((item) => item.value).join(', ') : undefined;
  },

  /** A review counts only with both its rating (question type 0) and its text (type 1). */
  convertFeedback(feedback?: Partial<DoctorReview> | null): { rating: number; text: string } | undefined {
    const answers = feedback?.doctor_feed_back_answers ?? [];
    const rating = answers.find((answer) => answer.q_type === 0)?.answer_rate;
    const text = answers.find((answer) => answer.q_type === 1)?.answer_text;
    return rating == null || text == null ? undefined : { rating, text };
  },

  convertHospitalSpecialities(hospital: { remarks?: string | null }): string {
    return joinWithin((hospital.remarks ?? '').split(','), 18);
  },
};
