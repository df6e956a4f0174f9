import dayjs from "dayjs";
import { AsyncContent } from "../../components/asyncContent";
import { ScreenFrame } from "../../components/screenFrame";
import { useNow } from "../../hooks/useNow";
import { useRemainingBuddyPasses } from "../../hooks/useRemainingBuddyPasses";
import type { ScreenProps } from "../../routes";
import { generateGoToRoute } from "../../utilities/navigation";
import { BuddyPasses } from "./BuddyPasses";

/** The whole days until the end of the month, which is none on its last day. */
const getDaysLeft = (): number => dayjs().daysInMonth() - dayjs().date();

export const BuddyPassesDataLayer = ({ navigation }: ScreenProps<"BuddyPasses">) => {
  const { countRemaining, hasFailed, isLoading } = useRemainingBuddyPasses();
  const daysLeft = useNow(getDaysLeft);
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
