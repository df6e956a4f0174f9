import { ApolloClient, ApolloLink, InMemoryCache } from "@apollo/client";
import { ApolloProvider, useQuery } from "@apollo/client/react";
import { renderHook } from "@testing-library/react-native";
import type { PropsWithChildren } from "react";
import { NEVER, of } from "rxjs";
import { graphql } from "../graphql";
import { useCachedData } from "./useCachedData";

const classesQuery = graphql(`
  query Test_classes($input: ClassesFeedInput!) {
    classesFeed(input: $input) { classes { __typename id name } }
  }
`);

const createClient = () => {
  const requests: unknown[] = [];
  const classes = [{ __typename: "Class", id: 1, name: "Morning Flow" }];
  const link = new ApolloLink(({ variables }) => {
    requests.push(variables);
    return requests.length > 1 ? NEVER : of({ data: { classesFeed: { classes } } });
  });
  return new ApolloClient({ cache: new InMemoryCache(), link });
};

test("a reopened list shows its last data with all later changes, if the user and the filters are the same", async () => {
  const client = createClient();
  const openList = async (filters: string, viewerClient = client) => {
    const { result, unmount } = await renderHook(
      () => {
        // The start time is different each time the list is opened.
        const input = { startTimeRange: { end: 100, start: openings } };
        const result = useQuery(classesQuery, { variables: { input } });
        return useCachedData(result, ({ classesFeed }) => classesFeed?.classes, filters);
      },
      {
        wrapper: ({ children }: PropsWithChildren) => (
          <ApolloProvider client={viewerClient}>{children}</ApolloProvider>
        ),
      },
    );
    openings += 1;
    await unmount();
    return result.current.retained?.map(({ name }) => name);
  };
  let openings = 0;
  await openList("yoga");
  client.cache.modify({ id: "Class:1", fields: { name: () => "Evening Flow" } });
  expect(await openList("yoga")).toEqual(["Evening Flow"]);
  expect(await openList("boxing")).toBeUndefined();
  expect(await openList("yoga", createClient())).toEqual(["Morning Flow"]);
});

test("a list with a new start time keeps its latest response, not the older cached one", async () => {
  const lists = [[1], [1, 2]];
  const link = new ApolloLink(() => {
    const classes = lists.shift()?.map((id) => ({ __typename: "Class", id, name: `Class ${id}` }));
    return classes ? of({ data: { classesFeed: { classes } } }) : NEVER;
  });
  const client = new ApolloClient({ cache: new InMemoryCache(), link });
  const openList = (start: number) =>
    renderHook(
      (props: { start: number }) => {
        const input = { startTimeRange: { end: 100, start: props.start } };
        const result = useQuery(classesQuery, { variables: { input } });
        return useCachedData(result, ({ classesFeed }) => classesFeed?.classes);
      },
      {
        initialProps: { start },
        wrapper: ({ children }: PropsWithChildren) => (
          <ApolloProvider client={client}>{children}</ApolloProvider>
        ),
      },
    );
  await (await openList(1)).unmount();
  const { rerender, result } = await openList(2);
  await rerender({ start: 3 });
  expect(result.current.retained).toHaveLength(2);
});
