import { useQuery } from "@apollo/client/react";
import { ReviewItem } from "../../components/classReviewItem";
import { MonthlyList, useMonthInput } from "../../components/monthlyList";
import { generateFetchMore, graphql } from "../../graphql";
import { useLastAnswer } from "../../hooks/useLastAnswer";
import type { ScreenProps } from "../../routes";

export const classReviewsFeedQuery = graphql(
  `
  query InstructorReviews_classReviewsFeed($input: ClassReviewsFeedInput!) {
    classReviewsFeed(input: $input) {
      classReviews { id ...ClassReviewItem }
      total
    }
  }
`,
  [ReviewItem.fragments.classReview],
);

/** What members thought of the signed-in instructor's classes in one month. */
export const InstructorReviewsDataLayer = ({ navigation }: ScreenProps<"InstructorReviews">) => {
  const variables = useMonthInput();
  const { data, fetchMore, loading } = useQuery(classReviewsFeedQuery, { variables: { input: variables } });
  const { answer, ...state } = useLastAnswer(data?.classReviewsFeed, {
    filters: String(variables.timeRange.start),
    loading,
  });
  const classReviews = answer?.classReviews ?? [];
  const hasMore = classReviews.length < (answer?.total ?? 0);
  return (
    <MonthlyList
      {...state}
      data={classReviews}
      emptyText="No reviews in selected month"
      hasMore={hasMore}
      navigation={navigation}
      onFetchMore={generateFetchMore({
        array: classReviews,
        fetchMore,
        hasMore,
        isLoading: loading,
        variables,
      })}
      renderItem={({ item }) => <ReviewItem {...item} />}
      title="Reviews"
    />
  );
};
