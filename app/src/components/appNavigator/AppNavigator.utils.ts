import { analyticsClient } from "@quorvale/device";
import { getReportableParams, type RouteParams } from "@quorvale/native-components/src/routes";
import { navigationRef, onLinkRegistered } from "@quorvale/native-components/src/utilities/navigation";
import { preloadWhenIdle } from "@quorvale/native-components/src/utilities/preloading";
import type { NavigationContainerRef } from "@react-navigation/native";
import { screens } from "./screens";

/**
 * Makes `navigationRef` point to a mounted navigator. After a change of the font size or the language, Android
 * mounts a new navigator before it unmounts the old one, which must not clear the reference to the new one.
 */
export const registerNavigator = (navigator: NavigationContainerRef<RouteParams> | null) => {
  navigationRef.current = navigator;
  return () => {
    if (navigationRef.current === navigator) navigationRef.current = null;
  };
};

/**
 * Reports the current screen to analytics. This also happens if only the parameters of the screen have
 * changed.
 */
export const trackScreen = (): void => {
  const route = navigationRef.getCurrentRoute();
  if (route) analyticsClient.screen(route.name, route.params && getReportableParams({ ...route.params }));
};

/** Preloads the code of the screens to which the visible page links. */
onLinkRegistered((routeName) => {
  const { preload } = screens[routeName];
  if (preload) preloadWhenIdle(preload);
});
