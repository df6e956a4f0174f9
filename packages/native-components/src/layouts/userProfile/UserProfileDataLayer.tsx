import { useQuery } from "@apollo/client/react";
import { useEffect, useEffectEvent } from "react";
import { NotFound } from "../../components/notFound";
import { isMissing } from "../../graphql";
import { useAuthorizedUserId } from "../../hooks/member";
import { useGeoLocation } from "../../hooks/useGeoLocation";
import { useKeptAnswer } from "../../hooks/useKeptAnswer";
import { useLastAnswer } from "../../hooks/useLastAnswer";
import type { ScreenProps } from "../../routes";
import { UserProfile } from "./UserProfile";
import { feedQuery, userProfileQuery } from "./UserProfile.operations";
import { useAccessTime } from "./useAccessTime";

type ProfileProps = Pick<ScreenProps<"UserProfile">, "navigation"> & {
  id: number;
  isAuthedUser: boolean;
};

const Profile = ({ id, isAuthedUser, navigation }: ProfileProps) => {
  const { latitude: lat, longitude: long } = useGeoLocation();
  const profile = useQuery(userProfileQuery, { variables: { input: { id, lat, long } } });
  const { answer: user, ...state } = useKeptAnswer(profile, (data) => data.user, `${id}`);
  // Friends see more, as everybody does once the member is no longer private: both are asked again then.
  const startTime = useAccessTime(user);
  const renew = useEffectEvent(() => profile.refetch());
  useEffect(() => {
    if (startTime) void renew();
  }, [startTime]);
  const { data, loading } = useQuery(feedQuery, {
    // An empty list that the cache holds may be older than the friendship.
    fetchPolicy: "network-only",
    variables: { input: { first: 1, showFriendsOnly: false, startTime, userId: id } },
  });
  const entries = data?.feedFeed?.feed;
  const { answer: lastEntries } = useLastAnswer(entries, { loading });
  if (state.hasFailed && isMissing(profile.error)) return <NotFound />;
  return (
    <UserProfile
      activity={{ hasFailed: !entries && !loading, isLoading: !entries && loading }}
      hasEntries={!!lastEntries?.length}
      hasFailed={state.hasFailed}
      isAuthedUser={isAuthedUser}
      isLoading={state.isLoading}
      navigation={navigation}
      user={user}
    />
  );
};

/** Without an id it is the member's own page. */
export const UserProfileDataLayer = ({ navigation, route }: ScreenProps<"UserProfile">) => {
  const authorizedUserId = useAuthorizedUserId();
  const id = route.params?.userId ?? authorizedUserId;
  if (id == null) return <NotFound />;
  return <Profile id={id} isAuthedUser={id === authorizedUserId} navigation={navigation} />;
};
