import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationAction,
  type ParamListBase,
  type RouteProp,
  StackActions,
} from "@react-navigation/native";
import { equal } from "@wry/equality";
import { MODES, type Mode } from "../../reduxStore";
import type { RouteName, RouteParams } from "../../routes";

export type OpenRoute = { readonly name?: string; readonly params?: object };

/**
 * The part of a screen's navigation object that the functions below need. `navigationRef` can be used in its
 * place.
 */
export type Navigation = {
  dispatch: (action: NavigationAction) => void;
  getState: () =>
    | { readonly routeNames?: readonly string[]; readonly routes: readonly OpenRoute[] }
    | undefined;
};

export type CurrentRoute = Pick<RouteProp<ParamListBase>, "name" | "params">;

type TargetRoute<Name extends RouteName> = { routeName: Name; params?: RouteParams[Name] };

/**
 * The navigation object for code that isn't part of a screen. `current` is null until the navigator has
 * mounted.
 */
export const navigationRef = createNavigationContainerRef<RouteParams>();

/** Returns the home screen of a mode. */
export const getHomeRouteName = (appMode?: Mode | null): "Explore" | "InstructorDashboard" =>
  appMode === MODES.instructor ? "InstructorDashboard" : "Explore";

let notifyLinkRegistered = (_routeName: RouteName): void => {};

/** Sets the callback that runs whenever a page registers a link to a screen. */
export const onLinkRegistered = (onRegistered: (routeName: RouteName) => void): void => {
  notifyLinkRegistered = onRegistered;
};

/**
 * Tells the app that the current page links to a screen, so that the screen's code can be preloaded.
 * `generateGoToRoute`, `generateNavigate`, `generateReset` and `generateBack` do this themselves. Call it while
 * rendering if the handler is only created after the press.
 */
export const registerLink = (routeName: RouteName): void => notifyLinkRegistered(routeName);

const resetToRoute = (navigation: Navigation, routeName: RouteName, params?: object): void =>
  navigation.dispatch(CommonActions.reset({ index: 0, routes: [{ name: routeName, params }] }));

type BackOptions<Name extends RouteName> = {
  navigation: Navigation;
  times?: number | null;
  /**
   * The screen to open if there is no previous screen. For example, a deep link may have opened the current
   * one.
   */
  backupRouteName?: Name | null;
  backupParams?: RouteParams[Name];
};

export const goBack = <Name extends RouteName>({
  navigation,
  times,
  backupRouteName,
  backupParams,
}: BackOptions<Name>): void => {
  const { routes = [] } = navigation.getState() ?? {};
  if (routes.length > 1) navigation.dispatch(StackActions.pop(times || 1));
  else if (backupRouteName) resetToRoute(navigation, backupRouteName, backupParams);
};

export const generateBack = <Name extends RouteName>(options: BackOptions<Name>): (() => void) => {
  if (options.backupRouteName) registerLink(options.backupRouteName);
  return () => goBack(options);
};

type ForwardOptions<Name extends RouteName> = TargetRoute<Name> & {
  navigation: Navigation;
  /** The current screen. Pass it to keep the same screen from opening twice with the same parameters. */
  route?: CurrentRoute | null;
};

export const goForward = <Name extends RouteName>({
  navigation,
  route,
  routeName,
  params,
}: ForwardOptions<Name>): void => {
  const isAlreadyOpen = route?.name === routeName && equal(params, route.params ?? {});
  if (!isAlreadyOpen) navigation.dispatch(StackActions.push(routeName, params ?? {}));
};

/** Creates a handler that opens a screen. */
export const generateGoToRoute = <Name extends RouteName>(options: ForwardOptions<Name>): (() => void) => {
  registerLink(options.routeName);
  return () => goForward(options);
};

/**
 * Creates a handler that opens a screen. If the screen is already open, the handler returns to it. For
 * example, a picker returns to the form that has opened it.
 */
export const generateNavigate = <Name extends RouteName>({
  navigation,
  params,
  routeName,
}: TargetRoute<Name> & { navigation: Navigation }): (() => void) => {
  registerLink(routeName);
  return () => navigation.dispatch(CommonActions.navigate(routeName, params));
};

export const generatePop =
  ({ navigation, pop }: { navigation: Navigation; pop?: number | null }) =>
  (): void =>
    navigation.dispatch(StackActions.pop(pop || 1));

export const generateReset = <Name extends RouteName>({
  navigation,
  params,
  routeName,
}: TargetRoute<Name> & { navigation: Navigation }): (() => void) => {
  registerLink(routeName);
  return () => resetToRoute(navigation, routeName, params);
};

/**
 * Creates a handler for pickers. The handler returns to the screen that needs the picked value, and passes
 * the value to that screen.
 *
 * After a reload in the browser, only the picker is open. The handler then replaces the picker with the other
 * screen, so that the back button doesn't lead to the picker again.
 */
export const generateReturnWithParams =
  <Name extends RouteName>({ navigation, ...target }: TargetRoute<Name> & { navigation: Navigation }) =>
  (): void => {
    const isOpen = navigation.getState()?.routes.some(({ name }) => name === target.routeName);
    if (isOpen) generateNavigate({ navigation, ...target })();
    else navigation.dispatch(StackActions.replace(target.routeName, target.params));
  };

export const generateSetParams =
  ({ navigation, params }: { navigation: Navigation; params: object }) =>
  (): void =>
    navigation.dispatch(CommonActions.setParams(params));

export const generateSetParamByValue =
  ({ navigation, param }: { navigation: Navigation; param: string }) =>
  (value: unknown): void =>
    navigation.dispatch(CommonActions.setParams({ [param]: value }));

/**
 * Creates a handler for code that isn't part of a screen, such as deep links and notifications. The handler
 * does nothing until the navigator has mounted.
 */
export const generateDangerousGoToRoute =
  <Name extends RouteName>({ params, routeName }: TargetRoute<Name>) =>
  (): void =>
    navigationRef.current?.dispatch(CommonActions.navigate(routeName, params));
