import { asTyped } from './asTyped';

test.each([
  [
    'figures as text',
    { price: '4.0', patient_id: '701', lat: '-35.6' },
    { price: 4, patient_id: 701, lat: -35.6 },
  ],
  [
    'figures that are none',
    { height: '', gender: 'null', uniq_id: '12' },
    { height: '', gender: 'null', uniq_id: '12' },
  ],
  ['text of digits', { postal_code: '0100001', title: '7' }, { postal_code: '0100001', title: '7' }],
  ['fields without a value, lists with holes', { a: null, b: [null, { c: null }] }, { b: [null, {}] }],
  ['a question without options', { options: null }, { options: [] }],
  ['no record', 'text', 'text'],
])('%s', (_case, data, typed) => {
  expect(asTyped(data)).toEqual(typed);
  expect(Object.keys(Object(asTyped(data)))).toEqual(Object.keys(Object(typed)));
});
