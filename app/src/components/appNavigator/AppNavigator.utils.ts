import { analyticsClient, networkState } from "@quorvale/device";
import { getReportableParams } from "@quorvale/native-components/src/routes";
import { navigationRef, onLinkAdded } from "@quorvale/native-components/src/utilities/navigation";
import { preloadWhenIdle, startPreloading } from "@quorvale/native-components/src/utilities/preloading";
import { screens } from "./screens";

/**
 * Reports the current screen to analytics. This also happens if only the parameters of the screen have
 * changed.
 */
export const trackScreen = (): void => {
  const route = navigationRef.getCurrentRoute();
  if (route) analyticsClient.screen(route.name, route.params && getReportableParams({ ...route.params }));
};

onLinkAdded((routeName) => {
  const { preload } = screens[routeName];
  if (preload) preloadWhenIdle(preload);
});

const PRELOAD_DELAY_MS = 1000;

/**
 * Preloads the code of the screens that the user can open next. This starts a moment after the first screen has
 * loaded, so that it doesn't slow that screen down.
 */
export const preloadLinkedScreens = async (): Promise<void> => {
  if (networkState.isSavingData()) return;
  const route = navigationRef.getCurrentRoute();
  if (route) await screens[route.name].preload?.();
  setTimeout(startPreloading, PRELOAD_DELAY_MS);
};
