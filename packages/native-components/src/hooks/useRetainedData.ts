import { useApolloClient } from "@apollo/client/react";
import { useState } from "react";

type Options = {
  /** Other filters, or another person, begin with nothing. */
  filters?: string;
  /** Whether the query is under way. */
  loading: boolean;
};

export type RetainedData<Data> = {
  retained: Data | undefined;
  /** The first answer never came. */
  hasFailed: boolean;
  /** The first answer is still to come. */
  isLoading: boolean;
};

/**
 * What a list shows of its query. The last answer stays on screen while the query is under way again, from a later time or
 * another place, and also when that fails. `AsyncContent` stands in for it until there is one.
 */
export const useRetainedData = <Data>(
  latest: Data | null | undefined,
  { filters = "", loading }: Options,
): RetainedData<Data> => {
  // Each person has a client of their own.
  const client = useApolloClient();
  const [last, setLast] = useState({ retained: latest, client, filters });
  const isSameList = last.client === client && last.filters === filters;
  if (latest != null && (!isSameList || last.retained !== latest))
    setLast({ retained: latest, client, filters });
  const retained = latest ?? (isSameList ? last.retained : null) ?? undefined;
  return {
    retained,
    hasFailed: !loading && retained === undefined,
    isLoading: loading && retained === undefined,
  };
};
