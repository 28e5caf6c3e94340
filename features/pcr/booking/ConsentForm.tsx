import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { tavroRailsApi } from '@/api/rails';
import { goBack, returnToRoute, type ScreenProps } from '@/app/navigation';
import { listOf } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { useCheckPCR } from '@/app/stores/checkPCR';
import { useLoaded } from '@/app/useLoaded';
import { leaveSettled, useIsChanged, useUnsavedQuestion } from '@/app/useUnsavedQuestion';
import { IMLocalized, type TextKey } from '@/i18n/IMLocalized';
import { BottomButtonBar } from '@/ui/BottomButtonBar';
import { ConsultationHeader } from '@/ui/ConsultationHeader';
import { Loading } from '@/ui/Loading';
import { Screen } from '@/ui/Screen';
import { ScrollContainer } from '@/ui/ScrollContainer';
import { TextInputField } from '@/ui/TextInputField';
import { primaryTheme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import { needsGuardian } from '../needsGuardian';
import { ConsentTexts } from './ConsentTexts';

/** What the user agrees to before a test, or has agreed to. */
export function ConsentForm({ route }: ScreenProps<'PCRCheck/ConsentForm'>) {
  const { testRecord } = route.params ?? {};
  const { token } = useAuth().state;
  const { selectedPatientInfo: patient } = useCheckPCR().state;
  const [names, setNames] = useState({
    patientName: testRecord?.patient_name ?? '',
    parentName: testRecord?.parent_name ?? '',
  });
  useUnsavedQuestion(useIsChanged(names));
  const { value: consents, ...loading } = useLoaded(token, [], (token) =>
    tavroRailsApi.checkPCR.getTestConsents(token, { test_hospital_id: 1 }).then(listOf),
  );
  const hasGuardian = needsGuardian(patient?.date_of_birth);
  const canAgree = Boolean(consents && names.patientName && (!hasGuardian || names.parentName));

  const nameField = (name: keyof typeof names, label: TextKey) => (
    <TextInputField
      label={IMLocalized(label)}
      editable={!testRecord}
      weight="bold"
      backgroundColor="white"
      defaultValue={testRecord && names[name]}
      onChangeText={(typed) => setNames((before) => ({ ...before, [name]: typed.trim() }))}
    />
  );
  return (
    <Screen
      background="gray6"
      header={
        <ConsultationHeader close={goBack} statusBarColor="gray9" backgroundColor="gray9">
          <ThemedText size="m1" weight="bold" color="blue" align="center" accessibilityRole="header">
            {IMLocalized('txt_consent_title')}
          </ThemedText>
        </ConsultationHeader>
      }
    >
      <ScrollContainer bottomButton="m">
        {consents ? (
          <View style={styles.form}>
            <View style={styles.card}>
              <ConsentTexts consents={consents} place={1} />
            </View>
            <ConsentTexts consents={consents} place={2} />
            <View>
              {nameField('patientName', 'txt_fullname')}
              {hasGuardian && nameField('parentName', 'txt_parent_name')}
            </View>
            <ConsentTexts consents={consents} place={3} />
            <ConsentTexts consents={consents} place={4} />
          </View>
        ) : (
          <Loading {...loading} />
        )}
      </ScrollContainer>
      {!testRecord && (
        <BottomButtonBar
          animationEnabled={false}
          color={canAgree ? 'red' : 'disabled'}
          disable={!canAgree}
          onPress={() =>
            leaveSettled(() =>
              returnToRoute('PCRCheck/ConfirmationOfReservation', { isConfirmed: true, ...names }),
            )
          }
        >
          {IMLocalized('txt_consent_agree_button')}
        </BottomButtonBar>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  form: { gap: 16, paddingTop: 16, paddingHorizontal: 8, paddingBottom: 30 },
  card: { padding: 16, borderRadius: primaryTheme.cornerRadius.l, backgroundColor: '#fff' },
});
