import { useApolloClient } from "@apollo/client/react";
import { useState } from "react";

type Options = {
  /**
   * A string that identifies the current filters of the query. When it changes, the old data is no longer
   * shown.
   */
  filters?: string;
  loading: boolean;
};

export type RetainedData<Data> = {
  retained: Data | undefined;
  /** Whether the query failed before there was any data. */
  hasFailed: boolean;
  /** Whether the initial data is still loading. */
  isLoading: boolean;
};

/**
 * Returns the last data of a query while the query runs again, for example for another position. The old data
 * also stays if the new request fails. Until there is any data, `AsyncContent` can show the loading state or
 * the error.
 *
 * `latest` has to be the query's own object. An object that is created in each render would make the
 * component render forever.
 */
export const useRetainedData = <Data>(
  latest: Data | null | undefined,
  { filters = "", loading }: Options,
): RetainedData<Data> => {
  // Each user has their own client. When the client changes, the previous user's data must disappear.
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
