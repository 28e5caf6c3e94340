import { StyleSheet, View } from 'react-native';
import { openRoute, type ScreenProps } from '@/app/navigation';
import { useBackEndsSignUp, useFinishAuthProcessing } from '@/app/session/useFinishAuthProcessing';
import { IMLocalized } from '@/i18n/IMLocalized';
import { showAlert } from '@/platform/alert';
import { FieldLabel } from '@/ui/FieldLabel';
import { GradientButton } from '@/ui/GradientButton';
import { OrganizationScreen } from '@/ui/OrganizationScreen';
import { primaryTheme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';

/** Lets the user check the company that the code belongs to. */
export function CompanyNameDisplayScreen({ route }: ScreenProps<'CompanyNameDisplayScreen'>) {
  const finishAuthProcessing = useFinishAuthProcessing();
  useBackEndsSignUp();
  const data = route.params;
  const isInSignUp = data?.isFromLoginSSO;

  return (
    <OrganizationScreen
      back={!isInSignUp}
      close={isInSignUp ? finishAuthProcessing : undefined}
      title={IMLocalized('txt_confirmationCompany')}
      description={IMLocalized('txt_matchCompanyName')}
    >
      {data && (
        <>
          <FieldLabel>{IMLocalized('str_message_companyName')}</FieldLabel>
          <View style={styles.name}>
            <ThemedText weight="bold">{data.designation?.name || '*****'}</ThemedText>
          </View>
        </>
      )}
      <GradientButton
        size="l"
        onPress={() =>
          data ? openRoute('DesignationSelectScreen', { data }) : showAlert('Department Data is blank')
        }
      >
        {IMLocalized('txt_next')}
      </GradientButton>
    </OrganizationScreen>
  );
}

const styles = StyleSheet.create({
  name: {
    padding: 14,
    marginBottom: 24,
    borderRadius: primaryTheme.cornerRadius.m,
    backgroundColor: primaryTheme.color.gray6,
  },
});
