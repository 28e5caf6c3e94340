import { StyleSheet, View } from 'react-native';
import { tavroRailsApi } from '@/api/rails';
import type { CompanyDesignation } from '@/api/rails/organisations';
import type { PatientModel } from '@/api/rails/patientModel';
import { ask } from '@/app/ask';
import { openRoute } from '@/app/navigation';
import { accepted } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { usePatientDispatch } from '@/app/stores/patients';
import { useBusy } from '@/app/useBusy';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { showAlert } from '@/platform/alert';
import { Gradient } from '@/ui/Gradient';
import { GradientButton } from '@/ui/GradientButton';
import { ChevronRightIcon } from '@/ui/icons/ChevronRightIcon';
import { useMemberPassword } from '@/ui/members/useMemberPassword';
import { primaryTheme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import { Touchable } from '@/ui/Touchable';
import { heroTexts } from './membershipTexts';

interface Props {
  owner: PatientModel;
  /** Absent until the departments of the owner's company are known */
  companyDepartmentList?: CompanyDesignation;
}

/** Where the account belongs, and the way out of its company. */
export function Hero({ owner, companyDepartmentList: designation }: Props) {
  const { token, super_city, isVeltoUser } = useAuth().state;
  const dispatch = usePatientDispatch();
  const texts = useScreenTexts(heroTexts, 'en');
  const [isBusy, run] = useBusy();
  const password = useMemberPassword();
  const { organization } = owner;

  const unlinkCompany = async () => {
    const isSure = await ask(texts.txtUnlinkCompany, texts.txtUnlinkCompanyConfirm, [
      { text: texts.txtUnregister, value: true },
      { text: texts.txtCancel, style: 'cancel' },
    ]);
    if (!isSure) return;
    await run(async () => {
      const company = { company_id: organization?.id };
      accepted(await tavroRailsApi.cancelConnection.postCancelConnection(token, company));
      // A shared tablet stays one until the server tells more.
      const left = organization?.company_ipad_user ? { company_ipad_user: true } : undefined;
      dispatch({ type: 'UPDATE', patients: [{ ...owner, organization: left }] });
      dispatch({ type: 'COMPANY_UPDATE' });
    });
  };
  const openDepartments = () => {
    if (!designation) return showAlert('department not found');
    openRoute('DesignationSelectScreen', { data: { designation, code: organization?.company_code } });
  };
  return (
    <Gradient color="primary" style={styles.hero}>
      <ThemedText color="white" weight="bold" size="m3" align="center" accessibilityRole="header">
        {texts.txtMemberShipStatus}
      </ThemedText>
      {!isVeltoUser && organization?.status === 2 && (
        <GradientButton
          size="s"
          color="whiteOpacity"
          shadow={false}
          isLoading={isBusy}
          loadingColor={primaryTheme.color.gray2}
          onPress={() => password.guard(owner, () => void unlinkCompany())}
        >
          {texts.txtUnregister}
        </GradientButton>
      )}
      {organization?.status === 1 && (
        <GradientButton
          size="s"
          color="whiteOpacity"
          shadow={false}
          onPress={() => showAlert(texts.txtAppliedCompany)}
        >
          {texts.txtPending}
        </GradientButton>
      )}
      {super_city && (
        <View style={styles.city}>
          <ThemedText color="white" size="s3" numberOfLines={1}>
            {super_city.name}
          </ThemedText>
        </View>
      )}
      {!!organization?.name && (
        <View style={styles.field}>
          <Caption>{texts.txtOrganizationName}</Caption>
          <View style={styles.box}>
            <ThemedText color="gray2" style={styles.value}>
              {organization.name}
            </ThemedText>
          </View>
        </View>
      )}
      {organization && (organization.departmentName || isVeltoUser) && (
        <View style={styles.field}>
          <Caption>{texts.txtAffiliationName}</Caption>
          <Touchable
            accessibilityLabel={`${texts.txtAffiliationName} ${organization.departmentName ?? ''}`.trim()}
            onPress={() => password.guard(owner, openDepartments)}
            style={styles.box}
          >
            <ThemedText color="gray2" style={styles.value}>
              {organization.departmentName}
            </ThemedText>
            <ChevronRightIcon size={16} color="gray3" />
          </Touchable>
        </View>
      )}
      {password.dialog}
    </Gradient>
  );
}

const Caption = ({ children }: { children: string }) => (
  <ThemedText color="white" size="m1" weight="bold">
    {children}
  </ThemedText>
);

const styles = StyleSheet.create({
  // The body's rounded corners lie over the end of the hero.
  hero: {
    alignItems: 'center',
    gap: 16,
    paddingTop: 100,
    paddingHorizontal: 16,
    paddingBottom: 24 + primaryTheme.cornerRadius.l,
  },
  city: {
    maxWidth: '100%',
    paddingVertical: 4,
    paddingHorizontal: 17,
    borderRadius: 14,
    backgroundColor: primaryTheme.color.red2,
  },
  field: { alignSelf: 'stretch', gap: 4 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 48,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderRadius: primaryTheme.cornerRadius.m,
    backgroundColor: primaryTheme.color.gray6,
  },
  value: { flex: 1 },
});
