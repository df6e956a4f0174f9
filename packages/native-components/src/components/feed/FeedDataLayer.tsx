import { useQuery, useSubscription } from "@apollo/client/react";
import { useNavigation } from "@react-navigation/native";
import dayjs from "dayjs";
import { useState } from "react";
import { useRefetchCount } from "../../graphql/refetchSignal";
import { useGeoLocation } from "../../hooks/useGeoLocation";
import { useNow } from "../../hooks/useNow";
import { useRetainedData } from "../../hooks/useRetainedData";
import { generateGoToRoute } from "../../utilities/navigation";
import { Feed, type FeedLook } from "./Feed";
import {
  type FeedEntries,
  feedItemAddedSubscription,
  feedQuery,
  friendRequestAcceptedSubscription,
  unfriendedSubscription,
} from "./Feed.operations";
import { generateIsShown, getLastEnd } from "./Feed.utils";

const MAX_ENTRIES = 50;
const NO_ENTRIES: FeedEntries = [];

/** Two events within a second are two questions as well: the first answer may lack the second entry. */
const getNextTime = (lastTime = 0): number => Math.max(lastTime + 1, dayjs().unix());

type FeedDataLayerProps = FeedLook & {
  /** Only what happened at this venue. */
  gymId?: number;
  /** Whether an empty list invites the member to find friends. */
  showAddFriends?: boolean;
  showFriendsOnly?: boolean;
  /** Only what this member did. */
  userId?: number;
};

export const FeedDataLayer = ({
  gymId,
  showAddFriends = true,
  showFriendsOnly = false,
  userId,
  ...look
}: FeedDataLayerProps) => {
  const navigation = useNavigation();
  const { latitude: lat, longitude: long } = useGeoLocation();
  const renewal = useRefetchCount();
  const [{ startTime, ...asked }, setAsked] = useState(() => ({ renewal, startTime: getNextTime() }));
  const askAnew = () => setAsked((last) => ({ ...last, startTime: getNextTime(last.startTime) }));
  if (asked.renewal !== renewal) setAsked({ renewal, startTime: getNextTime(startTime) });
  const { data, loading } = useQuery(feedQuery, {
    variables: { input: { first: MAX_ENTRIES, gymId, lat, long, showFriendsOnly, startTime, userId } },
  });
  const { retained: entries = NO_ENTRIES, ...state } = useRetainedData(data?.feedFeed?.feed, {
    filters: `${gymId} ${showFriendsOnly} ${userId}`,
    loading,
  });
  const renew = {
    context: { catchUp: askAnew, throttleInterval: 5000 },
    ignoreResults: true,
    onData: askAnew,
  };
  useSubscription(feedItemAddedSubscription, renew);
  useSubscription(friendRequestAcceptedSubscription, renew);
  useSubscription(unfriendedSubscription, renew);
  const lastEnd = useNow(() => getLastEnd(entries, dayjs().unix()));
  return (
    <Feed
      {...look}
      entries={entries.filter(generateIsShown(lastEnd))}
      hasFailed={state.hasFailed}
      isLoading={state.isLoading}
      onAddFriends={showAddFriends ? generateGoToRoute({ navigation, routeName: "AddFriends" }) : undefined}
      onRefresh={askAnew}
    />
  );
};
