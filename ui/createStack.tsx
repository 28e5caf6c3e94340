import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentType, ReactNode } from 'react';
import type { ScreenProps } from '@/app/navigation';
import type { RouteOf, Routes, SharedRoute, ShortName } from '@/app/routes';
import { ownHeaders } from '@/app/screenOptions';
import { guarded } from '@/ui/ScreenBoundary';

type Screen<Props = never> = (props: Props) => ReactNode;

/** One route of a stack. */
export type StackRow<Options = StackNavigationOptions, Props = never> = {
  /** A screen that reads its parameters finds these when it is opened without any. */
  initialParams?: object;
  options?: Options;
} & (
  | { component: Screen<Props>; getComponent?: never }
  // Its module runs when the route is first opened.
  | { component?: never; getComponent: () => Screen<Props> }
);

/** A screen reads the parameters of its own route. */
type Entry<Name extends keyof Routes> =
  Screen<ScreenProps<Name>> | StackRow<StackNavigationOptions, ScreenProps<Name>>;

/** All screens of a stack, and any that the main stack has, too. */
export type StackTable<Stack = never> = {
  [Name in RouteOf<Stack> as ShortName<Name>]: Entry<Name>;
} & { [Name in SharedRoute]?: Entry<Name> };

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
