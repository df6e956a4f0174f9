/*
 * Holds the three queries behind the profile: one for the member and one for each tab. They are
 * separate so that each can load and fail by itself.
 */
import { ClassReviewDetailItem } from "../../components/classReviewDetailItem";
import { TipDetailItem } from "../../components/tipDetailItem";
import { graphql, type ResultOf } from "../../graphql";
import { fragments } from "./InstructorUserProfile.fragments";

export const userProfileQuery = graphql(
  `
  query UserProfile_userQuery($input: UserInput!, $instructorId: Int!) {
    user(input: $input) { id ...UserProfileStats ...UserProfileTop }
  }
`,
  [fragments.stats, fragments.top],
);

/**
 * The feed is not limited to one instructor, so `instructor { id }` is selected to filter the tips
 * afterwards.
 */
export const tipsFeedQuery = graphql(
  `
  query tipsFeed($input: TipsFeedInput!) {
    tipsFeed(input: $input) { tips { id instructor { id } ...TipDetailItem } total }
  }
`,
  [TipDetailItem.fragments.tip],
);

/**
 * `class { id instructor2 { id } }` serves the same purpose for reviews. Without it every review
 * would be filtered out.
 */
export const classReviewsFeedQuery = graphql(
  `
  query classReviewsFeed($input: ClassReviewsFeedInput!) {
    classReviewsFeed(input: $input) {
      classReviews { id class { id instructor2 { id } } ...ClassReviewDetailItem }
      total
    }
  }
`,
  [ClassReviewDetailItem.fragments.classReview],
);

/**
 * Strips null and undefined from both the feed and its list, which leaves the plain array type of
 * the rows.
 */
type Rows<Feed, Key extends keyof NonNullable<Feed>> = NonNullable<NonNullable<Feed>[Key]>;
export type Tips = Rows<ResultOf<typeof tipsFeedQuery>["tipsFeed"], "tips">;
export type Reviews = Rows<ResultOf<typeof classReviewsFeedQuery>["classReviewsFeed"], "classReviews">;
