import { BuddyPassBannerView, useReceivedBuddyPassCount } from "../../../components/buddyPassBanner";
import { useReportSectionState } from "../../../components/lazySections";
import type { BuddyPassProps } from "./MyInstructorsWithPasses";

/**
 * Shows the member's buddy passes in wide windows. In narrow ones, `MyInstructorsWithPasses` shows them above
 * the member's instructors.
 */
export const BuddyPassSection = ({ usesPasses }: BuddyPassProps) => {
  const { count, isLoading } = useReceivedBuddyPassCount({ isSkipped: usesPasses === false });
  const shownCount = usesPasses ? count : 0;
  useReportSectionState(usesPasses === undefined || isLoading ? undefined : shownCount ? "filled" : "empty");
  return <BuddyPassBannerView count={shownCount} />;
};
