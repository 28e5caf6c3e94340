import { fireEvent, render, screen } from '@testing-library/react';
import { OtpCodeInput } from './OtpCodeInput';

test.each([
  ['12', '12'],
  ['１２34', '1234'],
  // After a refusal, typed anew, or filled in from the next message
  ['12345', '5'],
  ['123456', '56'],
  ['12345678', '5678'],
  // The whole message
  ['【Tavro】認証コード: 5678（10分間有効）', '5678'],
])('of "%s", the boxes show and tell "%s"', (typed, code) => {
  const onChangeText = jest.fn();
  render(<OtpCodeInput onChangeText={onChangeText} />);
  fireEvent.change(screen.getByRole('textbox'), { target: { value: typed } });
  expect(onChangeText).toHaveBeenLastCalledWith(code);
  expect(document.body.textContent?.trim()).toBe(code);
});
