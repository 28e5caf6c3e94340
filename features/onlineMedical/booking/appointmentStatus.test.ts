import { AppointmentStatus, findMembers, statusOf } from './appointmentStatus';

const city = { id: 52, name: 'あさひ市' };
const { AGREE, NEED_REGISTER_INSURANCE, NO_RESERVATION, RESERVATED } = AppointmentStatus;
const appointment = { id: 9, date: '2024-05-01' };

test.each([
  ['without the municipal service, whatever the server lists', undefined, true, appointment, AGREE],
  ['with an appointment', city, true, appointment, RESERVATED],
  ['with an appointment that has no id', city, true, { ...appointment, id: 0 }, NO_RESERVATION],
  ['who may book', city, true, null, NO_RESERVATION],
  ['without an insurance card', city, false, appointment, NEED_REGISTER_INSURANCE],
])('a member %s', (_, super_city, can_online_medical, given, status) => {
  const entries = [{ patient_id: 1, can_online_medical, appointment: given }];
  expect(statusOf({ id: 1, super_city }, entries).status).toBe(status);
  if (super_city) expect(statusOf({ id: 2, super_city }, entries).status).toBe(NEED_REGISTER_INSURANCE);
});

test('members are found by their name and shown page by page', () => {
  const members = Array.from({ length: 21 }, (_, index) => ({ last_name: '小林', first_name: `子${index}` }));
  const range = (search: string, page: number, of = members) => {
    const { first, last, total } = findMembers(of, search, page);
    return `${first} - ${last} | ${total}`;
  };
  expect(range('', 1)).toBe('1 - 20 | 21');
  expect(range('', 2)).toBe('21 - 21 | 21');
  expect(range('小林　子20 ', 1)).toBe('1 - 1 | 1');
  expect(range('小林  子20', 1)).toBe('0 - 0 | 0');
  const huong = { last_name: 'NGUYỄN', first_name: 'THỊ THU HƯƠNG' };
  expect(range('THỊ THU HƯƠNG', 1, [...members, huong])).toBe('1 - 1 | 1');
  // The last member of the second page has left.
  expect(range('', 2, members.slice(1))).toBe('1 - 20 | 20');
});
