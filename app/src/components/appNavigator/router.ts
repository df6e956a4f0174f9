import { hasPendingWork } from "@quorvale/native-components/src/hooks/usePendingWork";
import {
  getIdentityParamNames,
  type RouteName,
  type RouteParams,
} from "@quorvale/native-components/src/routes";
import type { NavigationAction, Router, StackNavigationState } from "@react-navigation/native";

type StackState = StackNavigationState<RouteParams>;
type Params = Readonly<Record<string, unknown>>;

/**
 * Returns whether the new parameters belong to the open page, for example to the same class. Missing
 * parameters count as unchanged, because screens for choosing a value return only this value.
 */
const isSamePage = (name: RouteName, currentParams: Params, newParams: Params): boolean =>
  getIdentityParamNames(name).every(
    // Compare the values as text, because some links contain ids as text instead of numbers.
    (param) => !(param in newParams) || `${newParams[param] ?? ""}` === `${currentParams[param] ?? ""}`,
  );

/**
 * Returns whether the new page is already open on top. For example, the user may press a venue's picture in
 * that venue's feed.
 */
const isPushOfCurrentPage = (
  { routes: openRoutes }: StackState,
  { payload, type }: NavigationAction,
): boolean => {
  if (type !== "PUSH") return false;
  const { name, params } = payload as { name: RouteName; params?: Params };
  const topRoute = openRoutes.at(-1);
  return (
    topRoute?.name === name &&
    getIdentityParamNames(name).some((param) => params?.[param] != null) &&
    isSamePage(name, { ...topRoute.params }, { ...params })
  );
};

/** Returns whether the user has pressed a button twice before the new screen covered it. */
const isDoublePress = (
  { routes: openRoutes }: StackState,
  { payload, source, type }: NavigationAction,
): boolean => {
  const topRoute = openRoutes.at(-1);
  const isCovered = source !== undefined && source !== topRoute?.key;
  return type === "PUSH" && isCovered && topRoute?.name === (payload as { name: string }).name;
};

/**
 * Defines how the stack of open screens changes when a screen, a link or a notification navigates.
 *
 * `navigate` returns to the topmost screen with the given name, and closes the screens above it. The new
 * parameters are added to those of that screen. If that screen shows another record, a new screen replaces
 * it. Otherwise, text that was typed for the old record would appear with the new one.
 *
 * Links and notifications close no screens while the user has unfinished work, such as a half-written
 * message. Their actions have no source screen.
 *
 * A reset keeps the key of the stack. With a new key, the browser's back button would lead to screens that
 * the reset has closed.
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

    const { name, params } = action.payload as { name: RouteName; params?: Params };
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
