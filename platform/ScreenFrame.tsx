import type { ReactNode } from 'react';

/** Stands around each screen. Phones tell by themselves that another one is open, and leave covered ones alone. */
export const ScreenFrame = ({ children }: { children: ReactNode }): ReactNode => children;
