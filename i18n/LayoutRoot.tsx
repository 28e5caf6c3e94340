import type { ReactNode } from 'react';

/** Phones mirror the screens by themselves where lines run from right to left. */
export const LayoutRoot = ({ children }: { children: ReactNode }) => children;
