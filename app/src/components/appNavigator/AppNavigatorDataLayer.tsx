import type { RootState } from "@quorvale/native-components/src/reduxStore";
import { getHomeRouteName } from "@quorvale/native-components/src/utilities/navigation";
import { useState } from "react";
import { useStore } from "react-redux";

import { AppNavigator } from "./AppNavigator";

/**
 * Starts the navigator with the home screen of the current mode: that of members or that of instructors. The mode is read only
 * once, because the app opens the other home screen by itself when the user switches the mode.
 */
export const AppNavigatorDataLayer = () => {
  const store = useStore<RootState>();
  const [initialRouteName] = useState(() => getHomeRouteName(store.getState().user.appMode));
  return <AppNavigator initialRouteName={initialRouteName} />;
};
