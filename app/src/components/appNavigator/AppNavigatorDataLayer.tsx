import type { RootState } from "@quorvale/native-components/src/reduxStore";
import { getHomeRouteName } from "@quorvale/native-components/src/utilities/navigation";
import { useState } from "react";
import { useStore } from "react-redux";

import { AppNavigator } from "./AppNavigator";

/**
 * Opens the home screen for members or for instructors, depending on the current mode. The mode is read only
 * once, because switching it already opens the other home screen.
 */
export const AppNavigatorDataLayer = () => {
  const store = useStore<RootState>();
  const [initialRouteName] = useState(() => getHomeRouteName(store.getState().user.appMode));
  return <AppNavigator initialRouteName={initialRouteName} />;
};
