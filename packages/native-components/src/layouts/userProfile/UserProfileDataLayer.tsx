/*
 * Settles whose profile the route asks for, loads that member together with the viewer's
 * coordinates, and passes the result on to the page. The outer component resolves the id first, so
 * the inner one, which owns the query, can't run without one. The inner one also keeps the
 * retained user and watches it for access changes.
 */
import { useQuery } from "@apollo/client/react";
import { useEffect, useEffectEvent, useRef } from "react";
import { NotFound } from "../../components/notFound";
import { isConfirmedMissing } from "../../graphql";
import { useAuthorizedUserId } from "../../hooks/member";
import { useCachedData } from "../../hooks/useCachedData";
import { useGeoLocation } from "../../hooks/useGeoLocation";
import type { ScreenProps } from "../../routes";
import { UserProfile } from "./UserProfile";
import { userProfileQuery } from "./UserProfile.operations";

type ProfileProps = Pick<ScreenProps<"UserProfile">, "navigation"> & {
  id: number;
  isAuthedUser: boolean;
};

const Profile = ({ id, isAuthedUser, navigation }: ProfileProps) => {
  const { latitude: lat, longitude: long } = useGeoLocation();
  const profile = useQuery(userProfileQuery, { variables: { input: { id, lat, long } } });
  const { retained: user, ...state } = useCachedData(profile, (data) => data.user, `${id}`);
  // Refetches the profile when the friendship or the privacy setting changes. The server only returns all of
  // a private profile to friends.
  const access = user && `${user.isFriend} ${user.isPrivate}`;
  const lastAccess = useRef<string>(undefined);
  const refetchOnAccessChange = useEffectEvent(() => {
    // The ref is still empty when the first value arrives, so the initial load isn't followed by a
    // second request. Later, a change from "false true" to "true true" does refetch.
    if (lastAccess.current) void profile.refetch();
    lastAccess.current = access;
  });
  // The effect event reads the latest query result, so only a new access value runs the effect,
  // not each new result object.
  useEffect(() => refetchOnAccessChange(), [access]);
  // Other failures go on to the page through `hasFailed`.
  if (state.hasFailed && isConfirmedMissing(profile.error)) return <NotFound />;
  return (
    <UserProfile
      hasFailed={state.hasFailed}
      isAuthedUser={isAuthedUser}
      isLoading={state.isLoading}
      navigation={navigation}
      user={user}
    />
  );
};

/** The profile of a member. Without a `userId`, this is the signed-in member. */
export const UserProfileDataLayer = ({ navigation, route }: ScreenProps<"UserProfile">) => {
  const authorizedUserId = useAuthorizedUserId();
  const id = route.params?.userId ?? authorizedUserId;
  // A missing id can be undefined or null, and the loose comparison catches both.
  if (id == null) return <NotFound />;
  return <Profile id={id} isAuthedUser={id === authorizedUserId} navigation={navigation} />;
};
