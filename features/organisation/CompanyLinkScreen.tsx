import { useState } from 'react';
import { tavroRailsApi } from '@/api/rails';
import { plainText } from '@/app/helpers/typed';
import { openRoute, type ScreenProps } from '@/app/navigation';
import { accepted } from '@/app/reply';
import { useBackEndsSignUp, useFinishAuthProcessing } from '@/app/session/useFinishAuthProcessing';
import { useAuth } from '@/app/stores/auth';
import { useBusy } from '@/app/useBusy';
import { IMLocalized } from '@/i18n/IMLocalized';
import { FormErrorText } from '@/ui/FormErrorText';
import { GradientButton } from '@/ui/GradientButton';
import { OrganizationScreen } from '@/ui/OrganizationScreen';
import { TextInputField } from '@/ui/TextInputField';

/** Takes the code that a company gives to its people. */
export function CompanyLinkScreen({ route }: ScreenProps<'CompanyLinkScreen'>) {
  const { token, flagAuthIsProcessing, companyCode = '' } = useAuth().state;
  const finishAuthProcessing = useFinishAuthProcessing();
  const [typed, setTyped] = useState(companyCode);
  const [isMissing, setMissing] = useState(false);
  const [isBusy, run] = useBusy();
  useBackEndsSignUp();

  const onChange = (text: string) => {
    setTyped(text);
    if (text) setMissing(false);
  };
  const lookUp = () => {
    const code = plainText(typed);
    setMissing(!code);
    if (!code) return;
    return run(
      async () => accepted(await tavroRailsApi.company.postGetLabel(token, { code })),
      (designation) => {
        const isFromLoginSSO = route.params?.isFromLoginSSO;
        openRoute('CompanyNameDisplayScreen', { designation, code, isFromLoginSSO });
      },
    );
  };

  return (
    <OrganizationScreen
      back={flagAuthIsProcessing ? finishAuthProcessing : true}
      title={IMLocalized('txt_companyCodeEntry')}
      description={IMLocalized('txt_companyCodeDescription')}
    >
      <TextInputField
        label={IMLocalized('str_message_companyCode')}
        autoCapitalize="none"
        autoCorrect={false}
        value={typed}
        onChangeText={onChange}
        onSubmitEditing={lookUp}
      />
      {isMissing && <FormErrorText>{IMLocalized('str_message_companyCodeRequired')}</FormErrorText>}
      <GradientButton size="l" isLoading={isBusy} onPress={lookUp}>
        {IMLocalized('txt_next')}
      </GradientButton>
    </OrganizationScreen>
  );
}
