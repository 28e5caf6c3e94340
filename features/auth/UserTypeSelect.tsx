import { openRoute } from '@/app/navigation';
import { AuthScreen } from '@/ui/AuthScreen';
import { GradientButton } from '@/ui/GradientButton';
import { SizeBox } from '@/ui/SizeBox';
import { useRegistrationDispatch } from './store';

/** Begins a sign-up anew, for private or for company use. */
export function UserTypeSelect() {
  const dispatch = useRegistrationDispatch();
  const choose = (isOrganization: boolean) => {
    dispatch({ type: 'UPDATE_IS_ORGANIZATION', isOrganization });
    openRoute('Auth/MobileNumberRegistration');
  };
  return (
    <AuthScreen
      head={{
        image: require('@/src/assets/images/auth/registration-mobile-number.png'),
        comment: '一般でのご利用ですか？\n企業でのご利用ですか？',
        title: 'ご利用の仕方について',
        description: '一般でのご利用か、企業でのご利用かを選択してください。',
      }}
    >
      <GradientButton size="l" onPress={() => choose(false)}>
        一般の方はこちら
      </GradientButton>
      <SizeBox height={16} />
      <GradientButton size="l" color="white" onPress={() => choose(true)}>
        企業の方はこちら
      </GradientButton>
    </AuthScreen>
  );
}
