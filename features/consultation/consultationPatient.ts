/** The family member a flow is for, as the patient choice stores it. */
export interface ConsultationPatient {
  id: number;
  first_name?: string;
  last_name?: string;
  profile_pic?: string;
  /** 1 a child up to 12, 2 older; the condition lists differ. */
  ageSegmentId?: number;
  genderSegmentId?: number;
  date_of_birth?: string;
  email?: string;
}
