import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { fullName } from '@/api/rails/patientModel';
import { openRoute, type ScreenProps } from '@/app/navigation';
import { useAuth } from '@/app/stores/auth';
import { usePatients } from '@/app/stores/patients';
import { IMLocalized } from '@/i18n/IMLocalized';
import { FloatingHeader } from '@/ui/FloatingHeader';
import { GradientButton } from '@/ui/GradientButton';
import { PersonFields } from '@/ui/members/PersonFields';
import { SignInFields } from '@/ui/members/SignInFields';
import { useEditedMember } from '@/ui/members/useEditedMember';
import { Screen } from '@/ui/Screen';
import { ScrollContainer } from '@/ui/ScrollContainer';
import { SpokenTitle } from '@/ui/SpokenTitle';
import { ThemedText } from '@/ui/ThemedText';
import { Touchable } from '@/ui/Touchable';
import { usePhotoSheet } from '@/ui/usePhotoSheet';
import { AddressFields } from './AddressFields';
import { DocumentFields, type PhotoField } from './DocumentFields';
import { LifeFields } from './LifeFields';
import { OrganisationField } from './OrganisationField';
import { useMemberEditor } from './useMemberEditor';

/** Adds a member to the account, corrects or deletes one. */
export function PatientAddModal({ route }: ScreenProps<'Member/PatientAddModal'>) {
  const { bottom } = useSafeAreaInsets();
  const { flagAuthIsProcessing } = useAuth().state;
  const hasAccount = usePatients().state.patients.length > 0;
  const { member, isOwner, isSharedTablet, change } = useEditedMember();
  const [hasOwnAddress, setOwnAddress] = useState(true);
  const { errors, isBusy, submit, askToRemove, close } = useMemberEditor(route, !isOwner && !hasOwnAddress);
  const { choosePhoto, photoSheet } = usePhotoSheet((field: PhotoField, uri) => change({ [field]: uri }));
  const { isFromSuperCity, isFromFamilyDoctorOnline, isFromOnlineMedical = false } = route.params ?? {};
  const isStep = Boolean(isFromSuperCity || isFromFamilyDoctorOnline || isFromOnlineMedical);
  if (!hasAccount) return null;

  return (
    <Screen
      isBusy={isBusy}
      header={
        <FloatingHeader back={isStep} close={!isStep && close} statusBarColor="white">
          <SpokenTitle>{member.id ? fullName(member) : IMLocalized('txt_addUser')}</SpokenTitle>
        </FloatingHeader>
      }
    >
      <ScrollContainer topHeader={0}>
        <View style={styles.content}>
          <PersonFields errors={errors} choosePhoto={() => choosePhoto('profile_pic')} />
          <AddressFields hasOwnAddress={hasOwnAddress} setOwnAddress={setOwnAddress} />
          <DocumentFields errors={errors} isRequired={isFromOnlineMedical} choosePhoto={choosePhoto} />
          <LifeFields />
          {isSharedTablet ? <SignInFields errors={errors} /> : <OrganisationField errors={errors} />}
          {!flagAuthIsProcessing && member.id && !isOwner && (
            <Touchable onPress={() => askToRemove(member.id!)} style={styles.remove}>
              <ThemedText color="red" align="center" underline>
                {IMLocalized('txt_deleteUserSubmit')}
              </ThemedText>
            </Touchable>
          )}
        </View>
      </ScrollContainer>
      <View style={[styles.buttons, { paddingBottom: bottom + 12 }]}>
        {!flagAuthIsProcessing && !member.isChild && (
          <GradientButton size="l" color="white" onPress={() => openRoute('Member/ProfileMedicalHistory')}>
            {IMLocalized('txt_profile_detail')}
          </GradientButton>
        )}
        <GradientButton size="l" isLoading={isBusy} onPress={() => submit()}>
          {IMLocalized(member.id ? 'txt_update' : 'txt_add')}
        </GradientButton>
      </View>
      {photoSheet}
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { paddingTop: 16, paddingHorizontal: 8 },
  remove: { padding: 16 },
  buttons: { gap: 8, paddingTop: 12, paddingHorizontal: 16, backgroundColor: '#fff' },
});
