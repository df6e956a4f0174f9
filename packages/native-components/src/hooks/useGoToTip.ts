import { useNavigation, useRoute } from "@react-navigation/native";
import { getReturnParams, goForward } from "../utilities/navigation";
import { getSlugIfTippable } from "../utilities/people";
import { useLoginGate } from "./useLoginGate";

/** Leads to the tip for an instructor and back. Null for one who can't be tipped. */
export const useGoToTip = (instructor: Parameters<typeof getSlugIfTippable>[0]) => {
  const navigation = useNavigation();
  const requireLogin = useLoginGate();
  const route = useRoute();
  const urlSlug = getSlugIfTippable(instructor);
  if (!urlSlug) return null;
  const params = { ...getReturnParams(route), urlSlug };
  return () => requireLogin(() => goForward({ navigation, params, routeName: "InstructorTip" }));
};
