import { secondTouches } from './secondTouch';

test.each([
  ['the button of the next screen, 0.8 s later', { time: 800, control: 'pay' }, true],
  ['the same after a slight tremor', { time: 300, x: 20, y: 20, control: 'pay' }, true],
  ['the same control, however soon', { time: 100 }, false],
  ['another one further away', { time: 300, y: 40, control: 'pay' }, false],
  ['the next screen, seen in peace', { time: 1000, control: 'pay' }, false],
])('a second touch that reaches %s', (_, second, isStray) => {
  const touches = secondTouches<string>((first, second) => first === second);
  const touch = { x: 0, y: 0, time: 0, control: 'next' };
  expect(touches.isStray(touch)).toBe(false);
  expect(touches.isStray({ ...touch, ...second })).toBe(isStray);
});
