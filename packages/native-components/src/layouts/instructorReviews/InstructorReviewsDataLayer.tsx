import { ReviewItem } from "../../components/classReviewItem";
import { MonthlyList, useSelectedMonthInput } from "../../components/monthlyList";
import { graphql } from "../../graphql";
import { usePagedFeed } from "../../hooks/usePagedFeed";
import { omitEmptyReviews } from "../../utilities/reviews";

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

/** The reviews of the signed-in instructor's classes in the selected month. */
export const InstructorReviewsDataLayer = () => {
  const input = useSelectedMonthInput();
  const feed = usePagedFeed(classReviewsFeedQuery, {
    filters: String(input.timeRange.start),
    getFeed: ({ classReviewsFeed }) => classReviewsFeed,
    getRows: ({ classReviews }) => classReviews,
    variables: { input },
  });
  return (
    <MonthlyList
      {...omitEmptyReviews(feed)}
      emptyText="No reviews in selected month"
      renderItem={({ item }) => <ReviewItem {...item} />}
      title="Reviews"
    />
  );
};
