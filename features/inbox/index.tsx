import { createStackNavigator } from '@react-navigation/stack';
import { ownHeaders } from '@/app/screenOptions';
import { Placeholder } from '@/ui/Placeholder';

const Stack = createStackNavigator();

/** The inbox and the notices that it opens. */
export default function MessageStack() {
  return (
    <Stack.Navigator screenOptions={ownHeaders}>
      <Stack.Screen name="Inbox" component={Placeholder} />
      <Stack.Screen name="Setting" component={Placeholder} />
      <Stack.Screen name="MessageDetail" component={Placeholder} />
      <Stack.Screen name="TemperatureDocument" component={Placeholder} />
      <Stack.Screen name="MentalCheckNotify" component={Placeholder} />
      <Stack.Screen name="CouponNotificationDetail" component={Placeholder} />
      <Stack.Screen name="SpecialTermNotify" component={Placeholder} />
    </Stack.Navigator>
  );
}
