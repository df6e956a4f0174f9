import { ActivityTile } from "../../components/activityTile";
import { useSendMutation } from "../../graphql";
import { useLastPress } from "../../hooks/useLastPress";
import { tellFailure } from "../../utilities/failures";
import { type Activities, addMutation, removeMutation } from "./ManageQuickPicks.operations";

/** The answer tells of the activity only, and these name the member's favourites. */
const refetchFavorites = { refetchQueries: ["EditUserProfile_userQuery", "UserProfile_userQuery"] };

export const ActivityDataLayer = ({ icon, id, isQuickPick, name }: Activities[number]) => {
  const [add] = useSendMutation(addMutation, refetchFavorites);
  const [remove] = useSendMutation(removeMutation, refetchFavorites);
  const [isSelected, setIsSelected] = useLastPress({
    key: `Activity:${id}.isQuickPick`,
    onSettled: (_, error) => error && tellFailure(error, "Your favorites weren’t saved"),
    send: (shouldAdd) => (shouldAdd ? add : remove)({ activityId: id }),
    value: isQuickPick ?? false,
  });
  return (
    <ActivityTile
      icon={icon}
      isSelected={isSelected ?? false}
      name={name}
      onPress={() => setIsSelected(!isSelected)}
    />
  );
};
