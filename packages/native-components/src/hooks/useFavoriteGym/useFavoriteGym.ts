import { useNavigation, useRoute } from "@react-navigation/native";
import { graphql, useSendMutation } from "../../graphql";
import { tellFailure } from "../../utilities/failures";
import { generateCheckAuthentication } from "../../utilities/navigation";
import { useAuthorizedUserId } from "../member";
import { useLastPress } from "../useLastPress";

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

/** The heart of a venue: whether it is lit, and what a press does. A guest has to sign in first. */
export const useFavoriteGym = (gym: { readonly id: number; readonly isFavorite: boolean | null }) => {
  const { id } = gym;
  const authorizedUserId = useAuthorizedUserId();
  const navigation = useNavigation();
  const route = useRoute();
  const [addToFavorites] = useSendMutation(addGymToFavoritesMutation, refetchMyVenues);
  const [removeFromFavorites] = useSendMutation(removeGymFromFavoritesMutation, refetchMyVenues);
  // When it fails the heart turns back, which may be long after the member has left it.
  const [isFavorite, setIsFavorite] = useLastPress({
    key: `Gym2:${id}.isFavorite`,
    value: gym.isFavorite,
    send: (shouldAdd) => (shouldAdd ? addToFavorites : removeFromFavorites)({ gymId: id }),
    onSettled: (_, error) => error && tellFailure(error, "Your favorites weren’t saved"),
  });
  const toggleFavorite = generateCheckAuthentication({
    authorizedUserId,
    callback: () => setIsFavorite(!isFavorite),
    navigation,
    route,
  });
  return { isFavorite: isFavorite ?? false, toggleFavorite };
};
