import { analyticsClient } from "@quorvale/device";
import {
  getReportedParams,
  MODES,
  type Mode,
  navigationRef,
  type RouteName,
} from "@quorvale/native-components";
import { likelyNext, screens } from "./screens";

export const getInitialRouteName = (appMode?: Mode | null): RouteName =>
  appMode === MODES.instructor ? "InstructorDashboard" : "Explore";

/** Sends one screen event for each change of the stack, also when only the parameters of the screen change. */
export const reportScreen = (): void => {
  const route = navigationRef.getCurrentRoute();
  if (route) void analyticsClient.screen(route.name, route.params && getReportedParams({ ...route.params }));
};

export const preloadLikelyScreens = (): void => {
  for (const name of likelyNext) screens[name]?.preload();
};
