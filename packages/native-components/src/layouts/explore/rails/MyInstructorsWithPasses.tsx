import { BuddyPassBannerView, useReceivedBuddyPassCount } from "../../../components/buddyPassBanner";
import { MyInstructors } from "./MyInstructors";

export type BuddyPassProps = {
  /** Whether the member gets into venues with friends' passes only. Unknown until the plan is loaded. */
  usesPasses: boolean | undefined;
};

/**
 * The instructors, and above them the passes of a member without a plan. A pass may come at any time, for which the
 * sequence would open no place of its own.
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
