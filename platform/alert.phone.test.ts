import { Alert, AppState, type AppStateStatus } from 'react-native';

const { showAlert } = jest.requireActual<typeof import('./alert')>('./alert.tsx');

test('an alert that is raised out of sight waits for the app, and the next one for its answer', () => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  let tell: (state: AppStateStatus) => void = () => {};
  const remove = jest.fn();
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    tell = listener as typeof tell;
    return { remove };
  });
  const state = jest.spyOn(AppState, 'currentState', 'get').mockReturnValue('background');

  showAlert('一');
  showAlert('二');
  expect(alert).not.toHaveBeenCalled();

  state.mockReturnValue('active');
  tell('active');
  expect(alert.mock.calls.map(([title]) => title)).toEqual(['一']);
  expect(remove).toHaveBeenCalled();

  alert.mock.calls[0][2]?.[0].onPress?.();
  expect(alert.mock.calls.map(([title]) => title)).toEqual(['一', '二']);
});
