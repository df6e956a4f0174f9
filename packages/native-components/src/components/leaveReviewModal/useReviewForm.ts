import { skipToken, useApolloClient, useQuery } from "@apollo/client/react";
import { crashReports, storeRating } from "@quorvale/device";
import { createContext, use, useState } from "react";
import { LeaveReviewModalContext } from "../../context/leaveReviewModal";
import { useSendMutation } from "../../graphql";
import { useAfterAutocorrect } from "../../hooks/useAfterAutocorrect";
import { useExclusiveAction } from "../../hooks/useExclusiveAction";
import { showErrorAlert } from "../../utilities/errors";
import { emptyIfBlank } from "../../utilities/texts";
import { sendAndVerify } from "../../utilities/unconfirmedRequests";
import { classQuery, leaveReviewMutation } from "./LeaveReviewModal.operations";
import { getReviewFormValues, hasTopRatings, isReviewSaved, type Review } from "./LeaveReviewModal.utils";

const NOT_SAVED = "Your review wasn’t saved";
const REVIEW_QUERIES = ["EventProfileReviews_class", "EventProfileReviews_reviews"];

/** Holds the review that the member is writing while the modal is open, and submits or dismisses it. */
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
    // Loads the stored review first, because the request also contains the fields that the member hasn't
    // changed.
    const classResult = data?.class ? { data, error: undefined } : await refetch();
    const reviewedClass = classResult.data?.class;
    if (!reviewedClass) return showErrorAlert(classResult.error, NOT_SAVED);
    const typedReview = { ...getReviewFormValues(reviewedClass.review), ...changes };
    const review = { ...typedReview, feedback: emptyIfBlank(typedReview.feedback ?? "") };
    const { error } = await sendAndVerify({
      // This check doesn't notice whether a new venue rating was saved. The member may then send the review
      // again, which is harmless: it replaces the previous one.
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
    // Dismissing the form sends an empty review, which could replace the review that is being sent.
    if (isSending) return;
    toggleReviewsModal();
    onSendNullReview();
  };

  return {
    /** Ignores changes while the review is being sent, because they wouldn't be part of the request. */
    changeReview: (newValues: Partial<Review>) => {
      if (!isSending) setChanges((current) => ({ ...current, ...newValues }));
    },
    dismiss,
    isInPerson: classInstance?.format === "IN_PERSON",
    isLoading: loading && !data?.class,
    isSending,
    review: { ...getReviewFormValues(data?.class?.review), ...changes },
    reviewedClass: data?.class,
    submit: useAfterAutocorrect(() => void send()),
  };
};

export type ReviewForm = ReturnType<typeof useReviewForm>;

/**
 * The review form, for the steps of the modal. A navigator renders the steps, so they can't get the form as a
 * prop.
 */
export const ReviewFormContext = createContext<ReviewForm | null>(null);
