import { createStackNavigator } from '@react-navigation/stack';
import { Placeholder } from '@/app/Placeholder';
import type { StackRoutes } from '@/app/routes';
import { ownHeaders } from '@/app/screenOptions';
import { AccountLink } from '@/features/auth/AccountLink';
import { LinkGovernment } from '@/features/auth/LinkGovernment';
import { PointHistory } from '@/features/points/PointHistory';
import { ProfilePointPurchase } from '@/features/points/PointPurchase';

const Stack = createStackNavigator<StackRoutes>();

/** The account menu and what it leads to. */
export default function Profile() {
  return (
    <Stack.Navigator screenOptions={ownHeaders}>
      <Stack.Screen name="Menu" component={Placeholder} />
      <Stack.Screen name="PointPurchase" component={ProfilePointPurchase} />
      <Stack.Screen name="PointHistory" component={PointHistory} />
      <Stack.Screen name="AccountLink" component={AccountLink} />
      <Stack.Screen name="LinkGovernment" component={LinkGovernment} />
    </Stack.Navigator>
  );
}
