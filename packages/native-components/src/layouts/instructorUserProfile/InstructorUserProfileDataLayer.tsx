import { skipToken, useQuery } from "@apollo/client/react";
import { useState } from "react";
import { NotFound } from "../../components/notFound";
import { isMissing } from "../../graphql";
import { useAuthorizedUserId } from "../../hooks/member";
import { useLastAnswer } from "../../hooks/useLastAnswer";
import type { ScreenProps } from "../../routes";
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
  const tips = useQuery(tipsFeedQuery, { variables });
  const reviews = useQuery(classReviewsFeedQuery, { variables });
  const user = useLastAnswer(profile.data?.user, { loading: profile.loading });
  const lists = {
    reviews: useLastAnswer(reviews.data?.classReviewsFeed?.classReviews, { loading: reviews.loading }),
    tips: useLastAnswer(tips.data?.tipsFeed?.tips, { loading: tips.loading }),
  };
  if (user.hasFailed && isMissing(profile.error)) return <NotFound />;
  return (
    <InstructorUserProfile
      {...lists}
      id={id}
      navigation={navigation}
      setTabIndex={setTabIndex}
      tabIndex={tabIndex}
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
