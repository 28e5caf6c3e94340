import { lazyScreen } from '@/ui/lazyScreen';

const screens = () => import('./screens');

/** What doctors should know of a member, and the choices that it is made of. */
export const medicalHistoryRoutes = {
  ProfileMedicalHistory: lazyScreen(screens, 'ProfileMedicalHistory'),
  AllergiesSelectScreen: lazyScreen(screens, 'AllergiesSelectScreen'),
  MedicineSelectScreen: lazyScreen(screens, 'MedicineSelectScreen'),
  AddDiseaseSelectScreen: lazyScreen(screens, 'AddDiseaseSelectScreen'),
  AddSmokeSelectScreen: lazyScreen(screens, 'AddSmokeSelectScreen'),
  AddDrinkingSelectScreen: lazyScreen(screens, 'AddDrinkingSelectScreen'),
  AddMedicalSelectScreen: lazyScreen(screens, 'AddMedicalSelectScreen'),
};
