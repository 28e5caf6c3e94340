import type { DrugstoreCoupon, UsableDrugstore } from './coupons';
import type { DoctorSummary } from './doctors';
import type { HospitalRecord } from './hospitals';
import type { Named } from './patientModel';

/** One doctor consultation. */
export interface ConsultationDetail {
  id: number;
  patient_id?: number;
  patient: { id: number; first_name: string; last_name: string; profile_pic?: string | null };
  disease?: { id: number; name: string; avatar?: string } | null;
  /** For show, as the server writes it. */
  created_at: string;
  body_part_id?: number | null;
  body_section_id?: number | null;
  is_cancel?: boolean;
  /** An empty record while no doctor has answered. */
  doctor_response?: Partial<DoctorResponse> | null;
  consultations_question_answers?: ConsultationQuestionAnswer[];
  /** The after-check answers; an empty record, or none, before they were given. */
  consultation_activity?: Partial<ConsultationActivity> | null;
  coupon?: DrugstoreCoupon | null;
  drug_store_coupons?: UsableDrugstore[];
  /** Partner hospitals with which the answer can be shared. */
  super_city_hospitals?: HospitalRecord[];
  is_access?: boolean;
}

export interface DoctorResponse {
  consultation_id: number;
  doctor_id: number;
  doctor: Omit<DoctorSummary, 'is_fav'> | null;
  /** The doctor has left the service. */
  is_deleted_doctor: boolean;
  is_read: boolean;
  is_fav: boolean;
  /** An after-check waits to be answered. */
  activity_present: boolean;
  /** Suspected diseases; the title "Comment" stands for `diagnosis_comment`. */
  diagnoses: { title: string }[];
  diagnosis: { title: string };
  diagnosis_comment: string;
  /** Recommended departments, separated by commas or blanks; `diagnosis_types` are their records. */
  diagnosis_type: string;
  diagnosis_types: Named[];
  medical_instruction: { title: string };
  medical_instruction_comment: string;
  comment: string;
  start_greeting: string;
  end_greeting: string;
  medicine: RecommendedMedicine[];
  medicine_comment: string;
}

export interface RecommendedMedicine {
  id: number;
  name: string;
  medicine_company_name?: string;
  medicine_image?: string;
  /** Legal class, 1 to 3. */
  risk_factor?: number;
  rakuten_link?: string;
  amazon_link?: string;
}

export interface ConsultationQuestionAnswer {
  id: number;
  question_id: number;
  question_text: string;
  answer_text: string;
  comment?: string | null;
  answer_images?: { id: number; a_image: string }[];
  answer_videos?: { id: number; a_video: string }[];
  consultation_answers?: {
    answer_id: number;
    answer_text: string;
    consultation_sub_answers?: { sub_answer_id: number; answer_text: string; sub_answer?: object }[];
  }[];
}

type ActivityQuestion =
  `question_${1 | 2}` | `question_${1 | 2}_${1 | 2 | 3}` | `question_3` | `question_3_${1 | 2}`;

/** The after-check: each answer as "question:answer", without those that were not answered. */
export type ConsultationActivity = { id: number; consultation_id: number } & Partial<
  Record<ActivityQuestion, string>
>;
