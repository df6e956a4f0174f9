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

/** What can be done about a friendship. A list has many of these, which is why they share the client's one function. */
export const useChangeFriendship = ({
  onUpdate,
  user,
}: {
  onUpdate?: (update: FriendshipUpdate) => void;
  /** The other member, with the request that is to be answered or taken back. */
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
    // The other one may have answered meanwhile, which the button then shows. Otherwise the press had no effect.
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
