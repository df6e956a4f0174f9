import { BuddyPassBannerView, useReceivedBuddyPassCount } from "../../../components/buddyPassBanner";
import { useReportSectionState } from "../../../components/lazySections";
import type { BuddyPassProps } from "./MyInstructorsWithPasses";

/**
 * Shows the buddy passes without the member's instructors. Wide windows already show these instructors in a column of their own.
 */
export const BuddyPassSection = ({ usesPasses }: BuddyPassProps) => {
  const { count, isLoading } = useReceivedBuddyPassCount({ isSkipped: usesPasses === false });
  const shownCount = usesPasses ? count : 0;
  useReportSectionState(usesPasses === undefined || isLoading ? undefined : shownCount ? "filled" : "empty");
  return <BuddyPassBannerView count={shownCount} />;
};
