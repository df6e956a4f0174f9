import { skipToken, useQuery } from "@apollo/client/react";
import type { ReactElement } from "react";
import { ClassReviewDetailItem } from "../../components/classReviewDetailItem";
import { ClassViewerItem } from "../../components/classViewerItem";
import { TipDetailItem } from "../../components/tipDetailItem";
import { generateFetchMore } from "../../graphql";
import { useLastAnswer } from "../../hooks/useLastAnswer";
import {
  classReviewsFeedQuery,
  classScheduledAttendeesQuery,
  classViewersQuery,
  tipsFeedQuery,
} from "./InstructorLiveStreamCompleted.operations";
import type { TabIndex } from "./InstructorLiveStreamCompleted.utils";

/** Tips and reviews come in one page. */
const ALL = 250;
const PAGE_SIZE = 25;

export type List = {
  hasFailed: boolean;
  /** Whether the server has more than the rows. */
  hasMore?: boolean;
  isLoading: boolean;
  onFetchMore?: () => void;
  /** Each with a key. */
  rows: readonly ReactElement[];
  total?: number | null;
};

type Options = { classId?: number | null; isInstructor: boolean };

/** The lists of all tabs. They are asked for at once, so that changing the tab waits for nothing. */
export const useLists = ({ classId, isInstructor }: Options): Record<TabIndex, List> => {
  const filters = String(classId);
  const ofClass = { classId: classId ?? 0, first: ALL };
  const viewersInput = { classId: classId ?? 0, first: PAGE_SIZE };
  const bookingsInput = { ...viewersInput, includeViewers: false };
  const ask = <Input,>(input: Input) => (classId == null ? skipToken : { variables: { input } });

  const { data: tipsData, loading: areTipsLoading } = useQuery(tipsFeedQuery, ask(ofClass));
  const { answer: tips, ...tipsState } = useLastAnswer(tipsData?.tipsFeed, {
    filters,
    loading: areTipsLoading,
  });

  const { data: reviewsData, loading: areReviewsLoading } = useQuery(classReviewsFeedQuery, ask(ofClass));
  const { answer: reviews, ...reviewsState } = useLastAnswer(reviewsData?.classReviewsFeed, {
    filters,
    loading: areReviewsLoading,
  });

  const viewersResult = useQuery(classViewersQuery, ask(viewersInput));
  const { answer: viewersFeed, ...viewersState } = useLastAnswer(viewersResult.data?.classViewersFeed, {
    filters,
    loading: viewersResult.loading,
  });
  const viewers = viewersFeed?.viewers ?? [];
  const hasMoreViewers = viewers.length < (viewersFeed?.total ?? 0);

  const bookingsResult = useQuery(classScheduledAttendeesQuery, ask(bookingsInput));
  const { answer: bookingsFeed, ...bookingsState } = useLastAnswer(
    bookingsResult.data?.classScheduledAttendeesFeed,
    { filters, loading: bookingsResult.loading },
  );
  const bookings = bookingsFeed?.scheduledAttendees ?? [];
  const hasMoreBookings = bookings.length < (bookingsFeed?.total ?? 0);

  return {
    ATTENDEES: {
      ...viewersState,
      hasMore: hasMoreViewers,
      onFetchMore: generateFetchMore({
        array: viewers,
        fetchMore: viewersResult.fetchMore,
        hasMore: hasMoreViewers,
        isLoading: viewersResult.loading,
        variables: viewersInput,
      }),
      rows: viewers.map((viewer) => <ClassViewerItem {...viewer} key={viewer.id} />),
    },
    REVIEWS: {
      ...reviewsState,
      rows: (reviews?.classReviews ?? []).map((review) => (
        <ClassReviewDetailItem {...review} isInstructor={isInstructor} key={review.id} />
      )),
      total: reviews?.total,
    },
    SCHEDULED: {
      ...bookingsState,
      hasMore: hasMoreBookings,
      onFetchMore: generateFetchMore({
        array: bookings,
        fetchMore: bookingsResult.fetchMore,
        hasMore: hasMoreBookings,
        isLoading: bookingsResult.loading,
        variables: bookingsInput,
      }),
      rows: bookings.map((booking) => <ClassViewerItem {...booking} key={booking.id} />),
    },
    TIPS: { ...tipsState, rows: (tips?.tips ?? []).map((tip) => <TipDetailItem {...tip} key={tip.id} />) },
  };
};
