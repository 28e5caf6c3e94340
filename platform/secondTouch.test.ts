import { secondTouches } from './secondTouch';

test.each([
  ['the button of the next screen, 0.8 s later', [{ time: 800, control: 'pay' }], true],
  ['the same after a slight tremor', [{ time: 300, x: 20, y: 20, control: 'pay' }], true],
  ['the same control, however soon', [{ time: 100 }], false],
  ['another one further away', [{ time: 300, y: 40, control: 'pay' }], false],
  ['the next screen, seen in peace', [{ time: 1000, control: 'pay' }], false],
  ['it as the third one', [500, 1000].map((time) => ({ time, control: 'pay' })), true],
  [
    'it after one that hit a page still empty',
    [
      { time: 700, control: undefined },
      { time: 1400, control: 'pay' },
    ],
    true,
  ],
  [
    'another button after one that missed it',
    [
      { time: 300, y: 50, control: undefined },
      { time: 600, y: 50, control: 'pay' },
    ],
    false,
  ],
  ['it after much tapping', [500, 1000, 1500].map((time) => ({ time, control: 'pay' })), false],
  ['the next screen’s way back', [{ time: 300, control: 'back 2', name: 'back' }], false],
])('a further touch that reaches %s', (_, further, isStray) => {
  const touches = secondTouches<string>();
  const touch = { x: 0, y: 0, time: 0, control: 'next', name: 'back' };
  expect(touches.isStray(touch)).toBe(false);
  const results = further.map((next) => touches.isStray({ ...touch, name: undefined, ...next }));
  expect(results.at(-1)).toBe(isStray);
});
