import { useRef } from 'react';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { showAlert } from '@/platform/alert';
import { authErrorTexts } from './texts';
import { useClearSession } from './useClearSession';

/**
 * For screens that can't do without a certain server call: `authError` tells the user that the session has ended,
 * and leads back to the log-in.
 */
export function errorUtil() {
  /* eslint-disable react-hooks/rules-of-hooks -- a hook in all but its name */
  const texts = useScreenTexts(authErrorTexts, { reread: true });
  const clearSession = useClearSession();
  const isOpen = useRef(false);
  /* eslint-enable react-hooks/rules-of-hooks */

  async function authError(method: string, message?: string) {
    if (isOpen.current) return;
    isOpen.current = true;
    console.debug(
      `メソッド名：${method} / エラータイプ：アクセス認証・リクエスト内容に関するエラー / メッセージ：${message}`,
    );
    const leave = () => clearSession().finally(() => (isOpen.current = false));
    showAlert(texts.txtAuthErrorTitle, texts.txtAuthErrorDesc, [
      { text: texts.txtAuthErrorBtn, onPress: () => void leave() },
    ]);
  }
  return [{ authError }];
}
