import { skipToken, useQuery } from "@apollo/client/react";
import { useState } from "react";
import { NotFound } from "../../components/notFound";
import { isMissing } from "../../graphql";
import { useAuthorizedUserId } from "../../hooks/member";
import { useLastAnswer } from "../../hooks/useLastAnswer";
import type { ScreenProps } from "../../routes";
import { getSaysAnything } from "../../utilities/reviews";
import { InstructorUserProfile, type TabIndex } from "./InstructorUserProfile";
import { classReviewsFeedQuery, tipsFeedQuery, userProfileQuery } from "./InstructorUserProfile.operations";

const MOST_ROWS = 250;

const MemberProfile = ({ id, navigation }: Pick<ScreenProps, "navigation"> & { id: number }) => {
  const [tabIndex, setTabIndex] = useState<TabIndex>("TIPS");
  const instructorId = useAuthorizedUserId();
  const profile = useQuery(
    userProfileQuery,
    instructorId == null ? skipToken : { variables: { input: { id }, instructorId } },
  );
  const variables = { input: { first: MOST_ROWS, userId: id } };
  const tipsResult = useQuery(tipsFeedQuery, { variables });
  const reviewsResult = useQuery(classReviewsFeedQuery, { variables });
  const user = useLastAnswer(profile.data?.user, profile);
  const tips = useLastAnswer(tipsResult.data?.tipsFeed?.tips, tipsResult);
  const reviews = useLastAnswer(reviewsResult.data?.classReviewsFeed?.classReviews, reviewsResult);
  if (user.hasFailed && isMissing(profile.error)) return <NotFound />;
  return (
    <InstructorUserProfile
      id={id}
      navigation={navigation}
      // Of a member the API lists also what other instructors got.
      reviews={{
        ...reviews,
        answer: reviews.answer?.filter(
          (review) => review.class?.instructor2?.id === instructorId && getSaysAnything(review),
        ),
      }}
      setTabIndex={setTabIndex}
      tabIndex={tabIndex}
      tips={{ ...tips, answer: tips.answer?.filter(({ instructor }) => instructor?.id === instructorId) }}
      user={user}
    />
  );
};

/** A member as the signed-in instructor sees them. */
export const InstructorUserProfileDataLayer = ({
  navigation,
  route,
}: ScreenProps<"InstructorUserProfile">) => {
  const id = route.params?.id;
  return id == null ? <NotFound /> : <MemberProfile id={id} navigation={navigation} />;
};
