import { useQuery } from "@apollo/client/react";
import {
  bookingsQuery,
  noShowsFeedQuery,
  reviewsFeedQuery,
  tipsFeedQuery,
  viewersQuery,
} from "./ClassDirectMessage.operations";
import { countAttendees, type GroupTotals } from "./ClassDirectMessage.utils";

/** How many people each group of the class has. Null until all are known. */
export const useGroupTotals = (classId: number) => {
  const variables = { input: { classId, first: 1 } };
  const viewers = useQuery(viewersQuery, { variables });
  const tips = useQuery(tipsFeedQuery, { variables });
  const reviews = useQuery(reviewsFeedQuery, { variables });
  const noShows = useQuery(noShowsFeedQuery, { variables: { input: { classId } } });
  const bookings = useQuery(bookingsQuery, {
    variables: { input: { id: classId }, unwatchedInput: { classId, includeViewers: false } },
  });
  const [watched, people, unwatched, tippers, reviewers, absent] = [
    viewers.data?.classViewersFeed,
    bookings.data?.class,
    bookings.data?.classScheduledAttendeesFeed,
    tips.data?.tipsFeed,
    reviews.data?.classReviewsFeed,
    noShows.data?.classNoShowsFeed,
  ];
  const totals: GroupTotals | null =
    watched && people && unwatched && tippers && reviewers && absent
      ? {
          ATTENDEES: countAttendees({
            ...people,
            noShowsTotal: absent.total,
            unwatchedTotal: unwatched.total,
            viewersTotal: watched.total,
          }),
          TIPS: tippers.total ?? 0,
          REVIEWS: reviewers.total ?? 0,
          NO_SHOWS: absent.total ?? 0,
        }
      : null;
  const isUnderWay = [viewers, bookings, tips, reviews, noShows].some(({ loading }) => loading);
  return { hasFailed: !totals && !isUnderWay, isLoading: !totals && isUnderWay, totals };
};
