import { useQuery } from "@apollo/client/react";
import { use } from "react";
import {
  LeaveReviewModalContext,
  type PostSurveyRouting,
  type ReviewedClass,
} from "../context/leaveReviewModal";
import { graphql } from "../graphql";
import { useAuthorizedUserId } from "./member";

const classQuery = graphql(`
  query ClassStream_classQuery($input: ClassInput!, $skipHasReviewed: Boolean!) {
    class(input: $input) { id hasReviewed @skip(if: $skipHasReviewed) }
  }
`);

/**
 * Asks members for a review when they leave the page of a class. Only asks those who have watched enough of
 * it.
 */
export const useReviewPromptOnLeave = ({ format, id }: ReviewedClass) => {
  const authorizedUserId = useAuthorizedUserId();
  const { isReviewable, setPostSurveyRouting, toggleReviewsModal } = use(LeaveReviewModalContext);
  const { data } = useQuery(classQuery, {
    variables: { input: { id }, skipHasReviewed: authorizedUserId == null },
  });
  const hasReviewed = data?.class?.hasReviewed ?? false;
  return {
    hasReviewed,
    /**
     * Leaves the screen. If the member should leave a review, the review modal opens first. `routing` says
     * where to go after the modal has closed.
     */
    leave: (leaveScreen: () => void, routing: PostSurveyRouting): void => {
      if (hasReviewed || !isReviewable) {
        leaveScreen();
        return;
      }
      toggleReviewsModal({ format, id });
      setPostSurveyRouting(routing);
    },
  };
};
