import { graphql, useSendMutation } from "../../graphql";
import { useExclusiveAction } from "../../hooks/useExclusiveAction";
import { useLoginGate } from "../../hooks/useLoginGate";
import { useTheme } from "../../hooks/useTheme";
import { showErrorAlert } from "../../utilities/errors";
import { THEMES } from "../../utilities/theme";
import { Button } from "../button";
import type { PeopleListEntry } from "../friend";
import { FriendButton, type FriendshipUpdate } from "../friendButton";
import { getIsFriendRequestsSent } from "./Friends.utils";

const sendFriendRequestMutation = graphql(`
  mutation sendFriendRequest($input: SendFriendRequestsInput!) {
    sendFriendRequests(input: $input) {
      id
      recipient { ${FriendButton.partial.user} }
      sender { id isFriend }
      status
    }
  }
`);

type AddAllButtonProps = {
  entries: readonly PeopleListEntry[];
  onUpdate?: (update: FriendshipUpdate) => void;
};

/** A button that sends a friend request to everyone in a section of the list. */
export const AddAllButton = ({ entries, onUpdate }: AddAllButtonProps) => {
  const theme = useTheme();
  const requireLogin = useLoginGate();
  const [sendFriendRequests] = useSendMutation(sendFriendRequestMutation);
  const [sendRequestsToAll, isSending] = useExclusiveAction(async () => {
    const recipientIds = entries.flatMap(({ user }) => user?.id ?? []);
    const { error, record } = await sendFriendRequests({ input: { recipientIds } });
    if (error) showErrorAlert(error);
    else onUpdate?.({ mutation: "sendFriendRequests", recipientIds, response: record });
  });
  if (getIsFriendRequestsSent(entries)) {
    return <Button color={theme === THEMES.light ? "blue" : "white"}>Requests Sent</Button>;
  }
  return (
    <Button disabled={isSending} onPress={() => requireLogin(sendRequestsToAll)}>
      Add All as Friend
    </Button>
  );
};
