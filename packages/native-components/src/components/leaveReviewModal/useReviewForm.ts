import { skipToken, useApolloClient, useQuery } from "@apollo/client/react";
import { crashReports, storeRating } from "@quorvale/device";
import { createContext, use, useState } from "react";
import { LeaveReviewModalContext } from "../../context/leaveReviewModal";
import { useSendMutation } from "../../graphql";
import { useAfterAutocorrect } from "../../hooks/useAfterAutocorrect";
import { useExclusiveAction } from "../../hooks/useExclusiveAction";
import { showErrorAlert } from "../../utilities/errors";
import { sendAndVerify } from "../../utilities/unconfirmedRequests";
import { classQuery, leaveReviewMutation } from "./LeaveReviewModal.operations";
import { getReviewInput, hasTopRatings, isReviewSaved, type Review } from "./LeaveReviewModal.utils";

const NOT_SAVED = "Your review wasn’t saved";
const REVIEW_QUERIES = ["EventProfileReviews_class", "EventProfileReviews_reviews"];

/** The review that is being written, and the ways out of it. It lasts as long as the modal is open. */
export const useReviewForm = () => {
  const { classInstance, onSendNullReview, toggleReviewsModal } = use(LeaveReviewModalContext);
  const [changes, setChanges] = useState<Partial<Review>>({});
  const { data, loading, refetch } = useQuery(
    classQuery,
    classInstance ? { variables: { input: { id: classInstance.id } } } : skipToken,
  );
  const client = useApolloClient();
  const [leaveReview] = useSendMutation(leaveReviewMutation);

  const [send, isSending] = useExclusiveAction(async () => {
    // What the member left as it was is sent as well, so that it has to be known.
    const classResult = data?.class ? { data, error: undefined } : await refetch();
    const reviewedClass = classResult.data?.class;
    if (!reviewedClass) return showErrorAlert(classResult.error, NOT_SAVED);
    const review = { ...getReviewInput(reviewedClass.review), ...changes };
    const { error } = await sendAndVerify({
      // Nobody can tell where only the venue's rating is new. Sent again, a review replaces the one before.
      isApplied: (latest) =>
        !isReviewSaved(reviewedClass.review, review) && isReviewSaved(latest.review, review),
      refetch,
      send: () => leaveReview({ input: { classId: reviewedClass.id, ...review } }),
    });
    if (error) return showErrorAlert(error, NOT_SAVED);
    void client.refetchQueries({ include: REVIEW_QUERIES });
    toggleReviewsModal();
    if (hasTopRatings(review)) storeRating.requestRating().catch(crashReports.report);
  });

  const dismiss = () => {
    // A review on its way must not meet an empty one.
    if (isSending) return;
    toggleReviewsModal();
    onSendNullReview();
  };

  return {
    /** Does nothing while the review is sent: what came too late for that would be lost with the form. */
    changeReview: (newValues: Partial<Review>) => {
      if (!isSending) setChanges((current) => ({ ...current, ...newValues }));
    },
    dismiss,
    isInPerson: classInstance?.format === "IN_PERSON",
    isLoading: loading && !data?.class,
    isSending,
    review: { ...getReviewInput(data?.class?.review), ...changes },
    reviewedClass: data?.class,
    submit: useAfterAutocorrect(() => void send()),
  };
};

export type ReviewForm = ReturnType<typeof useReviewForm>;

/** Leads from the modal to its steps, which the navigator between them draws. */
export const ReviewFormContext = createContext<ReviewForm | null>(null);
