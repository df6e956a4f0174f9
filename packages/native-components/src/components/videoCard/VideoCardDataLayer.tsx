import { useNavigation } from "@react-navigation/native";
import { generateGoToRoute } from "../../utilities/navigation";
import { VideoCard, type VideoCardProps } from "./VideoCard";

export const VideoCardDataLayer = (props: VideoCardProps) => {
  const navigation = useNavigation();
  const params = { id: props.id };
  return (
    <VideoCard {...props} onPress={generateGoToRoute({ navigation, params, routeName: "EventProfile" })} />
  );
};
