import { Children, type ReactNode } from 'react';

/** The text of an element's content when it is nothing but text, such as `{count}件`. */
export function textContent(content: ReactNode): string | undefined {
  const parts = Children.toArray(content);
  const isText =
    parts.length > 0 && parts.every((part) => typeof part === 'string' || typeof part === 'number');
  return isText ? parts.join('') : undefined;
}
