import { alert } from "@quorvale/device";
import { CommonActions } from "@react-navigation/native";
import type { Mode, StoredDeepLink } from "../../reduxStore";
import { isRouteName, type RouteName } from "../../routes";
import { parseRecord } from "../records";
import {
  type CurrentRoute,
  getHomeRouteName,
  goForward,
  type Navigation,
  navigationRef,
  type OpenRoute,
} from "./navigation";

const LOGIN_TITLE = "Login or sign up to start Quorvaleing";
const LOGIN_MESSAGE =
  "View unlimited live streams, follow instructors, schedule classes, and more with a Quorvale account. No credit card required.";

/** The parameters with which the login comes back to the current screen. */
export const getReturnParams = (route?: OpenRoute | null) => ({
  originalParams: JSON.stringify(route?.params ?? {}),
  originalRouteName: route?.name,
});

/**
 * The login gate: runs an action that needs an account, or leads a guest to the login. After it the person is back
 * on this screen and repeats the press.
 */
export const generateCheckAuthentication =
  ({
    authorizedUserId,
    callback,
    navigation,
    route,
  }: {
    authorizedUserId?: number | null;
    callback: () => void;
    navigation: Navigation;
    route?: CurrentRoute | null;
  }) =>
  (): void => {
    if (authorizedUserId != null) {
      callback();
      return;
    }
    const onPress = () => goForward({ navigation, params: getReturnParams(route), routeName: "NewLogin" });
    alert(LOGIN_TITLE, LOGIN_MESSAGE, [{ text: "OK", onPress }], { cancelable: false });
  };

/** For a person whose session the server has ended. After the login they are back on the screen where it happened. */
export const promptLogin = (): void => {
  const route = navigationRef.current?.getCurrentRoute();
  // Whoever is signing in already stays there.
  if (route?.name === "NewLogin" || route?.name === "Signup") return;
  navigationRef.current?.dispatch(CommonActions.reset({ index: 0, routes: [{ name: "Explore" }] }));
  const openLogin = () =>
    goForward({ navigation: navigationRef, params: getReturnParams(route), routeName: "NewLogin" });
  alert("You have been signed out", "Please login again.", [
    { text: "Not now", style: "cancel" },
    { text: "Login", onPress: openLogin },
  ]);
};

type SignInReturn = {
  /** The mode that the person comes back to. */
  appMode?: Mode | null;
  originalRouteName?: string | null;
  originalParams?: string | null;
  /** The link that was opened while nobody was signed in. */
  deepLink?: StoredDeepLink | null;
};

/**
 * The stack after signing in: the screen that asked for it, or the first one of the person's mode, also in place of the
 * guests' own. A link that was opened before is followed from the first one only: whoever was in the middle of something
 * comes back to it.
 */
const getRoutesAfterSignIn = ({
  appMode,
  originalRouteName,
  originalParams,
  deepLink,
}: SignInReturn): { name: RouteName; params?: object }[] => {
  const homeRouteName = getHomeRouteName(appMode);
  const name =
    isRouteName(originalRouteName) && originalRouteName !== "Explore" ? originalRouteName : homeRouteName;
  const target = { name, params: parseRecord(originalParams) ?? {} };
  return name === homeRouteName && isRouteName(deepLink?.routeName)
    ? [target, { name: deepLink.routeName, params: deepLink.params }]
    : [target];
};

/** The parameters have been a text meanwhile, which leaves out those that are absent. */
const createRouteMatcher = (route: OpenRoute) => {
  const text = JSON.stringify(getReturnParams(route));
  return (openRoute: OpenRoute): boolean => JSON.stringify(getReturnParams(openRoute)) === text;
};

/** Leaves the login or sign-up for good, once the person is signed in. A screen that is open below it stays as it is. */
export const navigateAfterSignIn = ({
  navigation,
  clearDeepLink,
  ...target
}: SignInReturn & { navigation: Navigation; clearDeepLink: () => void }): void => {
  const openRoutes = navigation.getState()?.routes ?? [];
  const routes = getRoutesAfterSignIn(target).map((route) => ({
    ...route,
    ...openRoutes.findLast(createRouteMatcher(route)),
  }));
  navigation.dispatch(CommonActions.reset({ index: routes.length - 1, routes }));
  if (routes.length > 1) clearDeepLink();
};
