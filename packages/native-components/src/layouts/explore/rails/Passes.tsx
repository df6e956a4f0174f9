import { CountedBuddyPassBanner, useBuddyPassCount } from "../../../components/buddyPassBanner";
import { useReportSectionState } from "../../../components/lazySections";
import type { FirstRailProps } from "./FirstRail";

/** The passes alone, where the member's instructors stand beside the rails. */
export const Passes = ({ usesPasses }: FirstRailProps) => {
  const { count, isLoading } = useBuddyPassCount({ isSkipped: usesPasses === false });
  const shownCount = usesPasses ? count : 0;
  useReportSectionState(usesPasses === undefined || isLoading ? undefined : shownCount ? "filled" : "empty");
  return <CountedBuddyPassBanner count={shownCount} />;
};
