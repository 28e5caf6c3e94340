import { fireEvent, render, screen } from '@testing-library/react';
import { MonthCalendar } from './MonthCalendar';

test('on the last day of a month there is a way to the next one and back to today', () => {
  jest.useFakeTimers({ now: new Date('2024-02-29T23:30:00+09:00') });
  const onSelect = jest.fn();
  render(
    <MonthCalendar
      marks={{ '2024-02-29': 'almostFull' }}
      caption={(firstDay) => firstDay}
      selectedColor="#eee"
      isSelectable={(day) => day !== '2024-03-02'}
      onSelect={onSelect}
    />,
  );
  const tap = (name: string) =>
    fireEvent.click(screen.getByRole(/^\d/.test(name) ? 'radio' : 'button', { name }));
  tap('前の月');
  tap('2月28日 水曜日');
  expect(onSelect).not.toHaveBeenCalled();
  tap('2月29日 木曜日 残りわずか');
  tap('次の月');
  expect(screen.getByText('2024-03-01')).toBeTruthy();
  tap('3月2日 土曜日');
  tap('3月31日 日曜日');
  tap('前の月');
  expect(onSelect.mock.calls.flat()).toEqual(['2024-02-29', '2024-03-01', '2024-03-31', '2024-02-29']);
  jest.useRealTimers();
});
