import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { Modal } from 'react-native';
import { AlertHost, showAlert } from './alert';

test('alerts raised together are answered one after the other', async () => {
  const pressed: string[] = [];
  const button = (text: string) => ({ text, onPress: () => pressed.push(text) });
  const closeBelow = jest.fn();
  render(
    <>
      <Modal onRequestClose={closeBelow} />
      <AlertHost />
    </>,
  );

  act(() => {
    showAlert('写真の追加', '方法を選んでください', ['撮影', '選択', '削除', '戻る'].map(button));
    showAlert('認証エラーが発生');
  });

  expect(screen.getByRole('alertdialog', { name: '写真の追加' }).textContent).toContain(
    '方法を選んでください',
  );
  fireEvent.keyUp(screen.getByRole('button', { name: '撮影' }), { key: 'Escape' });
  expect(closeBelow).not.toHaveBeenCalled();
  await userEvent.click(screen.getByRole('button', { name: '削除' }));
  expect(pressed).toEqual(['削除']);

  expect(screen.getByRole('alertdialog', { name: '認証エラーが発生' })).toBeTruthy();
  await userEvent.click(screen.getByRole('button', { name: 'OK' }));
  expect(screen.queryByRole('alertdialog')).toBeNull();
  expect(pressed).toEqual(['削除']);
});

test('an answered alert gives the focus to the button that was touched, not to the field before it', async () => {
  render(
    <>
      <input />
      <button onClick={() => showAlert('送信できませんでした')}>送信</button>
      <AlertHost />
    </>,
  );
  screen.getByRole('textbox').focus();
  // As in Safari, the touched button doesn't take it.
  fireEvent.click(screen.getByRole('button', { name: '送信' }));
  fireEvent.click(screen.getByRole('button', { name: 'OK' }));
  await waitFor(() => expect(document.activeElement?.textContent).toBe('送信'));
});
