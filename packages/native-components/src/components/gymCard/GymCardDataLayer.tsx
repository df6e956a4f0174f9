import { useMutation } from "@apollo/client/react";
import { useNavigation, useRoute } from "@react-navigation/native";
import { graphql } from "../../graphql";
import { useAuthorizedUserId } from "../../hooks/member";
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

type GymCardDataLayerProps = GymCardGym & {
  /** How much the card shows: least when compact, and as wide as the screen when vertical. */
  mode?: keyof typeof PHOTOS;
};

export const GymCardDataLayer = ({ mode = "horizontal", ...gym }: GymCardDataLayerProps) => {
  const { id, isFavorite } = gym;
  const authorizedUserId = useAuthorizedUserId();
  const navigation = useNavigation();
  const route = useRoute();
  const favorite = { __typename: "Gym2", id, isFavorite: !isFavorite } as const;
  const options = { refetchQueries: ["Explore_MyVenues_gymsQuery"], variables: { gymId: id } };
  const [addToFavorites] = useMutation(addGymToFavoritesMutation, {
    ...options,
    optimisticResponse: { addGymToFavorites: favorite },
  });
  const [removeFromFavorites] = useMutation(removeGymFromFavoritesMutation, {
    ...options,
    optimisticResponse: { removeGymFromFavorites: favorite },
  });
  const toggleFavorite = () => {
    // The heart shows what becomes of it: when it fails it turns back.
    void (isFavorite ? removeFromFavorites() : addToFavorites());
  };
  return (
    <GymCard
      {...gym}
      mode={mode}
      selectGym={generateGoToRoute({ navigation, params: { gymId: id }, routeName: "VenueProfile" })}
      toggleFavorite={generateCheckAuthentication({
        authorizedUserId,
        callback: toggleFavorite,
        navigation,
        route,
      })}
    />
  );
};
