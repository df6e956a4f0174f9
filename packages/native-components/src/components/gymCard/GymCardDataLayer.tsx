import { useNavigation } from "@react-navigation/native";
import { useFavoriteGym } from "../../hooks/useFavoriteGym";
import { generateGoToRoute } from "../../utilities/navigation";
import { GymCard } from "./GymCard";
import type { GymCardGym } from "./GymCard.fragments";
import type { PHOTOS } from "./GymCard.styles";

type GymCardDataLayerProps = GymCardGym & {
  /** A compact card only shows the photo and the name. A vertical card is as wide as the screen. */
  mode?: keyof typeof PHOTOS;
};

export const GymCardDataLayer = ({ mode = "horizontal", ...gym }: GymCardDataLayerProps) => {
  const navigation = useNavigation();
  return (
    <GymCard
      {...gym}
      {...useFavoriteGym(gym)}
      mode={mode}
      selectGym={generateGoToRoute({ navigation, params: { gymId: gym.id }, routeName: "VenueProfile" })}
    />
  );
};
