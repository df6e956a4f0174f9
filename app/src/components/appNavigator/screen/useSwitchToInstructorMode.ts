import { MODES, type RootState, reduxStore } from "@quorvale/native-components/src/reduxStore";
import type { RouteName } from "@quorvale/native-components/src/routes";
import { isInstructorOrApplicant } from "@quorvale/native-components/src/utilities/people";
import { useFocusEffect } from "@react-navigation/native";
import { useSelector, useStore } from "react-redux";

/** The instructors' own main screens. The other tabs of theirs lead to screens that members have, too. */
const INSTRUCTOR_SCREENS: readonly RouteName[] = [
  "InstructorClasses",
  "InstructorDashboard",
  "InstructorMyVideos",
  "InstructorSchedule",
];

/**
 * Whoever teaches and comes to one of these screens is in instructor mode, whichever way led there. Only coming counts: the
 * screen is still open below the settings while the mode is changed there.
 */
export const useSwitchToInstructorMode = (routeName: RouteName): void => {
  const store = useStore<RootState>();
  // The record may come later than the screen.
  const isInstructor = useSelector(({ user }: RootState) => isInstructorOrApplicant(user.user));
  useFocusEffect(() => {
    const isInstructorMode = store.getState().user.appMode === MODES.instructor;
    if (isInstructor && !isInstructorMode && INSTRUCTOR_SCREENS.includes(routeName)) {
      store.dispatch(reduxStore.user.actions.switchToInstructorMode());
    }
  });
};
