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

/** Returns the parameters that the login needs to return to `route` afterwards. */
export const getReturnParams = (route?: OpenRoute | null) => ({
  originalParams: JSON.stringify(route?.params ?? {}),
  originalRouteName: route?.name,
});

/**
 * Creates a handler that runs an action for users with an account, and prompts guests to log in. After the login, a guest
 * returns to this screen and has to press the button again.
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

/** Asks users to log in again after the server has ended their session. They then return to the screen that they were on. */
export const promptLogin = (): void => {
  const route = navigationRef.current?.getCurrentRoute();
  // A user who is already logging in or signing up stays on that screen.
  if (route?.name === "NewLogin" || route?.name === "Signup") return;
  navigationRef.current?.dispatch(CommonActions.reset({ index: 0, routes: [{ name: "Explore" }] }));
  const openLogin = () =>
    goForward({ navigation: navigationRef, params: getReturnParams(route), routeName: "NewLogin" });
  alert("You have been signed out", "Please log in again.", [
    { text: "Not now", style: "cancel" },
    { text: "Login", onPress: openLogin },
  ]);
};

type SignInReturn = {
  /** The mode in which the user continues. */
  appMode?: Mode | null;
  originalRouteName?: string | null;
  originalParams?: string | null;
  /** The deep link that was opened while the user was signed out. */
  deepLink?: StoredDeepLink | null;
};

/**
 * Returns the stack of screens after signing in. It starts with the screen that asked for the login or, if that was Explore
 * or no screen at all, with the home screen of the user's mode. Only the home screen is followed by the deep link that was
 * opened before the login: users who were in the middle of something should return to it.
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

/** Compares routes as JSON. The parameters were stored as JSON during the login, which drops undefined values. */
const createRouteMatcher = (route: OpenRoute) => {
  const text = JSON.stringify(getReturnParams(route));
  return (openRoute: OpenRoute): boolean => JSON.stringify(getReturnParams(openRoute)) === text;
};

/**
 * Closes the login or sign-up after the user has signed in, so that they can't go back to it. If the next screen is already
 * open below it, that screen keeps its state.
 */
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
