/*
 * Loads the remaining passes, works out the days left in the month, and hands both to the screen
 * inside a frame whose fallback route is "Explore". `AsyncContent` covers the time before the
 * count is known.
 */
import dayjs from "dayjs";
import { AsyncContent } from "../../components/asyncContent";
import { ScreenFrame } from "../../components/screenFrame";
import { useRemainingBuddyPasses } from "../../hooks/useRemainingBuddyPasses";
import { useTimeDependentValue } from "../../hooks/useTimeDependentValue";
import type { ScreenProps } from "../../routes";
import { generateGoToRoute } from "../../utilities/navigation";
import { BuddyPasses } from "./BuddyPasses";

/** Returns the number of days left in the month: 0 on its last day. */
const getDaysLeftInMonth = (): number => dayjs().daysInMonth() - dayjs().date();

export const BuddyPassesDataLayer = ({ navigation }: ScreenProps<"BuddyPasses">) => {
  const { countRemaining, hasFailed, isLoading } = useRemainingBuddyPasses();
  // Passes the function, not its result, so the hook can calculate the value again. On April 10,
  // it gives 30 - 10 = 20.
  const daysLeft = useTimeDependentValue(getDaysLeftInMonth);
  // The count is compared with undefined, because 0 is a valid count and must still show the
  // screen.
  return (
    <ScreenFrame backupRouteName="Explore">
      <AsyncContent hasFailed={hasFailed} isLoading={isLoading}>
        {countRemaining !== undefined && (
          <BuddyPasses
            countRemaining={countRemaining}
            daysLeft={daysLeft}
            sendPass={generateGoToRoute({ navigation, routeName: "SendBuddyPassToContact" })}
          />
        )}
      </AsyncContent>
    </ScreenFrame>
  );
};
