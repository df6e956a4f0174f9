import { useApolloClient } from "@apollo/client/react";
import { useState } from "react";

type Options = {
  /** A key for the filters of the query. If it changes, the last data is no longer shown. */
  filters?: string;
  loading: boolean;
};

export type RetainedData<Data> = {
  retained: Data | undefined;
  /** Whether the query failed before there was any data. */
  hasFailed: boolean;
  /** Whether the first data is still loading. */
  isLoading: boolean;
};

/**
 * Returns the last data of a query while it runs again, for example for a later time or another position, and also if that fails.
 * Until there is any data, `AsyncContent` can show the loading state or the error.
 */
export const useRetainedData = <Data>(
  latest: Data | null | undefined,
  { filters = "", loading }: Options,
): RetainedData<Data> => {
  // Each user has their own client, so nobody sees the data of the previous user.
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
