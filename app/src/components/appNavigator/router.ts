import { hasPendingWork } from "@quorvale/native-components/src/hooks/usePendingWork";
import { type RouteName, type RouteParams, routes } from "@quorvale/native-components/src/routes";
import type { NavigationAction, Router, StackNavigationState } from "@react-navigation/native";

type StackState = StackNavigationState<RouteParams>;
type Params = Readonly<Record<string, unknown>>;

const getIdentityParamNames = (name: string): readonly string[] =>
  [routes[name as RouteName].identity ?? []].flat();

/**
 * Returns whether the new parameters belong to the page that is already open, for example to the same class. Missing parameters
 * count as unchanged: a screen on which the user picks something returns only the picked value.
 */
const isSamePage = (name: string, currentParams: Params, newParams: Params): boolean =>
  getIdentityParamNames(name).every(
    // Compares the parameters as text, because some links contain ids as text instead of numbers.
    (param) => !(param in newParams) || `${newParams[param] ?? ""}` === `${currentParams[param] ?? ""}`,
  );

/**
 * Returns whether a page would open on top of itself. For example, this happens when the user presses a venue's picture in that
 * venue's feed.
 */
const isPushOfCurrentPage = (
  { routes: openRoutes }: StackState,
  { payload, type }: NavigationAction,
): boolean => {
  if (type !== "PUSH") return false;
  const { name, params } = payload as { name: string; params?: Params };
  const topRoute = openRoutes.at(-1);
  return (
    topRoute?.name === name &&
    getIdentityParamNames(name).some((param) => params?.[param] != null) &&
    isSamePage(name, { ...topRoute.params }, { ...params })
  );
};

/** Returns whether the user has pressed a button a second time before the new screen covered it. */
const isDoublePress = (
  { routes: openRoutes }: StackState,
  { payload, source, type }: NavigationAction,
): boolean => {
  const topRoute = openRoutes.at(-1);
  const isCovered = source !== undefined && source !== topRoute?.key;
  return type === "PUSH" && isCovered && topRoute?.name === (payload as { name: string }).name;
};

/**
 * Defines how the stack reacts to navigation, whether it comes from a screen, a link or a notification.
 *
 * `navigate` returns to the topmost screen with the given name, closes the screens above it, and adds the new parameters to those
 * of that screen. However, if that screen shows another record, a new screen replaces it, so that nothing that was typed or
 * loaded for the old record appears with the new one.
 *
 * Links and notifications don't close any screens while the user has unfinished work, such as a half-written message. Their
 * actions can be recognized because they have no source screen.
 *
 * A reset keeps the key of the stack, because the browser's history only follows the stack as long as its key stays the same.
 * With a new key, the browser's back button would lead to screens that the reset has closed.
 */
export const overrideStackRouter = <Action extends NavigationAction>(
  originalRouter: Router<StackState, Action>,
): Pick<Router<StackState, Action>, "getStateForAction"> => ({
  getStateForAction: (state, action, options) => {
    if (action.type === "RESET") {
      const nextState = originalRouter.getStateForAction(state, action, options);
      return nextState && { ...originalRouter.getRehydratedState(nextState, options), key: state.key };
    }
    if (isDoublePress(state, action) || isPushOfCurrentPage(state, action)) return state;
    if (action.type !== "NAVIGATE") return originalRouter.getStateForAction(state, action, options);

    const { name, params } = action.payload as { name: string; params?: Params };
    const index = state.routes.findLastIndex((route) => route.name === name);
    const openRoute = state.routes[index];
    const keepsScreensOpen = action.source === undefined && hasPendingWork();
    if (openRoute && !isSamePage(name, { ...openRoute.params }, { ...params })) {
      const stateBelow = keepsScreensOpen ? state : { ...state, routes: state.routes.slice(0, index) };
      return originalRouter.getStateForAction(stateBelow, { ...action, type: "PUSH" }, options);
    }
    const payload = { ...action.payload, merge: true, pop: !keepsScreensOpen };
    return originalRouter.getStateForAction(state, { ...action, payload }, options);
  },
});
