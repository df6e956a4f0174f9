import { analyticsClient } from "@quorvale/device";
import { getReportableParams } from "@quorvale/native-components/src/routes";
import { navigationRef } from "@quorvale/native-components/src/utilities/navigation";
import { waitForIdle } from "../afterFirstRender/idle";
import { likelyNextScreens, screens } from "./screens";

/**
 * Reports the current screen to analytics. This also happens if only the parameters of the screen have
 * changed.
 */
export const trackScreen = (): void => {
  const route = navigationRef.getCurrentRoute();
  if (route) analyticsClient.screen(route.name, route.params && getReportableParams({ ...route.params }));
};

const PRELOAD_DELAY_MS = 1000;

/**
 * Preloads the code of the screens that users are likely to open next. It waits until the app is idle, so
 * that the current screen stays fast.
 */
export const preloadLikelyScreens = async (): Promise<void> => {
  const route = navigationRef.getCurrentRoute();
  if (route) await screens[route.name].preload?.();
  await new Promise((resolve) => setTimeout(resolve, PRELOAD_DELAY_MS));
  for (const name of likelyNextScreens) {
    await waitForIdle();
    await screens[name].preload?.();
  }
};
