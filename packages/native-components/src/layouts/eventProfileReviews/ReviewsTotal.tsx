import { View } from "react-native";
import { ReviewStars } from "../../components/reviewStars";
import { Text } from "../../components/text";
import { TextButton } from "../../components/textButton";
import { stylesheets } from "./EventProfileReviews.styles";

type ReviewsTotalProps = {
  hasReviewed: boolean;
  onPressReview: () => void;
  /** The average rating in all reviews. */
  rating: number;
  /** Null or undefined until loaded. */
  reviewsTotal?: number | null;
};

const { total, totalRating, totalTexts } = stylesheets.main;

/** Shows the average rating and the number of reviews, with a button for the user's own review. */
export const ReviewsTotal = ({ hasReviewed, onPressReview, rating, reviewsTotal }: ReviewsTotalProps) => (
  <View style={total}>
    <View style={totalTexts}>
      {reviewsTotal === 0 && <Text size="subtitle1">No reviews yet</Text>}
      {!!reviewsTotal && (
        <>
          <View style={totalRating}>
            <Text size="subtitle1">{`${rating} stars`}</Text>
            <ReviewStars rating={rating} size={12} />
          </View>
          <Text size="body1">{`${reviewsTotal} reviews`}</Text>
        </>
      )}
    </View>
    <TextButton color="BLUE" onPress={onPressReview}>
      {hasReviewed ? "Edit your review" : "Write a review"}
    </TextButton>
  </View>
);
