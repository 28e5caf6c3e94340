import { fireEvent, render, screen } from '@testing-library/react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { isWholeNumber, PhoneNumberInput } from './PhoneNumberInput';

test('reports the number in international form, also after another country is picked', () => {
  const international = jest.fn();
  const national = jest.fn();
  const country = jest.fn();
  render(
    <SafeAreaInsetsContext value={{ top: 0, bottom: 0, left: 0, right: 0 }}>
      <PhoneNumberInput
        onChangeText={international}
        onChangeOnlyNumberText={national}
        onChangeCountryCode={country}
        label="電話"
      />
    </SafeAreaInsetsContext>,
  );
  const type = (value: string) => fireEvent.change(screen.getByLabelText('電話'), { target: { value } });

  type('0901234567');
  expect(international).toHaveBeenLastCalledWith('+810901234567');
  type('09012345678');
  expect(international).toHaveBeenLastCalledWith('+819012345678');
  expect(national).toHaveBeenLastCalledWith('9012345678');
  type('090 1234 5678 9');
  expect(international).toHaveBeenLastCalledWith('+8190123456789');
  for (const written of ['090-1234-5678', '０９０−１２３４−５６７８', '+81 90 1234 5678']) {
    type(written);
    expect(international).toHaveBeenLastCalledWith('+819012345678');
  }

  type('+1 901 234 5678');
  expect(international).toHaveBeenLastCalledWith('+19012345678');
  fireEvent.click(screen.getByRole('button', { name: /\+81/ }));
  fireEvent.click(screen.getByRole('button', { name: 'Search' }));
  fireEvent.change(screen.getByPlaceholderText('Search'), { target: { value: 'united states' } });
  fireEvent.click(screen.getByText(/United States$|アメリカ合衆国/));
  expect(international).toHaveBeenLastCalledWith('+19012345678');
  expect(country).toHaveBeenLastCalledWith('1', '9012345678');
  expect(screen.getByRole('button', { name: /^\+1 / })).toBeTruthy();
});

test.each([
  ['+819012345678', true],
  ['+81901234567', false],
  ['+8190123456789', false],
  ['+810901234567', false],
  ['+810312345678', true],
  ['+813123456789', false],
  ['+816591234567', false],
  ['+816281234567890', false],
  ['+6591234567', true],
])('%s can be whole: %s', (number, isWhole) => {
  expect(isWholeNumber(number)).toBe(isWhole);
});
