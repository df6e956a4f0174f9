import { analyticsClient } from "@quorvale/device";
import { getReportedParams } from "@quorvale/native-components/src/routes";
import { navigationRef } from "@quorvale/native-components/src/utilities/navigation";
import { waitForIdle } from "../afterFirstRender/whenIdle";
import { likelyNext, screens } from "./screens";

/** Sends one screen event for each change of the stack, also when only the parameters of the screen change. */
export const reportScreen = (): void => {
  const route = navigationRef.getCurrentRoute();
  if (route) void analyticsClient.screen(route.name, route.params && getReportedParams({ ...route.params }));
};

const TIME_TO_DRAW = 1000;

/** Loads the code of the screens that people open first, without taking anything from the one that is opening. */
export const preloadLikelyScreens = async (): Promise<void> => {
  const route = navigationRef.getCurrentRoute();
  if (route) await screens[route.name].preload?.();
  await new Promise((resolve) => setTimeout(resolve, TIME_TO_DRAW));
  for (const name of likelyNext) {
    await waitForIdle();
    await screens[name].preload?.();
  }
};
