import { lazy, type ComponentType } from 'react';
import { NetworkErrorScreen } from '@/app/NetworkErrorScreen';

type Screen = ComponentType<never>;

/**
 * A screen or navigator that is loaded when it is first opened; in the browser that takes the network.
 * The module's default export is taken; for a named one: `import('…').then((module) => module.Name)`.
 */
export function lazyScreen(load: () => Promise<Screen | { default: Screen }>) {
  return lazy(async () => {
    const loaded = await load().catch(() => NetworkErrorScreen);
    return { default: ('default' in loaded ? loaded.default : loaded) as ComponentType };
  });
}
