import { useApolloClient } from "@apollo/client/react";
import { ActivityTile } from "../../components/activityTile";
import { fromServer, useSendMutation } from "../../graphql";
import { useLastPress } from "../../hooks/useLastPress";
import { tellFailure } from "../../utilities/failures";
import { sendAndCheck } from "../../utilities/lostAnswers";
import { type Activities, activitiesQuery, addMutation, removeMutation } from "./ManageQuickPicks.operations";

/** The answer tells of the activity only, and these name the member's favourites. */
const refetchFavorites = { refetchQueries: ["EditUserProfile_userQuery", "UserProfile_userQuery"] };

export const ActivityDataLayer = ({ icon, id, isQuickPick, name }: Activities[number]) => {
  const client = useApolloClient();
  const [add] = useSendMutation(addMutation, refetchFavorites);
  const [remove] = useSendMutation(removeMutation, refetchFavorites);
  const [isSelected, setIsSelected] = useLastPress({
    key: `Activity:${id}.isQuickPick`,
    onSettled: (_, error) => error && tellFailure(error, "Your favorites weren’t saved"),
    send: (shouldAdd) =>
      sendAndCheck({
        getIsDone: (activities: Activities) =>
          activities.some((activity) => activity.id === id && activity.isQuickPick === shouldAdd),
        refetch: () => {
          void client.refetchQueries({ include: refetchFavorites.refetchQueries });
          return client.query({ ...fromServer, query: activitiesQuery });
        },
        send: () => (shouldAdd ? add : remove)({ activityId: id }),
      }),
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
