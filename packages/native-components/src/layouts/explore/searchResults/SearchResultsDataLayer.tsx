import { useQuery } from "@apollo/client/react";
import { MOMENT } from "../../../components/sequence";
import { useGeoLocation } from "../../../hooks/useGeoLocation";
import { useHasLasted } from "../../../hooks/useHasLasted";
import { useLastAnswer } from "../../../hooks/useLastAnswer";
import { MOST_PLACES, sortByDistance } from "../../../utilities/places";
import { SearchResults } from "./SearchResults";
import { gymsQuery, instructorsQuery } from "./SearchResults.operations";

const MOST_GYMS = 25;

/** A shorter text finds almost every venue, and is mostly still being typed. */
const LEAST_LETTERS = 3;

export const SearchResultsDataLayer = ({ searchText: search = "" }: { searchText?: string }) => {
  // The screen's standpoint may be miles behind.
  const { latitude: lat, longitude: long } = useGeoLocation();
  const first = search.trim().length < LEAST_LETTERS ? MOST_GYMS : MOST_PLACES;
  const gymsResult = useQuery(gymsQuery, {
    // To keep so many venues would hold up whoever is typing, or comes back to the app.
    fetchPolicy: "no-cache",
    nextFetchPolicy: "no-cache",
    variables: { input: { first, lat, long, search, withinDistance: 50 } },
  });
  const instructorsResult = useQuery(instructorsQuery, {
    variables: { input: { first: 15, isApproved: true, search } },
  });
  const gyms = useLastAnswer(gymsResult.data?.gymsFeed, { filters: search, loading: gymsResult.loading });
  const instructors = useLastAnswer(instructorsResult.data?.instructorsFeed, {
    filters: search,
    loading: instructorsResult.loading,
  });
  // The venues wait for the instructors, who mostly come at the same moment and stand above them.
  const areInstructorsLate = useHasLasted(instructors.isLoading, MOMENT);
  return (
    <SearchResults
      gyms={{ ...gyms, rows: sortByDistance(gyms.answer?.gyms ?? []).slice(0, MOST_GYMS) }}
      instructors={{ ...instructors, rows: instructors.answer?.instructors ?? [] }}
      isLoading={instructors.isLoading && (gyms.isLoading || !areInstructorsLate)}
    />
  );
};
