/*
 * Decides whether the edit and delete controls appear and carries out the deletion. Confirming in
 * the dialog sends the mutation, with a query as the fallback check; success marks the class as
 * deleted and leaves the page, and the cache entry goes only after that. A failure closes the
 * dialog, shows an alert and leaves the class untouched in the cache.
 */
import { useApolloClient } from "@apollo/client/react";
import { useIsOpen } from "@quorvale/hooks";
import { useNavigation } from "@react-navigation/native";
import { useEffect, useState } from "react";
import { networkOnly, useSendMutation } from "../../../graphql";
import { useAuthorizedUserId } from "../../../hooks/member";
import { useExclusiveAction } from "../../../hooks/useExclusiveAction";
import { useTimeDependentValue } from "../../../hooks/useTimeDependentValue";
import { showErrorAlert } from "../../../utilities/errors";
import { generateGoToRoute, goBack } from "../../../utilities/navigation";
import { isClassOver } from "../../../utilities/times";
import { sendAndVerify } from "../../../utilities/unconfirmedRequests";
import { ActionButtons } from "./ActionButtons";
import { type ActionButtonsClass, deleteClassMutation, deletedClassQuery } from "./ActionButtons.operations";

/** Lets instructors edit and delete their own class. */
export const ActionButtonsDataLayer = ({
  endTime,
  format,
  id,
  instructor2,
  isCancelled,
  liveStreamEndTime,
  liveStreamStartTime,
  usedCapacity,
}: ActionButtonsClass) => {
  const authorizedUserId = useAuthorizedUserId();
  const client = useApolloClient();
  const { cache } = client;
  const navigation = useNavigation();
  // Once the class is over, an in-person class can no longer be edited, and the dialog stops
  // counting attendees.
  const isOver = useTimeDependentValue(() =>
    isClassOver({ endTime, liveStreamEndTime, liveStreamStartTime }),
  );
  const [shouldConfirmDelete, confirmation] = useIsOpen(false);
  const [isDeleted, setIsDeleted] = useState(false);
  const [deleteClass] = useSendMutation(deleteClassMutation);

  // Removes the deleted class from the cache, and so from every list. Wait until the page has closed, because
  // an open page would request the class again.
  useEffect(() => {
    if (!isDeleted) return undefined;
    // As the cleanup of the effect, the eviction runs when the page unmounts, not when isDeleted
    // becomes true.
    return () => void cache.evict({ id: cache.identify({ __typename: "Class", id }) });
  }, [cache, id, isDeleted]);

  const [onDelete, isDeleting] = useExclusiveAction(async () => {
    const { error } = await sendAndVerify({
      // Only an explicit false proves the deletion; null leaves it unconfirmed.
      isApplied: ({ isActive }: { isActive: boolean | null }) => isActive === false,
      refetch: () => client.query({ ...networkOnly, query: deletedClassQuery, variables: { input: { id } } }),
      send: () => deleteClass({ input: { id } }),
    });
    confirmation.setClosed();
    // Returning here keeps isDeleted false, so the page stays open and no eviction is prepared.
    if (error) return showErrorAlert(error, "Your class wasn’t deleted");
    setIsDeleted(true);
    // The user may have moved to another screen while the request was running; going back then
    // would close the wrong one.
    if (navigation.isFocused()) goBack({ backupRouteName: "Explore", navigation });
  });

  // This check has to stay below the hooks, which React needs to run in the same order on each
  // render.
  if (authorizedUserId == null || authorizedUserId !== instructor2?.id) return null;
  return (
    <ActionButtons
      onPressDelete={confirmation.setOpen}
      bookedTotal={isCancelled || isOver ? 0 : (usedCapacity ?? 0)}
      isDeleting={isDeleting}
      onCloseConfirm={confirmation.setClosed}
      onDelete={onDelete}
      onEdit={
        format === "IN_PERSON" && isOver
          ? null
          : generateGoToRoute({ navigation, params: { id }, routeName: "UpdateClassSchedule" })
      }
      shouldConfirmDelete={shouldConfirmDelete}
    />
  );
};
