import { alert } from "@quorvale/device";
import { APP_LINK } from "../../constants";
import type { FriendButtonUser } from "./FriendButton.fragments";

/** What the button shows of a friendship, and offers to do about it. */
export type FriendshipStatus = "friends" | "invite" | "none" | "received" | "sent";

/** What was done, told by its field of the API. */
export type FriendshipUpdate = {
  mutation: string;
  recipientIds: readonly number[];
  response: unknown;
};

/** Null with oneself. */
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
