import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import type { SharedRoute, SignedInRoute, SignedOutRoute } from '@/app/routes';
import { overScreen, ownHeaders } from '@/app/screenOptions';
import { isSignedIn, useAuth, type AuthState } from '@/app/stores/auth';
import type { DiseaseType } from '@/app/stores/consultation';
import { Auth } from '@/features/auth';
import { healthcastRoutes } from '@/features/healthcast/healthcastRoutes';
import { houseCallRoutes } from '@/features/houseCall/houseCallRoutes';
import { municipalityRoutes } from '@/features/municipality/municipalityRoutes';
import { organisationRoutes } from '@/features/organisation/organisationRoutes';
import type { StackRow } from '@/ui/createStack';
import { lazyScreen } from '@/ui/lazyScreen';
import { pickers } from '@/ui/pickers';
import { guarded } from '@/ui/ScreenBoundary';
import { Consultation, Home, Message, Profile } from './firstScreen';
import { init } from './init';
import { NetworkErrorScreen } from './NetworkErrorScreen';
import { ServerErrorScreen } from './ServerErrorScreen';
import { SessionEffects } from './SessionEffects';

type RouteEntry = StackRow<StackNavigationOptions | ((state: AuthState) => StackNavigationOptions)> & {
  /** Where one of the same id is open, it comes to the front as it stands. */
  getId?: (route: { params?: { diseaseType?: DiseaseType } }) => string | undefined;
};
type RouteTable<Name extends string> = Record<Name, RouteEntry>;

/** The first route of each table is where the stack starts. */
const signedInRoutes: RouteTable<SignedInRoute> = {
  Tab: { component: Home },
  Consultation: {
    component: Consultation,
    // Its reminder is tapped every day: whoever finished two of them would have sent the same day twice. Any other flow
    // may be opened for somebody else while one is half answered.
    getId: ({ params }) => (params?.diseaseType === 'StudentCheck' ? 'StudentCheck' : undefined),
  },
  Doctor: { component: lazyScreen(() => import('@/features/doctors')) },
  Location: { component: lazyScreen(() => import('@/features/facilities')) },
  Healthcast: { component: lazyScreen(() => import('@/features/healthcast')) },
  MedicalRecord: { component: lazyScreen(() => import('@/features/records')) },
  OnlineMedical: {
    component: lazyScreen(() => import('@/features/onlineMedical')),
    options: ({ swipeToBack }) => ({ gestureEnabled: swipeToBack === true }),
  },
  Profile: { component: Profile },
  Message: { component: Message },
  HouseCall: { component: lazyScreen(() => import('@/features/houseCall')) },
  FamilyDoctor: { component: lazyScreen(() => import('@/features/familyDoctor')) },
};

const signedOutRoutes: RouteTable<SignedOutRoute> = {
  Auth: { component: Auth },
  NotificationSettingModal: {
    component: lazyScreen(() => import('./NotificationSettingModal'), 'NotificationSettingModal'),
  },
};

/** Open to both: the sign-in flow's last steps use some of them before the session is complete. */
const sharedRoutes: RouteTable<SharedRoute> = {
  ...organisationRoutes,
  ...healthcastRoutes,
  ...houseCallRoutes,
  ...municipalityRoutes,
  ...pickers,
  Member: { component: lazyScreen(() => import('@/features/members')) },
  DocumentModal: {
    component: lazyScreen(() => import('@/ui/DocumentModal'), 'DocumentModal'),
    options: overScreen,
  },
  WebviewFullModal: {
    component: lazyScreen(() => import('@/ui/WebviewFullModal'), 'WebviewFullModal'),
    options: overScreen,
  },
  PatientSelectModal: {
    component: lazyScreen(() => import('@/ui/members/PatientSelectModal'), 'PatientSelectModal'),
  },
  OrganizationQrModal: {
    component: lazyScreen(() => import('@/features/organisation/OrganizationQrModal'), 'OrganizationQrModal'),
  },
  ImageDetailScreen: {
    component: lazyScreen(() => import('@/ui/ImageDetailScreen'), 'ImageDetailScreen'),
  },
  ServerErrorScreen: { getComponent: () => ServerErrorScreen },
  NetworkErrorScreen: { getComponent: () => NetworkErrorScreen },
};

const Stack = createStackNavigator<Record<string, object | undefined>>();

/** Every route that features open by name. The session decides which of them exist. */
export function MainStack() {
  const { state } = useAuth();
  init();
  const stage = !state.token ? 'guest' : isSignedIn(state) ? 'member' : 'newcomer';
  const routes = { ...(isSignedIn(state) ? signedInRoutes : signedOutRoutes), ...sharedRoutes };
  return (
    <>
      {state.initialized && (
        <Stack.Navigator screenOptions={ownHeaders} screenLayout={guarded}>
          {Object.entries<RouteEntry>(routes).map(([name, { options, ...row }]) => (
            <Stack.Screen
              key={name}
              // What stands over the log-in or the home closes when a session begins, is complete or ends: each time
              // the rest of the stack is replaced, and there would be no way out of it.
              navigationKey={name === 'Auth' ? undefined : stage}
              name={name}
              {...(row as { component: ComponentType })}
              options={typeof options === 'function' ? options(state) : options}
            />
          ))}
        </Stack.Navigator>
      )}
      {/* After the navigator: they open some of its routes as soon as it is there. */}
      <SessionEffects />
    </>
  );
}
