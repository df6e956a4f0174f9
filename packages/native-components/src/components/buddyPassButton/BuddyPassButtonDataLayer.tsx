import { useRemainingBuddyPasses } from "../../hooks/useRemainingBuddyPasses";
import { generateGoToRoute, type Navigation } from "../../utilities/navigation";
import { BuddyPassButton } from "./BuddyPassButton";

/** A button for the header of a screen. Shows how many buddy passes the member can still send, and opens the screen for it. */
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
