/*
 * Loads up to 50 open venues for the user's position and the filters in the route, and passes them
 * to `Venues` sorted by distance.
 */
import { useQuery } from "@apollo/client/react";
import { useCachedData } from "../../hooks/useCachedData";
import { useGeoLocation } from "../../hooks/useGeoLocation";
import type { ScreenProps } from "../../routes";
import { sortByDistance } from "../../utilities/places";
import { Venues } from "./Venues";
import { gymsQuery } from "./Venues.operations";
import { getVenueFilters } from "./Venues.utils";

const MAX_VENUES = 50;

/** The open venues near the user. */
export const VenuesDataLayer = ({ route }: ScreenProps<"Venues">) => {
  const { latitude: lat, longitude: long } = useGeoLocation();
  // `params` is undefined if the screen was opened without any, which gives a query without
  // filters.
  const filters = getVenueFilters(route.params ?? {});
  const result = useQuery(gymsQuery, {
    variables: { input: { ...filters, first: MAX_VENUES, isOpen: true, lat, long } },
  });
  // The key contains only the filters, so a new position alone doesn't change it.
  const { retained, hasFailed, isLoading } = useCachedData(
    result,
    ({ gymsFeed }) => gymsFeed,
    JSON.stringify(filters),
  );
  return (
    <Venues
      distance={route.params?.distance}
      hasFailed={hasFailed}
      isLoading={isLoading}
      venues={sortByDistance(retained?.gyms ?? [])}
    />
  );
};
