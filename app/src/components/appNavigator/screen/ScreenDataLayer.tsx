import { useAuthorizedUserId } from "@quorvale/native-components/src/hooks/member";
import type { RootState } from "@quorvale/native-components/src/reduxStore";
import type { RouteParams } from "@quorvale/native-components/src/routes";
import type { StackScreenProps } from "@react-navigation/stack";
import { useStore } from "react-redux";
import { version } from "../../../../package.json";

import { Screen } from "./Screen";
import { useSwitchToInstructorMode } from "./useSwitchToInstructorMode";

export const ScreenDataLayer = (props: StackScreenProps<RouteParams>) => {
  const store = useStore<RootState>();
  const isGuest = useAuthorizedUserId() == null;
  useSwitchToInstructorMode(props.route.name);
  // Returns the latest position. It comes from the store, because the screen may not have re-rendered for a
  // long time.
  const getGeoLocation = () => {
    const { latitude, longitude } = store.getState().user;
    return { latitude, longitude };
  };
  return <Screen {...props} getGeoLocation={getGeoLocation} isGuest={isGuest} version={version} />;
};
