import type { ConsultationState } from '@/app/stores/consultation';
import { bodyPartName } from './bodySections';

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
  const part = bodyPartName(bodySectionId, bodyPartId);
  const namesPart = disease.master_disease_id === 3 || disease.master_disease_id === 4;
  return namesPart && part ? `${disease.name}（${part}）` : disease.name;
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
  if (parentDiseaseId === undefined) return subDiseaseId;
  if (![1, 2, 3].includes(parentDiseaseId)) return parentDiseaseId;
  return filterDiseaseList(state)[0]?.id;
}
