/** A record that the server knows by id and name. */
export interface Named {
  id: number;
  name: string;
}

/** A municipality's health service for its residents. */
export interface SuperCityRecord extends Named {
  min_age?: number;
  max_age?: number;
  for_elderly?: boolean;
  is_private_doctor?: boolean;
  is_online_medical?: boolean;
  is_consultation?: boolean;
  is_coupon?: boolean;
  super_city_consultation_hours?: ConsultationHours[];
}

export interface ConsultationHours {
  day_type: 'weekdays' | 'saturday' | 'sunday' | 'holiday';
  /** "HH:mm" */
  start_time: string;
  end_time: string;
  /** The dates of the holiday entry. */
  super_city_consultation_hour_dates?: { date: string }[];
}

export interface PastIllnessRecord {
  id: number;
  dis_name?: string | null;
  year: number;
  /** 0 for January to 11 for December */
  month: number;
  current_situation?: string | null;
}

/** The labels of the chosen answers. */
export interface DrinkingRecord {
  id: number;
  drinking_frequency?: string | null;
  alcohol_type?: string | null;
  quantity?: string | null;
}

export interface SmokingRecord {
  id?: number;
  smoking_frequency?: string;
  smoking_history?: string;
  number_to_smoke_in_day?: string | number;
}

/** Membership in a school, company or municipality; the main navigator puts the account owner's here. */
export interface PatientOrganization extends Partial<Named> {
  organization_type?: number;
  departmentName?: string;
  /** 1 pending, 2 approved */
  status?: number;
  c_department?: unknown;
  c_department_id?: number;
  company_code?: string;
  company_type_id?: number;
  company_ipad_user?: boolean;
  health_check?: boolean;
  home_patient_consultation?: boolean;
}

export interface CompanyDetail {
  company_code?: string;
  /** 3 and 4 are schools. */
  company_type_id?: number;
  is_consultation_request?: boolean;
  is_ruby_consultation_request?: boolean;
  is_ruby_health_check?: boolean;
  is_ruby_mental_health_observation?: boolean;
  is_ruby_communication_from_students?: boolean;
  neruka_towara_setting?: {
    is_neruka?: boolean;
    neruka_code?: string;
    is_towara?: boolean;
    towara_code?: string;
  };
}

type RequestTarget = 'teacher_exchange' | 'teacher_consult' | 'doctor_consult';

/** When and to whom a member may send consultation requests to the school's staff. */
export type ConsultationRequestSetting = Partial<
  Record<`${RequestTarget}_flag` | `${RequestTarget}_time_flag`, boolean> &
    /** `_days`: 0 Sunday to 6 Saturday as a comma list, 7 on the listed holidays; times "HH:mm" */
    Record<`${RequestTarget}_${'days' | 'start_time' | 'end_time'}`, string>
> & {
  holiday_dates?: string[];
  consultation_request_teachers?: Named[];
};

/** What the server names where a member has no picture. */
export const noPicture = '/assets/patient.png';

/** One member of the account; the first of the patient store's list is the account owner. */
export interface PatientModel {
  id: number;
  first_name?: string;
  furi_first_name?: string;
  last_name?: string;
  furi_last_name?: string;
  contact_no?: string;
  address_1?: string;
  address_2?: string;
  insurance_number?: string | number;
  update_insurance_at?: string;
  postal_code?: string;
  hicr_pic?: string;
  id_card?: string;
  subsidy_receipt_1?: string;
  subsidy_receipt_2?: string;
  /** A path that begins with "/" is relative to the API host. */
  profile_pic?: string;
  date_of_birth?: string;
  /** 0 male, 1 female, 2 no answer */
  gender?: number;
  mobile_number?: string;
  email?: string;
  /** cm; 0 counts as not given */
  height?: number;
  /** kg; 0 counts as not given */
  weight?: number;
  /** The school grade; the class is the sub-department. */
  parent_department_name?: string;
  sub_department_name?: string;
  c_department_id?: number;
  company_name?: string;
  company_id?: number;
  parent_department_id?: number;
  uniq_number?: string | number;
  organization?: PatientOrganization;
  family_condition_setting?: boolean;
  attendence_setting?: boolean;
  pool_setting?: boolean;
  schoolUniqueCode?: string;
  qr_code?: string;
  company_type?: number;
  relationship?: { name: string };
  profession?: { name: string };
  sub_profession?: Named;
  p_illnesses?: PastIllnessRecord[];
  alcohols?: DrinkingRecord[];
  patient_medicine?: Named[];
  alergy?: Named[];
  smoking_frequency?: string;
  smoking_history?: string;
  number_to_smoke_in_day?: string | number;
  company_sub_department_detail?: Named[];
  roll_number?: string | number;
  is_home_visit?: boolean;
  is_big_check?: boolean;
  is_private_doctor?: boolean;
  is_request_review?: boolean;
  is_disease_outbreak_graph_display_for_patients?: boolean;
  prefecture_id?: number | null;
  super_city?: SuperCityRecord | null;
  company_detail?: CompanyDetail;
  consultation_request_setting?: ConsultationRequestSetting;
  is_intention?: boolean;
  super_city_online_medical_available?: boolean;
  super_city_consultation_available?: boolean;
}

/** The server's patient record, which spells a few things its own way. */
export type PatientRecord = Omit<PatientModel, 'schoolUniqueCode' | 'relationship' | 'profession'> & {
  unique_code?: string;
  relation_ship_id?: number | string | null;
  profession_id?: number | string | null;
};

/** Japanese names begin with the family's. */
export const fullName = ({ last_name, first_name }: Pick<PatientModel, 'last_name' | 'first_name'>) =>
  `${last_name ?? ''} ${first_name ?? ''}`;
