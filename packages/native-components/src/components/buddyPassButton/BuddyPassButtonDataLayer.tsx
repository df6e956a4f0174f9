import { useRemainingBuddyPasses } from "../../hooks/useRemainingBuddyPasses";
import { generateGoToRoute, type Navigation } from "../../utilities/navigation";
import { BuddyPassButton } from "./BuddyPassButton";

/**
 * A button that shows how many buddy passes the member can still send. A press opens the screen for sending
 * them.
 */
export const BuddyPassButtonDataLayer = ({ navigation }: { navigation: Navigation }) => {
  const { countRemaining, isLoading } = useRemainingBuddyPasses();
  if (isLoading) return null;
  return (
    <BuddyPassButton
      countRemaining={countRemaining}
      onPress={generateGoToRoute({ navigation, routeName: "BuddyPasses" })}
    />
  );
};
