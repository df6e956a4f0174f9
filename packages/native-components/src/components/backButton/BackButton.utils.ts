import type { RouteName, RouteParams } from "../../routes";
import { generateBack, type Navigation } from "../../utilities/navigation";

export type BackOptions<Name extends RouteName = RouteName> = {
  /** The route to open if there is no previous screen. */
  backupRouteName?: Name | null;
  backupParams?: RouteParams[Name];
  navigation?: Navigation | null;
  /** Called instead of going back. */
  onPress?: (() => void) | null;
};

/** Returns whether a press on the button would lead anywhere. If not, the button isn't shown. */
export const canGoBack = ({ backupRouteName, navigation, onPress }: BackOptions): boolean => {
  if (onPress) return true;
  const state = navigation?.getState();
  if (!state) return false;
  if (state.routes.length > 1) return true;
  return backupRouteName != null && (state.routeNames ?? []).includes(backupRouteName);
};

export const generateOnPress = ({
  backupParams,
  backupRouteName,
  navigation,
  onPress,
}: BackOptions): (() => void) => {
  if (onPress) return () => onPress();
  return navigation ? generateBack({ backupParams, backupRouteName, navigation }) : () => {};
};
