import { BuddyPassBannerView, useReceivedBuddyPassCount } from "../../../components/buddyPassBanner";
import { MyInstructors } from "./MyInstructors";

export type BuddyPassProps = {
  /**
   * Whether the member can only enter venues with friends' buddy passes. Undefined until the plan has loaded.
   */
  usesPasses: boolean | undefined;
};

/**
 * Shows the member's instructors. Members without a plan also see their buddy passes above them. Keep both in
 * one section. A pass can arrive at any time, but `LazySections` never adds a section above visible ones.
 */
export const MyInstructorsWithPasses = ({ usesPasses }: BuddyPassProps) => {
  const { count, isLoading } = useReceivedBuddyPassCount({ isSkipped: usesPasses === false });
  return (
    <>
      <BuddyPassBannerView count={usesPasses ? count : 0} />
      <MyInstructors isWaitingForPasses={usesPasses === undefined || isLoading} />
    </>
  );
};
