import { useQuery } from "@apollo/client/react";
import {
  noShowsFeedQuery,
  reviewsFeedQuery,
  tipsFeedQuery,
  viewersQuery,
} from "./ClassDirectMessage.operations";
import type { GroupTotals } from "./ClassDirectMessage.utils";

/** How many people each group of the class has. Null until all are known. */
export const useGroupTotals = (classId: number) => {
  const variables = { input: { classId, first: 1 } };
  const viewers = useQuery(viewersQuery, { variables });
  const tips = useQuery(tipsFeedQuery, { variables });
  const reviews = useQuery(reviewsFeedQuery, { variables });
  const noShows = useQuery(noShowsFeedQuery, { variables: { input: { classId } } });
  const [attendees, tippers, reviewers, absent] = [
    viewers.data?.classViewersFeed,
    tips.data?.tipsFeed,
    reviews.data?.classReviewsFeed,
    noShows.data?.classNoShowsFeed,
  ];
  const totals: GroupTotals | null =
    attendees && tippers && reviewers && absent
      ? {
          ATTENDEES: attendees.total ?? 0,
          TIPS: tippers.total ?? 0,
          REVIEWS: reviewers.total ?? 0,
          NO_SHOWS: absent.total ?? 0,
        }
      : null;
  const isUnderWay = [viewers, tips, reviews, noShows].some(({ loading }) => loading);
  return { hasFailed: !totals && !isUnderWay, isLoading: !totals && isUnderWay, totals };
};
