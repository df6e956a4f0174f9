import { useNavigation, useRoute } from "@react-navigation/native";
import { graphql, useSendMutation } from "../../graphql";
import { useAuthorizedUserId } from "../../hooks/member";
import { useOnePress } from "../../hooks/useOnePress";
import { tellFailure } from "../../utilities/failures";
import { generateCheckAuthentication } from "../../utilities/navigation";
import { THEMES, type Theme } from "../../utilities/theme";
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
  theme?: Theme;
};

/** Asks everybody of a section to be friends. */
export const AddAllButton = ({ entries, onUpdate, theme }: AddAllButtonProps) => {
  const authorizedUserId = useAuthorizedUserId();
  const navigation = useNavigation();
  const route = useRoute();
  const [sendFriendRequests] = useSendMutation(sendFriendRequestMutation);
  const [askAll] = useOnePress(async () => {
    const recipientIds = entries.flatMap(({ user }) => user?.id ?? []);
    const { error, record } = await sendFriendRequests({ input: { recipientIds } });
    if (error) tellFailure(error);
    else onUpdate?.({ mutation: "sendFriendRequests", recipientIds, response: record });
  });
  if (getIsFriendRequestsSent(entries)) {
    return <Button color={theme === THEMES.light ? "blue" : "white"}>Requests Sent</Button>;
  }
  return (
    <Button onPress={generateCheckAuthentication({ authorizedUserId, callback: askAll, navigation, route })}>
      Add All as Friend
    </Button>
  );
};
