import type { CheckinActivitiesGym } from "./CheckinActivities.fragments";
import type { VenueActivity } from "./CheckinActivities.operations";

type Activities = {
  allActivities: readonly VenueActivity[] | null | undefined;
  gymActivities: CheckinActivitiesGym["activities"];
};

/**
 * Returns all activities that the venue offers or that members have done there. Those with the most check-ins
 * come first.
 */
export const getActivities = ({ allActivities, gymActivities }: Activities): VenueActivity[] => {
  if (!allActivities || !gymActivities) return [];
  const offeredIds = new Set(gymActivities.map(({ id }) => id));
  return allActivities
    .filter(({ id, totalCheckins }) => (totalCheckins ?? 0) > 0 || offeredIds.has(id))
    .sort((one, other) => (other.totalCheckins ?? 0) - (one.totalCheckins ?? 0));
};
