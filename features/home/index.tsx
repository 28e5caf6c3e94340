import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useAuth } from '@/app/stores/auth';
import { Placeholder } from '@/ui/Placeholder';
import { ScreenBoundary } from '@/ui/ScreenBoundary';
import { HomeTabScreen } from './HomeTabScreen';
import { MainTabBar } from './MainTabBar';
import { TabHeader } from './TabHeader';

const Tabs = createBottomTabNavigator();

/** Stands for a tab whose contents are still to come. */
const PlainTab = () => <Placeholder header={<TabHeader />} />;

/** Where a signed-in user lands. */
export default function Tab() {
  const isAccountVelto = useAuth().state.isVeltoUser === true;
  return (
    <Tabs.Navigator
      screenOptions={{ headerShown: false }}
      screenLayout={({ children }) => <ScreenBoundary header={<TabHeader />}>{children}</ScreenBoundary>}
      tabBar={(props) => <MainTabBar {...props} isAccountVelto={isAccountVelto} />}
    >
      <Tabs.Screen name="HomeTab" component={HomeTabScreen} />
      <Tabs.Screen name="DoctorTab" component={PlainTab} />
      <Tabs.Screen name="LocationTab" component={PlainTab} />
      <Tabs.Screen name="MedicalRecordTab" component={PlainTab} />
    </Tabs.Navigator>
  );
}
