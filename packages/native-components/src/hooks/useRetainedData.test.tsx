/*
 * Takes `useRetainedData` through the life of one query and compares what each render returned.
 * The hook only compares the client by identity here, so an empty link is enough and no request is
 * sent.
 */
import { ApolloClient, ApolloLink, InMemoryCache } from "@apollo/client";
import { ApolloProvider } from "@apollo/client/react";
import { renderHook } from "@testing-library/react-native";
import type { PropsWithChildren } from "react";
import { useRetainedData } from "./useRetainedData";

test("keeps the last data when a refetch fails, but not when the filters change", async () => {
  const client = new ApolloClient({ cache: new InMemoryCache(), link: ApolloLink.empty() });
  const wrapper = ({ children }: PropsWithChildren) => (
    <ApolloProvider client={client}>{children}</ApolloProvider>
  );
  type Step = { filters?: string; latest?: string | null; loading?: boolean };
  const initialProps: Step = { loading: true };
  // Each rerender replaces all the props. A step without `latest` passes undefined, and one
  // without `loading` counts as finished.
  const { rerender, result } = await renderHook(
    ({ filters, latest, loading = false }: Step) => useRetainedData(latest, { filters, loading }),
    { initialProps, wrapper },
  );
  const seen = [result.current];
  for (const step of [
    { latest: null },
    { latest: "rows" },
    { loading: true },
    { latest: null },
    { filters: "yoga", loading: true },
  ]) {
    await rerender(step);
    seen.push(result.current);
  }
  // Each row holds the retained value and then the names of the flags that are true. So `["rows"]`
  // also proves that a failed refetch doesn't set `hasFailed`.
  expect(
    seen.map(({ retained, ...state }) => [
      retained,
      ...Object.entries(state).flatMap(([name, isTrue]) => (isTrue ? name : [])),
    ]),
  ).toEqual([
    [undefined, "isLoading"],
    [undefined, "hasFailed"],
    ["rows"],
    ["rows"],
    ["rows"],
    [undefined, "isLoading"],
  ]);
});
