/*
 * Queries the activity totals for this venue and merges them with the venue's own activity list to
 * fill the chart. Nothing is rendered during loading. If no list is available after a failure,
 * getActivities returns an empty one, and the section shows its title and the error.
 */
import { useQuery } from "@apollo/client/react";
import { useRetainedData } from "../../../hooks/useRetainedData";
import { CheckinActivities } from "./CheckinActivities";
import type { CheckinActivitiesGym } from "./CheckinActivities.fragments";
import { activitiesQuery } from "./CheckinActivities.operations";
import { getActivities } from "./CheckinActivities.utils";

export const CheckinActivitiesDataLayer = ({ activities, id, totalCheckins }: CheckinActivitiesGym) => {
  const { data, loading } = useQuery(activitiesQuery, { variables: { checkinsInput: { gymId: id } } });
  // The venue's ID is the filter, because the totals belong to this venue alone.
  const { retained, hasFailed, isLoading } = useRetainedData(data?.activities, { filters: `${id}`, loading });
  if (isLoading) return null;
  return (
    <CheckinActivities
      activities={getActivities({ allActivities: retained, gymActivities: activities })}
      hasFailed={hasFailed}
      totalCheckins={totalCheckins}
    />
  );
};
