import { showAlert, type AlertButton } from '@/platform/alert';

interface Answer<Value> extends Pick<AlertButton, 'text' | 'style'> {
  value?: Value;
}

/** Asks the user and gives the value of the button that was pressed: undefined for one without a value. */
export const ask = <Value = undefined>(
  title: string,
  message: string | undefined,
  answers: readonly Answer<Value>[],
): Promise<Value | undefined> =>
  new Promise((resolve) =>
    showAlert(
      title,
      message,
      answers.map(({ value, ...button }) => ({ ...button, onPress: () => resolve(value) })),
    ),
  );
