import {
  CommonActions,
  createNavigationContainerRef,
  StackActions,
  type NavigationAction,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native';
import {
  flows,
  guests,
  type RouteName,
  type RouteParams,
  type RouteTarget,
  type Routes,
  type ShortName,
} from './routes';
import { hasUnsaved } from './unsaved';

type State = NavigationState | PartialState<NavigationState>;
type Given<Params> = undefined extends Params ? [params?: Params] : [params: Params];
type ParamsArgument<Name> = Given<RouteParams<Name>>;

type ParamsOf<Name extends keyof Routes> = undefined extends Routes[Name]
  ? { params?: Routes[Name] }
  : { params: Routes[Name] };

/** The properties that a screen gets from its navigator; `'Doctor/Profile'` is the "Profile" of the stack "Doctor". */
export interface ScreenProps<Name extends keyof Routes> {
  route: Readonly<{ key: string; name: ShortName<Name> } & ParamsOf<Name>>;
  navigation: { setParams: (params: Routes[Name]) => void };
}

export const navigationRef = createNavigationContainerRef<Record<string, object | undefined>>();

/**
 * Opens a route from wherever the user is; an open one of the same stack keeps its parameters when none are given.
 * Flows and what is written stay open below. The way home ("Tab") leads to the next place where something is written.
 */
export function openRoute<Name extends RouteName>(name: Name, ...[params]: ParamsArgument<Name>) {
  dispatch(navigate, name, params, navigateMain);
}

export const openTarget = ({ screen, params }: RouteTarget) =>
  dispatch(navigate, screen, params, navigateMain);

/** Opens a route over the current one, also a second time. */
export function pushRoute<Name extends RouteName>(name: Name, ...[params]: ParamsArgument<Name>) {
  dispatch(StackActions.push, name, params);
}

/** Opens a route in place of the current one, or of its stack when it stands in another. */
export function replaceRoute<Name extends RouteName>(name: Name, ...[params]: ParamsArgument<Name>) {
  dispatch(StackActions.replace, name, params);
}

export const replaceTarget = ({ screen, params }: RouteTarget) =>
  dispatch(StackActions.replace, screen, params);

/** Opens a route over all that is open, in a stack of its own: what is done there closes or changes nothing below. */
export function openOver({ screen, params }: RouteTarget) {
  const [name = screen, inner] = screen.split('/');
  const action = StackActions.push(name, inner ? { screen: inner, params } : params);
  navigationRef.dispatch({ ...action, target: navigationRef.getRootState()!.key });
}

/** Whether it can be opened by now: a sign-up has few of them. */
export const hasRoute = (name: RouteName) =>
  navigationRef.isReady() && navigationRef.getRootState()!.routeNames.includes(name.split('/')[0]!);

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
  const path = pathTo(({ key }) => key === backTo);
  if (path.length) returnAlong(path, answer);
  else goBack();
}

/**
 * Returns to an open route, in whatever stack it stands; the given parameters change, its others stay. A route that is
 * not open takes the place of the current one.
 */
export function returnToRoute<Name extends keyof Routes>(name: Name, params?: Partial<Routes[Name]>) {
  if (!navigationRef.isReady()) return;
  const [short = name, stack] = name.split('/').reverse();
  const path = pathTo((route, parent) => route.name === short && (!stack || parent === stack));
  if (path[0] && path[0].index >= lowestInReach()) returnAlong(path, params);
  else dispatch(StackActions.replace, name, params);
}

const guestsOf: Partial<Record<string, readonly string[]>> = guests;

const navigate = (name: string, params?: object) =>
  CommonActions.navigate(name, params, { pop: true, merge: params === undefined });

/** In the main stack a move back closes all that lies over the route. */
function navigateMain(name: string, params?: object) {
  const { key: target, index, routes } = navigationRef.getRootState()!;
  if (name === 'Tab') {
    const written = routes.slice(0, index).findLastIndex((route) => hasUnsaved(route));
    return written < 0 ? navigate(name, params) : { ...StackActions.pop(index - written), target };
  }
  const open = routes.findLastIndex((route) => route.name === name);
  const isOutOfReach = open >= 0 && open <= lowestInReach();
  return isOutOfReach ? StackActions.push(name, params) : navigate(name, params);
}

const isFlow = (name: string) => (flows as readonly string[]).includes(name);

/** The place in the main stack of the uppermost flow, or of what is written in another route below the one in sight. */
function lowestInReach() {
  const { index, routes } = navigationRef.getRootState()!;
  return routes.findLastIndex((route, place) => isFlow(route.name) || (place < index && hasUnsaved(route)));
}

/** The stack in sight acts when it shows the screen, and otherwise the one that holds the screen's stack. */
function dispatch(
  action: (name: string, params?: object) => NavigationAction,
  route: string,
  params: object | undefined,
  mainAction = action,
) {
  if (!navigationRef.isReady()) return;
  const [screen = route, stack] = route.split('/').reverse();
  if (!stack) return navigationRef.dispatch(mainAction(screen, params));

  let state: State | undefined = navigationRef.getRootState();
  let parent = '';
  let target: string | undefined;
  while (state) {
    const isShown = parent === stack || guestsOf[parent]?.includes(route);
    if (isShown) return navigationRef.dispatch(action(screen, params));
    // A screen may be called like the stack that it stands in, or like another one: the outermost is meant.
    if (state.routeNames?.includes(stack)) target ??= state.key;
    const shown: Route | undefined = state.routes[state.index ?? 0];
    parent = shown?.name ?? '';
    state = shown?.state;
  }
  const open = target === navigationRef.getRootState()?.key ? mainAction : action;
  navigationRef.dispatch({ ...open(stack, { screen, params, pop: true }), target });
}

type Route = State['routes'][number];
type Path = { state: State; index: number; route: Route }[];

function returnAlong(path: Path, params: object | undefined) {
  const end = path.at(-1);
  if (params && end) {
    // Without `target` the action would never reach a nested navigator.
    navigationRef.dispatch({
      ...CommonActions.setParams(params),
      source: end.route.key,
      target: end.state.key,
    });
  }
  for (const { state, index } of path) {
    const above = (state.index ?? 0) - index;
    if (state.type === 'stack' && above > 0) {
      navigationRef.dispatch({ ...StackActions.pop(above), target: state.key });
    }
  }
}

/** The navigator states from the root down to the one that holds the route, with the route's place in each. */
function pathTo(
  isWanted: (route: Route, parent?: string) => boolean,
  state: State = navigationRef.getRootState()!,
  parent?: string,
): Path {
  // The same screen may be open twice: the upper one counts.
  for (const [index, route] of [...state.routes.entries()].reverse()) {
    const below = route.state ? pathTo(isWanted, route.state, route.name) : [];
    if (below.length || isWanted(route, parent)) return [{ state, index, route }, ...below];
  }
  return [];
}
