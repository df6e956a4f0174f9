import { useQuery } from "@apollo/client/react";
import { useGeoLocation } from "../../hooks/useGeoLocation";
import { useKeptAnswer } from "../../hooks/useKeptAnswer";
import type { ScreenProps } from "../../routes";
import { sortByDistance } from "../../utilities/places";
import { Venues } from "./Venues";
import { gymsQuery } from "./Venues.operations";
import { getFilters } from "./Venues.utils";

const MOST_VENUES = 50;

/** The open venues around a person. */
export const VenuesDataLayer = ({ route }: ScreenProps<"Venues">) => {
  const { latitude: lat, longitude: long } = useGeoLocation();
  const filters = getFilters(route.params ?? {});
  const result = useQuery(gymsQuery, {
    variables: { input: { ...filters, first: MOST_VENUES, isOpen: true, lat, long } },
  });
  const { answer, hasFailed, isLoading } = useKeptAnswer(
    result,
    ({ gymsFeed }) => gymsFeed,
    JSON.stringify(filters),
  );
  return (
    <Venues
      distance={route.params?.distance}
      hasFailed={hasFailed}
      isLoading={isLoading}
      venues={sortByDistance(answer?.gyms ?? [])}
    />
  );
};
