import {
  createNavigatorFactory,
  StackRouter,
  useNavigationBuilder,
  type DefaultNavigatorOptions,
  type ParamListBase,
  type StackNavigationState,
  type StackRouterOptions,
} from '@react-navigation/native';
import { Fragment } from 'react';

type Properties = DefaultNavigatorOptions<
  ParamListBase,
  string | undefined,
  StackNavigationState<ParamListBase>,
  object,
  Record<string, never>,
  unknown
> &
  StackRouterOptions;

/** Shows nothing but its current route. For the stacks around the app, which no one swipes: cards cost time at the start. */
function PlainStack(properties: Properties) {
  const { state, descriptors, NavigationContent } = useNavigationBuilder(StackRouter, properties);
  const { key } = state.routes[state.index];
  return (
    <NavigationContent>
      <Fragment key={key}>{descriptors[key].render()}</Fragment>
    </NavigationContent>
  );
}

export const createPlainStack = createNavigatorFactory(PlainStack);
