import { fireEvent, render, screen } from '@testing-library/react';
import { OtpCodeInput } from './OtpCodeInput';

test.each([
  ['12', '12'],
  ['１２34', '1234'],
  // A digit too many
  ['12345', '1234'],
  // The whole message
  ['【Tavro】認証コード: 5678（10分間有効）', '5678'],
])('of "%s", the boxes show and tell "%s"', (typed, code) => {
  const onChangeText = jest.fn();
  render(<OtpCodeInput onChangeText={onChangeText} />);
  fireEvent.change(screen.getByRole('textbox'), { target: { value: typed } });
  expect(onChangeText).toHaveBeenLastCalledWith(code);
  expect(document.body.textContent?.trim()).toBe(code);
});
