import type { DiseaseItem, DiseaseLists } from '@/api/rails/diseases';
import { IMLocalized } from '@/i18n/IMLocalized';
import { settings } from '@/settings';

export interface DiseaseSection {
  label: string;
  data: readonly DiseaseItem[];
}

/** Entries of the general list with this position stand under "その他". */
const OTHERS = 5;

/** The condition list as the user sees it: by body part, of the whole body, and the free consultation. */
export function diseaseSections({
  master_disease_list = [],
  general_disease_list = [],
  free_question = [],
  disease_list = [],
}: DiseaseLists): DiseaseSection[] {
  const masters = master_disease_list.map((entry): DiseaseItem => {
    if (entry.id !== 4 && entry.id !== 5) return { ...entry, diseases_type: 'master_disease' };
    return {
      ...entry,
      sub_diseases: disease_list.filter(({ master_disease_id }) => master_disease_id === entry.id),
    };
  });
  const others: DiseaseItem = {
    id: 0,
    name: 'その他',
    position: 4,
    body_part_id: 0,
    body_section_id: 0,
    master_disease_id: 0,
    age_type_id: 0,
    parent_id: 0,
    avatar: settings.otherConditionsPicture,
    sub_diseases: general_disease_list.filter(({ position }) => position === OTHERS),
  };
  const general = general_disease_list.filter(({ position }) => position !== OTHERS);
  return [
    { label: IMLocalized('txt_master_disease'), data: masters },
    { label: IMLocalized('txt_general_disease_label'), data: [...general, others] },
    ...(free_question.length ? [{ label: IMLocalized('txt_free_question_label'), data: free_question }] : []),
  ];
}
