import type { ErrorLike } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { alert } from "@quorvale/device";
import { getOutcome } from "../../graphql/useSendMutation";
import { useOnePress } from "../../hooks/useOnePress";
import {
  acceptFriendRequestMutation,
  cancelFriendRequestMutation,
  declineFriendRequestMutation,
  friendshipQuery,
  sendFriendRequestMutation,
  unfriendMutation,
} from "./FriendButton.operations";
import type { FriendshipUpdate } from "./FriendButton.utils";

type Answer = { data?: object | null; error?: ErrorLike };

/** What can be done about a friendship. A list has many of these, which is why they share the client's one function. */
export const useChangeFriendship = ({
  onUpdate,
  user,
}: {
  onUpdate?: (update: FriendshipUpdate) => void;
  /** The other member, with the request that is to be answered or taken back. */
  user?: { readonly friendRequest?: { readonly id: number } | null; readonly id: number } | null;
}) => {
  const client = useApolloClient();
  const userId = user?.id ?? 0;
  const ofRequest = { variables: { input: { id: user?.friendRequest?.id ?? 0 } } };
  const [change] = useOnePress(async (send: () => Promise<Answer>) => {
    const answer = await send();
    const { error, record } = getOutcome(answer);
    if (!error) {
      const [mutation = ""] = Object.keys(answer.data ?? {});
      onUpdate?.({ mutation, recipientIds: [userId], response: record });
      return;
    }
    // The other one may have answered meanwhile, which the button then shows.
    const { error: failure } = await client.query({
      context: { needsServer: true },
      fetchPolicy: "network-only",
      query: friendshipQuery,
      variables: { input: { id: userId } },
    });
    if (failure) alert("Something went wrong", "Please check your connection and try again.");
  });
  return {
    accept: () => change(() => client.mutate({ ...ofRequest, mutation: acceptFriendRequestMutation })),
    cancel: () => change(() => client.mutate({ ...ofRequest, mutation: cancelFriendRequestMutation })),
    decline: () => change(() => client.mutate({ ...ofRequest, mutation: declineFriendRequestMutation })),
    send: () =>
      change(() =>
        client.mutate({
          mutation: sendFriendRequestMutation,
          variables: { input: { recipientIds: [userId] } },
        }),
      ),
    unfriend: () =>
      change(() => client.mutate({ mutation: unfriendMutation, variables: { input: { userId } } })),
  };
};
