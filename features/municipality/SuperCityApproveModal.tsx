import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { tavroRailsApi } from '@/api/rails';
import type { PatientModel } from '@/api/rails/patientModel';
import { pushRoute } from '@/app/navigation';
import { accepted } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { useFamilyDoctorDispatch } from '@/app/stores/familyDoctor';
import { usePatientDispatch } from '@/app/stores/patients';
import { useBusy } from '@/app/useBusy';
import { FloatingHeader } from '@/ui/FloatingHeader';
import { useMemberPassword } from '@/ui/members/useMemberPassword';
import { Screen } from '@/ui/Screen';
import { ScrollContainer } from '@/ui/ScrollContainer';
import { SuperCityMemberList } from './SuperCityMemberList';

/** Joins the members one by one to the municipal service that the account has joined. */
export function SuperCityApproveModal() {
  const { token, super_city } = useAuth().state;
  const patients = usePatientDispatch();
  const familyDoctors = useFamilyDoctorDispatch();
  const [isBusy, run] = useBusy();
  const password = useMemberPassword();
  useEffect(() => {
    const forgetNewcomer = () => familyDoctors({ type: 'UPDATE_NEW_ACCESS_PATIENT' });
    forgetNewcomer();
    return forgetNewcomer;
  }, [familyDoctors]);

  const enrol = (patient: PatientModel) =>
    run(
      async () => {
        accepted(await tavroRailsApi.superCity.subscribeSuperCityForPatient(token, patient.id));
        const member = { ...patient, super_city };
        patients({ type: 'UPDATE', patients: [member] });
        return member;
      },
      (member) => {
        familyDoctors({ type: 'UPDATE_NEW_ACCESS_PATIENT', newAccessPatient: member });
        pushRoute('Member/PatientAddModal', { member, isFromSuperCity: true });
      },
    );
  return (
    <Screen isBusy={isBusy} header={<FloatingHeader close statusBarColor="white" />}>
      <ScrollContainer>
        <View style={styles.list}>
          <SuperCityMemberList
            title="ユーザー選択"
            description="登録する人を下記のリストから選んでください。"
            onSelect={(member) => password.guard(member, () => void enrol(member))}
          />
        </View>
      </ScrollContainer>
      {password.dialog}
    </Screen>
  );
}

const styles = StyleSheet.create({ list: { padding: 8 } });
