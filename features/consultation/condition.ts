import { IMLocalized, type TextKey } from '@/i18n/IMLocalized';
import { FREE_CONSULTATION } from './freeQuestions';
import type { ConsultationState } from './store';

/** The names of the body parts, by section and part. */
const bodyPartKeys: Record<number, Record<number, TextKey>> = {
  1: {
    1: 'txt_head',
    2: 'txt_neck',
    3: 'txt_eye',
    4: 'txt_nose',
    5: 'txt_ear',
    7: 'txt_mouth',
    8: 'txt_cheek',
    16: 'txt_Shoulder',
  },
  2: { 27: 'txt_forearm', 28: 'txt_elbow', 29: 'txt_wrist', 32: 'txt_palm', 33: 'txt_finger' },
  3: {
    21: 'txt_upper_arm',
    17: 'txt_breast',
    23: 'txt_waist',
    39: 'txt_hip_joint',
    22: 'txt_belly',
    41: 'txt_public_area',
  },
  // Stored consultations name the parts of the left leg by ids of their own.
  4: {
    35: 'txt_things',
    36: 'txt_knee',
    37: 'txt_calf',
    47: 'txt_ankle',
    46: 'txt_leg',
    135: 'txt_things_left',
    136: 'txt_knee_left',
    137: 'txt_calf_left',
    147: 'txt_ankle_left',
    146: 'txt_leg_left',
  },
  5: { 18: 'txt_back_name', 23: 'txt_waist', 40: 'txt_butt', 42: 'txt_anal', 38: 'txt_hip_joint' },
};

/** The name over the questions, with the body part where the condition is about one. */
export function convertDiseaseIdToDiseaseName({
  diseaseList,
  diseaseId,
  diseaseName = '',
  bodySectionId,
  bodyPartId,
}: ConsultationState): string {
  const disease = diseaseList?.find(({ id }) => id === diseaseId);
  if (!disease) return diseaseName;
  const part = bodyPartKeys[bodySectionId ?? 0]?.[bodyPartId ?? 0];
  const namesPart = disease.master_disease_id === 3 || disease.master_disease_id === 4;
  return namesPart && part ? `${disease.name}（${IMLocalized(part)}）` : disease.name;
}

/** The conditions that a choice on the body figure stands for. */
function filterDiseaseList({
  diseaseList = [],
  parentDiseaseId,
  bodySectionId,
  bodyPartId,
}: ConsultationState) {
  const written = String(bodyPartId ?? '');
  const part = Number(written.length === 3 ? written.slice(1) : written);
  return diseaseList.filter((disease) =>
    parentDiseaseId === 3
      ? disease.master_disease_id === 3
      : disease.master_disease_id === parentDiseaseId &&
        disease.body_section_id === bodySectionId &&
        disease.body_part_id === part,
  );
}

/** The condition whose questions are to be asked; none where the body part has no questionnaire. */
export function getDiseaseIdFromFilterList(state: ConsultationState): number | undefined {
  const { parentDiseaseId, subDiseaseId } = state;
  if (parentDiseaseId === FREE_CONSULTATION) return undefined;
  if (parentDiseaseId === undefined) return subDiseaseId;
  if (![1, 2, 3].includes(parentDiseaseId)) return parentDiseaseId;
  return filterDiseaseList(state)[0]?.id;
}
