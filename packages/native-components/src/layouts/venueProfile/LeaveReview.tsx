/*
 * Puts a question and a row of stars on the venue page and hands the chosen rating over to the
 * review form. Nothing is stored here: the venue id and the rating travel as route parameters, and
 * `hasReviewed` from the query decides whether the section appears.
 */
import { useNavigation } from "@react-navigation/native";
import { StyleSheet } from "react-native";
import { ReviewStars } from "../../components/reviewStars";
import { Text } from "../../components/text";
import { graphql, type ResultOf } from "../../graphql";
import { goForward, registerLink } from "../../utilities/navigation";
import { isWeb, SCREEN_PADDING } from "../../utilities/platform";
import { Section } from "./Section";

const fragments = { gym: graphql(`fragment LeaveReview on Gym2 { id hasReviewed }`) };

type LeaveReviewGym = ResultOf<typeof fragments.gym>;

/**
 * Serves as the visible text and as the label of the stars, so both stay the same.
 */
const QUESTION = "Been here before? Give it a rating";

/**
 * A section without a title gets no padding from the frame, so it is set here. The specific bottom
 * value wins over the general one.
 */
const styles = StyleSheet.create({
  question: { marginBottom: 20, textAlign: "center" },
  section: { padding: SCREEN_PADDING, paddingBottom: 26 },
});

/**
 * Asks members who haven't reviewed the venue for a rating. A press on a star opens the review form with that
 * rating.
 */
const LeaveReviewView = ({ hasReviewed, id }: LeaveReviewGym) => {
  const navigation = useNavigation();
  // Browsers never show the question. The check comes after the navigation hook, because hooks
  // must run in every render.
  if (isWeb || hasReviewed) return null;
  // Runs during rendering, and only if the stars are going to be shown.
  registerLink("VenueLeaveReview");
  return (
    <Section style={styles.section}>
      <Text style={styles.question}>{QUESTION}</Text>
      <ReviewStars
        aria-label={QUESTION}
        isFilled
        onPress={(rating) => goForward({ navigation, params: { id, rating }, routeName: "VenueLeaveReview" })}
        size={32}
      />
    </Section>
  );
};

export const LeaveReview = Object.assign(LeaveReviewView, { fragments });
