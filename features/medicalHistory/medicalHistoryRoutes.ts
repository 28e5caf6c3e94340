import { lazyScreen } from '@/ui/lazyScreen';

const screens = () => import('./screens');

/** What doctors should know of a member, and the choices that it is made of. */
export const medicalHistoryRoutes = {
  ProfileMedicalHistory: { component: lazyScreen(screens, 'ProfileMedicalHistory') },
  AllergiesSelectScreen: { component: lazyScreen(screens, 'AllergiesSelectScreen') },
  MedicineSelectScreen: { component: lazyScreen(screens, 'MedicineSelectScreen') },
  AddDiseaseSelectScreen: { component: lazyScreen(screens, 'AddDiseaseSelectScreen') },
  AddSmokeSelectScreen: { component: lazyScreen(screens, 'AddSmokeSelectScreen') },
  AddDrinkingSelectScreen: { component: lazyScreen(screens, 'AddDrinkingSelectScreen') },
  AddMedicalSelectScreen: { component: lazyScreen(screens, 'AddMedicalSelectScreen') },
};
