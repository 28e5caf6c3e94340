import { useForm } from 'react-hook-form';
import { View } from 'react-native';
import { tavroRailsApi } from '@/api/rails';
import { ask } from '@/app/ask';
import { goBack } from '@/app/navigation';
import { accepted } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { usePatients } from '@/app/stores/patients';
import { useBusy } from '@/app/useBusy';
import { useUnsavedQuestion } from '@/app/useUnsavedQuestion';
import { IMLocalized } from '@/i18n/IMLocalized';
import { FreeCommentInput } from '@/ui/answers/FreeCommentInput';
import { FormEmailField } from '@/ui/FormEmailField';
import { FormField } from '@/ui/FormField';
import { GradientButton } from '@/ui/GradientButton';
import { HeroPage } from '@/ui/HeroPage';
import { Screen } from '@/ui/Screen';
import { SizeBox } from '@/ui/SizeBox';
import { TitleHeader } from '@/ui/TitleHeader';

/** A question to the people behind the service. */
export function Contact() {
  const { token } = useAuth().state;
  const owner = usePatients().state.patients.at(0);
  const [isBusy, run] = useBusy();
  const { control, formState, handleSubmit } = useForm({
    defaultValues: { text: '', email: '' },
    reValidateMode: 'onSubmit',
  });
  useUnsavedQuestion(formState.isDirty, isBusy);

  const send = handleSubmit(({ text, email }) =>
    run(async () => {
      const name = `${owner?.last_name ?? ''}${owner?.first_name ?? ''}`;
      accepted(
        await tavroRailsApi.contactInquiries.postContactInquiries(token, { comment: text, email, name }),
      );
      await ask(IMLocalized('txt_thankYou'), IMLocalized('txt_customerSupport'), [
        { text: IMLocalized('txt_OK') },
      ]);
    }, goBack),
  );
  return (
    <Screen isBusy={isBusy} header={<TitleHeader back>{IMLocalized('txt_headerContact')}</TitleHeader>}>
      <HeroPage>
        <FormField control={control} name="text" rules={{ required: IMLocalized('txt_inquiry') }}>
          {({ value, onChange }) => (
            <View style={{ marginBottom: 16 }}>
              <FreeCommentInput
                label={IMLocalized('txt_contactLabel')}
                placeholder={IMLocalized('txt_placegolder')}
                value={value}
                onChangeText={onChange}
              />
            </View>
          )}
        </FormField>
        <FormEmailField control={control} name="email" label={IMLocalized('txt_replyEmail')} />
        <SizeBox height={16} />
        <GradientButton size="xl" isLoading={isBusy} onPress={() => void send()}>
          {IMLocalized('txt_contactSubmit')}
        </GradientButton>
      </HeroPage>
    </Screen>
  );
}
