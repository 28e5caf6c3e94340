import { createStackNavigator } from '@react-navigation/stack';
import { Placeholder } from '@/app/Placeholder';
import { ownHeaders } from '@/app/screenOptions';

const Stack = createStackNavigator();

/** The last step of a request to a doctor, and the points that it costs. */
export default function Purchase() {
  return (
    <Stack.Navigator screenOptions={ownHeaders}>
      <Stack.Screen name="PointCashier" component={Placeholder} initialParams={{ consultationPriceId: 4 }} />
      <Stack.Screen name="PointPurchase" component={Placeholder} />
    </Stack.Navigator>
  );
}
