import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import type { ScreenOf, SharedRoute } from '@/app/routes';
import { ownHeaders } from '@/app/screenOptions';
import { guarded } from '@/ui/ScreenBoundary';

type Screen = ComponentType<never>;

/** One route of a stack. */
export type StackRow<Options = StackNavigationOptions> = {
  /** A screen that reads its parameters finds these when it is opened without any. */
  initialParams?: object;
  options?: Options;
} & (
  | { component: Screen; getComponent?: never }
  // Its module runs when the route is first opened.
  | { component?: never; getComponent: () => Screen }
);

/** All screens of a stack, and any that the main stack has, too. */
export type StackTable<Stack = never> = Record<ScreenOf<Stack>, Screen | StackRow> & {
  [Name in SharedRoute]?: Screen | StackRow;
};

/** A feature's stack from the table of its routes; it starts with the first. */
export function createStack<Name extends string>(
  table: StackTable<NoInfer<Name>>,
  options?: StackNavigationOptions,
) {
  const Stack = createStackNavigator<Record<string, object | undefined>>();
  const rows = Object.entries<Screen | StackRow>(table);
  // One and the same element: what changes around the stack doesn't draw it anew.
  const navigator = (
    <Stack.Navigator screenOptions={{ ...ownHeaders, ...options }} screenLayout={guarded}>
      {rows.map(([name, row]) => (
        <Stack.Screen key={name} name={name} {...screenOf(row)} />
      ))}
    </Stack.Navigator>
  );
  return function FeatureStack() {
    return navigator;
  };
}

const screenOf = (row: Screen | StackRow) =>
  (typeof row === 'function' ? { component: row } : row) as StackRow & { component: ComponentType };
