import { act, renderHook } from '@testing-library/react';
import { IMLocalized } from '@/i18n/IMLocalized';
import { useNewPassword } from './useNewPassword';

const invalid = { password: IMLocalized('str_passwordValid') };

test.each([
  ['nine characters', 'Abcdefgh1', false, {}],
  ['no capital', 'abcdefghi1', false, {}],
  ['49 characters', `Aa1${'x'.repeat(46)}`, false, {}],
  ['ten characters without a symbol', 'Abcdefghi1', true, {}],
  ['a space, which only the checklist counts', 'Abcdefgh 1', true, {}],
  ['a letter that the service refuses', 'Abcdefghi1あ', true, invalid],
  ['hardly more than spaces', 'Ab1       ', true, invalid],
])('a new password of %s', (_, typed, isComplete, errors) => {
  const { result } = renderHook(useNewPassword);
  act(() => result.current.fields.onChange({ password: typed, confirmation: typed.replace(' ', '') }));
  expect(result.current.isComplete).toBe(isComplete);
  expect(result.current.password).toBe(typed.replace(/ /g, ''));
  if (!isComplete) return;
  act(() => void result.current.validate());
  expect(result.current.fields.errors).toEqual(errors);

  act(() => result.current.fields.onChange({ confirmation: 'other' }));
  act(() => void result.current.validate());
  expect(result.current.fields.errors.confirmation).toBe(IMLocalized('str_passNotMatch'));
});
