import { graphql, useSendMutation } from "../graphql";
import { showErrorAlert } from "../utilities/errors";
import { useLoginGate } from "./useLoginGate";
import { useOptimisticValue } from "./useOptimisticValue";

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

/**
 * Returns whether a venue is a favorite of the member, and a function that toggles it. Guests have to log in
 * first.
 */
export const useFavoriteGym = (gym: { readonly id: number; readonly isFavorite: boolean | null }) => {
  const { id } = gym;
  const requireLogin = useLoginGate();
  const [addToFavorites] = useSendMutation(addGymToFavoritesMutation, refetchMyVenues);
  const [removeFromFavorites] = useSendMutation(removeGymFromFavoritesMutation, refetchMyVenues);
  // If saving fails, the heart switches back. The alert says what wasn't saved, because the member may be on
  // another screen by then.
  const [isFavorite, setIsFavorite] = useOptimisticValue({
    key: `Gym2:${id}.isFavorite`,
    value: gym.isFavorite,
    send: (shouldAdd) => (shouldAdd ? addToFavorites : removeFromFavorites)({ gymId: id }),
    onSettled: (_, error) => error && showErrorAlert(error, "Your favorites weren’t saved"),
  });
  const toggleFavorite = () => requireLogin(() => setIsFavorite(!isFavorite));
  return { isFavorite: isFavorite ?? false, toggleFavorite };
};
