import { memberErrors } from './memberErrors';

const complete = {
  first_name: '花子',
  furi_first_name: 'はなこ',
  last_name: '山田',
  furi_last_name: 'やまだ',
  date_of_birth: '2018-04-09',
  gender: 2,
};
const signIn = { email: 'a@b.example', password: 'Abcd1', confirmPassword: 'Abcd1' };

test.each([
  ['a complete member', {}, {}, []],
  ['a long name', { first_name: 'あ'.repeat(21) }, {}, ['txt_nameValidation']],
  ['a blank in place of a name', { last_name: '　' }, {}, ['txt_lastName']],
  ['a new child', { isChild: true }, {}, ['txt_QRCodeRequired']],
  ['a new child with a school', { isChild: true }, { hasSchool: true }, []],
  ['a member of a shared tablet', signIn, { isSharedTablet: true }, []],
  [
    'one who typed carelessly',
    { email: 'a', password: 'Abc1', confirmPassword: 'Abcd1' },
    { isSharedTablet: true },
    ['str_passwordValid', 'str_passNotMatch', 'str_emailValid'],
  ],
  [
    'online care without the insurance',
    {},
    { needsInsurance: true },
    ['txt_enterInsurance', 'txt_enterInsuranceImage'],
  ],
])('%s', (_case, change, demands, errors) => {
  expect(Object.values(memberErrors({ ...complete, ...change }, demands))).toEqual(errors);
});
