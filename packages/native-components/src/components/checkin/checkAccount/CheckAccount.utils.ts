import type { CheckedGym, CheckedUser } from "./CheckAccount.operations";

type CheckinAccessData = {
  gym: CheckedGym | undefined;
  /** The server couldn't be asked. */
  hasFailed: boolean;
  /** What is known may be an old answer. */
  isLoading: boolean;
  selectedGymId: number;
  user: CheckedUser | undefined;
};

/** Whether the member may check in. An old answer can let the member in, only a new one turns somebody away. */
export const getCheckinAccess = ({
  gym: latestGym,
  hasFailed,
  isLoading,
  selectedGymId,
  user,
}: CheckinAccessData): "ALLOWED" | "DENIED" | "FAILED" | "UNDECIDED" => {
  const gym = latestGym?.id === selectedGymId ? latestGym : null;
  // A pass may have been redeemed at the time 0.
  const hasPass = user?.receivedBuddyPasses?.some(({ redeemedTime }) => redeemedTime === null);
  if (gym?.allowFreeCheckins || hasPass || user?.subscription?.hasVenueAccess) return "ALLOWED";
  if (isLoading) return "UNDECIDED";
  return hasFailed || !gym || !user?.receivedBuddyPasses ? "FAILED" : "DENIED";
};
