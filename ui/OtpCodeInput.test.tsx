import { fireEvent, render, screen } from '@testing-library/react';
import { OtpCodeInput } from './OtpCodeInput';

test('a code is typed digit by digit, filled in at once, and deleted backwards', () => {
  const onChangeText = jest.fn();
  render(<OtpCodeInput onChangeText={onChangeText} />);
  const boxes = screen.getAllByRole('textbox');
  const type = (place: number, value: string) => fireEvent.change(boxes[place]!, { target: { value } });

  type(0, '1');
  expect(document.activeElement).toBe(boxes[1]);
  type(1, '2');
  expect(onChangeText.mock.calls).toEqual([['1'], ['12']]);
  // A phone has not moved the focus yet.
  type(1, '22');
  expect(onChangeText).toHaveBeenLastCalledWith('122');
  expect(document.activeElement).toBe(boxes[3]);

  type(0, 'コード: 5678 ');
  expect(onChangeText).toHaveBeenLastCalledWith('5678');
  expect(document.activeElement).toBe(boxes[3]);

  type(2, '7９');
  expect(onChangeText).toHaveBeenLastCalledWith('5698');

  fireEvent.keyDown(boxes[3]!, { key: 'Backspace' });
  type(3, '');
  expect(onChangeText).toHaveBeenLastCalledWith('569');
  expect(document.activeElement).toBe(boxes[3]);
  fireEvent.keyDown(boxes[3]!, { key: 'Backspace' });
  expect(document.activeElement).toBe(boxes[2]);

  // Typed once more after a refusal: the same digit goes on, too, and isn't written into the next box.
  boxes[0]!.focus();
  expect(fireEvent.keyDown(boxes[0]!, { key: '5' })).toBe(false);
  expect(document.activeElement).toBe(boxes[1]);
});
