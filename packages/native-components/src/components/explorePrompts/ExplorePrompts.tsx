import { useIsFocused } from "@react-navigation/native";
import { useInstructorPrompt } from "./useInstructorPrompt";
import { useUpgradePrompt } from "./useUpgradePrompt";

/**
 * Shows alerts on the first screen that offer the instructor mode or an update of the app. Waits if the user has already moved on
 * to another screen. Renders nothing itself.
 */
export const ExplorePrompts = () => {
  const isFocused = useIsFocused();
  const isInstructorPromptPending = useInstructorPrompt({ isFocused });
  // Offer the update only after the first prompt has been answered, because on Android a second alert would close the first.
  useUpgradePrompt({ isFocused: isFocused && !isInstructorPromptPending });
  return null;
};
