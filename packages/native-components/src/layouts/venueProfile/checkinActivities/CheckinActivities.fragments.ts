/*
 * Declares the venue's activity IDs and check-in total, which the chart combines with separately
 * queried activities.
 */
import { graphql, type ResultOf } from "../../../graphql";

export const fragments = {
  gym: graphql(`fragment CheckinActivities on Gym2 { id activities { id } totalCheckins }`),
};

export type CheckinActivitiesGym = ResultOf<typeof fragments.gym>;
