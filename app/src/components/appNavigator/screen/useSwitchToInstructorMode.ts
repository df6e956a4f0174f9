import { MODES, type RootState, reduxStore } from "@quorvale/native-components/src/reduxStore";
import type { RouteName } from "@quorvale/native-components/src/routes";
import { isInstructorOrApplicant } from "@quorvale/native-components/src/utilities/people";
import { useFocusEffect } from "@react-navigation/native";
import { useSelector, useStore } from "react-redux";

/** The main screens that exist only in instructor mode. Members also use the other main screens. */
const INSTRUCTOR_SCREENS: readonly RouteName[] = [
  "InstructorClasses",
  "InstructorDashboard",
  "InstructorMyVideos",
  "InstructorSchedule",
];

/**
 * Switches to instructor mode when an instructor opens one of the screens above. Screens without focus don't
 * count: one of them may be open below the settings, where the user has just switched to member mode.
 */
export const useSwitchToInstructorMode = (routeName: RouteName): void => {
  const store = useStore<RootState>();
  // This may become true later, because the user's data can load after the screen has opened.
  const isInstructor = useSelector(({ user }: RootState) => isInstructorOrApplicant(user.user));
  useFocusEffect(() => {
    const isInstructorMode = store.getState().user.appMode === MODES.instructor;
    if (isInstructor && !isInstructorMode && INSTRUCTOR_SCREENS.includes(routeName)) {
      store.dispatch(reduxStore.user.actions.switchToInstructorMode());
    }
  });
};
