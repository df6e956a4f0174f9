import type { CheckinActivitiesGym } from "./CheckinActivities.fragments";
import type { VenueActivity } from "./CheckinActivities.operations";

type Activities = {
  allActivities: readonly VenueActivity[] | null | undefined;
  gymActivities: CheckinActivitiesGym["activities"];
};

/** What the venue offers and what members have done there, the most frequent first. */
export const getActivities = ({ allActivities, gymActivities }: Activities): VenueActivity[] => {
  if (!allActivities || !gymActivities) return [];
  const offeredIds = new Set(gymActivities.map(({ id }) => id));
  return allActivities
    .filter(({ id, totalCheckins }) => (totalCheckins ?? 0) > 0 || offeredIds.has(id))
    .sort((one, other) => (other.totalCheckins ?? 0) - (one.totalCheckins ?? 0));
};
