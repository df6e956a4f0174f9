import { useIsFocused } from "@react-navigation/native";
import { useInstructorPrompt } from "./useInstructorPrompt";
import { useUpgradePrompt } from "./useUpgradePrompt";

/** What people are asked on the first screen. It draws nothing, and asks nobody who has gone on meanwhile. */
export const ExplorePrompts = () => {
  const isFocused = useIsFocused();
  useInstructorPrompt({ isFocused });
  useUpgradePrompt({ isFocused });
  return null;
};
