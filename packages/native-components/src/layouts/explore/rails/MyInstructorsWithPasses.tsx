import { BuddyPassBannerView, useReceivedBuddyPassCount } from "../../../components/buddyPassBanner";
import { MyInstructors } from "./MyInstructors";

export type BuddyPassProps = {
  /** Whether the member can only enter venues with friends' buddy passes. Undefined until the plan has loaded. */
  usesPasses: boolean | undefined;
};

/**
 * Shows the member's instructors. If the member has no plan, their buddy passes appear above the instructors. Both are in the
 * same section, because a pass can arrive at any time, but `LazySections` never adds a section above those that are already
 * visible.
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
