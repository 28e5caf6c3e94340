import { fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { OtpCodeInput } from './OtpCodeInput';

function Code({ isWrong }: { isWrong: boolean }) {
  const [code, setCode] = useState('');
  return <OtpCodeInput value={code} isWrong={isWrong} onChangeText={setCode} />;
}

const message = '【Tavro】認証コード: 5678（10分間有効）';

test.each([
  { typed: ['12'], code: '12' },
  // Still composed by an input method
  { typed: ['１', '１２'], code: '12', field: '１２' },
  // By a finger that trembles
  { typed: ['1234', '12344'], code: '1234' },
  { typed: ['123', '12344'], code: '1234' },
  { typed: ['9999', '99995', '999956'], code: '56', isWrong: true },
  // Pasted
  { typed: ['9999', '99995678'], code: '5678' },
  { typed: ['56', '565678'], code: '5678' },
  { typed: [message], code: '5678' },
  { typed: ['9999', `9999${message}`], code: '5678' },
])('of $typed, the field and its boxes keep "$code"', ({ typed, code, field = code, isWrong = false }) => {
  render(<Code isWrong={isWrong} />);
  const input = screen.getByRole('textbox');
  for (const value of typed) fireEvent.change(input, { target: { value } });
  expect(input).toHaveProperty('value', field);
  expect(document.body.textContent?.trim()).toBe(code);
});
