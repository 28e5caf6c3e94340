import { useCallback, useEffect, useState, type ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import type { WhileWanted } from '@/app/load';
import { canGoBack } from '@/app/navigation';
import { useReload } from '@/app/useReload';
import { FloatingHeader } from '@/ui/FloatingHeader';
import { Loading } from '@/ui/Loading';

type Screen = ComponentType<never>;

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
    loaded = (await load())[name] as ComponentType;
  };

  function LazyScreen(props: object) {
    const [Shown, setShown] = useState(() => loaded);
    const run = useCallback(async (whileWanted: WhileWanted) => {
      await whileWanted(preload());
      setShown(() => loaded);
    }, []);
    const { hasFailed, reload } = useReload(run);
    useEffect(() => (Shown ? undefined : reload()), [Shown, reload]);

    if (Shown) return <Shown {...props} />;
    return (
      <View style={styles.page}>
        {hasFailed && canGoBack() && <FloatingHeader back statusBarColor="transparent" />}
        <Loading hasFailed={hasFailed} reload={reload} />
      </View>
    );
  }

  return Object.assign(LazyScreen, { preload });
}

const styles = StyleSheet.create({ page: { flex: 1, justifyContent: 'center' } });
