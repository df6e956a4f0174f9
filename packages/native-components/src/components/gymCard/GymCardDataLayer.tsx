import { useNavigation, useRoute } from "@react-navigation/native";
import { graphql, useSendMutation } from "../../graphql";
import { useAuthorizedUserId } from "../../hooks/member";
import { useLastPress } from "../../hooks/useLastPress";
import { generateCheckAuthentication, generateGoToRoute } from "../../utilities/navigation";
import { GymCard } from "./GymCard";
import type { GymCardGym } from "./GymCard.fragments";
import type { PHOTOS } from "./GymCard.styles";

const addGymToFavoritesMutation = graphql(`
  mutation GymCard_AddGymToFavorites($gymId: Int!) {
    addGymToFavorites(gymId: $gymId) { id isFavorite }
  }
`);

const removeGymFromFavoritesMutation = graphql(`
  mutation GymCard_RemoveGymFromFavorites($gymId: Int!) {
    removeGymFromFavorites(gymId: $gymId) { id isFavorite }
  }
`);

const refetchMyVenues = { refetchQueries: ["Explore_MyVenues_gymsQuery"] };

type GymCardDataLayerProps = GymCardGym & {
  /** How much the card shows: least when compact, and as wide as the screen when vertical. */
  mode?: keyof typeof PHOTOS;
};

export const GymCardDataLayer = ({ mode = "horizontal", ...gym }: GymCardDataLayerProps) => {
  const { id } = gym;
  const authorizedUserId = useAuthorizedUserId();
  const navigation = useNavigation();
  const route = useRoute();
  const [addToFavorites] = useSendMutation(addGymToFavoritesMutation, refetchMyVenues);
  const [removeFromFavorites] = useSendMutation(removeGymFromFavoritesMutation, refetchMyVenues);
  // The heart shows what becomes of it: when it fails it turns back.
  const [isFavorite = null, setIsFavorite] = useLastPress({
    key: `Gym2:${id}.isFavorite`,
    value: gym.isFavorite,
    send: (shouldAdd) => (shouldAdd ? addToFavorites : removeFromFavorites)({ gymId: id }),
  });
  return (
    <GymCard
      {...gym}
      isFavorite={isFavorite}
      mode={mode}
      selectGym={generateGoToRoute({ navigation, params: { gymId: id }, routeName: "VenueProfile" })}
      toggleFavorite={generateCheckAuthentication({
        authorizedUserId,
        callback: () => setIsFavorite(!isFavorite),
        navigation,
        route,
      })}
    />
  );
};
