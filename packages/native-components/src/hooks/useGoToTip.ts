import { useNavigation, useRoute } from "@react-navigation/native";
import { generateGoToRoute, getReturnParams } from "../utilities/navigation";
import { getSlugIfTippable } from "../utilities/people";
import { useLoginGate } from "./useLoginGate";

/**
 * Returns a function that opens the screen for tipping an instructor, or null if the instructor can't be
 * tipped. After the tip, the user returns to the current screen.
 */
export const useGoToTip = (instructor: Parameters<typeof getSlugIfTippable>[0]) => {
  const navigation = useNavigation();
  const requireLogin = useLoginGate();
  const route = useRoute();
  const urlSlug = getSlugIfTippable(instructor);
  if (!urlSlug) return null;
  const params = { ...getReturnParams(route), urlSlug };
  const goToTip = generateGoToRoute({ navigation, params, routeName: "InstructorTip" });
  return () => requireLogin(goToTip);
};
