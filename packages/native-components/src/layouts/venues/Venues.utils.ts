/*
 * Translates the route parameters of the venues page into the filters of the gyms query. An
 * `activityId` of 0 still counts as a filter, because only null and undefined mean none.
 */
import { getFilterInput } from "../../components/listFilters/ListFilters.utils";
import type { VariablesOf } from "../../graphql";
import type { RouteParams } from "../../routes";
import type { gymsQuery } from "./Venues.operations";

export type VenuesParams = NonNullable<RouteParams["Venues"]>;

/** Converts the selected filters into the query input. */
export const getVenueFilters = ({ activityId, ...chips }: VenuesParams) =>
  ({
    activityIds: activityId == null ? undefined : [activityId],
    ...getFilterInput(chips),
  }) satisfies VariablesOf<typeof gymsQuery>["input"];
