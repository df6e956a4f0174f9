import { BuddyPassBannerView, useReceivedBuddyPassCount } from "../../../components/buddyPassBanner";
import { useReportSectionState } from "../../../components/lazySections";
import type { BuddyPassProps } from "./MyInstructorsWithPasses";

/** Shows only the buddy passes, for wide windows, where the member's instructors are beside the rails. */
export const BuddyPassSection = ({ usesPasses }: BuddyPassProps) => {
  const { count, isLoading } = useReceivedBuddyPassCount({ isSkipped: usesPasses === false });
  const shownCount = usesPasses ? count : 0;
  useReportSectionState(usesPasses === undefined || isLoading ? undefined : shownCount ? "filled" : "empty");
  return <BuddyPassBannerView count={shownCount} />;
};
