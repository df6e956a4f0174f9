import { NotFound } from "../../components/notFound";
import { graphql, useAskServer, useSendMutation, type VariablesOf } from "../../graphql";
import type { ScreenProps } from "../../routes";
import { findByChange, useSendOnce } from "../../utilities/lostAnswers";
import { LeaveReviewDataLayer } from "./LeaveReviewDataLayer";

const reviewInstructorMutation = graphql(`
  mutation InstructorLeaveReview_reviewInstructor($input: ReviewInstructorInput!) {
    reviewInstructor(input: $input) { id hasReviewed }
  }
`);

/** Tells no more than whether there is a review of the member's. */
const hasReviewedQuery = graphql(`
  query InstructorLeaveReview_instructor($input: InstructorInput!) {
    instructor(input: $input) { id hasReviewed }
  }
`);

export const InstructorLeaveReview = ({ navigation, route }: ScreenProps<"InstructorLeaveReview">) => {
  const { id, rating } = route.params ?? {};
  const askServer = useAskServer();
  const [reviewInstructor] = useSendMutation(reviewInstructorMutation);
  const leaveReview = useSendOnce({
    evidence: findByChange(
      async (sent: VariablesOf<typeof reviewInstructorMutation>["input"]) =>
        (await askServer(hasReviewedQuery, { input: { id: sent.id } }))?.instructor,
      ({ hasReviewed }) => hasReviewed ?? false,
    ),
    key: `InstructorReview:${id}`,
    send: (input) => reviewInstructor({ input }),
  });
  if (id == null) return <NotFound />;
  return (
    <LeaveReviewDataLayer
      backup={{ backupParams: { id }, backupRouteName: "InstructorProfile" }}
      initialRating={rating}
      leaveReview={(review) => leaveReview({ ...review, id })}
      navigation={navigation}
      thanks="Thanks for leaving a review! It has been added to this instructor's profile"
    />
  );
};
