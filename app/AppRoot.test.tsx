import { render, screen } from '@testing-library/react';
import { AppRoot } from '@/app/AppRoot';

test('x', () => {
  render(<AppRoot />);
  expect(screen.getByText('TAVRO')).toBeTruthy();
});
