import { useQuery } from "@apollo/client/react";
import { View } from "react-native";
import { ReviewItem } from "../../components/classReviewItem";
import { graphql } from "../../graphql";
import { useLastAnswer } from "../../hooks/useLastAnswer";
import { useThemeStyles } from "../../hooks/useTheme";
import { useToday } from "../../hooks/useToday";
import type { Navigation } from "../../utilities/navigation";
import { getSaysAnything } from "../../utilities/reviews";
import { getMonth } from "../../utilities/times";
import { stylesheets } from "./InstructorDashboard.styles";
import { Section, SectionAnswer, SectionLink, SHOWN } from "./section";

export const reviewsFeedQuery = graphql(
  `
  query InstructorDashboard_Reviews_classReviewsFeed($input: ClassReviewsFeedInput!) {
    classReviewsFeed(input: $input) {
      classReviews { id ...ClassReviewItem }
      total
    }
  }
`,
  [ReviewItem.fragments.classReview],
);

/** What members thought of the signed-in instructor's classes this month. */
export const Reviews = ({ navigation }: { navigation: Navigation }) => {
  const themed = useThemeStyles(stylesheets);
  const timeRange = getMonth(useToday());
  const { data, loading } = useQuery(reviewsFeedQuery, {
    // Many of them may be empty.
    variables: { input: { first: 50, timeRange } },
  });
  const { answer, ...state } = useLastAnswer(data?.classReviewsFeed, {
    filters: String(timeRange.start),
    loading,
  });
  return (
    <Section subtitle="This month" title="Reviews">
      <SectionAnswer hasFailed={state.hasFailed}>
        {answer?.classReviews
          ?.filter(getSaysAnything)
          .slice(0, SHOWN)
          .map((review) => (
            <View key={review.id} style={themed("row")}>
              <ReviewItem {...review} />
            </View>
          ))}
      </SectionAnswer>
      <SectionLink label="View All Reviews" navigation={navigation} routeName="InstructorReviews" />
    </Section>
  );
};
