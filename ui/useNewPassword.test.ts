import { act, renderHook } from '@testing-library/react';
import { IMLocalized } from '@/i18n/IMLocalized';
import { useNewPassword } from './useNewPassword';

const blank = { password: IMLocalized('str_passwordBlank') };
const invalid = { password: IMLocalized('str_passwordValid') };

test.each([
  ['nine characters', 'Abcdefgh1', false, {}],
  ['no capital', 'abcdefghi1', false, {}],
  ['49 characters', `Aa1${'x'.repeat(46)}`, false, {}],
  ['ten characters without a symbol', 'Abcdefghi1', true, {}],
  ['a space, which the log-in would miss', 'Mary 1988 cat', true, blank],
  ['a full-width space', 'Mary　1988cat', true, blank],
  ['a letter that the service refuses', 'Abcdefghi1あ', true, invalid],
])('a new password of %s', (_, typed, isComplete, errors) => {
  const { result } = renderHook(useNewPassword);
  act(() => result.current.fields.onChange({ password: typed, confirmation: typed }));
  expect(result.current.isComplete).toBe(isComplete);
  expect(result.current.password).toBe(typed);
  if (!isComplete) return;
  act(() => void result.current.validate());
  expect(result.current.fields.errors).toEqual(errors);

  act(() => result.current.fields.onChange({ confirmation: 'other' }));
  act(() => void result.current.validate());
  expect(result.current.fields.errors.confirmation).toBe(IMLocalized('str_passNotMatch'));
});
