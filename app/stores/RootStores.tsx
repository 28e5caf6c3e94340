import { NavigationContainer } from '@react-navigation/native';
import type { ComponentType, ReactNode } from 'react';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { canGoBack, goBack, navigationRef } from '@/app/navigation';
import { backButton } from '@/platform/backButton';
import { AuthProvider } from './auth';
import { CheckPCRProvider } from './checkPCR';
import { ConsultationProvider } from './consultation';
import { MessageProvider } from './messages';
import { PatientProvider } from './patients';
import { PointProvider } from './points';
import { SchoolDeptProvider } from './schoolDept';
import { SelectorProvider } from './selectors';

type Provider = ComponentType<{ children: ReactNode }>;

/** Holds the place of a store whose feature is still to come. */
const PassThrough: Provider = ({ children }) => children;

const Navigation: Provider = ({ children }) => (
  <NavigationContainer
    ref={navigationRef}
    documentTitle={{ formatter: () => 'Tavro' }}
    onReady={() => backButton.connect({ canGoBack, goBack })}
    onStateChange={backButton.update}
  >
    {children}
  </NavigationContainer>
);

const SafeArea: Provider = ({ children }) => (
  <SafeAreaProvider initialMetrics={initialWindowMetrics}>{children}</SafeAreaProvider>
);

/** Outermost first. */
const providers: Provider[] = [
  PassThrough, // FamilyDoctorProvider
  PassThrough, // MentalCheckProvider
  PassThrough, // QuestionnaireProvider
  PassThrough, // HouseCallProvider
  CheckPCRProvider,
  SchoolDeptProvider,
  PassThrough, // VaccineProvider
  MessageProvider,
  PointProvider,
  Navigation,
  PassThrough, // OnlineMedicalProvider
  ConsultationProvider,
  PatientProvider,
  SelectorProvider,
  AuthProvider,
  SafeArea,
];

/** The app-wide state around everything that the app shows. */
export function RootStores({ children }: { children: ReactNode }) {
  return providers.reduceRight<ReactNode>((inner, Store) => <Store>{inner}</Store>, children);
}
