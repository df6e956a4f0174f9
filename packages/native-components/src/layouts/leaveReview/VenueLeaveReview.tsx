import { NotFound } from "../../components/notFound";
import { graphql, useSendMutation } from "../../graphql";
import type { ScreenProps } from "../../routes";
import { LeaveReviewDataLayer } from "./LeaveReviewDataLayer";

const reviewGymMutation = graphql(`
  mutation VenueLeaveReview_reviewGym($input: ReviewGymInput!) {
    reviewGym(input: $input) { id hasReviewed reviews { id } }
  }
`);

export const VenueLeaveReview = ({ navigation, route }: ScreenProps<"VenueLeaveReview">) => {
  const { id, rating } = route.params ?? {};
  const [reviewGym] = useSendMutation(reviewGymMutation, { refetchQueries: ["VenueProfile_Gym"] });
  if (id == null) return <NotFound />;
  return (
    <LeaveReviewDataLayer
      backup={{ backupParams: { gymId: id }, backupRouteName: "VenueProfile" }}
      initialRating={rating}
      leaveReview={(review) => reviewGym({ input: { ...review, id } })}
      navigation={navigation}
      thanks="Thanks for leaving a review! It has been added to this business profile"
    />
  );
};
