import { alert } from "@quorvale/device";
import { APP_LINK } from "../../constants";
import type { FriendButtonUser } from "./FriendButton.fragments";

/** The state of a friendship, which determines the button's label and what a press does. */
export type FriendshipStatus = "friends" | "invite" | "none" | "received" | "sent";

/** A successful change to a friendship. `mutation` is the name of the mutation in the API. */
export type FriendshipUpdate = {
  mutation: string;
  recipientIds: readonly number[];
  response: unknown;
};

/**
 * Returns the state of the friendship between the signed-in member and another user, or null if both are the
 * same person.
 */
export const getFriendshipStatus = (
  user: FriendButtonUser | null | undefined,
  authorizedUserId: number | null,
): FriendshipStatus | null => {
  if (!user) return "invite";
  if (user.id === authorizedUserId) return null;
  if (user.isFriend) return "friends";
  const { recipient, status } = user.friendRequest ?? {};
  if (status !== "PENDING") return "none";
  return recipient && recipient.id === authorizedUserId ? "received" : "sent";
};

export const getInviteMessage = ({ firstname }: { firstname?: string | null }): string =>
  `Hey${firstname?.trim() ? ` ${firstname}` : ""}! You should download Quorvale so we can play together. ${APP_LINK}`;

export const generateUnfriendPrompt =
  ({ unfriend }: { unfriend: () => void }) =>
  (): void =>
    alert(
      "",
      "Would you like to remove this friend?",
      [
        { style: "cancel", text: "No" },
        { onPress: unfriend, text: "Yes" },
      ],
      { cancelable: false },
    );

const REQUEST_ACTIONS = ["Accept", "Decline", "Cancel"];

export const requestReceivedOptions = {
  cancelButtonIndex: 2,
  destructiveButtonIndex: 1,
  options: REQUEST_ACTIONS,
};
