import { use, useEffect, useEffectEvent } from "react";
import { LeaveReviewModalContext, type ReviewedClass } from "../../context/leaveReviewModal";
import { useAuthorizedUserId } from "../../hooks/member";

const MIN_WATCH_MS = 180_000;

/**
 * Asks members for a review when the video ends. Members who leave earlier are asked if at least three
 * minutes have passed since the start.
 */
export const useReviewPrompt = ({
  format,
  hasPlayed,
  hasReviewed,
  id,
  isEnded,
  onPrompt,
}: ReviewedClass & { hasPlayed: boolean; hasReviewed: boolean; isEnded: boolean; onPrompt: () => void }) => {
  const isMember = useAuthorizedUserId() != null;
  const { setIsReviewable, showReviewsModal, toggleReviewsModal } = use(LeaveReviewModalContext);

  const hasBegun = hasPlayed && isMember;
  useEffect(() => {
    if (!hasBegun) return;
    const timer = setTimeout(() => setIsReviewable(true), MIN_WATCH_MS);
    return () => clearTimeout(timer);
  }, [hasBegun, setIsReviewable]);

  const promptForReview = useEffectEvent(() => {
    if (!isMember || hasReviewed || showReviewsModal) return;
    onPrompt();
    toggleReviewsModal({ format, id });
  });
  useEffect(() => {
    if (isEnded) promptForReview();
  }, [isEnded]);
};
