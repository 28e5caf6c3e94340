import { Alert } from 'react-native';

const { showAlert } = jest.requireActual<typeof import('./alert')>('./alert.tsx');

test('an alert waits for the answer to the one before, also one that this answer raises', () => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  const titles = () => alert.mock.calls.map(([title]) => title);
  const answer = (index: number) => alert.mock.calls[index]![2]?.[0]?.onPress?.();
  showAlert('一', '', [{ text: 'OK', onPress: () => showAlert('三') }]);
  showAlert('二');
  expect(titles()).toEqual(['一']);
  answer(0);
  expect(titles()).toEqual(['一', '二']);
  answer(1);
  expect(titles()).toEqual(['一', '二', '三']);
});
