import { alert } from "@quorvale/device";
import { useNavigation } from "@react-navigation/native";
import { useDispatch, useSelector } from "react-redux";
import { type RootState, reduxStore } from "../../reduxStore";
import { generateReset } from "../../utilities/navigation";
import { useQuestion } from "./useQuestion";

const { switchToConsumerMode, switchToInstructorMode } = reduxStore.user.actions;

/** Offers the instructor mode to those who teach and have never chosen a mode. Answers whether they still have to. */
export const useInstructorPrompt = ({ isFocused }: { isFocused: boolean }): boolean => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const isUndecided = useSelector(({ user: { appMode, user } }: RootState) => {
    const isInstructor = user?.instructor?.isApproved || user?.instructor?.isReadyForReview;
    return Boolean(isInstructor) && appMode === null;
  });
  const switchMode = () => {
    dispatch(switchToInstructorMode());
    generateReset({ navigation, routeName: "InstructorDashboard" })();
  };
  useQuestion(isFocused && isUndecided, () =>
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
  return isUndecided;
};
