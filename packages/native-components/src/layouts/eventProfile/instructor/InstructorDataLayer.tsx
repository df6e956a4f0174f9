import { useQuery } from "@apollo/client/react";
import { useNavigation } from "@react-navigation/native";
import { use } from "react";
import { LeaveReviewModalContext, ROUTING_TYPES } from "../../../context/leaveReviewModal";
import { graphql } from "../../../graphql";
import { useAuthorizedUserId } from "../../../hooks/member";
import { goForward } from "../../../utilities/navigation";
import { Instructor } from "./Instructor";
import type { InstructorInstructor } from "./Instructor.fragments";

export const classQuery = graphql(`
  query ClassStream_classQuery($input: ClassInput!, $skipHasReviewed: Boolean!) {
    class(input: $input) { id hasReviewed @skip(if: $skipHasReviewed) }
  }
`);

type InstructorDataLayerProps = InstructorInstructor & { classId: number; format?: string | null };

export const InstructorDataLayer = ({
  classId,
  format,
  subscribersTotal,
  urlSlug,
  user,
}: InstructorDataLayerProps) => {
  const authorizedUserId = useAuthorizedUserId();
  const navigation = useNavigation();
  const { isReviewable, setPostSurveyRouting, toggleReviewsModal } = use(LeaveReviewModalContext);
  const { data } = useQuery(classQuery, {
    variables: { input: { id: classId }, skipHasReviewed: authorizedUserId == null },
  });
  const hasReviewed = data?.class?.hasReviewed ?? false;

  /** Whoever has watched enough of the class is asked for a review on the way. */
  const onPress = () => {
    const route = "InstructorProfile";
    const params = { urlSlug };
    if (hasReviewed || !isReviewable) {
      goForward({ navigation, params, routeName: route });
      return;
    }
    toggleReviewsModal({ format, id: classId });
    setPostSurveyRouting({ params, route, type: ROUTING_TYPES.route });
  };
  return <Instructor onPress={onPress} subscribersTotal={subscribersTotal} user={user} />;
};
