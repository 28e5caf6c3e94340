import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react';
import { createStack } from '@/ui/createStack';
import { ThemedText } from '@/ui/ThemedText';

declare module '@/app/routes' {
  interface Routes {
    'Test/TestRecord': undefined;
  }
}

test('a screen that cannot be drawn says so, and is drawn afresh when asked', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  let record: { title: string } | null = null;
  const Stack = createStack<'Test'>({ TestRecord: () => <ThemedText>{record!.title}</ThemedText> });
  render(
    <NavigationContainer>
      <Stack />
    </NavigationContainer>,
  );
  await screen.findByText('This could not be loaded.');
  record = { title: '健康診断' };
  fireEvent.click(screen.getByRole('button', { name: 'Reload' }));
  await screen.findByText('健康診断');
});
