import { skipToken, useQuery, useSubscription } from "@apollo/client/react";
import { useNavigation } from "@react-navigation/native";
import { use } from "react";
import { AlertContext } from "../../../context/alert";
import { useAuthorizedUserId } from "../../../hooks/member";
import { useDeepLinking } from "../../../hooks/useDeepLinking";
import { useGoToTip } from "../../../hooks/useGoToTip";
import { generateOpenURL } from "../../../utilities/device";
import { generateGoToRoute } from "../../../utilities/navigation";
import { isWeb } from "../../../utilities/platform";
import { ActionBar } from "./ActionBar";
import {
  type ActionBarInstructor,
  directMessageSentSubscription,
  messagesQuery,
} from "./ActionBar.operations";
import { getInstagramUrl, getSharedProfilePage } from "./ActionBar.utils";

/**
 * Returns how many of the instructor's messages the member hasn't seen. An instructor's id is also their user
 * id.
 */
const useUnseenMessageCount = (userId: number): number => {
  const isSignedIn = useAuthorizedUserId() != null;
  const { data, refetch } = useQuery(
    messagesQuery,
    isSignedIn ? { variables: { input: { excludeSeen: true, userId } } } : skipToken,
  );
  useSubscription(directMessageSentSubscription, {
    context: { catchUp: refetch },
    onData: () => refetch(),
    skip: !isSignedIn,
    variables: { input: { userId } },
  });
  return data?.directMessagesFeed?.total ?? 0;
};

export const ActionBarDataLayer = (instructor: ActionBarInstructor) => {
  const { id } = instructor;
  const instagramUrl = getInstagramUrl(instructor.instagramUsername);
  const goToTip = useGoToTip(instructor);
  const navigation = useNavigation();
  const { onOpen } = use(AlertContext);
  const messagesCount = useUnseenMessageCount(id);
  const { copyUrlToClipboard, shareLinkViaDrawer } = useDeepLinking({
    ...getSharedProfilePage(instructor),
    onCopiedToClipboard: () =>
      onOpen({ isOpen: true, messageText: "Link copied to clipboard", titleText: "Success!" }),
  });
  return (
    <ActionBar
      messagesCount={messagesCount}
      name={instructor.user?.firstname?.trim()}
      onMessage={generateGoToRoute({ navigation, params: { userId: id }, routeName: "DirectMessage" })}
      onOpenInstagram={instagramUrl ? generateOpenURL({ url: instagramUrl }) : null}
      onShare={isWeb ? copyUrlToClipboard : shareLinkViaDrawer}
      onTip={goToTip}
    />
  );
};
