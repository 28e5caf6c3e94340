import { useState, type ComponentType } from 'react';
import { useLoaded } from '@/app/useLoaded';
import { LoadingPage } from '@/ui/LoadingPage';

type Screen = ComponentType<never>;

/** A slow phone is busy with the first screen, ms. */
const AFTER_FIRST_SCREEN = 1000;

/**
 * A screen or navigator that is loaded when it is first opened; in the browser that takes the network, and may be
 * tried again without losing what the screens below hold.
 */
export function lazyScreen<Name extends string = 'default'>(
  load: () => Promise<Record<NoInfer<Name>, Screen>>,
  name = 'default' as Name,
) {
  let loaded: ComponentType | undefined;
  /** Loads the screen ahead of its opening. */
  const preload = async () => {
    return (loaded = (await load())[name] as ComponentType);
  };
  /** For what most people open next. Where the system has no idle moments to offer, the screen loads at the tap. */
  const preloadWhenIdle = () => {
    const start = () => globalThis.requestIdleCallback?.(() => void preload().catch(() => {}));
    setTimeout(start, AFTER_FIRST_SCREEN);
  };

  function LazyScreen(props: object) {
    const [held] = useState(() => loaded);
    const { value: Shown = held, ...loading } = useLoaded(held ? undefined : true, preload);

    if (Shown) return <Shown {...props} />;
    return <LoadingPage {...loading} />;
  }

  return Object.assign(LazyScreen, { preload, preloadWhenIdle });
}
