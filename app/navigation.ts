import {
  CommonActions,
  createNavigationContainerRef,
  StackActions,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native';
import type { RouteName, RouteParams, Routes } from './routes';

type State = NavigationState | PartialState<NavigationState>;
type ParamsArgument<Name> =
  undefined extends RouteParams<Name> ? [params?: RouteParams<Name>] : [params: RouteParams<Name>];

type ParamsOf<Name extends keyof Routes> = undefined extends Routes[Name]
  ? { params?: Routes[Name] }
  : { params: Routes[Name] };

/** The properties that a screen gets from its navigator. */
export interface ScreenProps<Name extends keyof Routes> {
  route: Readonly<{ key: string; name: Name } & ParamsOf<Name>>;
}

export const navigationRef = createNavigationContainerRef<Record<string, object | undefined>>();

/** Opens a route by name; an open one is returned to, and keeps its parameters when none are given. */
export function openRoute<Name extends RouteName>(name: Name, ...[params]: ParamsArgument<Name>) {
  navigate(name, params);
}

/** Opens a route that stands inside another navigator, such as one screen of the "Profile" stack. */
export function openNested<Screen extends string>(
  navigator: RouteName,
  screen: Screen,
  ...[params]: ParamsArgument<Screen>
) {
  navigate(navigator, { screen, params, pop: true });
}

/** Starts the navigator that stands inside a route afresh, on its first screen. */
export function restartNested(routeKey: string, firstScreen: string) {
  if (!navigationRef.isReady()) return;
  const place = pathTo(routeKey, navigationRef.getRootState() as NavigationState).at(-1);
  const nested = place?.state.routes[place.index].state;
  if (!nested) return;
  navigationRef.dispatch({
    ...CommonActions.reset({ index: 0, routes: [{ name: firstScreen }] }),
    target: nested.key,
  });
}

/** Opens a route over the current one, also a second time. */
export function pushRoute<Name extends RouteName>(name: Name, ...[params]: ParamsArgument<Name>) {
  if (navigationRef.isReady()) navigationRef.dispatch(StackActions.push(name, params));
}

/** Opens a route in place of the current one. */
export function replaceRoute<Name extends RouteName>(name: Name, ...[params]: ParamsArgument<Name>) {
  if (navigationRef.isReady()) navigationRef.dispatch(StackActions.replace(name, params));
}

export const canGoBack = () => navigationRef.isReady() && navigationRef.canGoBack();

export function goBack() {
  if (canGoBack()) navigationRef.goBack();
}

/** Leaves several screens of the same stack at once. */
export function leaveScreens(count: number) {
  if (navigationRef.isReady()) navigationRef.dispatch(StackActions.pop(count));
}

/**
 * Hands a picker's answer to the screen that opened it and returns to that screen. `backTo` is the
 * key of the opener's route; its other parameters stay as they were.
 */
export function answerOpener(backTo: string, answer: Record<string, unknown> = {}) {
  if (!navigationRef.isReady()) return;
  const path = pathTo(backTo, navigationRef.getRootState() as NavigationState);
  const opener = path.at(-1);
  if (!opener) return goBack();

  // Without `target` the action would never reach a nested navigator.
  navigationRef.dispatch({
    ...CommonActions.setParams(answer),
    source: backTo,
    target: opener.state.key,
  });
  for (const { state, index } of path) {
    const above = (state.index ?? 0) - index;
    if (state.type === 'stack' && above > 0) {
      navigationRef.dispatch({ ...StackActions.pop(above), target: state.key });
    }
  }
}

function navigate(name: string, params: object | undefined) {
  if (!navigationRef.isReady()) return;
  navigationRef.dispatch(CommonActions.navigate(name, params, { pop: true, merge: params === undefined }));
}

/** The navigator states from the root down to the one that holds the route, with the route's place in each. */
function pathTo(routeKey: string, state: State): { state: State; index: number }[] {
  for (const [index, route] of state.routes.entries()) {
    if (route.key === routeKey) return [{ state, index }];
    const below = route.state ? pathTo(routeKey, route.state) : [];
    if (below.length) return [{ state, index }, ...below];
  }
  return [];
}
