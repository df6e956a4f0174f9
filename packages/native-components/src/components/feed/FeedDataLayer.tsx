import { useQuery, useSubscription } from "@apollo/client/react";
import { useNavigation } from "@react-navigation/native";
import dayjs from "dayjs";
import { useGeoLocation } from "../../hooks/useGeoLocation";
import { useRetainedData } from "../../hooks/useRetainedData";
import { useTimeDependentValue } from "../../hooks/useTimeDependentValue";
import { generateGoToRoute } from "../../utilities/navigation";
import { Feed, type FeedBaseProps } from "./Feed";
import {
  type FeedEntries,
  feedItemAddedSubscription,
  feedQuery,
  friendRequestAcceptedSubscription,
  unfriendedSubscription,
} from "./Feed.operations";
import { generateIsEntryVisible, getLatestPastEndTime } from "./Feed.utils";

const MAX_ENTRIES = 50;
const NO_ENTRIES: FeedEntries = [];

type FeedDataLayerProps = FeedBaseProps & {
  /** Limits the feed to visits to this venue. */
  gymId?: number;
  /** Whether an empty feed has a button to add friends. */
  showAddFriends?: boolean;
  showFriendsOnly?: boolean;
  /** Limits the feed to entries of this member. */
  userId?: number;
};

export const FeedDataLayer = ({
  gymId,
  showAddFriends = true,
  showFriendsOnly = false,
  userId,
  ...baseProps
}: FeedDataLayerProps) => {
  const navigation = useNavigation();
  const { latitude: lat, longitude: long } = useGeoLocation();
  const { data, loading, refetch } = useQuery(feedQuery, {
    // `startTimeLink` replaces the null by the current time.
    variables: { input: { first: MAX_ENTRIES, gymId, lat, long, showFriendsOnly, startTime: null, userId } },
  });
  const refreshFeed = () => void refetch();
  const { retained: entries = NO_ENTRIES, ...state } = useRetainedData(data?.feedFeed?.feed, {
    filters: `${gymId} ${showFriendsOnly} ${userId}`,
    loading,
  });
  const refreshOptions = {
    context: { catchUp: refreshFeed, throttleInterval: 5000 },
    ignoreResults: true,
    onData: refreshFeed,
  };
  useSubscription(feedItemAddedSubscription, refreshOptions);
  useSubscription(friendRequestAcceptedSubscription, refreshOptions);
  useSubscription(unfriendedSubscription, refreshOptions);
  const latestPastEndTime = useTimeDependentValue(() => getLatestPastEndTime(entries, dayjs().unix()));
  return (
    <Feed
      {...baseProps}
      entries={entries.filter(generateIsEntryVisible(latestPastEndTime))}
      hasFailed={state.hasFailed}
      isLoading={state.isLoading}
      onAddFriends={showAddFriends ? generateGoToRoute({ navigation, routeName: "AddFriends" }) : undefined}
      onRefresh={refreshFeed}
    />
  );
};
