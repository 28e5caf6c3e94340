import { ask } from '@/app/ask';
import { oneAtATime } from '@/app/oneAtATime';
import { Refusal } from '@/app/reply';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { HttpError } from '@/platform/http';
import { clearSession } from './clearSession';
import { authErrorTexts } from './texts';

/** A session ends once, however many screens find out. */
const alone = oneAtATime();

/** Some servers say so in the answer, others by its HTTP status. */
const hasEnded = (error: unknown) =>
  error instanceof Refusal || (error instanceof HttpError && error.response?.status === 401);

/**
 * For screens that can't do without a certain server call: where it failed because the session has ended, `authError`
 * tells the user so, and leads back to the log-in.
 */
export function errorUtil() {
  // eslint-disable-next-line react-hooks/rules-of-hooks -- a hook in all but its name
  const texts = useScreenTexts(authErrorTexts);

  const authError = (method: string, error: unknown) =>
    hasEnded(error) &&
    void alone(async () => {
      console.debug(
        `メソッド名：${method} / エラータイプ：アクセス認証・リクエスト内容に関するエラー / メッセージ：${String(error)}`,
      );
      await ask(texts.txtAuthErrorTitle, texts.txtAuthErrorDesc, [{ text: texts.txtAuthErrorBtn }]);
      await clearSession();
    });
  return [{ authError }] as const;
}
