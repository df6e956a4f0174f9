import type { ReactElement } from "react";
import { ClassReviewDetailItem } from "../../components/classReviewDetailItem";
import { ClassViewerItem } from "../../components/classViewerItem";
import { TipDetailItem } from "../../components/tipDetailItem";
import { type PagedFeed, usePagedFeed } from "../../hooks/usePagedFeed";
import { omitEmptyReviews } from "../../utilities/reviews";
import {
  classReviewsFeedQuery,
  classScheduledAttendeesQuery,
  classViewersQuery,
  tipsFeedQuery,
} from "./InstructorLiveStreamCompleted.operations";
import type { TabIndex } from "./InstructorLiveStreamCompleted.utils";

/** The maximum number of tips or reviews. Each of these two lists is loaded in one request, without pages. */
const MAX_ROWS = 250;
const PAGE_SIZE = 25;

type Options = {
  classId?: number | null;
  isInstructor: boolean;
  /** How often to refetch the tips and reviews, in milliseconds. Members still add some after the class. */
  pollInterval: number;
};

/** Loads the lists for all tabs at once, so that users don't have to wait when they switch tabs. */
export const useTabLists = ({
  classId,
  isInstructor,
  pollInterval,
}: Options): Record<TabIndex, PagedFeed<ReactElement>> => {
  const filters = String(classId);
  const variables = classId == null ? null : { input: { classId } };
  const tips = usePagedFeed(tipsFeedQuery, {
    filters,
    getFeed: ({ tipsFeed }) => tipsFeed,
    getRows: (feed) => feed.tips,
    pageSize: MAX_ROWS,
    pollInterval,
    variables,
  });
  const allReviews = usePagedFeed(classReviewsFeedQuery, {
    filters,
    getFeed: ({ classReviewsFeed }) => classReviewsFeed,
    getRows: ({ classReviews }) => classReviews,
    pageSize: MAX_ROWS,
    pollInterval,
    variables,
  });
  const reviews = omitEmptyReviews(allReviews);
  const viewers = usePagedFeed(classViewersQuery, {
    filters,
    getFeed: ({ classViewersFeed }) => classViewersFeed,
    getRows: (feed) => feed.viewers,
    pageSize: PAGE_SIZE,
    variables,
  });
  const bookings = usePagedFeed(classScheduledAttendeesQuery, {
    filters,
    getFeed: ({ classScheduledAttendeesFeed }) => classScheduledAttendeesFeed,
    getRows: ({ scheduledAttendees }) => scheduledAttendees,
    pageSize: PAGE_SIZE,
    variables: variables && { input: { ...variables.input, includeViewers: false } },
  });
  return {
    ATTENDEES: {
      ...viewers,
      rows: viewers.rows.map((viewer) => <ClassViewerItem {...viewer} key={viewer.id} />),
    },
    REVIEWS: {
      ...reviews,
      rows: reviews.rows.map((review) => (
        <ClassReviewDetailItem {...review} isInstructor={isInstructor} key={review.id} />
      )),
      showMore: null,
    },
    SCHEDULED: {
      ...bookings,
      rows: bookings.rows.map((booking) => <ClassViewerItem {...booking} key={booking.id} />),
    },
    TIPS: {
      ...tips,
      rows: tips.rows.map((tip) => <TipDetailItem {...tip} key={tip.id} />),
      showMore: null,
    },
  };
};
