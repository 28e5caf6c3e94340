import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useFocusEffect } from '@react-navigation/native';
import { useEffect, type ComponentType } from 'react';
import { setLocale } from '@/app/helpers/dateLocale';
import { useAuth } from '@/app/stores/auth';
import { readOrInitialiseLanguage } from '@/i18n/language';
import { ScreenFrame } from '@/platform/ScreenFrame';
import { lazyScreen } from '@/ui/lazyScreen';
import { ScreenBoundary } from '@/ui/ScreenBoundary';
import { HomeTabScreen } from './HomeTabScreen';
import { MainTabBar } from './MainTabBar';
import { TabHeader } from './TabHeader';

const Tabs = createBottomTabNavigator();

const DoctorTab = lazyScreen(() => import('./doctors/DoctorTabScreen'), 'DoctorTabScreen');
const LocationTab = lazyScreen(() => import('./location/LocationTabScreen'), 'LocationTabScreen');
const MedicalRecordTab = lazyScreen(
  () => import('./records/MedicalRecordTabScreen'),
  'MedicalRecordTabScreen',
);

/** The first start stores a language. A partner's dates follow a newly chosen one only from here on. */
const followLanguage = () => void readOrInitialiseLanguage().then(setLocale, () => {});

/** Where a signed-in user lands. */
export default function Tab() {
  const isAccountVelto = useAuth().state.isVeltoUser === true;
  useFocusEffect(followLanguage);
  useEffect(() => [DoctorTab, LocationTab, MedicalRecordTab].forEach((tab) => tab.preloadWhenIdle()), []);
  return (
    <Tabs.Navigator
      screenOptions={{ headerShown: false }}
      screenLayout={({ children }) => (
        <ScreenFrame>
          <ScreenBoundary header={<TabHeader />}>{children}</ScreenBoundary>
        </ScreenFrame>
      )}
      tabBar={(props) => <MainTabBar {...props} isAccountVelto={isAccountVelto} />}
    >
      <Tabs.Screen name="HomeTab" component={HomeTabScreen as ComponentType} />
      <Tabs.Screen name="DoctorTab" component={DoctorTab} />
      <Tabs.Screen name="LocationTab" component={LocationTab} />
      <Tabs.Screen name="MedicalRecordTab" component={MedicalRecordTab} />
    </Tabs.Navigator>
  );
}
