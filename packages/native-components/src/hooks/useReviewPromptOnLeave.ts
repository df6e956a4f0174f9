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

/** Whoever has watched enough of a class is asked for a review on the way out of its page. */
export const useReviewPromptOnLeave = ({ format, id }: ReviewedClass) => {
  const authorizedUserId = useAuthorizedUserId();
  const { isReviewable, setPostSurveyRouting, toggleReviewsModal } = use(LeaveReviewModalContext);
  const { data } = useQuery(classQuery, {
    variables: { input: { id }, skipHasReviewed: authorizedUserId == null },
  });
  const hasReviewed = data?.class?.hasReviewed ?? false;
  return {
    hasReviewed,
    /** Leaves at once, or asks first and leaves the rest to the review's modal. */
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
