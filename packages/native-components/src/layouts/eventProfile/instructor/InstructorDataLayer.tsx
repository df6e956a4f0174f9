/*
 * Connects the instructor row to navigation. A press doesn't open the profile directly: it goes
 * through `leave`, which gets the handler that would open the profile and a description of the
 * same destination.
 */
import { useNavigation } from "@react-navigation/native";
import { ROUTING_TYPES } from "../../../context/leaveReviewModal";
import { useReviewPromptOnLeave } from "../../../hooks/useReviewPromptOnLeave";
import { generateGoToRoute } from "../../../utilities/navigation";
import { Instructor } from "./Instructor";
import type { InstructorInstructor } from "./Instructor.fragments";

type InstructorDataLayerProps = InstructorInstructor & { classId: number; format?: string | null };

export const InstructorDataLayer = ({
  classId,
  format,
  subscribersTotal,
  urlSlug,
  user,
}: InstructorDataLayerProps) => {
  const navigation = useNavigation();
  const { leave } = useReviewPromptOnLeave({ format, id: classId });
  const route = "InstructorProfile";
  const params = { urlSlug };
  // Built from the same `route` and `params` that `leave` gets below, so both always name the same
  // profile.
  const goToProfile = generateGoToRoute({ navigation, params, routeName: route });
  return (
    <Instructor
      onPress={() => leave(goToProfile, { params, route, type: ROUTING_TYPES.route })}
      subscribersTotal={subscribersTotal}
      user={user}
    />
  );
};
