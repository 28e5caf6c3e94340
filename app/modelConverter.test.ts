import { modelConverter } from './modelConverter';

const items = (...values: string[]) => values.map((value) => ({ label: `label ${value}`, value }));

test('a patient record becomes a model with labels, its own records and nothing else', () => {
  const company_detail = { is_ruby_health_check: true };
  const record = {
    id: 7,
    unique_code: 'AB12',
    relation_ship_id: 3,
    profession_id: 9,
    company_detail,
    junk: 1,
  };
  const model = modelConverter.convertPatientModel(items('3'), undefined, record);
  expect(model).toStrictEqual({
    id: 7,
    schoolUniqueCode: 'AB12',
    relationship: { name: 'label 3' },
    profession: { name: '本人' },
    company_detail,
  });
  expect(model.company_detail).toBe(company_detail);
  expect(modelConverter.convertPatientModel([], [], { id: 7 })).not.toHaveProperty('schoolUniqueCode');
});

test.each([
  [undefined, ''],
  ['内科,小児科,眼科', '内科、小児科、眼科'],
  ['とても長い名前の診療科がひとつだけあります,内科', 'とても長い名前の診療科がひとつだけあります 他'],
  ['一二三四五六七八,一二三四五六七八九', '一二三四五六七八、一二三四五六七八九'],
  ['一二三四五六七八,一二三四五六七八九十', '一二三四五六七八 他'],
])('the specialties line of %s', (remarks, line) => {
  expect(modelConverter.convertHospitalSpecialities({ remarks })).toBe(line);
});

test('search choices and reviews', () => {
  expect(modelConverter.convertSingleWeekday(items('1', '3'))).toBe('sunday');
  expect(modelConverter.convertSingleWeekday(items('8'))).toBeUndefined();
  expect(modelConverter.convertSingleWeekday([])).toBeUndefined();
  expect(modelConverter.convertSpeciality(items('2', '5'))).toBe('2, 5');
  const rating = { q_type: 0, answer_rate: 4 };
  const text = { q_type: 1, answer_text: '親切でした' };
  expect(modelConverter.convertFeedback({ doctor_feed_back_answers: [text, rating] })).toEqual({
    rating: 4,
    text: '親切でした',
  });
  expect(modelConverter.convertFeedback({ doctor_feed_back_answers: [rating] })).toBeUndefined();
});
