import { useForm } from 'react-hook-form';
import { tavroRailsApi } from '@/api/rails';
import { recordEvent } from '@/app/attributionEvents';
import type { ScreenProps } from '@/app/navigation';
import { accepted, listOf } from '@/app/reply';
import { clearSession } from '@/app/session/clearSession';
import { showRequestError } from '@/app/showRequestError';
import { useAuth } from '@/app/stores/auth';
import { usePatients } from '@/app/stores/patients';
import { useBusy } from '@/app/useBusy';
import { useLoaded } from '@/app/useLoaded';
import { IMLocalized } from '@/i18n/IMLocalized';
import { showAlert } from '@/platform/alert';
import { GradientButton } from '@/ui/GradientButton';
import { HeroPage } from '@/ui/HeroPage';
import { PasswordField } from '@/ui/PasswordField';
import { PressableRow } from '@/ui/PressableRow';
import { Screen } from '@/ui/Screen';
import { SelectorField } from '@/ui/SelectorField';
import { SizeBox } from '@/ui/SizeBox';
import { ThemedText } from '@/ui/ThemedText';
import { TitleHeader } from '@/ui/TitleHeader';
import { clearDeviceToken } from './clearDeviceToken';
import { useHasPassword } from './useHasPassword';

/** Deletes the account; the main stack then shows the log-in screens by itself. */
export function UnsubscribeAccountScreen({ route }: ScreenProps<'Profile/UnsubscribeAccountScreen'>) {
  const chosen = route.params?.reasons;
  const reason = chosen?.at(0)?.label;
  const { token } = useAuth().state;
  const hasPassword = useHasPassword();
  const owner = usePatients().state.patients.at(0);
  const [isBusy, run] = useBusy();
  const { control, handleSubmit } = useForm({ defaultValues: { password: '' } });
  const reasons = useLoaded(
    token,
    [],
    async () =>
      listOf(await tavroRailsApi.reasons.getReasons(token)).map(({ id, title }) => ({
        value: String(id),
        label: title,
      })),
    showRequestError,
  );

  // Without any to choose from, the account can be deleted all the same.
  const lacksReason = !reason && (reasons.isLoading || !!reasons.value?.length);

  const withdraw = handleSubmit(({ password }) =>
    run(async () => {
      if (!owner) return;
      const withdrawal = { current_password: password, reason_commnet: reason ?? null };
      try {
        const { message } = accepted(await tavroRailsApi.users.deleteUser(token, owner.id, withdrawal));
        if (message) showAlert(message);
      } catch (error) {
        recordEvent('_WithdrawAccountFailed', owner.id);
        throw error;
      }
      await clearDeviceToken(token);
      await clearSession();
      recordEvent('_WithdrawAccountSuccess', owner.id);
    }),
  );
  const name = `${owner?.last_name ?? ''}${owner?.first_name ?? ''}`;
  return (
    <Screen header={<TitleHeader back>{IMLocalized('str_header')}</TitleHeader>} isBusy={isBusy}>
      <HeroPage>
        <PressableRow>
          <ThemedText size="m3" weight="bold" color="gray2">
            {name ? `${name}様` : '-'}
          </ThemedText>
          <ThemedText weight="bold" color="gray2">
            {IMLocalized('txt_description')}
          </ThemedText>
          <SizeBox height={24} />
          <SelectorField
            label={IMLocalized('str_reason')}
            mode="single"
            paramKey="reasons"
            items={reasons.value}
            value={chosen}
            onPress={reasons.failure ? () => void reasons.reload() : undefined}
          />
          {hasPassword && <PasswordField control={control} name="password" />}
        </PressableRow>
        <GradientButton
          size="l"
          color={lacksReason ? 'disabled' : 'red'}
          disabled={lacksReason}
          isLoading={isBusy}
          onPress={() => void withdraw()}
        >
          {IMLocalized('txt_deleteAcc')}
        </GradientButton>
      </HeroPage>
    </Screen>
  );
}
