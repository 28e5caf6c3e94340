import { useEffect } from 'react';
import { replaceRoute } from '@/app/navigation';
import { createPlainStack } from './createPlainStack';
import { InitStack } from './InitStack';
import { MainStack } from './MainStack';
import { NetworkErrorScreen } from './NetworkErrorScreen';
import { ServerErrorScreen } from './ServerErrorScreen';
import { startTasks } from './startTasks';

const Stack = createPlainStack();

let shown = false;

/** Whether the splash has given way to the main stack since the process started. */
export const mainStackWasShown = () => shown;

/** The splash, until the start tasks are done. */
export function MainWrapperStack() {
  useEffect(() => {
    let mounted = true;
    const tasks = Object.values(startTasks).map((task) => task());
    void Promise.all(tasks).then(() => {
      if (!mounted || shown) return;
      shown = true;
      replaceRoute('MainStack');
    });
    return () => {
      mounted = false;
    };
  }, []);

  return (
    <Stack.Navigator>
      <Stack.Screen name="InitStack" component={InitStack} />
      <Stack.Screen name="MainStack" component={MainStack} />
      <Stack.Screen name="NetworkErrorScreen" component={NetworkErrorScreen} />
      <Stack.Screen name="ServerErrorScreen" component={ServerErrorScreen} />
    </Stack.Navigator>
  );
}
