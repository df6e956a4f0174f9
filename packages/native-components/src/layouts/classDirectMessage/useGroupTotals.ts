/*
 * Combines five queries into one set of totals for the group chips. They run side by side, and
 * their results count only together: a single missing feed keeps `totals` null, so the user never
 * sees a partial count.
 */
import { useQuery } from "@apollo/client/react";
import {
  bookingsQuery,
  noShowsFeedQuery,
  reviewsFeedQuery,
  tipsFeedQuery,
  viewersQuery,
} from "./ClassDirectMessage.operations";
import { countAttendees, type GroupTotals } from "./ClassDirectMessage.utils";

/**
 * Loads the number of people in each group of the class. `totals` is null until the numbers of all groups are
 * loaded.
 */
export const useGroupTotals = (classId: number) => {
  // One item per feed is enough, because only `total` is read from these feeds.
  const variables = { input: { classId, first: 1 } };
  const viewers = useQuery(viewersQuery, { variables });
  const tips = useQuery(tipsFeedQuery, { variables });
  const reviews = useQuery(reviewsFeedQuery, { variables });
  const noShows = useQuery(noShowsFeedQuery, { variables: { input: { classId } } });
  const bookings = useQuery(bookingsQuery, {
    variables: { input: { id: classId }, unwatchedInput: { classId, includeViewers: false } },
  });
  const [viewersFeed, classInstance, unwatchedFeed, tipsFeed, reviewsFeed, noShowsFeed] = [
    viewers.data?.classViewersFeed,
    bookings.data?.class,
    bookings.data?.classScheduledAttendeesFeed,
    tips.data?.tipsFeed,
    reviews.data?.classReviewsFeed,
    noShows.data?.classNoShowsFeed,
  ];
  // For example, 5 viewers, 4 unwatched bookings, 1 no-show and 2 check-ins without a booking give
  // 5 + 4 - 1 + 2 = 10 attendees.
  const totals: GroupTotals | null =
    viewersFeed && classInstance && unwatchedFeed && tipsFeed && reviewsFeed && noShowsFeed
      ? {
          ATTENDEES: countAttendees({
            ...classInstance,
            noShowsTotal: noShowsFeed.total,
            unwatchedTotal: unwatchedFeed.total,
            viewersTotal: viewersFeed.total,
          }),
          TIPS: tipsFeed.total ?? 0,
          REVIEWS: reviewsFeed.total ?? 0,
          NO_SHOWS: noShowsFeed.total ?? 0,
        }
      : null;
  // A failure shows only after all queries have settled. Once there are totals, both flags stay
  // false, even during a refetch.
  const isAnyLoading = [viewers, bookings, tips, reviews, noShows].some(({ loading }) => loading);
  return { hasFailed: !totals && !isAnyLoading, isLoading: !totals && isAnyLoading, totals };
};
