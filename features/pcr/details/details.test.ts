import dayjs from 'dayjs';
import type { PCRPatientInfo } from '@/api/rails/checkPCR';
import { detailParts, isComplete, tidied, type Details } from './detailParts';
import { phoneNumberOf } from './phoneNumber';

test.each([
  ['+819012345678', '+81', '81', '9012345678'],
  ['9012345678', '+81', '81', '9012345678'],
  ['+819012345678', '', '81', '9012345678'],
  ['+12425550123', '', '1242', '5550123'],
  ['0312345678', '', undefined, '0312345678'],
  [null, null, undefined, ''],
])('the stored number %s with the code %s is taken apart', (contact_no, country_code, code, national) => {
  expect(phoneNumberOf({ contact_no, country_code } as PCRPatientInfo)).toEqual({ code, national });
});

const bornYearsAgo = (years: number, days = 0) =>
  dayjs().subtract(years, 'year').add(days, 'day').format('YYYY-MM-DD');

const hanako: Details = {
  lastName: '山田',
  firstName: ' 花 ',
  gender: '1',
  birthday: bornYearsAgo(20, 1),
  parentName: '山田 太郎',
  postCode: '1000001',
  state: '東京都千代田区千代田',
  address: '1番1号',
  phone: { code: '81', national: '9012345678' },
  passPost: '',
  insuranceCard: 'https://tavro.example/card.png',
  subsidyCertificate: '/assets/patient.png',
};

test('a name that stays keeps its reading; a picture that the server holds is not sent again', () => {
  const member = {
    id: 102,
    last_name: '山田',
    first_name: '花子',
    furi_last_name: 'やまだ',
    furi_first_name: 'はなこ',
  };
  const misspelt = { ...member, last_name: '山口', furi_last_name: '山口' };
  expect(Object.fromEntries(detailParts(102, tidied(hanako), [misspelt, member]))).toMatchObject({
    furi_last_name: 'やまだ',
    first_name: '花',
    furi_first_name: '花',
    parent_name: '山田 太郎',
    country_code: '+81',
    renewal_certificate_pic: '',
  });
  expect(detailParts(102, tidied(hanako), [misspelt, member]).map(([name]) => name)).not.toContain(
    'hicr_pic',
  );
});

test('who is 20 today needs no guardian', () => {
  expect(isComplete({ ...hanako, parentName: ' ' })).toBe(false);
  const adult = { ...hanako, birthday: bornYearsAgo(20) };
  expect(isComplete({ ...adult, parentName: '' })).toBe(true);
  expect(tidied(adult).parentName).toBe('');
});
