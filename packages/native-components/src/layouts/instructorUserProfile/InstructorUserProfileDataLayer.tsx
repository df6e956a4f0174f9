/*
 * Loads a member's profile and feeds, and narrows the feeds to what concerns the signed-in
 * instructor. The outer component checks the route's id first; the inner one then runs the three
 * queries, which don't wait for each other.
 */
import { skipToken, useQuery } from "@apollo/client/react";
import { useState } from "react";
import { NotFound } from "../../components/notFound";
import { isConfirmedMissing } from "../../graphql";
import { useAuthorizedUserId } from "../../hooks/member";
import { useRetainedData } from "../../hooks/useRetainedData";
import type { ScreenProps } from "../../routes";
import { hasReviewContent } from "../../utilities/reviews";
import { InstructorUserProfile, type TabIndex } from "./InstructorUserProfile";
import { classReviewsFeedQuery, tipsFeedQuery, userProfileQuery } from "./InstructorUserProfile.operations";

/**
 * The feeds are requested once, without further pages, and filtered afterwards. If 40 of 250
 * returned reviews are for this instructor and have content, 40 are shown.
 */
const MAX_ROWS = 250;

const MemberProfile = ({ id, navigation }: Pick<ScreenProps, "navigation"> & { id: number }) => {
  const [tabIndex, setTabIndex] = useState<TabIndex>("TIPS");
  // The signed-in user is the instructor here, while `id` is the member who is looked at.
  const instructorId = useAuthorizedUserId();
  // The query requires `$instructorId`, so it waits until the signed-in user is known.
  const profileResult = useQuery(
    userProfileQuery,
    instructorId == null ? skipToken : { variables: { input: { id }, instructorId } },
  );
  const variables = { input: { first: MAX_ROWS, userId: id } };
  const tipsResult = useQuery(tipsFeedQuery, { variables });
  const reviewsResult = useQuery(classReviewsFeedQuery, { variables });
  const user = useRetainedData(profileResult.data?.user, profileResult);
  const tips = useRetainedData(tipsResult.data?.tipsFeed?.tips, tipsResult);
  const reviews = useRetainedData(reviewsResult.data?.classReviewsFeed?.classReviews, reviewsResult);
  // Only a confirmed absence gives this page. Other failures reach the profile through
  // `user.hasFailed`.
  if (user.hasFailed && isConfirmedMissing(profileResult.error)) return <NotFound />;
  // `?.filter` leaves `retained` undefined when there is no data yet, so loading isn't mistaken
  // for an empty list.
  return (
    <InstructorUserProfile
      id={id}
      navigation={navigation}
      // Leaves out reviews of other instructors and tips to them, which the API also returns.
      reviews={{
        ...reviews,
        retained: reviews.retained?.filter(
          (review) => review.class?.instructor2?.id === instructorId && hasReviewContent(review),
        ),
      }}
      setTabIndex={setTabIndex}
      tabIndex={tabIndex}
      tips={{ ...tips, retained: tips.retained?.filter(({ instructor }) => instructor?.id === instructorId) }}
      user={user}
    />
  );
};

/** A member's profile as the signed-in instructor sees it. */
export const InstructorUserProfileDataLayer = ({
  navigation,
  route,
}: ScreenProps<"InstructorUserProfile">) => {
  // `MemberProfile` is a component of its own so that its hooks run only with a real id.
  const id = route.params?.id;
  return id == null ? <NotFound /> : <MemberProfile id={id} navigation={navigation} />;
};
