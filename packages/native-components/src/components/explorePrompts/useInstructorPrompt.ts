import { alert } from "@quorvale/device";
import { useNavigation } from "@react-navigation/native";
import { useDispatch, useSelector } from "react-redux";
import { graphql } from "../../graphql";
import { useMemberQuery } from "../../hooks/member";
import { type RootState, reduxStore } from "../../reduxStore";
import { generateReset } from "../../utilities/navigation";
import { useQuestion } from "./useQuestion";

const { switchToConsumerMode, switchToInstructorMode } = reduxStore.user.actions;

const userQuery = graphql(`
  query Home_InstructorPrompt_userQuery($input: UserInput!) {
    user(input: $input) { id instructor { id isApproved isReadyForReview } }
  }
`);

/**
 * Offers the instructor mode to those who teach and have never chosen a mode. Answers whether they still have to, or may have
 * to as long as nobody knows whether they teach.
 */
export const useInstructorPrompt = ({ isFocused }: { isFocused: boolean }): boolean => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const isUndecided = useSelector(({ user }: RootState) => user.appMode === null);
  const { data, loading } = useMemberQuery(userQuery, { fetchPolicy: "cache-first" });
  const instructor = data?.user?.instructor;
  const isInstructor = Boolean(instructor?.isApproved || instructor?.isReadyForReview);
  const switchMode = () => {
    dispatch(switchToInstructorMode());
    generateReset({ navigation, routeName: "InstructorDashboard" })();
  };
  useQuestion(isFocused && isUndecided && isInstructor, () =>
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
  return isUndecided && (isInstructor || (loading && !data));
};
