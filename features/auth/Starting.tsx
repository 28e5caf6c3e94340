import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { recordEvent } from '@/app/attributionEvents';
import { openRoute } from '@/app/navigation';
import { IMLocalized } from '@/i18n/IMLocalized';
import { showAlert } from '@/platform/alert';
import { AppLogo } from '@/ui/AppLogo';
import { BusyOverlay } from '@/ui/BusyOverlay';
import { GradientButton } from '@/ui/GradientButton';
import { ThemedText } from '@/ui/ThemedText';
import { CityListModal } from './CityListModal';
import { useRegistrationDispatch } from './store';
import { useMunicipalSignIn } from './useMunicipalSignIn';

/** The first screen of everyone who is signed out. */
export function Starting() {
  const insets = useSafeAreaInsets();
  const { cities, loadCities, signIn, isBusy } = useMunicipalSignIn();
  const [isListShown, setListShown] = useState(false);
  const dispatch = useRegistrationDispatch();
  // What an abandoned sign-up has collected must not get into the next person's account.
  useFocusEffect(useCallback(() => dispatch({ type: 'INIT' }), [dispatch]));

  const signUp = () => {
    recordEvent('_SignUpClick');
    openRoute('Auth/OnBoarding');
  };
  const chooseCity = () => {
    if (cities.length) return setListShown(true);
    showAlert('都市リスト OS が空です。もう一度お試しください。');
    void loadCities();
  };
  return (
    <View style={[styles.page, { paddingTop: insets.top, paddingBottom: insets.bottom + 24 }]}>
      <View style={styles.logo}>
        <AppLogo width={175} height={30} typo />
      </View>
      <View style={styles.terms}>
        <DocumentLink pageType="terms">{IMLocalized('txt_T&S')}</DocumentLink>
        <ThemedText size="s3">{IMLocalized('txt_and')}</ThemedText>
        <DocumentLink pageType="privacy">{IMLocalized('txt_personalInfo')}</DocumentLink>
        <ThemedText size="s3">{IMLocalized('txt_abounHandling')}</ThemedText>
      </View>
      <View style={styles.buttons}>
        <GradientButton size="l" onPress={() => openRoute('Auth/LogIn', { screenName: 'LogIn' })}>
          {IMLocalized('txt_login')}
        </GradientButton>
        <GradientButton size="l" color="white" onPress={signUp}>
          {IMLocalized('txt_signUp')}
        </GradientButton>
        <GradientButton size="m" color="green4" textSize="m1" weight="bold" onPress={chooseCity}>
          {IMLocalized('txt_login_ssoid')}
        </GradientButton>
        <GradientButton
          size="m"
          textSize="m1"
          weight="bold"
          style={styles.business}
          onPress={() => openRoute('Auth/ValidateSSOProviderDomain')}
        >
          {IMLocalized('txt_login_sso')}
        </GradientButton>
      </View>
      <CityListModal
        data={cities}
        visible={isListShown}
        setModalVisible={setListShown}
        onPress={({ id }) => signIn(id)}
      />
      {isBusy && <BusyOverlay />}
    </View>
  );
}

function DocumentLink({ pageType, children }: { pageType: 'terms' | 'privacy'; children: string }) {
  return (
    <ThemedText
      size="s3"
      underline
      accessibilityRole="link"
      onPress={() => openRoute('DocumentModal', { pageType })}
      style={styles.link}
    >
      {children}
    </ThemedText>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: 32, backgroundColor: '#fff' },
  logo: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  terms: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center' },
  link: { paddingVertical: 14 },
  buttons: { width: '100%', maxWidth: 480, alignSelf: 'center', gap: 16, marginTop: 8 },
  business: { marginTop: 12 },
});
