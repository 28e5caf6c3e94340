import { useEffect } from 'react';
import { useForm } from 'react-hook-form';
import { recordEvent } from '@/app/attributionEvents';
import { withoutBlanks } from '@/app/helpers/withoutBlanks';
import { leaveScreens, openRoute, type ScreenProps } from '@/app/navigation';
import { useSelectors } from '@/app/stores/selectors';
import { useUnsavedQuestion } from '@/app/useUnsavedQuestion';
import { IMLocalized } from '@/i18n/IMLocalized';
import { AuthScreen } from '@/ui/AuthScreen';
import { FormTextField, type FormTextFieldProps } from '@/ui/FormTextField';
import { GradientButton } from '@/ui/GradientButton';
import { useRegistration } from './store';

interface Names {
  lastName: string;
  firstName: string;
}

const MAX_LENGTH = 20;

/** Asks for the name, or lets someone check the one that an identity provider knows. */
export function NameRegistration({ route }: ScreenProps<'Auth/NameRegistration'>) {
  const accessToken = route.params?.accessToken;
  const { state, dispatch } = useRegistration();
  const { genders } = useSelectors().state;
  const { control, formState, handleSubmit } = useForm<Names>({
    defaultValues: { lastName: state.lastName ?? '', firstName: state.firstName ?? '' },
  });
  useEffect(() => recordEvent('_ProfileInputScreenOpen'), []);
  // The first of the sign-up's forms: whoever leaves it leaves what the later ones hold, too.
  useUnsavedQuestion(formState.isDirty);

  const submit = handleSubmit(({ lastName, firstName }) => {
    dispatch({
      type: 'UPDATE_NAME',
      firstName: withoutBlanks(firstName),
      lastName: withoutBlanks(lastName),
    });
    openRoute('Auth/ProfileRegistration', {
      accessToken,
      birthday: state.birthday,
      gender: genders.filter(({ value }) => value === String(state.gender)),
    });
  });

  return (
    <AuthScreen
      // With a business address the sign-in page below is left as well.
      back={accessToken ? () => leaveScreens(2) : true}
      head={{
        image: require('@/src/assets/images/auth/registration-name.png'),
        comment: IMLocalized('txt_registrationComment'),
        title: IMLocalized('txt_plaseName'),
        description: IMLocalized('txt_enterNameComment'),
      }}
    >
      <NameField
        control={control}
        name="lastName"
        missing={IMLocalized('txt_lastName')}
        label={IMLocalized('txt_surname')}
        placeholder={IMLocalized('txt_sur_name')}
        autoComplete="family-name"
      />
      <NameField
        control={control}
        name="firstName"
        missing={IMLocalized('txt_enterName')}
        label={IMLocalized('txt_nameLable')}
        placeholder={IMLocalized('txt_namePlaceholder')}
        autoComplete="given-name"
      />
      <GradientButton size="xl" style={{ marginTop: 16 }} onPress={submit}>
        {IMLocalized('txt_next')}
      </GradientButton>
    </AuthScreen>
  );
}

interface NameFieldProps extends FormTextFieldProps<Names, keyof Names> {
  /** Shown when nothing was entered */
  missing: string;
}

/** Shows a name as it is typed; white space is no part of it. */
function NameField({ missing, ...fieldProps }: NameFieldProps) {
  const validate = (typed: string) => {
    const { length } = withoutBlanks(typed);
    return length === 0 ? missing : length <= MAX_LENGTH || IMLocalized('txt_nameValidation');
  };
  return <FormTextField {...fieldProps} maxLength={MAX_LENGTH} rules={{ validate }} />;
}
