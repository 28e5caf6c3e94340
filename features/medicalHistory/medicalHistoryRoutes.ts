import type { StackTable } from '@/ui/createStack';
import { Placeholder } from '@/ui/Placeholder';

/** What doctors should know of a member, and the choices that it is made of. */
export const medicalHistoryRoutes = {
  ProfileMedicalHistory: { component: Placeholder },
  AllergiesSelectScreen: { component: Placeholder },
  MedicineSelectScreen: { component: Placeholder },
  AddDiseaseSelectScreen: { component: Placeholder },
  AddSmokeSelectScreen: { component: Placeholder },
  AddDrinkingSelectScreen: { component: Placeholder },
  AddMedicalSelectScreen: { component: Placeholder },
} satisfies StackTable;
