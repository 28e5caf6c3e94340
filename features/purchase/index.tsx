import { createStackNavigator } from '@react-navigation/stack';
import type { StackRoutes } from '@/app/routes';
import { ownHeaders } from '@/app/screenOptions';
import { PointPurchase } from '@/features/points/PointPurchase';
import { PointCashier } from './PointCashier';

const Stack = createStackNavigator<StackRoutes>();

/** The last step of a request to a doctor, and the points that it costs. */
export default function Purchase() {
  return (
    <Stack.Navigator screenOptions={ownHeaders}>
      <Stack.Screen name="PointCashier" component={PointCashier} initialParams={{ consultationPriceId: 4 }} />
      <Stack.Screen name="PointPurchase" component={PointPurchase} />
    </Stack.Navigator>
  );
}
