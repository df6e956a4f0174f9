import type { CheckedGym, CheckedUser } from "./CheckAccount.operations";

type CheckinAccessData = {
  gym: CheckedGym | undefined;
  /** Whether a query for the venue or the member failed. */
  hasFailed: boolean;
  /** Whether the queries are still in flight. Until they are done, the data may be stale. */
  isLoading: boolean;
  selectedGymId: number;
  user: CheckedUser | undefined;
};

/**
 * Returns whether the member can check in. Stale data can let members in, but only current data can turn them
 * away.
 */
export const getCheckinAccess = ({
  gym: latestGym,
  hasFailed,
  isLoading,
  selectedGymId,
  user,
}: CheckinAccessData): "ALLOWED" | "DENIED" | "FAILED" | "UNDECIDED" => {
  const gym = latestGym?.id === selectedGymId ? latestGym : null;
  // Compare with null, because a redeemed pass can have a `redeemedTime` of 0.
  const hasPass = user?.receivedBuddyPasses?.some(({ redeemedTime }) => redeemedTime === null);
  if (gym?.allowFreeCheckins || hasPass || user?.subscription?.hasVenueAccess) return "ALLOWED";
  if (isLoading) return "UNDECIDED";
  return hasFailed || !gym || !user?.receivedBuddyPasses ? "FAILED" : "DENIED";
};
