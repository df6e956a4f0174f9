/*
 * Queries the activities with their check-in totals for the given input.
 */
import { graphql, type ResultOf } from "../../../graphql";

export const activitiesQuery = graphql(`
  query VenueProfileCheckinActivities_Activities($checkinsInput: ActivityCheckinsTotalInput!) {
    activities { id icon name totalCheckins(input: $checkinsInput) }
  }
`);

/**
 * The list itself can be null, so that is stripped before the type of one item is taken.
 */
export type VenueActivity = NonNullable<ResultOf<typeof activitiesQuery>["activities"]>[number];
