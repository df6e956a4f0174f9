import { alert } from "@quorvale/device";
import { useNavigation } from "@react-navigation/native";
import { useDispatch, useSelector } from "react-redux";
import { type RootState, reduxStore } from "../../reduxStore";
import { resetTo } from "../../utilities/navigation";
import { isInstructorOrApplicant } from "../../utilities/people";
import { usePromptOnce } from "./usePromptOnce";

const { switchToConsumerMode, switchToInstructorMode } = reduxStore.user.actions;

/**
 * Returns whether the user is an instructor or has applied to become one. Undefined while the user's data is
 * loading, and false if loading fails.
 */
const selectIsInstructor = ({ user: { authToken, error, user } }: RootState): boolean | undefined => {
  if (authToken && !user && !error) return undefined;
  return isInstructorOrApplicant(user);
};

/**
 * Asks instructors who have never chosen a mode whether to switch to the instructor mode. Returns true while
 * this prompt is open or may still open.
 */
export const useInstructorPrompt = ({ isFocused }: { isFocused: boolean }): boolean => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const isModeUnset = useSelector(({ user }: RootState) => user.appMode === null);
  const isInstructor = useSelector(selectIsInstructor);
  const openInstructorMode = () => {
    dispatch(switchToInstructorMode());
    resetTo({ navigation, routeName: "InstructorDashboard" });
  };
  usePromptOnce(isFocused && isModeUnset && isInstructor === true, () =>
    alert(
      "Go to Instructor Mode?",
      "Looks like you are registered as an instructor, would you like to switch to Instructor Mode?",
      [
        { text: "Yes, Switch", onPress: openInstructorMode },
        { text: "No Thanks", style: "cancel", onPress: () => dispatch(switchToConsumerMode()) },
      ],
      { cancelable: false },
    ),
  );
  return isModeUnset && isInstructor !== false;
};
