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

type TargetOptions<Name extends RouteName> = TargetRoute<Name> & { navigation: Navigation };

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
 * rendering if a handler uses `goForward`, `navigateTo` or `resetTo` instead.
 */
export const registerLink = (routeName: RouteName): void => notifyLinkRegistered(routeName);

/** Opens a screen and closes all others. */
export const resetTo = <Name extends RouteName>({
  navigation,
  params,
  routeName,
}: TargetOptions<Name>): void =>
  navigation.dispatch(CommonActions.reset({ index: 0, routes: [{ name: routeName, params }] }));

export const generateReset = <Name extends RouteName>(options: TargetOptions<Name>): (() => void) => {
  registerLink(options.routeName);
  return () => resetTo(options);
};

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
  else if (backupRouteName) resetTo({ navigation, params: backupParams, routeName: backupRouteName });
};

export const generateBack = <Name extends RouteName>(options: BackOptions<Name>): (() => void) => {
  if (options.backupRouteName) registerLink(options.backupRouteName);
  return () => goBack(options);
};

type ForwardOptions<Name extends RouteName> = TargetOptions<Name> & {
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
 * Opens a screen. If the screen is already open, returns to it. For example, a picker returns to the form that
 * has opened it.
 */
export const navigateTo = <Name extends RouteName>({
  navigation,
  params,
  routeName,
}: TargetOptions<Name>): void => navigation.dispatch(CommonActions.navigate(routeName, params));

export const generateNavigate = <Name extends RouteName>(options: TargetOptions<Name>): (() => void) => {
  registerLink(options.routeName);
  return () => navigateTo(options);
};

export const generatePop =
  ({ navigation, pop }: { navigation: Navigation; pop?: number | null }) =>
  (): void =>
    navigation.dispatch(StackActions.pop(pop || 1));

/**
 * Returns from a picker to the screen that needs the picked value, and passes the value to that screen.
 *
 * After a reload in the browser, only the picker is open. The other screen then replaces the picker, so that
 * the back button doesn't lead to the picker again.
 */
export const returnWithParams = <Name extends RouteName>(options: TargetOptions<Name>): void => {
  const { navigation, params, routeName } = options;
  const isOpen = navigation.getState()?.routes.some(({ name }) => name === routeName);
  if (isOpen) navigateTo(options);
  else navigation.dispatch(StackActions.replace(routeName, params));
};

export const generateReturnWithParams =
  <Name extends RouteName>(options: TargetOptions<Name>) =>
  (): void =>
    returnWithParams(options);

type ParamsOptions = { navigation: Navigation; params: object };

/** Changes the given parameters of the current screen, and keeps the others. */
export const setParams = ({ navigation, params }: ParamsOptions): void =>
  navigation.dispatch(CommonActions.setParams(params));

export const generateSetParams = (options: ParamsOptions) => (): void => setParams(options);

export const generateSetParamByValue =
  ({ navigation, param }: { navigation: Navigation; param: string }) =>
  (value: unknown): void =>
    setParams({ navigation, params: { [param]: value } });

/**
 * Opens a screen from code that isn't part of one, such as deep links and notifications. Does nothing until
 * the navigator has mounted.
 */
export const navigateFromOutside = <Name extends RouteName>({ params, routeName }: TargetRoute<Name>): void =>
  navigationRef.current?.dispatch(CommonActions.navigate(routeName, params));

export const generateDangerousGoToRoute =
  <Name extends RouteName>(options: TargetRoute<Name>) =>
  (): void =>
    navigateFromOutside(options);
