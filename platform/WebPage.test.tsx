import { render, screen } from '@testing-library/react';
import { WebPage } from './WebPage';

test('only a page of another origin keeps its origin: a document cannot reach the stored session', () => {
  render(
    <>
      <WebPage title="document" source={{ html: '<p>利用規約</p>' }} />
      <WebPage title="own" source={{ uri: '/fonts/fonts.css' }} />
      <WebPage title="script" source={{ uri: 'data:text/html,x' }} />
      <WebPage title="outside" source={{ uri: 'https://clinic.example/' }} />
    </>,
  );
  const frames = screen.getAllByTitle(/./) as HTMLIFrameElement[];
  const withOrigin = frames.filter((frame) => frame.getAttribute('sandbox')?.includes('allow-same-origin'));
  expect(withOrigin.map((frame) => frame.title)).toEqual(['outside']);
  expect(frames.every((frame) => frame.hasAttribute('sandbox'))).toBe(true);
});
