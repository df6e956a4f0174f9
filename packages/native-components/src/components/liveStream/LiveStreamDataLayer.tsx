import { useNavigation } from "@react-navigation/native";
import { generateGoToRoute } from "../../utilities/navigation";
import { LiveStream, type LiveStreamProps } from "./LiveStream";

export const LiveStreamDataLayer = (props: LiveStreamProps) => {
  const navigation = useNavigation();
  const params = { id: props.id };
  return (
    <LiveStream {...props} onPress={generateGoToRoute({ navigation, params, routeName: "EventProfile" })} />
  );
};
