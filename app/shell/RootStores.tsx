import { NavigationContainer } from '@react-navigation/native';
import type { ComponentType, ReactNode } from 'react';
import { canGoBack, goBack, navigationRef } from '@/app/navigation';
import { AuthProvider, type AuthState } from '@/app/stores/auth';
import { CouponProvider } from '@/app/stores/coupons';
import { FamilyDoctorProvider } from '@/app/stores/familyDoctor';
import { FavoriteProvider } from '@/app/stores/favorites';
import { HouseCallProvider } from '@/app/stores/houseCall';
import { IntentionProvider } from '@/app/stores/intentions';
import { MessageProvider } from '@/app/stores/messages';
import { PatientProvider } from '@/app/stores/patients';
import { PointProvider } from '@/app/stores/points';
import { SchoolCheckProvider } from '@/app/stores/schoolChecks';
import { SelectorProvider } from '@/app/stores/selectors';
import { backButton } from '@/platform/backButton';
import { SafeArea } from './SafeArea';

type Provider = ComponentType<{ children: ReactNode }>;

const Navigation: Provider = ({ children }) => (
  <NavigationContainer
    ref={navigationRef}
    documentTitle={{ enabled: false }}
    onReady={() => backButton.connect({ canGoBack, goBack })}
    onStateChange={backButton.update}
  >
    {children}
  </NavigationContainer>
);

/** Outermost first, around the session */
const providers: Provider[] = [
  FamilyDoctorProvider,
  HouseCallProvider,
  MessageProvider,
  PointProvider,
  Navigation,
  IntentionProvider,
  CouponProvider,
  FavoriteProvider,
  SchoolCheckProvider,
  PatientProvider,
  SelectorProvider,
];

/** The app-wide state around everything that the app shows. */
export function RootStores({ auth, children }: { auth?: AuthState; children: ReactNode }) {
  return providers.reduceRight<ReactNode>(
    (inner, Store) => <Store>{inner}</Store>,
    <AuthProvider start={auth}>
      <SafeArea>{children}</SafeArea>
    </AuthProvider>,
  );
}
