import { alert } from "@quorvale/device";
import { useNavigation } from "@react-navigation/native";
import { useDispatch, useSelector } from "react-redux";
import { type RootState, reduxStore } from "../../reduxStore";
import { generateReset } from "../../utilities/navigation";
import { isInstructorOrApplicant } from "../../utilities/people";
import { usePromptOnce } from "./usePromptOnce";

const { switchToConsumerMode, switchToInstructorMode } = reduxStore.user.actions;

/**
 * Returns whether the signed-in user is an instructor or has applied to become one; undefined until the user has loaded. If
 * loading fails, the user doesn't count as an instructor.
 */
const selectIsInstructor = ({ user: { authToken, error, user } }: RootState): boolean | undefined => {
  if (authToken && !user && !error) return undefined;
  return isInstructorOrApplicant(user);
};

/**
 * Asks instructors who have never chosen a mode whether they want to switch to the instructor mode. Returns true until they have
 * answered, and while the app doesn't know yet whether the user is an instructor.
 */
export const useInstructorPrompt = ({ isFocused }: { isFocused: boolean }): boolean => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const isModeUnset = useSelector(({ user }: RootState) => user.appMode === null);
  const isInstructor = useSelector(selectIsInstructor);
  const openInstructorMode = () => {
    dispatch(switchToInstructorMode());
    generateReset({ navigation, routeName: "InstructorDashboard" })();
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
