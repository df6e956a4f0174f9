import { skipToken, useQuery } from "@apollo/client/react";
import { AsyncContent } from "../../components/asyncContent";
import { Friends } from "../../components/friends";
import { NotFound } from "../../components/notFound";
import { ScreenFrame } from "../../components/screenFrame";
import { isConfirmedMissing } from "../../graphql";
import { useAuthorizedUserId } from "../../hooks/member";
import { useRetainedData } from "../../hooks/useRetainedData";
import type { ScreenProps } from "../../routes";
import { goForward } from "../../utilities/navigation";
import { userQuery } from "./FriendsOfFriend.operations";
import { processFriendData } from "./FriendsOfFriend.utils";

export const FriendsOfFriendDataLayer = ({ navigation, route }: ScreenProps<"FriendsOfFriend">) => {
  const friendId = route.params?.friendId;
  const authorizedUserId = useAuthorizedUserId();
  const { data, error, loading } = useQuery(
    userQuery,
    friendId == null ? skipToken : { variables: { input: { id: friendId } } },
  );
  const { retained: user, ...state } = useRetainedData(data?.user, { loading });
  if (friendId == null || (state.hasFailed && isConfirmedMissing(error))) return <NotFound />;
  const { allFriends, mutualFriends } = processFriendData({
    authorizedUserId,
    friendId,
    friends: user?.friends ?? [],
  });
  return (
    <ScreenFrame
      backupParams={{ userId: friendId }}
      backupRouteName="UserProfile"
      title={`${user?.firstname ?? "User"}'s Friends`}
    >
      <AsyncContent {...state}>
        <Friends
          friendsOnQuorvaleTitle="MUTUAL FRIENDS"
          inviteToQuorvaleTitle="ALL"
          notOnQuorvale={allFriends}
          onQuorvale={mutualFriends}
          onSelectFriend={({ user: friend }) =>
            friend && goForward({ navigation, params: { userId: friend.id }, routeName: "UserProfile" })
          }
          shouldSort
        />
      </AsyncContent>
    </ScreenFrame>
  );
};
