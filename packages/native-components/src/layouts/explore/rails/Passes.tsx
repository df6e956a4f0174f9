import { CountedBuddyPassBanner, useBuddyPassCount } from "../../../components/buddyPassBanner";
import { useSettled } from "../../../components/sequence";
import type { FirstRailProps } from "./FirstRail";

/** The passes alone, where the member's instructors stand beside the rails. */
export const Passes = ({ usesPasses }: FirstRailProps) => {
  const { count, isLoading } = useBuddyPassCount({ isSkipped: usesPasses === false });
  const shownCount = usesPasses ? count : 0;
  useSettled(usesPasses === undefined || isLoading ? undefined : shownCount ? "filled" : "empty");
  return <CountedBuddyPassBanner count={shownCount} />;
};
