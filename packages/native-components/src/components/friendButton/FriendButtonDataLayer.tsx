import { getFullname } from "@quorvale/core";
import { crashReports, useActionSheet } from "@quorvale/device";
import { useAuthorizedUserId } from "../../hooks/member";
import { useLoginGate } from "../../hooks/useLoginGate";
import { generateSendSMS } from "../../utilities/device";
import type { Color } from "../button/Button.utils";
import { FriendButton } from "./FriendButton";
import type { FriendButtonUser } from "./FriendButton.fragments";
import {
  type FriendshipUpdate,
  generateUnfriendPrompt,
  getFriendshipStatus,
  getInviteMessage,
  requestReceivedOptions,
} from "./FriendButton.utils";
import { useChangeFriendship } from "./useChangeFriendship";

type FriendButtonProps = {
  /** The color of the "Add Friend" button. */
  addFriendColor?: Color;
  /** The first name that the invitation uses to greet the other person. */
  firstname?: string | null;
  /** Called after the friendship has been changed. */
  onPress?: (update: FriendshipUpdate) => void;
  /** The phone number that the invitation is sent to. */
  phoneNumber?: string | null;
  /** The other member. Absent for a contact without an account, who can be invited. */
  user?: FriendButtonUser | null;
};

export const FriendButtonDataLayer = ({
  addFriendColor,
  firstname,
  onPress,
  phoneNumber,
  user,
}: FriendButtonProps) => {
  const authorizedUserId = useAuthorizedUserId();
  const requireLogin = useLoginGate();
  const { showActionSheetWithOptions } = useActionSheet();
  const { accept, cancel, decline, isChanging, send, unfriend } = useChangeFriendship({
    onUpdate: onPress,
    user,
  });
  const friendship = getFriendshipStatus(user, authorizedUserId);
  if (!friendship) return null;
  const name = getFullname(user) || firstname;

  if (friendship === "invite") {
    const invite = generateSendSMS({ body: getInviteMessage({ firstname }), phoneNumber: phoneNumber ?? "" });
    return (
      <FriendButton
        friendship={friendship}
        name={name}
        onPress={() => void invite().catch(crashReports.report)}
      />
    );
  }
  const showRequestOptions = () =>
    showActionSheetWithOptions(requestReceivedOptions, (index) => {
      if (index === 0) void accept();
      if (index === 1) void decline();
    });
  const cancelSentRequest = () => {
    if (user?.friendRequest?.sender?.id === authorizedUserId) void cancel();
  };
  const action = {
    friends: generateUnfriendPrompt({ unfriend }),
    none: send,
    received: showRequestOptions,
    sent: cancelSentRequest,
  }[friendship];
  return (
    <FriendButton
      addFriendColor={addFriendColor}
      friendship={friendship}
      isDisabled={isChanging}
      name={name}
      onPress={() => requireLogin(action)}
    />
  );
};
