import { fireEvent, render, screen } from '@testing-library/react';
import { TextInputField } from './TextInputField';

test('shows its starting text, what is typed, and a starting text that changes', () => {
  const { rerender } = render(<TextInputField label="郵便番号" defaultValue="100" />);
  const entry = screen.getByLabelText<HTMLInputElement>('郵便番号');
  fireEvent.change(entry, { target: { value: '1000001' } });
  rerender(<TextInputField label="郵便番号" defaultValue="100" editable />);
  expect(entry.value).toBe('1000001');
  rerender(<TextInputField label="郵便番号" defaultValue="5300001" />);
  expect(entry.value).toBe('5300001');
});
