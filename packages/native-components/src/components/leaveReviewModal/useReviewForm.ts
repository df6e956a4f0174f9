import { skipToken, useQuery } from "@apollo/client/react";
import { alert, crashReports, storeRating } from "@quorvale/device";
import { createContext, use, useState } from "react";
import { LeaveReviewModalContext } from "../../context/leaveReviewModal";
import { useSendMutation } from "../../graphql";
import { useOnePress } from "../../hooks/useOnePress";
import { classQuery, leaveReviewMutation } from "./LeaveReviewModal.operations";
import { getIsDelighted, getStoredReview, type Review } from "./LeaveReviewModal.utils";

/** The review that is being written, and the ways out of it. It lasts as long as the modal is open. */
export const useReviewForm = () => {
  const { classInstance, onSendNullReview, toggleReviewsModal } = use(LeaveReviewModalContext);
  const [changes, setChanges] = useState<Partial<Review>>({});
  const { data, refetch } = useQuery(
    classQuery,
    classInstance ? { variables: { input: { id: classInstance.id } } } : skipToken,
  );
  const [leaveReview] = useSendMutation(leaveReviewMutation, {
    refetchQueries: ["EventProfileReviews_class", "EventProfileReviews_reviews"],
  });

  const [submit, isSending] = useOnePress(async () => {
    // What the member left as it was is sent as well, so that it has to be known.
    const reviewedClass = data?.class ?? (await refetch()).data?.class;
    if (reviewedClass) {
      const review = { ...getStoredReview(reviewedClass.review), ...changes };
      const { record } = await leaveReview({ input: { classId: reviewedClass.id, ...review } });
      if (record) {
        toggleReviewsModal();
        if (getIsDelighted(review)) storeRating.ask().catch(crashReports.report);
        return;
      }
    }
    alert("Your review wasn’t saved", "Please check your connection and try again.");
  });

  const dismiss = () => {
    // A review on its way must not meet an empty one.
    if (isSending) return;
    toggleReviewsModal();
    onSendNullReview();
  };

  return {
    change: (change: Partial<Review>) => setChanges((current) => ({ ...current, ...change })),
    dismiss,
    isInPerson: classInstance?.format === "IN_PERSON",
    isSending,
    review: { ...getStoredReview(data?.class?.review), ...changes },
    reviewedClass: data?.class,
    submit,
  };
};

export type ReviewForm = ReturnType<typeof useReviewForm>;

/** Leads from the modal to its steps, which the navigator between them draws. */
export const ReviewFormContext = createContext<ReviewForm | null>(null);
