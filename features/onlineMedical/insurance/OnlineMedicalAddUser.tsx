import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { localeDateTime3 } from '@/app/helpers/localeDates';
import { usePatients } from '@/app/stores/patients';
import { IMLocalized } from '@/i18n/IMLocalized';
import { FloatingHeader } from '@/ui/FloatingHeader';
import { ChevronRightIcon } from '@/ui/icons/ChevronRightIcon';
import type { InsuranceEntry } from '@/ui/InsuranceForm';
import { BodyFields } from '@/ui/members/BodyFields';
import { PersonFields } from '@/ui/members/PersonFields';
import { SignInFields } from '@/ui/members/SignInFields';
import { useEditedMember } from '@/ui/members/useEditedMember';
import { Screen } from '@/ui/Screen';
import { ScrollContainer } from '@/ui/ScrollContainer';
import { primaryTheme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import { Touchable } from '@/ui/Touchable';
import { usePhotoSheet } from '@/ui/usePhotoSheet';
import { ButtonStrip } from '../ButtonStrip';
import { MemberInsuranceModal } from './MemberInsuranceModal';
import { useOnlineCareEditor } from './useOnlineCareEditor';

/** Adds a member for online care, or completes what it asks of one. */
export function OnlineMedicalAddUser() {
  const hasAccount = usePatients().state.patients.length > 0;
  const { member, change } = useEditedMember();
  const { errors, isBusy, signsIn, submit } = useOnlineCareEditor();
  const { choosePhoto, photoSheet } = usePhotoSheet((field: 'profile_pic', uri) => change({ [field]: uri }));
  const [isInsuranceOpen, setInsuranceOpen] = useState(false);
  const closeInsurance = () => setInsuranceOpen(false);
  const { insurance_number, hicr_pic, subsidy_receipt_1, subsidy_receipt_2, update_insurance_at } = member;
  const insurance: InsuranceEntry = { insurance_number, hicr_pic, subsidy_receipt_1, subsidy_receipt_2 };
  if (!hasAccount) return null;

  return (
    <Screen isBusy={isBusy} header={<FloatingHeader back statusBarColor="white" />}>
      <ScrollContainer topHeader={0}>
        <View style={styles.content}>
          <PersonFields errors={errors} choosePhoto={() => choosePhoto('profile_pic')} />
          <BodyFields />
          {signsIn && <SignInFields errors={errors} />}
          <Touchable onPress={() => setInsuranceOpen(true)} style={styles.insurance}>
            <ThemedText color="gray2">{IMLocalized('txt_insurance_card_info')}</ThemedText>
            <ChevronRightIcon size={26} color="#4F4F4F" />
          </Touchable>
          {update_insurance_at && Object.values(insurance).some(Boolean) && (
            <ThemedText size="m1" color="gray2">
              {IMLocalized('txt_insurance_card_info_last_update') + localeDateTime3(update_insurance_at)}
            </ThemedText>
          )}
          <ThemedText size="s3" color="gray10">
            {IMLocalized('txt_insurance_card_info_des')}
          </ThemedText>
        </View>
      </ScrollContainer>
      <ButtonStrip size="l" color="white" loadingColor="#0000ff" isLoading={isBusy} onPress={submit}>
        {IMLocalized('txt_add')}
      </ButtonStrip>
      <MemberInsuranceModal
        isModalVisible={isInsuranceOpen}
        insurance={insurance}
        onCancel={closeInsurance}
        onAgree={(entry) => {
          closeInsurance();
          change(entry);
        }}
      />
      {photoSheet}
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { paddingTop: 16, paddingHorizontal: 8, paddingBottom: 16 },
  insurance: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 50,
    marginBottom: 8,
    paddingHorizontal: 14,
    borderRadius: primaryTheme.cornerRadius.m,
    backgroundColor: primaryTheme.color.gray6,
  },
});
