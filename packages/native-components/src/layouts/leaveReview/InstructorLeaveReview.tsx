import { NotFound } from "../../components/notFound";
import { graphql, useSendMutation } from "../../graphql";
import type { ScreenProps } from "../../routes";
import { LeaveReviewDataLayer } from "./LeaveReviewDataLayer";

const reviewInstructorMutation = graphql(`
  mutation InstructorLeaveReview_reviewInstructor($input: ReviewInstructorInput!) {
    reviewInstructor(input: $input) { id hasReviewed }
  }
`);

export const InstructorLeaveReview = ({ navigation, route }: ScreenProps<"InstructorLeaveReview">) => {
  const { id, rating } = route.params ?? {};
  const [reviewInstructor] = useSendMutation(reviewInstructorMutation);
  if (id == null) return <NotFound />;
  return (
    <LeaveReviewDataLayer
      backup={{ backupParams: { id }, backupRouteName: "InstructorProfile" }}
      initialRating={rating}
      leaveReview={(review) => reviewInstructor({ input: { ...review, id } })}
      navigation={navigation}
      thanks="Thanks for leaving a review! It has been added to this instructor's profile"
    />
  );
};
