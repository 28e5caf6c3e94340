import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { CompanyDetail, PatientModel } from '@/api/rails/patientModel';
import { toConsultationPatient } from '@/app/consultation/consultationPatient';
import { openRoute } from '@/app/navigation';
import type { PlainRoute } from '@/app/routes';
import { useAuth } from '@/app/stores/auth';
import { useConsultation, type DiseaseType } from '@/app/stores/consultation';
import { usePatients } from '@/app/stores/patients';
import { useSchoolChecks } from '@/app/stores/schoolChecks';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { FloatingHeader } from '@/ui/FloatingHeader';
import { GradientButton } from '@/ui/GradientButton';
import { GridCell } from '@/ui/GridCell';
import { listedPatients } from '@/ui/members/listedPatients';
import { PatientList } from '@/ui/members/PatientList';
import { patientSelectTexts } from '@/ui/members/patientTexts';
import { Screen } from '@/ui/Screen';
import { ScrollContainer } from '@/ui/ScrollContainer';
import { Spinner } from '@/ui/Spinner';
import { ThemedText } from '@/ui/ThemedText';

/** Where each flow goes once its member is chosen. */
const firstScreen: Record<DiseaseType, PlainRoute> = {
  Consultation: 'Consultation/DiseaseSelect',
  StressCheck: 'Consultation/StressCheckSelect',
  MiniStressCheck: 'Consultation/StressCheckSelect',
  BodyTemperatureCheck: 'Consultation/BodyTemperatureChatbot',
  HealthConditionCheck: 'Consultation/HealthConditionChatbot',
  HealthPassportScreen: 'Consultation/HealthPassportScreen',
  VaccineRecord: 'Consultation/Vaccine',
  SubDiseaseSelect: 'Consultation/SubDiseaseSelect',
  PCRCheck: 'Consultation/PCRCheck',
  MentalCheck: 'Consultation/MentalCheck',
  StudentCheck: 'Consultation/StudentCheck',
  StudentHeartAndHealth: 'Consultation/StudentHeartAndHealth',
  CouponList: 'Consultation/CouponList',
};

/** The setting by which an organisation shows readings over kanji in a flow. */
const readingsSetting: Partial<Record<DiseaseType, keyof CompanyDetail>> = {
  MentalCheck: 'is_ruby_mental_health_observation',
  StudentCheck: 'is_ruby_health_check',
  StudentHeartAndHealth: 'is_ruby_communication_from_students',
};

/** The first screen of every flow: which member of the family is it for? */
export function PatientSelect() {
  const insets = useSafeAreaInsets();
  const { isVeltoUser } = useAuth().state;
  const { patients } = usePatients().state;
  const { state, dispatch } = useConsultation();
  const [start] = useState(state);
  const { diseaseType, diseaseList } = start;
  const { operationSettings } = useSchoolChecks().state;
  const isPCR = diseaseType === 'PCRCheck';
  const texts = useScreenTexts(patientSelectTexts, 'en');

  const listed = useMemo(
    () => listedPatients(patients, diseaseType, operationSettings),
    [patients, diseaseType, operationSettings],
  );
  const setting = readingsSetting[diseaseType];
  const isShowFuri = Boolean(
    setting && patients.some(({ company_detail }) => company_detail?.[setting] === true),
  );

  const choose = (patient: PatientModel) => {
    dispatch({
      type: 'SELECTED_PATIENT',
      patient: toConsultationPatient(patient),
      screenName: 'PatientSelect',
      start,
    });
    openRoute(firstScreen[diseaseType], diseaseList);
  };
  const openFamily = () => openRoute('Profile/Family', { isFromSelectPatientScreen: true });

  return (
    <Screen header={<FloatingHeader back statusBarColor="white" />}>
      {!patients.length ||
      (!listed.length && !operationSettings && diseaseType !== 'BodyTemperatureCheck') ? (
        <View style={styles.middle}>
          <Spinner color="gray" />
        </View>
      ) : !listed.length ? (
        <View style={styles.middle}>
          <ThemedText color="gray2" align="center">
            {diseaseType === 'BodyTemperatureCheck' ? texts.pupilsOnly : texts.closed}
          </ThemedText>
        </View>
      ) : (
        <>
          <ScrollContainer>
            <GridCell>
              <PatientList
                title={texts.txtSelectUser}
                description={(isPCR && texts.pcrDescription) || texts.txtSelectUserDescription}
                patients={listed}
                diseaseType={diseaseType}
                isShowFuri={isShowFuri}
                onSelect={(patient) => patient.id && choose(patient)}
              />
            </GridCell>
          </ScrollContainer>
          {!isVeltoUser && (
            <GradientButton
              color="gray6"
              size="l"
              shadow={false}
              textSize={isPCR ? 'm1' : 'm2'}
              weight={isPCR ? 'bold' : 'normal'}
              isShowFuri={isShowFuri}
              style={[styles.family, { marginBottom: insets.bottom + 16 }]}
              onPress={openFamily}
            >
              {texts.txtAddEditUser}
            </GradientButton>
          )}
        </>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 32 },
  family: { marginTop: 8, marginHorizontal: 16 },
});
