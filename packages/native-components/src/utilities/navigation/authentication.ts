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

/** Returns the parameters with which a screen such as the login can return to `route`. */
export const getReturnParams = (route?: OpenRoute | null) => ({
  originalParams: JSON.stringify(route?.params ?? {}),
  originalRouteName: route?.name,
});

/**
 * Creates a handler for an action that needs an account. It asks guests to log in first. After the login, the
 * same screen opens again, and the user has to tap the button once more.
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

/**
 * Asks users to log in again after the server has ended their session. After the login, they return to the
 * screen that was open.
 */
export const promptLoginAgain = (): void => {
  const route = navigationRef.current?.getCurrentRoute();
  // Users who are already logging in or signing up stay where they are.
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
  /** Whether the user continues as a member or as an instructor. */
  appMode?: Mode | null;
  originalRouteName?: string | null;
  originalParams?: string | null;
  /** The deep link that was opened while the user was signed out. */
  deepLink?: StoredDeepLink | null;
};

/**
 * Returns the screens to open after the user has signed in. The first one is the screen that asked for the
 * login. If that was Explore, or if there was none, it is the home screen of the user's mode.
 *
 * If a deep link was opened before the login, its screen opens on top of the home screen. It doesn't open on
 * top of other screens, because the user should continue what they were doing there.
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

/**
 * Returns a function that checks whether another route is the same as `route`. It compares them as JSON,
 * because the login stores the parameters as JSON, which drops undefined values.
 */
const createRouteMatcher = (route: OpenRoute) => {
  const text = JSON.stringify(getReturnParams(route));
  return (openRoute: OpenRoute): boolean => JSON.stringify(getReturnParams(openRoute)) === text;
};

/**
 * Closes the login or sign-up after the user has signed in, so that the back button doesn't return to it. If
 * the next screen is already open below the login, it keeps its state.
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
