import type { RootState } from "@quorvale/native-components/src/reduxStore";
import { getHomeRouteName } from "@quorvale/native-components/src/utilities/navigation";
import { useState } from "react";
import { useStore } from "react-redux";

import { AppNavigator } from "./AppNavigator";

/** The mode chooses the first screen only: whoever switches it later moves to the other home as well. */
export const AppNavigatorDataLayer = () => {
  const store = useStore<RootState>();
  const [initialRouteName] = useState(() => getHomeRouteName(store.getState().user.appMode));
  return <AppNavigator initialRouteName={initialRouteName} />;
};
