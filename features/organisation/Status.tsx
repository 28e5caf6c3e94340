import { useIsFocused } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { tavroRailsApi } from '@/api/rails';
import { ask } from '@/app/ask';
import { openCodeReader } from '@/app/media/openCodeReader';
import { openRoute } from '@/app/navigation';
import { accepted, wordOf } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { usePatients } from '@/app/stores/patients';
import { useBusy } from '@/app/useBusy';
import { useLoaded } from '@/app/useLoaded';
import { IMLocalized } from '@/i18n/IMLocalized';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { FloatingHeader } from '@/ui/FloatingHeader';
import { GradientButton } from '@/ui/GradientButton';
import { HeroPage } from '@/ui/HeroPage';
import { useMemberPassword } from '@/ui/members/useMemberPassword';
import { Screen } from '@/ui/Screen';
import { ThemedText } from '@/ui/ThemedText';
import { Hero } from './Hero';
import { statusTexts } from './membershipTexts';

/** The account's membership of a company and of a municipality's service, to be begun and ended. */
export function Status() {
  const { state: session, dispatch: auth } = useAuth();
  const { token, super_city, isVeltoUser } = session;
  const { state, dispatch: patients } = usePatients();
  const owner = state.patients.at(0);
  const { organization } = owner ?? {};
  const texts = useScreenTexts(statusTexts, 'en');
  const [isBusy, run] = useBusy();
  const password = useMemberPassword();

  const isFocused = useIsFocused();
  const code = organization?.company_code;
  const { value: found } = useLoaded(isFocused && code ? code : undefined, [], async (code) => {
    // Departments count, whatever status comes with them.
    return { code, designation: wordOf(await tavroRailsApi.company.postGetLabel(token, { code })) };
  });
  if (!owner) return null;

  const leaveCity = async () => {
    const isSure = await ask(IMLocalized('txt_unsubscribe_title'), IMLocalized('txt_unsubscribe_message'), [
      { text: IMLocalized('txt_cancel'), style: 'cancel' },
      { text: IMLocalized('txt_unsubscribe'), style: 'destructive', value: true },
    ]);
    if (!isSure) return;
    await run(async () => {
      accepted(await tavroRailsApi.superCity.unsubscribeSuperCityForUser(token));
      auth({ type: 'UPDATE_SUPER_CITY_CODE' });
      patients({ type: 'UNREGISTER_SUPER_CITY' });
    });
  };

  const isLinked = organization?.status === 1 || organization?.status === 2;
  const hero = (
    // The departments of a company that the account has left are not the next one's.
    <Hero owner={owner} companyDepartmentList={found?.code === code ? found?.designation : undefined} />
  );
  return (
    <Screen header={<FloatingHeader back statusBarColor="transparent" />} isBusy={isBusy}>
      <HeroPage hero={hero}>
        {!isVeltoUser && (
          <View style={styles.buttons}>
            {!isLinked &&
              [texts.txtUseCompanyContract, texts.txtUseLocalGrov].map((label) => (
                <GradientButton
                  key={label}
                  size="l"
                  onPress={() => openRoute('Profile/CompanyConnectScreen')}
                >
                  {label}
                </GradientButton>
              ))}
            <GradientButton
              size="l"
              shadow={false}
              color={super_city ? 'disabled' : 'green2'}
              disabled={Boolean(super_city)}
              onPress={() => void openCodeReader('SuperCityQrModal')}
            >
              {texts.txtRegisterSuperCity}
            </GradientButton>
            {super_city && (
              <ThemedText
                color="gray3"
                align="center"
                underline
                style={styles.link}
                onPress={() => password.guard(owner, () => void leaveCity())}
              >
                自治体用プラン登録解除
              </ThemedText>
            )}
          </View>
        )}
      </HeroPage>
      {password.dialog}
    </Screen>
  );
}

const styles = StyleSheet.create({
  buttons: { gap: 16, paddingTop: 16 },
  link: { paddingVertical: 12 },
});
