import { createStackNavigator } from '@react-navigation/stack';
import type { ScreenProps } from '@/app/navigation';
import type { StackRoutes } from '@/app/routes';
import { ownHeaders } from '@/app/screenOptions';
import { ConsultationContext } from '@/app/stores/consultation';
import { Placeholder } from '@/ui/Placeholder';
import { BodyPartSelect } from './BodyPartSelect';
import { BodySectionSelect } from './BodySectionSelect';
import { DiseaseSelect } from './DiseaseSelect';
import { PatientSelect } from './PatientSelect';
import { Question } from './Question';
import { StressCheckSelect } from './StressCheckSelect';
import { SubDiseaseSelect } from './SubDiseaseSelect';
import { useEntry } from './useEntry';

const Stack = createStackNavigator<StackRoutes>();

/** Every flow that runs for one member of the family: a request to a doctor, the checks and the coupons. */
export default function Consultation({ route }: ScreenProps<'Consultation'>) {
  return (
    <ConsultationContext.Provider value={useEntry(route)}>
      <ConsultationStack />
    </ConsultationContext.Provider>
  );
}

function ConsultationStack() {
  return (
    <Stack.Navigator screenOptions={ownHeaders}>
      <Stack.Screen name="PatientSelect" component={PatientSelect} />
      <Stack.Screen name="DiseaseSelect" component={DiseaseSelect} />
      <Stack.Screen name="SubDiseaseSelect" component={SubDiseaseSelect} />
      <Stack.Screen name="StressCheckSelect" component={StressCheckSelect} />
      <Stack.Screen name="BodySectionSelect" component={BodySectionSelect} />
      <Stack.Screen name="BodyPartSelect" component={BodyPartSelect} />
      <Stack.Screen name="Question" component={Question} initialParams={{}} />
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
