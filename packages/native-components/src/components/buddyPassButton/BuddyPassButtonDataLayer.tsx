import { useRemainingBuddyPasses } from "../../hooks/useRemainingBuddyPasses";
import { generateGoToRoute, type Navigation } from "../../utilities/navigation";
import { BuddyPassButton } from "./BuddyPassButton";

/** For the header of a screen: how many passes the member can still send, and the way to do it. */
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
