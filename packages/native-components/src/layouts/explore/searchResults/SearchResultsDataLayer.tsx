import { useQuery } from "@apollo/client/react";
import { MOMENT } from "../../../components/sequence";
import { useGeoLocation } from "../../../hooks/useGeoLocation";
import { useHasLasted } from "../../../hooks/useHasLasted";
import { useLastAnswer } from "../../../hooks/useLastAnswer";
import { sortByDistance } from "../../../utilities/places";
import { SearchResults } from "./SearchResults";
import { gymsQuery, instructorsQuery } from "./SearchResults.operations";

export const SearchResultsDataLayer = ({ search }: { search: string }) => {
  // The cache has one distance for each venue, and the screen's standpoint may be miles behind.
  const { latitude: lat, longitude: long } = useGeoLocation();
  const gymsResult = useQuery(gymsQuery, {
    variables: { input: { first: 25, lat, long, search, withinDistance: 50 } },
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
      gyms={{ ...gyms, rows: sortByDistance(gyms.answer?.gyms ?? []) }}
      instructors={{ ...instructors, rows: instructors.answer?.instructors ?? [] }}
      isLoading={instructors.isLoading && (gyms.isLoading || !areInstructorsLate)}
    />
  );
};
