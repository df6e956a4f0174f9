import type { RootState } from "@quorvale/native-components/src/reduxStore";
import { getHomeRouteName } from "@quorvale/native-components/src/utilities/navigation";
import { useState } from "react";
import { useStore } from "react-redux";

import { AppNavigator } from "./AppNavigator";

/**
 * Reads the mode only once, for the initial screen. When the user switches the mode later, the app navigates to the other home
 * screen anyway.
 */
export const AppNavigatorDataLayer = () => {
  const store = useStore<RootState>();
  const [initialRouteName] = useState(() => getHomeRouteName(store.getState().user.appMode));
  return <AppNavigator initialRouteName={initialRouteName} />;
};
