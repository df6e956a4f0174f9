import { type RouteProp, useNavigation, useRoute } from "@react-navigation/native";
import { useAuthorizedUserId } from "../../hooks/member";
import { type FilterParams, ToggleFilter, type ToggleFilterProps } from "./ToggleFilter";

type ToggleFilterDataLayerProps = ToggleFilterProps & {
  /** Hides the filter from guests. */
  hideUnauthed?: boolean | null;
};

export const ToggleFilterDataLayer = ({ hideUnauthed, ...props }: ToggleFilterDataLayerProps) => {
  const authorizedUserId = useAuthorizedUserId();
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<Record<string, FilterParams | undefined>>>();
  if (hideUnauthed && authorizedUserId == null) return null;
  const isOn = Boolean(params?.[props.paramsKey]);
  return <ToggleFilter {...props} isOn={isOn} navigation={navigation} />;
};
