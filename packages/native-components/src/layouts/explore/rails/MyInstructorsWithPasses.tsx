import { BuddyPassBannerView, useReceivedBuddyPassCount } from "../../../components/buddyPassBanner";
import { MyInstructors } from "./MyInstructors";

export type BuddyPassProps = {
  /** Whether the member can only enter venues with friends' buddy passes. Undefined until the plan has loaded. */
  usesPasses: boolean | undefined;
};

/**
 * The member's instructors and, if the member has no plan, their buddy passes above. Both share one section, because a pass can
 * arrive at any time, and `LazySections` doesn't open a new section above visible ones.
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
