import type { TypedDocumentNode } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { fragments as feedItem } from "@quorvale/native-components/src/components/feedItem/actionBar/ActionBar.fragments";
import { graphql } from "@quorvale/native-components/src/graphql";
import { useEffect } from "react";

/**
 * The subscriptions to changes by other users. Each event contains the changed record. The cache stores this
 * record, which updates all screens that show it. Lists only update if they are a field of the record.
 */
const subscriptions: TypedDocumentNode[] = [
  graphql(`
    subscription Subscriptions_buddyPassSent {
      buddyPassSent { id receivedBuddyPasses { id redeemedTime } remainingBuddyPassCount }
    }
  `),
  graphql(`
    subscription Subscriptions_classOver {
      classOver {
        id
        endTime
        isActive
        isCancelled
        isLiveNow
        liveStreamEndTime
        liveStreamStartTime
        liveStreamViewersTotal
        status
      }
    }
  `),
  graphql(`
    subscription Subscriptions_classScheduledAttendeesUpdated {
      classScheduledAttendeesUpdated {
        id
        scheduledAttendees { id firstname lastname photo }
        usedCapacity
      }
    }
  `),
  graphql(
    `
    subscription Subscriptions_feedItemCommentsUpdated {
      feedItemCommentsUpdated { ...FeedItem_comments }
    }
  `,
    [feedItem.comments],
  ),
  graphql(
    `
    subscription Subscriptions_feedItemHighFivesUpdated {
      feedItemHighFivesUpdated { ...FeedItem_highFives }
    }
  `,
    [feedItem.highFives],
  ),
  graphql(`
    subscription {
      reportedFeedItem { id isReported }
    }
  `),
  graphql(`
    subscription Subscriptions_friendRequestAccepted {
      friendRequestAccepted {
        id
        recipient { id friends { id firstname isFriend lastname photo } isFriend }
        sender { id friends { id firstname isFriend lastname photo } isFriend }
        status
      }
    }
  `),
  graphql(`
    subscription {
      unfriended { id friends { id firstname isFriend lastname photo } isFriend }
    }
  `),
  graphql(`
    subscription {
      userPrivacyUpdated { id isPrivate }
    }
  `),
];

/** Keeps all screens up to date when other users change something. */
export const AppSubscriptions = () => {
  const client = useApolloClient();
  useEffect(() => {
    const activeSubscriptions = subscriptions.map((query) => client.subscribe({ query }).subscribe());
    return () => {
      for (const subscription of activeSubscriptions) subscription.unsubscribe();
    };
  }, [client]);
  return null;
};
