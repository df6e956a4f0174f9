import type { VariablesOf } from "../../graphql";
import type { RouteParams } from "../../routes";
import type { gymsQuery } from "./Venues.operations";

export type VenuesParams = NonNullable<RouteParams["Venues"]>;

/** What the filters ask the API for. A distance counts only while its chip is on. */
export const getFilters = ({ activityId, distance, isDistanceOn, isFavorite }: VenuesParams) =>
  ({
    activityIds: activityId == null ? undefined : [activityId],
    isFavorite: isFavorite || undefined,
    withinDistance: (isDistanceOn && distance) || undefined,
  }) satisfies VariablesOf<typeof gymsQuery>["input"];
