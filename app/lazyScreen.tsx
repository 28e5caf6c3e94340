import { lazy, type ComponentType } from 'react';
import { NetworkErrorScreen } from '@/app/NetworkErrorScreen';

interface ScreenModule<Props> {
  default: ComponentType<Props>;
}

/** A screen or navigator that is loaded when it is first opened; in the browser that takes the network. */
export function lazyScreen(load: () => Promise<ScreenModule<never>>) {
  return lazy(() => load().catch(() => ({ default: NetworkErrorScreen })) as Promise<ScreenModule<object>>);
}
