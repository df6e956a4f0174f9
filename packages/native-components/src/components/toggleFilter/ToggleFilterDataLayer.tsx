import { type RouteProp, useNavigation, useRoute } from "@react-navigation/native";
import { useAuthorizedUserId } from "../../hooks/member";
import type { RouteParams } from "../../routes";
import { ToggleFilter, type ToggleFilterProps } from "./ToggleFilter";

type FilteredRoute = "Events" | "Instructors" | "Venues";

type ToggleFilterDataLayerProps<Route extends FilteredRoute> = ToggleFilterProps & {
  /** Hides the filter from guests. */
  hideUnauthed?: boolean | null;
  paramsKey: keyof NonNullable<RouteParams[Route]>;
};

/**
 * Switches a filter of a list on and off. If only one list has the filter, name its route, as in
 * `<ToggleFilter<"Events"> … />`. Without a route, only parameters that all lists have are allowed.
 */
export const ToggleFilterDataLayer = <Route extends FilteredRoute = FilteredRoute>({
  hideUnauthed,
  ...props
}: ToggleFilterDataLayerProps<Route>) => {
  const authorizedUserId = useAuthorizedUserId();
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<Record<string, Record<string, unknown> | undefined>>>();
  if (hideUnauthed && authorizedUserId == null) return null;
  const isOn = Boolean(params?.[props.paramsKey]);
  return <ToggleFilter {...props} isOn={isOn} navigation={navigation} />;
};
