import { AppClient, graphql } from ".";

const nameQuery = graphql(`
  query Test_name($input: UserInput!) {
    user(input: $input) { __typename id firstname }
  }
`);

test("without a connection a query keeps what the cache holds, and says that it failed", async () => {
  globalThis.fetch = () => Promise.reject(new TypeError("Failed to fetch"));
  const client = new AppClient({
    authToken: null,
    baseUrl: "http://sandbox.test",
    clientAwareness: { name: "test", version: "1" },
    headers: {},
  });
  const data = { user: { __typename: "User" as const, firstname: "Maya", id: 2 } };
  client.writeQuery({ data, query: nameQuery, variables: { input: { id: 2 } } });
  const ask = async (id: number) => {
    const variables = { input: { id } };
    const { data, error } = await client.query({ fetchPolicy: "network-only", query: nameQuery, variables });
    return [data, error?.message];
  };
  expect(await ask(2)).toEqual([data, "GraphQL error: Failed to fetch"]);
  expect(await ask(3)).toEqual([undefined, "Failed to fetch"]);
});
