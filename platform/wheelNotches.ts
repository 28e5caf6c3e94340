import type { ViewInstance } from 'react-native';

/**
 * Tells each notch by which a mouse's wheel turns over a view, if one scrolls by more than `room` px: the view then stands
 * still. Phones have no such wheel.
 */
export function onNotch(
  _view: ViewInstance | null,
  _room: number,
  _turn: (step: 1 | -1) => void,
): (() => void) | undefined {
  return undefined;
}
