import { ask } from '@/app/ask';
import { oneAtATime } from '@/app/oneAtATime';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { clearSession } from './clearSession';
import { authErrorTexts } from './texts';

/** A session ends once, however many screens find out. */
const alone = oneAtATime();

/**
 * For screens that can't do without a certain server call: `authError` tells the user that the session has ended,
 * and leads back to the log-in.
 */
export function errorUtil() {
  // eslint-disable-next-line react-hooks/rules-of-hooks -- a hook in all but its name
  const texts = useScreenTexts(authErrorTexts);

  const authError = async (method: string, message?: string) =>
    void alone(async () => {
      console.debug(
        `メソッド名：${method} / エラータイプ：アクセス認証・リクエスト内容に関するエラー / メッセージ：${message}`,
      );
      await ask(texts.txtAuthErrorTitle, texts.txtAuthErrorDesc, [{ text: texts.txtAuthErrorBtn }]);
      await clearSession();
    });
  return [{ authError }] as const;
}
