import { useQuery } from "@apollo/client/react";
import { LoadFailure } from "../../../components/loadFailure";
import { useLastAnswer } from "../../../hooks/useLastAnswer";
import type { Standpoint } from "../rails/rails.utils";
import { LoadingRows } from "./LoadingRows";
import { SearchResults } from "./SearchResults";
import { gymsQuery, instructorsQuery } from "./SearchResults.operations";
import { styles } from "./SearchResults.styles";

type SearchResultsDataLayerProps = { search: string; standpoint: Standpoint };

/** The instructors and then the venues that a text finds. */
export const SearchResultsDataLayer = ({
  search,
  standpoint: { lat, long },
}: SearchResultsDataLayerProps) => {
  const gyms = useQuery(gymsQuery, {
    variables: { input: { first: 25, lat, long, search, withinDistance: 50 } },
  });
  const instructors = useQuery(instructorsQuery, {
    variables: { input: { first: 15, isApproved: true, search } },
  });
  const gymsAnswer = useLastAnswer(gyms.data?.gymsFeed, search);
  const instructorsAnswer = useLastAnswer(instructors.data?.instructorsFeed, search);
  // The rows of one would push those of the other down.
  const isLoading = (gyms.loading && !gymsAnswer) || (instructors.loading && !instructorsAnswer);
  if (isLoading) return <LoadingRows />;
  const found = { gyms: gymsAnswer?.gyms ?? [], instructors: instructorsAnswer?.instructors ?? [] };
  const isEmpty = !found.gyms.length && !found.instructors.length;
  // When one of the two failed, nobody knows that there is nothing.
  if (isEmpty && !(gymsAnswer && instructorsAnswer)) return <LoadFailure style={styles.noResults} />;
  return <SearchResults {...found} />;
};
