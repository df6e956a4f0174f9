import { NotFound } from "../../components/notFound";
import { graphql, useSendMutation, useServerQuery, type VariablesOf } from "../../graphql";
import type { ScreenProps } from "../../routes";
import { createChangeCheck, useSendOnce } from "../../utilities/unconfirmedRequests";
import { LeaveReviewDataLayer } from "./LeaveReviewDataLayer";

const reviewInstructorMutation = graphql(`
  mutation InstructorLeaveReview_reviewInstructor($input: ReviewInstructorInput!) {
    reviewInstructor(input: $input) { id hasReviewed }
  }
`);

/**
 * Loads whether the member has reviewed the instructor. If the response to a review was lost, this shows
 * whether the review was saved. The API doesn't return the text of the review.
 */
const hasReviewedQuery = graphql(`
  query InstructorLeaveReview_instructor($input: InstructorInput!) {
    instructor(input: $input) { id hasReviewed }
  }
`);

export const InstructorLeaveReview = ({ navigation, route }: ScreenProps<"InstructorLeaveReview">) => {
  const { id, rating } = route.params ?? {};
  const queryServer = useServerQuery();
  const [reviewInstructor] = useSendMutation(reviewInstructorMutation);
  const leaveReview = useSendOnce({
    outcomeCheck: createChangeCheck(
      async (sentReview: VariablesOf<typeof reviewInstructorMutation>["input"]) =>
        (await queryServer(hasReviewedQuery, { input: { id: sentReview.id } }))?.instructor,
      ({ hasReviewed }) => hasReviewed ?? false,
    ),
    key: `InstructorReview:${id}`,
    send: (input) => reviewInstructor({ input }),
  });
  if (id == null) return <NotFound />;
  return (
    <LeaveReviewDataLayer
      backupRoute={{ backupParams: { id }, backupRouteName: "InstructorProfile" }}
      initialRating={rating}
      leaveReview={(review) => leaveReview({ ...review, id })}
      navigation={navigation}
      successMessage="Thanks for leaving a review! It has been added to this instructor's profile"
    />
  );
};
