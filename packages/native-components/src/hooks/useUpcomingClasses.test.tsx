/*
 * Loads two classes through a mocked link and watches `useUpcomingClasses` drop them as fake time
 * passes. One class leaves because the clock ticks, the other because its cached data changes.
 */
import { ApolloClient, ApolloLink, InMemoryCache } from "@apollo/client";
import { ApolloProvider, useQuery } from "@apollo/client/react";
import { act, renderHook } from "@testing-library/react-native";
import type { PropsWithChildren } from "react";
import { of } from "rxjs";
import { graphql } from "../graphql";
import { useUpcomingClasses } from "./useUpcomingClasses";

const classesQuery = graphql(`
  query Test_comingClasses {
    classesFeed(input: {}) { classes { __typename id endTime liveStreamEndTime liveStreamStartTime } }
  }
`);

/**
 * Divisible by 60, so the test starts exactly on a minute. The next tick comes 60,001 ms later,
 * within the 61,000 ms that the two waits add up to.
 */
const NOW = 1_800_000_000;

test("a class disappears at its planned end, and a live stream only after it has ended", async () => {
  jest.useFakeTimers({ now: NOW * 1000 });
  const planned = {
    __typename: "Class",
    endTime: NOW + 60,
    id: 1,
    liveStreamEndTime: null,
    liveStreamStartTime: null,
  };
  // Both classes have the same planned end. Only the second has a started stream, which keeps it
  // listed past that end.
  const classes = [planned, { ...planned, id: 2, liveStreamStartTime: NOW }];
  const client = new ApolloClient({
    cache: new InMemoryCache(),
    link: new ApolloLink(() => of({ data: { classesFeed: { classes } } })),
  });
  const { result } = await renderHook(() => useUpcomingClasses(useQuery(classesQuery)), {
    wrapper: ({ children }: PropsWithChildren) => <ApolloProvider client={client}>{children}</ApolloProvider>,
  });
  const advanceTime = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
  const listIds = () => result.current.classes?.map(({ id }) => id);
  await advanceTime(1000);
  expect(listIds()).toEqual([1, 2]);
  await advanceTime(60_000);
  expect(listIds()).toEqual([2]);
  // "Class:2" is the cache's default key, built from `__typename` and `id`. The change reaches the
  // hook through the cache, without another tick.
  client.cache.modify({ id: "Class:2", fields: { liveStreamEndTime: () => NOW + 60 } });
  await advanceTime(0);
  expect(listIds()).toEqual([]);
});
