import { useQuery } from "@apollo/client/react";
import { View } from "react-native";
import { ReviewItem } from "../../components/classReviewItem";
import { graphql } from "../../graphql";
import { useRetainedData } from "../../hooks/useRetainedData";
import { useThemeStyles } from "../../hooks/useTheme";
import { useToday } from "../../hooks/useToday";
import type { Navigation } from "../../utilities/navigation";
import { hasReviewContent } from "../../utilities/reviews";
import { getMonthRange } from "../../utilities/times";
import { stylesheets } from "./InstructorDashboard.styles";
import { PREVIEW_COUNT, Section, SectionContent, SectionLink } from "./section";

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

/** Shows this month's reviews of the signed-in instructor's classes. */
export const Reviews = ({ navigation }: { navigation: Navigation }) => {
  const themed = useThemeStyles(stylesheets);
  const timeRange = getMonthRange(useToday());
  const { data, loading } = useQuery(reviewsFeedQuery, {
    // Fetches more reviews than are shown, because empty ones are left out.
    variables: { input: { first: 50, timeRange } },
  });
  const { retained, ...state } = useRetainedData(data?.classReviewsFeed, {
    filters: String(timeRange.start),
    loading,
  });
  return (
    <Section subtitle="This month" title="Reviews">
      <SectionContent hasFailed={state.hasFailed}>
        {retained?.classReviews
          ?.filter(hasReviewContent)
          .slice(0, PREVIEW_COUNT)
          .map((review) => (
            <View key={review.id} style={themed("row")}>
              <ReviewItem {...review} />
            </View>
          ))}
      </SectionContent>
      <SectionLink label="View All Reviews" navigation={navigation} routeName="InstructorReviews" />
    </Section>
  );
};
