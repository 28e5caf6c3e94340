import { fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { PagedList } from './PagedList';

test('the next page comes, however soon the end of the first one is reached', () => {
  const loadMore = jest.fn();
  const list = (rows?: { id: number }[]) => (
    <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
      <PagedList
        testID="list"
        pages={{ rows, isLoading: !rows, failure: undefined, loadMore, retry() {} }}
        renderItem={({ item }) => <Text>{item.id}</Text>}
      />
    </SafeAreaInsetsContext>
  );
  const { rerender } = render(list());
  rerender(list(Array.from({ length: 10 }, (_, id) => ({ id }))));
  const scroller = screen.getByTestId('list');
  Object.defineProperties(scroller, { scrollHeight: { value: 2000 }, offsetHeight: { value: 800 } });
  fireEvent.scroll(scroller, { target: { scrollTop: 1200 } });
  expect(loadMore).toHaveBeenCalled();
});
