/*
 * Gives a preview of a venue's reviews: a heading with the rating and the total, the first review
 * of the feed, and a link to the rest. The first review is spread into the review component, which
 * declares the fields it needs in its own fragment.
 */
import { useNavigation } from "@react-navigation/native";
import { StyleSheet } from "react-native";
import { Review } from "../../components/venueReviewItem";
import { graphql, type ResultOf } from "../../graphql";
import { generateGoToRoute } from "../../utilities/navigation";
import { isWeb } from "../../utilities/platform";
import { Section } from "./Section";
import { SectionLink } from "./SectionLink";

/**
 * A fragment can't declare variables, so each operation that spreads this one has to declare
 * `$reviewsInput` itself, as the page query does.
 */
const fragments = {
  gym: graphql(
    `
      fragment ReviewsSection on Gym2 {
        id
        rating
        reviewsFeed(input: $reviewsInput) { reviews { ...Review } total }
      }
    `,
    [Review.fragments.gymReview],
  ),
};

type ReviewsSectionGym = ResultOf<typeof fragments.gym>;

const styles = StyleSheet.create({ link: { marginTop: 26 } });

/** The venue's average rating, one of its reviews, and a link to all of them. */
const ReviewsSectionView = ({ id, rating, reviewsFeed }: ReviewsSectionGym) => {
  const navigation = useNavigation();
  const review = reviewsFeed?.reviews?.[0];
  // Both a review and a rating are required, otherwise the section is left out. The comparison
  // with null lets a rating of 0 through.
  if (!review || rating === null) return null;
  // A missing total counts as 0, which also keeps the link hidden.
  const total = reviewsFeed?.total ?? 0;
  const plural = total > 1 ? "s" : "";
  // With a total of 1, the only review is already on display, so there is no link. From 2 on it
  // appears, for example as "View 2 Reviews", except in browsers.
  return (
    <Section title={`${rating} Star${plural} (${total} Review${plural})`}>
      <Review {...review} />
      {!isWeb && total > 1 && (
        <SectionLink
          onPress={generateGoToRoute({ navigation, params: { id }, routeName: "VenueReviews" })}
          style={styles.link}
          text={`View ${total} Reviews`}
        />
      )}
    </Section>
  );
};

export const ReviewsSection = Object.assign(ReviewsSectionView, { fragments });
