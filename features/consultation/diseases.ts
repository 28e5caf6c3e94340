/** One entry of a condition list, as the server's disease list and disease search return it. */
export interface DiseaseItem {
  /** 1 to 5 on the master entries; a search hit has its own id; 0 on entries that the app makes itself. */
  id: number;
  name: string;
  avatar?: string;
  /** 5 puts a general entry under "その他". */
  position?: number;
  body_section_id?: number;
  body_part_id?: number;
  master_disease_id?: number;
  age_type_id?: number;
  parent_id?: number;
  /** Search hits only: the condition whose questionnaire the hit opens. */
  disease_id?: number;
  sub_diseases?: DiseaseItem[];
  diseases_type?: 'master_disease';
  /** Kind of a stress check; not the field above. */
  diseases_types?: 'mini_stress_check' | 'stress_check';
}
