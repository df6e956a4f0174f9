import { useApolloClient } from "@apollo/client/react";
import { ActivityTile } from "../../components/activityTile";
import { networkOnly, useSendMutation } from "../../graphql";
import { useOptimisticValue } from "../../hooks/useOptimisticValue";
import { showErrorAlert } from "../../utilities/errors";
import { sendAndVerify } from "../../utilities/unconfirmedRequests";
import { type Activities, activitiesQuery, addMutation, removeMutation } from "./ManageQuickPicks.operations";

/**
 * The queries that list the member's favorite activities. They are refetched, because the mutations only
 * return the changed activity.
 */
const refetchOptions = { refetchQueries: ["EditUserProfile_userQuery", "UserProfile_userQuery"] };

export const ActivityDataLayer = ({ icon, id, isQuickPick, name }: Activities[number]) => {
  const client = useApolloClient();
  const [addQuickPick] = useSendMutation(addMutation, refetchOptions);
  const [removeQuickPick] = useSendMutation(removeMutation, refetchOptions);
  const [isSelected, setIsSelected] = useOptimisticValue({
    key: `Activity:${id}.isQuickPick`,
    onSettled: (_, error) => error && showErrorAlert(error, "Your favorites weren’t saved"),
    send: (shouldAdd) =>
      sendAndVerify({
        isApplied: (activities: Activities) =>
          activities.some((activity) => activity.id === id && activity.isQuickPick === shouldAdd),
        refetch: () => {
          void client.refetchQueries({ include: refetchOptions.refetchQueries });
          return client.query({ ...networkOnly, query: activitiesQuery });
        },
        send: () => (shouldAdd ? addQuickPick : removeQuickPick)({ activityId: id }),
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
