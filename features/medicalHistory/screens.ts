// Loaded together: whoever opens the first one goes on to the others.
export { AddDiseaseSelectScreen } from './AddDiseaseSelectScreen';
export { AddDrinkingSelectScreen } from './AddDrinkingSelectScreen';
export { AddMedicalSelectScreen } from './AddMedicalSelectScreen';
export { AddSmokeSelectScreen } from './AddSmokeSelectScreen';
export { AllergiesSelectScreen } from './AllergiesSelectScreen';
export { MedicineSelectScreen } from './MedicineSelectScreen';
export { ProfileMedicalHistory } from './ProfileMedicalHistory';
