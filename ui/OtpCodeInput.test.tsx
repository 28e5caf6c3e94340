import { fireEvent, render, screen } from '@testing-library/react';
import { OtpCodeInput } from './OtpCodeInput';

const message = '【Tavro】認証コード: 5678（10分間有効）';

test.each([
  { typed: ['12'], code: '12' },
  { typed: ['１２34'], code: '1234' },
  // By a finger that trembles
  { typed: ['1234', '12344'], code: '1234' },
  { typed: ['123', '12344'], code: '1234' },
  { typed: ['9999', '99995', '999956'], code: '56', isWrong: true },
  // Pasted
  { typed: ['9999', '99995678'], code: '5678' },
  { typed: ['56', '565678'], code: '5678' },
  { typed: [message], code: '5678' },
  { typed: ['9999', `9999${message}`], code: '5678' },
])('of $typed, the boxes show and tell "$code"', ({ typed, code, isWrong = false }) => {
  const onChangeText = jest.fn();
  render(<OtpCodeInput isWrong={isWrong} onChangeText={onChangeText} />);
  for (const value of typed) fireEvent.change(screen.getByRole('textbox'), { target: { value } });
  expect(onChangeText).toHaveBeenLastCalledWith(code);
  expect(document.body.textContent?.trim()).toBe(code);
});
