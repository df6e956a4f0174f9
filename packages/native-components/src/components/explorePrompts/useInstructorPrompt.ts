import { alert } from "@quorvale/device";
import { useNavigation } from "@react-navigation/native";
import { useDispatch, useSelector } from "react-redux";
import { type RootState, reduxStore } from "../../reduxStore";
import { generateReset } from "../../utilities/navigation";
import { isInstructorOrApplicant } from "../../utilities/people";
import { usePromptOnce } from "./usePromptOnce";

const { switchToConsumerMode, switchToInstructorMode } = reduxStore.user.actions;

/** Undefined until the record of whoever is signed in has come. Where it can't be had, nobody is taken for an instructor. */
const selectIsInstructor = ({ user: { authToken, error, user } }: RootState): boolean | undefined => {
  if (authToken && !user && !error) return undefined;
  return isInstructorOrApplicant(user);
};

/**
 * Offers the instructor mode to those who teach and have never chosen a mode. Answers whether they still have to, or may have
 * to as long as nobody knows whether they teach.
 */
export const useInstructorPrompt = ({ isFocused }: { isFocused: boolean }): boolean => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const isModeUnset = useSelector(({ user }: RootState) => user.appMode === null);
  const isInstructor = useSelector(selectIsInstructor);
  const switchMode = () => {
    dispatch(switchToInstructorMode());
    generateReset({ navigation, routeName: "InstructorDashboard" })();
  };
  usePromptOnce(isFocused && isModeUnset && isInstructor === true, () =>
    alert(
      "Go to Instructor Mode?",
      "Looks like you are registered as an instructor, would you like to switch to Instructor Mode?",
      [
        { text: "Yes, Switch", onPress: switchMode },
        { text: "No Thanks", style: "cancel", onPress: () => dispatch(switchToConsumerMode()) },
      ],
      { cancelable: false },
    ),
  );
  return isModeUnset && isInstructor !== false;
};
