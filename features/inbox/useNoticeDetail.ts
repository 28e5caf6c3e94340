import type { ApiEnvelope, Token } from '@/api/rails/rows';
import { resultOf, wasAnswered } from '@/app/reply';
import { failureText } from '@/app/showRequestError';
import { useAuth } from '@/app/stores/auth';
import { useLoaded } from '@/app/useLoaded';
import { IMLocalized } from '@/i18n/IMLocalized';
import { showAlert } from '@/platform/alert';

/** What the server keeps of a notice besides its line in the inbox. */
export function useNoticeDetail<Detail>(
  id: number,
  ask: (token: Token, id: number) => Promise<{ data: ApiEnvelope<Detail> }>,
) {
  const { token } = useAuth().state;
  return useLoaded(
    id,
    [],
    async () => resultOf(await ask(token, id)),
    (error) => {
      if (wasAnswered(error)) showAlert(IMLocalized('txt_app_name'), failureText(error));
    },
  );
}
