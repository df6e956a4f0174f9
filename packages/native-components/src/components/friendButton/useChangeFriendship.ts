import type { ErrorLike } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { networkOnly } from "../../graphql";
import { getMutationOutcome } from "../../graphql/useSendMutation";
import { useAuthorizedUserId } from "../../hooks/member";
import { useExclusiveAction } from "../../hooks/useExclusiveAction";
import { showErrorAlert } from "../../utilities/errors";
import type { FriendButtonUser } from "./FriendButton.fragments";
import {
  acceptFriendRequestMutation,
  cancelFriendRequestMutation,
  declineFriendRequestMutation,
  friendshipQuery,
  sendFriendRequestMutation,
  unfriendMutation,
} from "./FriendButton.operations";
import { type FriendshipUpdate, getFriendshipStatus } from "./FriendButton.utils";

type MutationResult = { data?: object | null; error?: ErrorLike };

/**
 * Returns functions that change a friendship. They use the client's `mutate` function instead of mutation
 * hooks. A list has many friend buttons, and each would need several hooks.
 */
export const useChangeFriendship = ({
  onUpdate,
  user,
}: {
  onUpdate?: (update: FriendshipUpdate) => void;
  /**
   * The other member. Must include the friend request if the request is to be accepted, declined or
   * cancelled.
   */
  user?: FriendButtonUser | null;
}) => {
  const authorizedUserId = useAuthorizedUserId();
  const client = useApolloClient();
  const userId = user?.id ?? 0;
  const requestOptions = { variables: { input: { id: user?.friendRequest?.id ?? 0 } } };
  const [runMutation, isChanging] = useExclusiveAction(async (send: () => Promise<MutationResult>) => {
    const result = await send();
    const { error, record } = getMutationOutcome(result);
    if (!error) {
      const [mutation = ""] = Object.keys(result.data ?? {});
      onUpdate?.({ mutation, recipientIds: [userId], response: record });
      return;
    }
    // Only show an error if the friendship is unchanged or can't be loaded. Otherwise the other member has
    // changed it in the meantime, and the button shows the new state.
    const { data, error: refetchError } = await client.query({
      ...networkOnly,
      query: friendshipQuery,
      variables: { input: { id: userId } },
    });
    const isUnchanged =
      getFriendshipStatus(data?.user, authorizedUserId) === getFriendshipStatus(user, authorizedUserId);
    if (refetchError || isUnchanged) showErrorAlert(refetchError ?? error);
  });
  return {
    accept: () =>
      runMutation(() => client.mutate({ ...requestOptions, mutation: acceptFriendRequestMutation })),
    cancel: () =>
      runMutation(() => client.mutate({ ...requestOptions, mutation: cancelFriendRequestMutation })),
    decline: () =>
      runMutation(() => client.mutate({ ...requestOptions, mutation: declineFriendRequestMutation })),
    isChanging,
    send: () =>
      runMutation(() =>
        client.mutate({
          mutation: sendFriendRequestMutation,
          variables: { input: { recipientIds: [userId] } },
        }),
      ),
    unfriend: () =>
      runMutation(() => client.mutate({ mutation: unfriendMutation, variables: { input: { userId } } })),
  };
};
