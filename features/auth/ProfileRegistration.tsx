import { useEffect, useState } from 'react';
import { openRoute, type ScreenProps } from '@/app/navigation';
import { useSelectors } from '@/app/stores/selectors';
import { IMLocalized } from '@/i18n/IMLocalized';
import { AuthScreen } from '@/ui/AuthScreen';
import { BusyOverlay } from '@/ui/BusyOverlay';
import { FormErrorText } from '@/ui/FormErrorText';
import { GradientButton } from '@/ui/GradientButton';
import { SelectorField } from '@/ui/SelectorField';
import { CityTermsDialog } from './CityTermsDialog';
import { useRegistration } from './store';
import { useCreateCityAccount } from './useCreateCityAccount';

/** Asks for the date of birth and the sex, which the pickers write into the route's parameters. */
export function ProfileRegistration({ route }: ScreenProps<'Auth/ProfileRegistration'>) {
  const { accessToken, birthday, gender } = route.params;
  const { state, dispatch } = useRegistration();
  const { genders } = useSelectors().state;
  const [isChecked, setIsChecked] = useState(false);
  const [isReadingTerms, setReadingTerms] = useState(false);
  const { isBusy, createAccount } = useCreateCityAccount();
  const chosenGender = gender?.at(0);
  const genderCode = chosenGender && parseInt(chosenGender.value, 10);

  // Whoever goes back to correct the name finds both again.
  useEffect(
    () => dispatch({ type: 'UPDATE_PROFILE', birthday, gender: genderCode }),
    [dispatch, birthday, genderCode],
  );

  const submit = () => {
    setIsChecked(true);
    if (!birthday || !chosenGender) return;
    if (state.isCityOS) return setReadingTerms(true);
    if (accessToken) openRoute('Auth/TermAccept', { accessToken });
    else openRoute('Auth/PasswordRegistration');
  };

  const acceptTerms = () => {
    setReadingTerms(false);
    if (birthday && genderCode !== undefined) void createAccount(birthday, genderCode);
  };

  return (
    <>
      <AuthScreen
        head={{
          image: require('@/src/assets/images/auth/registration-profile.png'),
          comment: IMLocalized('txt_registrationComment'),
          title: IMLocalized('txt_tellmeAbout'),
          description: IMLocalized('txt_rightInfo'),
        }}
      >
        <SelectorField
          label={IMLocalized('txt_birthday')}
          showRedRequirement
          mode="date"
          value={birthday}
          paramKey="birthday"
          maximumDate={new Date()}
        />
        {isChecked && !birthday && <FormErrorText>{IMLocalized('txt_selectBirthday')}</FormErrorText>}
        <SelectorField
          label={IMLocalized('txt_sex')}
          showRedRequirement
          mode="single"
          items={genders}
          value={gender}
          paramKey="gender"
        />
        {isChecked && !chosenGender && <FormErrorText>{IMLocalized('txt_selectGender')}</FormErrorText>}
        <GradientButton size="xl" style={{ marginTop: 16 }} onPress={submit}>
          {IMLocalized('txt_next')}
        </GradientButton>
      </AuthScreen>
      {isReadingTerms && <CityTermsDialog onAccept={acceptTerms} onCancel={() => setReadingTerms(false)} />}
      {isBusy && <BusyOverlay />}
    </>
  );
}
