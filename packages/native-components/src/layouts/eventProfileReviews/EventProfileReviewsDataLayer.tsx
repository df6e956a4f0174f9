/*
 * Loads the class and its reviews for the id in the route, then picks what to show: the not-found
 * page, a load error inside the screen frame, or the reviews. Both requests depend on the same id,
 * which is also their filter key.
 */
import { skipToken, useQuery } from "@apollo/client/react";
import { use } from "react";
import { LoadError } from "../../components/loadError";
import { NotFound } from "../../components/notFound";
import { ScreenFrame } from "../../components/screenFrame";
import { LeaveReviewModalContext } from "../../context/leaveReviewModal";
import { isConfirmedMissing } from "../../graphql";
import { useAuthorizedUserId } from "../../hooks/member";
import { useLoginGate } from "../../hooks/useLoginGate";
import { usePagedFeed } from "../../hooks/usePagedFeed";
import { useRetainedData } from "../../hooks/useRetainedData";
import type { ScreenProps } from "../../routes";
import { omitEmptyReviews } from "../../utilities/reviews";
import { EventProfileReviews } from "./EventProfileReviews";
import { classQuery, reviewsQuery } from "./EventProfileReviews.operations";

const MAX_REVIEWS = 250;

export const EventProfileReviewsDataLayer = ({ navigation, route }: ScreenProps<"EventProfileReviews">) => {
  // Can be missing, in which case `skipToken` holds back the class query and the feed gets null
  // variables. An id of 0 still counts as an id.
  const id = route.params?.id;
  // Compared with the instructor's id only if it isn't null. Otherwise a missing user id could
  // equal the undefined id of a class that hasn't loaded, and the user would pass for the
  // instructor.
  const authorizedUserId = useAuthorizedUserId();
  const requireLogin = useLoginGate();
  const { toggleReviewsModal } = use(LeaveReviewModalContext);
  const { data, error, loading } = useQuery(
    classQuery,
    id == null ? skipToken : { variables: { input: { id } } },
  );
  const { retained: classInstance, hasFailed } = useRetainedData(data?.class, {
    filters: String(id),
    loading,
  });
  const reviews = usePagedFeed(reviewsQuery, {
    filters: String(id),
    getFeed: ({ classReviewsFeed }) => classReviewsFeed,
    getRows: ({ classReviews }) => classReviews,
    pageSize: MAX_REVIEWS,
    variables: id == null ? null : { input: { classId: id } },
  });

  // Has to come before the general error, which would otherwise take this case too.
  if (hasFailed && isConfirmedMissing(error)) return <NotFound />;
  return (
    <ScreenFrame backupParams={{ id }} backupRouteName="EventProfile" title="Class Reviews">
      {hasFailed ? (
        <LoadError />
      ) : (
        <EventProfileReviews
          classInstance={classInstance}
          isInstructor={authorizedUserId != null && authorizedUserId === classInstance?.instructor2?.id}
          navigation={navigation}
          onPressReview={() =>
            requireLogin(() => {
              // Until the class has loaded, there is no format or id to open the modal with.
              if (classInstance) toggleReviewsModal({ format: classInstance.format, id: classInstance.id });
            })
          }
          reviews={omitEmptyReviews(reviews)}
        />
      )}
    </ScreenFrame>
  );
};
