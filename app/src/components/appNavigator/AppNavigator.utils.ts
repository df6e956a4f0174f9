import { analyticsClient } from "@quorvale/device";
import { getReportableParams } from "@quorvale/native-components/src/routes";
import { navigationRef, onLinkRegistered } from "@quorvale/native-components/src/utilities/navigation";
import { preloadWhenIdle } from "@quorvale/native-components/src/utilities/preloading";
import { screens } from "./screens";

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
