import { skipToken, useQuery } from "@apollo/client/react";
import { use } from "react";
import { LoadFailure } from "../../components/loadFailure";
import { NotFound } from "../../components/notFound";
import { ScreenFrame } from "../../components/screenFrame";
import { LeaveReviewModalContext } from "../../context/leaveReviewModal";
import { isMissing } from "../../graphql";
import { useAuthorizedUserId } from "../../hooks/member";
import { useLastAnswer } from "../../hooks/useLastAnswer";
import { useLoginGate } from "../../hooks/useLoginGate";
import { usePagedFeed } from "../../hooks/usePagedFeed";
import type { ScreenProps } from "../../routes";
import { leaveOutEmpty } from "../../utilities/reviews";
import { EventProfileReviews } from "./EventProfileReviews";
import { classQuery, reviewsQuery } from "./EventProfileReviews.operations";

const MOST_REVIEWS = 250;

export const EventProfileReviewsDataLayer = ({ navigation, route }: ScreenProps<"EventProfileReviews">) => {
  const id = route.params?.id;
  const authorizedUserId = useAuthorizedUserId();
  const passGate = useLoginGate();
  const { toggleReviewsModal } = use(LeaveReviewModalContext);
  const { data, error, loading } = useQuery(
    classQuery,
    id == null ? skipToken : { variables: { input: { id } } },
  );
  const { answer: classInstance, hasFailed } = useLastAnswer(data?.class, { filters: String(id), loading });
  const reviews = usePagedFeed(reviewsQuery, {
    filters: String(id),
    getFeed: ({ classReviewsFeed }) => classReviewsFeed,
    getRows: ({ classReviews }) => classReviews,
    pageSize: MOST_REVIEWS,
    variables: id == null ? null : { input: { classId: id } },
  });

  if (hasFailed && isMissing(error)) return <NotFound />;
  return (
    <ScreenFrame backupParams={{ id }} backupRouteName="EventProfile" title="Class Reviews">
      {hasFailed ? (
        <LoadFailure />
      ) : (
        <EventProfileReviews
          classInstance={classInstance}
          isInstructor={authorizedUserId != null && authorizedUserId === classInstance?.instructor2?.id}
          navigation={navigation}
          onPressReview={() =>
            passGate(() => {
              if (classInstance) toggleReviewsModal({ format: classInstance.format, id: classInstance.id });
            })
          }
          reviews={leaveOutEmpty(reviews)}
        />
      )}
    </ScreenFrame>
  );
};
