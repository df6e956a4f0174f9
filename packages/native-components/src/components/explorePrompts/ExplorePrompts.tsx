import { useIsFocused } from "@react-navigation/native";
import { useInstructorPrompt } from "./useInstructorPrompt";
import { useUpgradePrompt } from "./useUpgradePrompt";

/**
 * Shows alerts that offer the instructor mode or an update of the app. Waits while another screen is open.
 */
export const ExplorePrompts = () => {
  const isFocused = useIsFocused();
  const isInstructorPromptPending = useInstructorPrompt({ isFocused });
  // Offer the update only after the first alert has been answered. On Android, a second alert would close the
  // first one.
  useUpgradePrompt({ isFocused: isFocused && !isInstructorPromptPending });
  return null;
};
