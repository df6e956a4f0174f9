import { useIsFocused } from "@react-navigation/native";
import { useInstructorPrompt } from "./useInstructorPrompt";
import { useUpgradePrompt } from "./useUpgradePrompt";

/** What people are asked on the first screen. It draws nothing, and asks nobody who has gone on meanwhile. */
export const ExplorePrompts = () => {
  const isFocused = useIsFocused();
  const isInstructorPromptPending = useInstructorPrompt({ isFocused });
  // On Android the second question would close the first.
  useUpgradePrompt({ isFocused: isFocused && !isInstructorPromptPending });
  return null;
};
