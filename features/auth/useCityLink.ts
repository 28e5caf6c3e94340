import { tavroRailsApi } from '@/api/rails';
import { CityOSOTPState, CityOSUserStatus } from '@/api/rails/signIn';
import { openRoute } from '@/app/navigation';
import { useAuth } from '@/app/stores/auth';
import { showAlert } from '@/platform/alert';
import { cityAlerts, useCityIdentity, type CityAnswer } from './useCityIdentity';

/** Links the signed-in account to a person's identity at their city. */
export function useCityLink(successText: string) {
  const { state, dispatch } = useAuth();
  const { token } = state;
  const { start, isBusy } = useCityIdentity({ purpose: 'link', token, onAnswer: finish });

  async function finish({ reply, hasConsented }: CityAnswer) {
    const isLinked = reply.state === CityOSOTPState.LINKED && reply.user_status === CityOSUserStatus.LINKED;
    if (isLinked) return showSuccess();
    if (reply.state === CityOSOTPState.OPTED && reply.user_status === CityOSUserStatus.CREATED) {
      return showAlert(
        cityAlerts.linkFailed,
        'アカウントはリンクされています。別のアカウントをお試しください。',
      );
    }
    if (hasConsented || reply.state === CityOSOTPState.OPTED) return showAlert('CityOSリンクは失敗');
    showAlert(`CityOS otp state is ::${reply.state}. Please check again.`);
  }

  async function showSuccess() {
    if (!token) return showAlert('accessToken is null, please check again.');
    openRoute('Tab/HomeTab');
    showAlert(successText);
    // Linked it is, though the list may not show it before the next start.
    const reply = await tavroRailsApi.users.getUser(token).catch(() => null);
    const user = reply?.data.result?.user;
    if (user) dispatch({ type: 'UPDATE_USER', currentUser: user, isSSOUser: user.is_user_sso });
  }

  return {
    link: (cityId: number) => {
      if (token) void start(cityId);
    },
    isBusy,
  };
}
