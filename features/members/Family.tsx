import { Fragment } from 'react';
import { fullName, type PatientModel } from '@/api/rails/patientModel';
import { pushRoute, type ScreenProps } from '@/app/navigation';
import { useAuth } from '@/app/stores/auth';
import { usePatients } from '@/app/stores/patients';
import type { TempPatient } from '@/app/stores/schoolDept';
import { useOwnerEvent } from '@/app/useOwnerEvent';
import { useSharedTablet } from '@/app/useSharedTablet';
import { IMLocalized } from '@/i18n/IMLocalized';
import { AvatarRow } from '@/ui/AvatarRow';
import { Divider } from '@/ui/Divider';
import { HeroPage } from '@/ui/HeroPage';
import { useMemberPassword } from '@/ui/members/useMemberPassword';
import { pictureUrl } from '@/ui/pictureUrl';
import { PressableRow } from '@/ui/PressableRow';
import { Screen } from '@/ui/Screen';
import { TitleHeader } from '@/ui/TitleHeader';

/** The members of the account, to be corrected, and the way to add one. */
export function Family({ route }: ScreenProps<'Profile/Family'>) {
  const { isFromSelectPatientScreen = false } = route.params ?? {};
  const { super_city } = useAuth().state;
  const { patients } = usePatients().state;
  const isSharedTablet = useSharedTablet();
  const reportOwner = useOwnerEvent();
  const password = useMemberPassword();

  const open = (member?: TempPatient) =>
    pushRoute('Member/PatientAddModal', { member, isFromSelectPatientScreen });
  const add = () => open(isSharedTablet || super_city ? { isChild: false } : undefined);
  const addChild = () => {
    reportOwner('_AddNewPatientChildClick');
    open({ isChild: true });
  };
  const edit = (patient: PatientModel) => password.guard(patient, () => open(patient));

  return (
    <Screen header={<TitleHeader back>{IMLocalized('txt_userManagement')}</TitleHeader>}>
      <HeroPage>
        {patients.map((patient) => (
          <Fragment key={patient.id}>
            <PressableRow onPress={() => edit(patient)}>
              <AvatarRow imageType="circle" imageUri={pictureUrl(patient.profile_pic)}>
                {fullName(patient)}
              </AvatarRow>
            </PressableRow>
            <Divider />
          </Fragment>
        ))}
        <PressableRow onPress={add}>
          <AvatarRow icon="plus">{IMLocalized('txt_addUser')}</AvatarRow>
        </PressableRow>
        <Divider />
        {!isSharedTablet && (
          <PressableRow onPress={addChild}>
            <AvatarRow icon="plus" label={IMLocalized('txt_limit')}>
              {IMLocalized('txt_addChild')}
            </AvatarRow>
          </PressableRow>
        )}
        <Divider />
      </HeroPage>
      {password.dialog}
    </Screen>
  );
}
