import { type ParamListBase, type RouteProp, useNavigation, useRoute } from "@react-navigation/native";
import { useAuthorizedUserId } from "../../hooks/member";
import { ToggleFilter, type ToggleFilterProps } from "./ToggleFilter";

type ToggleFilterDataLayerProps = ToggleFilterProps & {
  /** Hides the filter from guests. */
  hideUnauthed?: boolean | null;
};

export const ToggleFilterDataLayer = ({ hideUnauthed, ...props }: ToggleFilterDataLayerProps) => {
  const authorizedUserId = useAuthorizedUserId();
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<ParamListBase>>();
  if (hideUnauthed && authorizedUserId == null) return null;
  const isOn = Boolean((params as Record<string, unknown> | undefined)?.[props.paramsKey]);
  return <ToggleFilter {...props} isOn={isOn} navigation={navigation} />;
};
