import { NotFound } from "../../components/notFound";
import { graphql, useSendMutation, useServerQuery, type VariablesOf } from "../../graphql";
import { useAuthorizedUserId } from "../../hooks/member";
import type { ScreenProps } from "../../routes";
import { isSameText } from "../../utilities/texts";
import { createChangeCheck, useSendOnce } from "../../utilities/unconfirmedRequests";
import { LeaveReviewDataLayer } from "./LeaveReviewDataLayer";

const reviewGymMutation = graphql(`
  mutation VenueLeaveReview_reviewGym($input: ReviewGymInput!) {
    reviewGym(input: $input) { id hasReviewed reviews { id } }
  }
`);

/** Loads the venue's reviews. If the response to a new review was lost, they show whether it was saved. */
const reviewsQuery = graphql(`
  query VenueLeaveReview_gym($id: Int!) {
    gym(id: $id) { id reviews { id comment rating user { id } } }
  }
`);

export const VenueLeaveReview = ({ navigation, route }: ScreenProps<"VenueLeaveReview">) => {
  const { id, rating } = route.params ?? {};
  const authorizedUserId = useAuthorizedUserId();
  const queryServer = useServerQuery();
  const [reviewGym] = useSendMutation(reviewGymMutation, { refetchQueries: ["VenueProfile_Gym"] });
  const leaveReview = useSendOnce({
    outcomeCheck: createChangeCheck(
      async (sentReview: VariablesOf<typeof reviewGymMutation>["input"]) =>
        (await queryServer(reviewsQuery, { id: sentReview.id }))?.gym?.reviews,
      (reviews, sentReview) =>
        reviews.some(
          (review) =>
            review.user?.id === authorizedUserId &&
            review.rating === sentReview.rating &&
            isSameText(review.comment, sentReview.comment),
        ),
    ),
    key: `VenueReview:${id}`,
    send: (input) => reviewGym({ input }),
  });
  if (id == null) return <NotFound />;
  return (
    <LeaveReviewDataLayer
      backupRoute={{ backupParams: { gymId: id }, backupRouteName: "VenueProfile" }}
      initialRating={rating}
      leaveReview={(review) => leaveReview({ ...review, id })}
      navigation={navigation}
      successMessage="Thanks for leaving a review! It has been added to this business profile"
    />
  );
};
