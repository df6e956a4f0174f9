import type { RootState } from "@quorvale/native-components/src/reduxStore";
import { useState } from "react";
import { useStore } from "react-redux";

import { AppNavigator } from "./AppNavigator";
import { getInitialRouteName } from "./AppNavigator.utils";

/** The mode chooses the first screen only: whoever switches it later moves to the other home as well. */
export const AppNavigatorDataLayer = () => {
  const store = useStore<RootState>();
  const [initialRouteName] = useState(() => getInitialRouteName(store.getState().user.appMode));
  return <AppNavigator initialRouteName={initialRouteName} />;
};
