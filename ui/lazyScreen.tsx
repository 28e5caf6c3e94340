import { useState, type ComponentType, type ReactNode } from 'react';
import { useLoaded } from '@/app/useLoaded';
import { LoadingPage } from '@/ui/LoadingPage';

type PropsOf<Screen> = Screen extends (props: infer Props extends object) => ReactNode ? Props : object;

/** A slow phone is busy with the first screen, ms. */
const AFTER_FIRST_SCREEN = 1000;

/**
 * A screen or navigator that is loaded when it is first opened; in the browser that takes the network, and may be
 * tried again without losing what the screens below hold.
 */
export function lazyScreen<Module, Name extends keyof Module = 'default' & keyof Module>(
  load: () => Promise<Module>,
  name = 'default' as Name,
) {
  type Props = PropsOf<Module[Name]>;
  let loaded: ComponentType<Props> | undefined;
  /** Loads the screen ahead of its opening. */
  const preload = async () => {
    return (loaded = (await load())[name] as ComponentType<Props>);
  };
  /** For what most people open next. Where the system has no idle moments to offer, the screen loads at the tap. */
  const preloadWhenIdle = () => {
    const start = () => globalThis.requestIdleCallback?.(() => void preload().catch(() => {}));
    setTimeout(start, AFTER_FIRST_SCREEN);
  };

  function LazyScreen(props: Props) {
    const [held] = useState(() => loaded);
    const { value: Shown = held, ...loading } = useLoaded(held ? undefined : true, [], preload);

    if (Shown) return <Shown {...props} />;
    return <LoadingPage {...loading} />;
  }

  return Object.assign(LazyScreen, { preload, preloadWhenIdle });
}
