import { useQuery } from "@apollo/client/react";
import { SETTLE_DELAY_MS } from "../../../components/lazySections";
import { useDelayedTrue } from "../../../hooks/useDelayedTrue";
import { useGeoLocation } from "../../../hooks/useGeoLocation";
import { useRetainedData } from "../../../hooks/useRetainedData";
import { MAX_PLACES, sortByDistance } from "../../../utilities/places";
import { SearchResults } from "./SearchResults";
import { gymsQuery, instructorsQuery } from "./SearchResults.operations";

const MAX_GYMS = 25;

/**
 * Search texts with fewer characters match almost every venue. For such a text, the app only fetches
 * `MAX_GYMS` venues.
 */
const MIN_SEARCH_LENGTH = 3;

export const SearchResultsDataLayer = ({ searchText: search = "" }: { searchText?: string }) => {
  // Get the latest position when the search starts. The position that the Explore screen uses may be miles
  // behind.
  const { latitude: lat, longitude: long } = useGeoLocation();
  const first = search.trim().length < MIN_SEARCH_LENGTH ? MAX_GYMS : MAX_PLACES;
  const gymsResult = useQuery(gymsQuery, {
    // Don't cache the venues. Writing so many of them to the cache would block the app while the user types.
    fetchPolicy: "no-cache",
    nextFetchPolicy: "no-cache",
    variables: { input: { first, lat, long, search, withinDistance: 50 } },
  });
  const instructorsResult = useQuery(instructorsQuery, {
    variables: { input: { first: 15, isApproved: true, search } },
  });
  const gyms = useRetainedData(gymsResult.data?.gymsFeed, { filters: search, loading: gymsResult.loading });
  const instructors = useRetainedData(instructorsResult.data?.instructorsFeed, {
    filters: search,
    loading: instructorsResult.loading,
  });
  // The venues wait briefly for the instructors, which are shown above them. Both usually load at the same
  // time.
  const areInstructorsLate = useDelayedTrue(instructors.isLoading, SETTLE_DELAY_MS);
  return (
    <SearchResults
      gyms={{ ...gyms, rows: sortByDistance(gyms.retained?.gyms ?? []).slice(0, MAX_GYMS) }}
      instructors={{ ...instructors, rows: instructors.retained?.instructors ?? [] }}
      isLoading={instructors.isLoading && (gyms.isLoading || !areInstructorsLate)}
    />
  );
};
