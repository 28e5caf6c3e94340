import { createStackNavigator } from '@react-navigation/stack';
import { Placeholder } from '@/app/Placeholder';

const Stack = createStackNavigator();

/** Every flow that runs for one member of the family: a request to a doctor, the checks and the coupons. */
export default function Consultation() {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="PatientSelect" component={Placeholder} />
      <Stack.Screen name="DiseaseSelect" component={Placeholder} />
      <Stack.Screen name="SubDiseaseSelect" component={Placeholder} />
      <Stack.Screen name="StressCheckSelect" component={Placeholder} />
      <Stack.Screen name="BodySectionSelect" component={Placeholder} />
      <Stack.Screen name="BodyPartSelect" component={Placeholder} />
      <Stack.Screen name="Question" component={Placeholder} initialParams={{ submit: false }} />
      <Stack.Screen name="StudentCheck" component={Placeholder} />
      <Stack.Screen name="StudentHeartAndHealth" component={Placeholder} />
      <Stack.Screen name="CouponList" component={Placeholder} initialParams={{}} />
      <Stack.Screen name="CouponUsedDetail" component={Placeholder} initialParams={{}} />
      <Stack.Screen name="CouponDetail" component={Placeholder} />
      <Stack.Screen name="BodyTemperatureChatbot" component={Placeholder} initialParams={{ submit: false }} />
      <Stack.Screen name="HealthConditionChatbot" component={Placeholder} initialParams={{ submit: false }} />
      <Stack.Screen name="HealthPassportScreen" component={Placeholder} initialParams={{ submit: false }} />
    </Stack.Navigator>
  );
}
