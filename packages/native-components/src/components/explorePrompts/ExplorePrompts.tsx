import { useIsFocused } from "@react-navigation/native";
import { useInstructorPrompt } from "./useInstructorPrompt";
import { useUpgradePrompt } from "./useUpgradePrompt";

/**
 * Shows the alerts that prompt the user on the first screen, unless the user has already moved on to another one. Renders nothing
 * itself.
 */
export const ExplorePrompts = () => {
  const isFocused = useIsFocused();
  const isInstructorPromptPending = useInstructorPrompt({ isFocused });
  // On Android, a second alert would close the first.
  useUpgradePrompt({ isFocused: isFocused && !isInstructorPromptPending });
  return null;
};
