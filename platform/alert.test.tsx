import { act, fireEvent, render, screen } from '@testing-library/react';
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
