import { hasPendingWork } from "@quorvale/native-components/src/hooks/usePendingWork";
import { type RouteName, type RouteParams, routes } from "@quorvale/native-components/src/routes";
import type { NavigationAction, Router, StackNavigationState } from "@react-navigation/native";

type StackState = StackNavigationState<RouteParams>;
type Params = Readonly<Record<string, unknown>>;

const getIdentityParams = (name: string): readonly string[] =>
  [routes[name as RouteName].identity ?? []].flat();

/** Parameters that aren't given stay as they are, so a picker may hand over its choice alone. */
const isSamePage = (name: string, currentParams: Params, newParams: Params): boolean =>
  getIdentityParams(name).every(
    // Links give some ids as texts.
    (param) => !(param in newParams) || `${newParams[param] ?? ""}` === `${currentParams[param] ?? ""}`,
  );

/** Whether a page would open itself once more, as a venue's picture does in the venue's own feed. */
const isPushOfCurrentPage = (
  { routes: openRoutes }: StackState,
  { payload, type }: NavigationAction,
): boolean => {
  if (type !== "PUSH") return false;
  const { name, params } = payload as { name: string; params?: Params };
  const topRoute = openRoutes.at(-1);
  return (
    topRoute?.name === name &&
    getIdentityParams(name).some((param) => params?.[param] != null) &&
    isSamePage(name, { ...topRoute.params }, { ...params })
  );
};

/** Whether a button was pressed again before the screen that it opens had covered it. */
const isDoublePress = (
  { routes: openRoutes }: StackState,
  { payload, source, type }: NavigationAction,
): boolean => {
  const topRoute = openRoutes.at(-1);
  const isCovered = source !== undefined && source !== topRoute?.key;
  return type === "PUSH" && isCovered && topRoute?.name === (payload as { name: string }).name;
};

/**
 * Settles how the stack moves, for screens, links and notifications alike.
 *
 * `navigate` returns to the topmost screen of that name, closes those above it and merges the parameters into its own.
 * A page about one thing starts afresh for another one, so that nothing typed or loaded for the first is taken for the
 * second. While something is unfinished, such as a message, links and notifications close nothing: they alone have no screen
 * as their source.
 *
 * A reset keeps the stack's own key. The browser's history follows the stack only as long as the key stays, and its back
 * button would otherwise lead to the screens that the reset has closed.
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
