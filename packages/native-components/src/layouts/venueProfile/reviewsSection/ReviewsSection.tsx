import { useNavigation } from "@react-navigation/native";
import { StyleSheet } from "react-native";
import { Review } from "../../../components/venueReviewItem";
import { generateGoToRoute } from "../../../utilities/navigation";
import { isWeb } from "../../../utilities/platform";
import { Section } from "../section";
import { SectionLink } from "../sectionLink";
import type { ReviewsSectionGym } from "./ReviewsSection.fragments";

const styles = StyleSheet.create({ link: { marginTop: 26 } });

/** What members think of the venue: the average, one review and the way to all of them. */
export const ReviewsSection = ({ id, rating, reviewsFeed }: ReviewsSectionGym) => {
  const navigation = useNavigation();
  const review = reviewsFeed?.reviews?.[0];
  if (!review || rating === null) return null;
  const total = reviewsFeed?.total ?? 0;
  const plural = total > 1 ? "s" : "";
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
