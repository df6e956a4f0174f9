import { MODES, type RootState, reduxStore } from "@quorvale/native-components/src/reduxStore";
import type { RouteName } from "@quorvale/native-components/src/routes";
import { isInstructorOrApplicant } from "@quorvale/native-components/src/utilities/people";
import { useFocusEffect } from "@react-navigation/native";
import { useSelector, useStore } from "react-redux";

/** The main screens that exist only in instructor mode. The other tabs of this mode lead to screens that members use, too. */
const INSTRUCTOR_SCREENS: readonly RouteName[] = [
  "InstructorClasses",
  "InstructorDashboard",
  "InstructorMyVideos",
  "InstructorSchedule",
];

/**
 * Switches instructors to instructor mode when they arrive at one of the screens above, no matter how they got there. Screens
 * without the focus are ignored, because such a screen may be open below the settings, where the user can switch to the other
 * mode.
 */
export const useSwitchToInstructorMode = (routeName: RouteName): void => {
  const store = useStore<RootState>();
  // This may change from false to true, because the user's data can load after the screen has opened.
  const isInstructor = useSelector(({ user }: RootState) => isInstructorOrApplicant(user.user));
  useFocusEffect(() => {
    const isInstructorMode = store.getState().user.appMode === MODES.instructor;
    if (isInstructor && !isInstructorMode && INSTRUCTOR_SCREENS.includes(routeName)) {
      store.dispatch(reduxStore.user.actions.switchToInstructorMode());
    }
  });
};
